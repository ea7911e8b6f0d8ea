import { createAction, data, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

import type { ArticleActivityCounts } from '../records/articleTypes';

/** Tells the server that the member has shared an article, wherever that was. */
export const shareCounting = createAction(
  'SHARE_COUNTING',
  payload<{ articleId: number } & Callbacks<ArticleActivityCounts>>(),
);
export const shareCountSuccess = createAction('SHARE_COUNTING_SUCCESS', data<ArticleActivityCounts>());
