/*
 * Drives the choice of how to share an article: the screen shows the options, stores the chosen
 * one through setWay and gets back the function that carries it out. Sharing with the community
 * opens the post editor or, where shares are only counted, reports to the server and closes.
 * Sharing by link leads to a screen of its own.
 */
import { useState } from 'react';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppDispatch } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';

import { articleReactionsLoad } from '../comments/commentArticleActions';
import { shareCounting } from './shareCountingActions';

type Way = 'WITH_COM' | 'WITH_LINK';

/** In editions without a wall there is no post to write: the server alone learns that the article was shared. */
const isOnlyCounted = isGetProjectConfig(flags.projectShareArticleZoret);

/** How the member wants to share an article. */
export const useShareArticle = (params: ScreenProps<'ShareArticle'>['route']['params']) => {
  const { article, url, eventLabel, isReloadListComment } = params;
  const dispatch = useAppDispatch();
  const nav = useNav<'ShareArticle'>();
  const { isLoading, send } = useRequest();
  const [way, setWay] = useState<Way>();

  const count = () => {
    const { articleId } = article.article;
    // Reloading and going back sit in the callback, so a press on share does not close the screen
    // by itself.
    send(shareCounting, { articleId }, () => {
      if (isReloadListComment) dispatch(articleReactionsLoad({ articleId, pageNumber: 0 }));
      nav.goBack();
    });
  };
  // Replacing takes this screen off the stack, so going back from the editor does not return to
  // the choice.
  const write = () => nav.replace('CreatePost', { article, eventLabel });
  const sendLink = () => nav.replace('ShareArticleWithLink', { article, url, eventLabel });
  const share: Record<Way, () => void> = { WITH_COM: isOnlyCounted ? count : write, WITH_LINK: sendLink };
  const options: { label: string; value: Way }[] = [
    { label: t(isOnlyCounted ? 'MODAL_SHARE.WITH_COM' : 'SHARE_ARTICLE.WITH_COM'), value: 'WITH_COM' },
    { label: t('SHARE_ARTICLE.WITH_LINK'), value: 'WITH_LINK' },
  ];
  // Share stays undefined until a way is chosen, which tells the screen that there is nothing to
  // run yet.
  return { options, way, setWay, isLoading, share: way && share[way] };
};
