import { trackScreenView } from '@/services/tracking/tracking';

import { isSignIn, navigationRef } from './NavigationService';
import { authRoutes, cards, modals, pages } from './routes';

type Tracked = { trackedName?: string | ((params: object) => string) };
const routes = { ...authRoutes, ...cards, ...modals, ...pages } as Record<string, Tracked>;

/** Those who are not signed in open them too, and are counted under the plain names. */
const plainWhenSignedOut = ['AccessibilitySetting', 'CommunityGuideline'];

const nameOf = (route: string, params: object = {}) => {
  if (!isSignIn() && plainWhenSignedOut.includes(route)) return route;
  const name = routes[route]?.trackedName ?? route;
  return typeof name === 'string' ? name : name(params);
};

let lastRoute = '';
/** Reports the open screen, once while it stays open. */
export const trackScreen = () => {
  const { name = '', params } = navigationRef.getCurrentRoute() ?? {};
  if (name !== lastRoute) trackScreenView(nameOf(name, params));
  lastRoute = name;
};
