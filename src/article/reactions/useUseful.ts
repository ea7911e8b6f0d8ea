import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import type { ArticleEntry } from '../records/articleTypes';
import { wantUseful } from './reactionActions';

/** An article's "Useful" as the member wants it, which the server may not know yet. */
export const useUseful = ({ article: { articleId }, isMyReact, reactedCount }: ArticleEntry) => {
  const dispatch = useAppDispatch();
  const isUseful = useAppSelector((state) => state.reaction.useful[articleId]) ?? isMyReact;
  return {
    isUseful,
    count: reactedCount + Number(isUseful) - Number(isMyReact),
    press: () => dispatch(wantUseful({ articleId, isUseful: !isUseful, onFail: showFailure })),
  };
};
