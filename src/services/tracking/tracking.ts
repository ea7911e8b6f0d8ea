import { api } from '@/core/config/api';
import { functionByProject, isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { eventsService } from '@/platform/analytics';
import { reportError } from '@/platform/crashReports';
import { device, getUniqueId } from '@/platform/device';
import { createTracker } from '@/platform/tracker';

import { eventsAction } from './eventsAction';
import { screensName } from './screensName';

const isEnableTracking = isGetProjectConfig(flags.enableTrackingConfig);
const actionsNotAllowed = functionByProject<string[]>({ base: [], ZORET: Object.values(eventsAction.Share) });
const inDashes = (name: string) =>
  isGetProjectConfig(flags.trackingNameUsingDashLine) ? name.replaceAll('_', '-') : name;

/** The events service takes plain values only. */
const plainValues = (params: object) =>
  Object.fromEntries(
    Object.entries(params).filter(([, value]) => ['string', 'number', 'boolean'].includes(typeof value)),
  );

let memberId = (): number | undefined => undefined;
/** Tells at start how to find the signed-in member. */
export const connectTracking = (userId: typeof memberId) => {
  memberId = userId;
};

const startTracker = async () =>
  createTracker({
    collector: api.gaCollector,
    property: api.gaTrackerId,
    interval: api.gaTrackerInterval,
    application: api.displayName,
    version: device.version,
    client: await getUniqueId(),
  });
let started: ReturnType<typeof startTracker> | undefined;

/** Whatever goes wrong here must not disturb what the member does. */
const report = async (userId: number | undefined, send: (tracker: Awaited<typeof started> & object) => unknown) => {
  try {
    // Visitors share a number: what they do must not count for the member who was here before.
    const id = String(userId ?? -1);
    await eventsService.user(id, { userId: id });
    started ??= startTracker();
    await send(await started);
  } catch (error) {
    reportError(error as Error);
  }
};

/**
 * Reports what the member did: `trackEvent(eventsAction.Article.save, actionCategory.Article.save, { eventLabel })`.
 * Without a label the action is the label. What the edition has no text for is not reported.
 */
export const trackEvent = (action = '', category = '', params: Record<string, unknown> = {}, userId = memberId()) => {
  if (!isEnableTracking || !action || !category || actionsNotAllowed.includes(action)) return;
  void report(userId, (tracker) => {
    const label = String(params.eventLabel ?? inDashes(action));
    tracker.event(inDashes(category), inDashes(action), label, { 1: userId });
    // This service refuses names with dashes, which one of the actions has.
    return eventsService.event(action.replaceAll('-', '_'), { ...plainValues(params), category });
  });
};

/** Reports the screen that the member has opened. */
export const trackScreenView = (title: string) => {
  const userId = memberId();
  if (!isEnableTracking || !title) return;
  void report(userId, (tracker) => {
    tracker.screen(screensName[title as keyof typeof screensName] ?? title, { 1: userId });
    return eventsService.screen(title);
  });
};
