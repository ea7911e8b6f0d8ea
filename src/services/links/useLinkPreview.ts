import { useEffect, useEffectEvent, useState } from 'react';

import type { LinkPreview } from '@/community/wall/socialWallTypes';

import { getUrlFromString, loadLinkPreview } from './linkPreview';

export type ShownPreview = Awaited<ReturnType<typeof loadLinkPreview>>;

/** The preview of a text's first link. Who writes the text gets it too, to send it along. */
export const useLinkPreview = (text: string, getLinkPreview?: (preview: LinkPreview) => void) => {
  const [url] = getUrlFromString(text);
  const [shown, setShown] = useState<ShownPreview>();

  const show = useEffectEvent(({ mediaType, ...preview }: ShownPreview) => {
    setShown({ mediaType, ...preview });
    getLinkPreview?.(preview);
  });
  // While an address is being typed, each letter makes another one.
  const patience = getLinkPreview ? 500 : 0;

  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const preview = await loadLinkPreview(url);
      if (isCurrent) show(preview);
    }, patience);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [url, patience]);

  return { url, shown };
};
