import { createSelector } from 'reselect';

import type { RootState } from '@/core/start/rootReducer';

/** The member's folders, in the server's order. */
export const myNotebookDataSelector = createSelector(
  [({ myNotebook }: RootState) => myNotebook.data, ({ entities }: RootState) => entities.notebooks],
  (keys, folders) => keys.flatMap((key) => folders[key] ?? []),
);
