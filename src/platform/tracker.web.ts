import { sent } from './analytics.web';

/** In a browser nothing leaves: `console.table(sentAnalytics)` lists what a phone would send. */
export const createTracker: typeof import('./tracker').createTracker = () => ({
  screen: (...screen) => void sent.push(['tracker screen', ...screen]),
  event: (...event) => void sent.push(['tracker event', ...event]),
});
