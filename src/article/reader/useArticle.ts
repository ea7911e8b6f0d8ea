import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addAnimationUseful } from '@/feed/newsFeed/newsFeedActions';
import type { ScreenProps } from '@/navigation/routes';
import { useMount } from '@/ui/hooks/useMount';

import { articleReactionsReset } from '../comments/commentArticleActions';
import { articleLoad } from '../records/articleActions';

/** The article of one reader, loaded when its text is not here yet or the member has not read it before. */
export const useArticle = ({ articleId, slug }: ScreenProps<'Article'>['route']['params']) => {
  const dispatch = useAppDispatch();
  const entry = useAppSelector((state) => state.entities.articles[articleId]);
  const [opening] = useState(entry);
  const [error, setError] = useState<string>();

  const load = () => {
    setError(undefined);
    dispatch(articleLoad({ slug, articleId, onFail: setError }));
  };
  useMount(() => {
    if (!opening?.article.summaryHTML || opening.newArticle) load();
  });

  const isQuiet = !opening?.reactedCount && !opening?.commentedCount;
  useEffect(
    () => () => {
      dispatch(articleReactionsReset({ articleId }));
      // Back in the feed the card asks for a first reaction.
      if (isQuiet) dispatch(addAnimationUseful(articleId));
    },
    [dispatch, articleId, isQuiet],
  );
  return { entry, error, load };
};
