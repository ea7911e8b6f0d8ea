import { createAction, data, message, payload } from '@/core/store/action';

import type { ArticleActivityCounts } from '../records/articleTypes';

/** Tells the server that the member has shared an article, wherever that was. */
export const shareCounting = createAction('SHARE_COUNTING', payload<{ articleId: number }>());
export const shareCountSuccess = createAction('SHARE_COUNTING_SUCCESS', data<ArticleActivityCounts>());
export const shareCountFailure = createAction('SHARE_COUNTING_FAIL', message);
