/*
 * Posts a member's answer to one of two polling endpoints and hands back the community's results;
 * the path suffix is worked out once, when the module loads, and both calls share it.
 */
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { ApiClient } from '@/core/http/apiClient';
import { handleApiResolve } from '@/core/http/apiResult';

import type { FeedQuestionResult, FeedQuestionSubmission } from './questionCardTypes';

/** The newer calls answer with fractions. */
const version = isGetProjectConfig(flags.project2FractionalPartInPollCardResult) ? '/v1' : '';

export const questionCardApi = {
  apiSubmitAnswer: (submission: FeedQuestionSubmission) =>
    handleApiResolve<FeedQuestionResult[]>(ApiClient.post(`v2/polling/popup-card/answer${version}`, submission)),
  // With the flag on, the path becomes `v2/polling/poll-card-pos/answer/v1`.
  apiSubmitPollQuestionPOS: (submission: FeedQuestionSubmission) =>
    handleApiResolve<FeedQuestionResult[]>(ApiClient.post(`v2/polling/poll-card-pos/answer${version}`, submission)),
};
