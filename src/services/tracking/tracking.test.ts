/*
 * Checks that one action or screen reaches both analytics services, each with its own spelling and
 * parameters, by reading the calls recorded in `sent`.
 */
import { sent } from '@/platform/analytics.web';

import { actionCategory } from './actionCategory';
import { eventsAction } from './eventsAction';
import { connectTracking, trackEvent, trackScreenView } from './tracking';

/**
 * A timer fires only after the waiting promise steps, which lets the reports run through.
 */
const settled = () => new Promise((done) => setTimeout(done));

test('both services hear what the signed-in member did, each under its own names', async () => {
  connectTracking(() => 7);
  trackEvent(eventsAction.Care.update, actionCategory.Care.update);
  trackEvent(eventsAction.Article.save, actionCategory.Article.save, { eventLabel: 12, article: {} });
  // Resources has no category in this edition, so nothing of this call is expected below.
  trackEvent(eventsAction.Resources.click_ct_card, actionCategory.Resources.resources);
  trackScreenView('Setting');
  await settled();

  // Every report first names the user; those entries are left out here.
  expect(sent.filter(([kind]) => kind !== 'user')).toEqual([
    ['tracker event', 'my-care', 'update-pos', 'update-pos', { 1: 7 }],
    ['event', 'update_pos', { category: 'my_care' }],
    ['tracker event', 'content-save', 'article-saved', '12', { 1: 7 }],
    ['event', 'article_saved', { eventLabel: 12, category: 'content_save' }],
    ['tracker screen', 'Settings', { 1: 7 }],
    ['screen', 'Setting'],
  ]);
});
