import { accountActionTypes } from './accountActionTypes';
import { communityActionTypes } from './communityActionTypes';
import { libraryActionTypes } from './libraryActionTypes';
import { oneSheetActionTypes } from './oneSheetActionTypes';
import { readingActionTypes } from './readingActionTypes';

/**
 * The texts of the actions that features share: `createAction(actionTypes.LOGIN, …)`. An action is its text: four of
 * them differ from their names. What one feature alone uses stands in its own actions.
 */
export const actionTypes = {
  ...accountActionTypes,
  ...readingActionTypes,
  ...libraryActionTypes,
  ...oneSheetActionTypes,
  ...communityActionTypes,
};
