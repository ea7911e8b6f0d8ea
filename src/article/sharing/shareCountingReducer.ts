/*
 * Tracks the report of a share: the request clears earlier counts and error and raises the loading
 * flag, and the answer lowers the flag and stores the new counts.
 */
import { createSliceReducer } from '@/core/store/reducer';

import type { ArticleActivityCounts } from '../records/articleTypes';
import * as actions from './shareCountingActions';

interface ShareCountingState {
  shareCounting?: ArticleActivityCounts;
  error?: string;
  isLoading: boolean;
}

const initial: ShareCountingState = { isLoading: false };

export const shareCounting = createSliceReducer(initial, (on) => {
  // Clearing both keeps one article's counts from showing while another's report is under way.
  on(actions.shareCounting, () => ({ shareCounting: undefined, error: undefined, isLoading: true }));
  on(actions.shareCountSuccess, (_, { data }) => ({ isLoading: false, shareCounting: data }));
  on(actions.shareCountFailure, (_, { message }) => ({ isLoading: false, error: message }));
});
