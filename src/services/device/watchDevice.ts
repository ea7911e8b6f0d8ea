import { AppState } from 'react-native';
import type { Dispatch } from 'redux';

import { checkUserBanned } from '@/auth/session/loginActions';
import { changeOrientation } from '@/core/session/app';
import { getOrientation, type Orientation, onOrientation } from '@/platform/orientation';
import { onReachability } from '@/platform/reachability';
import { handleConnectionChange } from '@/services/network/network';

/** Tells the store, as long as the application runs, how the device is held and whether it is connected. */
export const watchDevice = (dispatch: Dispatch) => {
  onReachability((isConnected) => dispatch(handleConnectionChange({ isConnected })));

  const tell = (orientation: Orientation) => dispatch(changeOrientation(orientation));
  const look = async () => tell(await getOrientation());
  void look();
  onOrientation(tell);
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    // While another application was open, the device may have been turned and the member blocked.
    void look();
    dispatch(checkUserBanned());
  });
};
