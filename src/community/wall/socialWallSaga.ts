import { latest, load, watcher } from '@/core/store/watcher';

import * as actions from './socialWallActions';
import { socialWallApi as api } from './socialWallApi';

export const socialWallSaga = watcher(
  // Without an answer the counts stay as they are.
  latest(actions.getCountNewPostCommunity, load(api.apiCountNewPost, actions.setCountNewPostCommunity)),
);
