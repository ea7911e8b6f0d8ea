/*
 * Decides where a tapped notification leads and opens it. The finders each look at the data and
 * return a Target or nothing, and the first Target in the order of the list wins. The saga waits
 * for sign-in and a renewed token, marks the notification as read, counts the tap and opens the
 * target last. Taps from the list skip the marking and the counting.
 */
import { call, put, select } from 'typed-redux-saga';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { promiseRefreshToken } from '@/core/http/apiClient';
import type { RootState } from '@/core/start/rootReducer';
import { findOpenParams, navigate, openFresh, setParams, whenSignedIn } from '@/navigation/NavigationService';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { trackEvent } from '@/services/tracking/tracking';

import { openArticle } from '../links/openArticle';
import { communityEventOf } from './communityEvents';
import { type navigateNotification, notificationsRead } from './notificationsActions';
import type { NotificationData } from './notificationsTypes';
import { openNamedScreen } from './openNamedScreen';

const { Notification } = eventsAction;

/** What a tap does, and as what it is counted. */
interface Target {
  open: () => void;
  event?: string;
  eventLabel?: string;
}

const parse = (text = ''): Record<string, unknown> => {
  try {
    // Object() turns a parsed null into an empty object, so the caller can spread the result.
    // Missing or broken text ends in the catch with the same outcome.
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
};

const namedScreen = ({ pageType, routeName, params, postId }: NotificationData): Target | undefined => {
  if (pageType !== 'custom_push_notification') return;
  // A postId inside params replaces the one beside it, because it is spread later.
  const given = { postId, ...parse(params) };
  // With postId '7' and no routeName the name becomes PostDetail; with neither, the later finders
  // get their turn.
  const name = routeName || (given.postId && 'PostDetail');
  return name ? { open: () => openNamedScreen(name, given) } : undefined;
};

const isTrialShown = !flags.projectZoretHideClinicalTrial;
const clinicalTrial = ({ screenName }: NotificationData): Target | undefined => {
  if (!isTrialShown || !screenName) return;
  // While trials are shown, a screenName claims the notification even if the trial is not offered;
  // the tap then opens nothing.
  const isOffered = screenName === 'ClinicalTrial' && !isGetProjectConfig(flags.showTabCommunity);
  return {
    open: () => isOffered && navigate('ClinicalTrial'),
    event: isOffered ? eventsAction.Resources.open_ct_push_notification : undefined,
  };
};

const article = ({ slug, articleId }: NotificationData, { entities }: RootState): Target | undefined => {
  if (!slug || !articleId) return;
  // An article whose summary is already in the store opens at once; otherwise openArticle loads it
  // by its slug first.
  const { title = '', summaryHTML } = entities.articles[articleId]?.article ?? {};
  return {
    open: () =>
      summaryHTML ? navigate('Article', { articleId: Number(articleId), slug, title }) : openArticle(slug, true),
    event: Notification.open_push_article,
    eventLabel: title || slug,
  };
};

/**
 * A kind that communityEventOf does not know is counted as a comment on a post.
 */
const post = ({ postId, pageType }: NotificationData): Target | undefined =>
  postId
    ? {
        open: () => openFresh('PostDetail', { postId: Number(postId) }),
        event: communityEventOf(pageType) ?? Notification.open_push_comment_post,
        eventLabel: postId,
      }
    : undefined;

/**
 * The flag arrives as text, and 'false' would count as true without the comparison. The photo of
 * the member goes before that of the room.
 */
const roomOf = (data: NotificationData, id: string) => {
  const photo = data.userPhotoUrl || data.roomPhotoUrl;
  return {
    id,
    avatarUrl: photo === 'default' ? undefined : photo,
    displayName: data.currentDisplayName || data.displayName || data.roomName,
    userId: Number(data.userId) || undefined,
    isLoadRoomDetail: true,
    isAdvisoryCouncil: data.isAdvisoryCouncil === 'true',
  };
};

const chatRoom = ({ roomId, ...data }: NotificationData): Target | undefined => {
  if (!roomId) return;
  const room = roomOf(data, String(roomId));
  const open = () => {
    // An open room becomes the other one.
    if (findOpenParams('ChatDetail')) return setParams('ChatDetail', { room });
    // The order matters: with ChatList second, the member would end at the list instead of in the
    // room.
    navigate('ChatList');
    navigate('ChatDetail', { room });
  };
  return { open, event: Notification.open_push_message };
};

/** The first that finds what it needs in a notification decides what a tap opens. */
const targets = [namedScreen, clinicalTrial, article, post, chatRoom];

/** Opens what a tapped notification is about, as soon as the member's screens stand. */
export function* clickNotification({ payload: data, isFromList }: ReturnType<typeof navigateNotification>) {
  yield* call(whenSignedIn);
  // The session may be ending: its token is being renewed, and the server may refuse.
  if (!data.notificationUuid || !(yield* call(promiseRefreshToken))) return;
  if (!isFromList) yield* put(notificationsRead(data.notificationUuid));
  const state = yield* select((root: RootState) => root);
  // Each finder runs, even after one has matched, so a finder may only describe its target;
  // whatever has an effect belongs in open.
  const target = targets.map((find) => find(data, state)).find(Boolean);
  if (!target) return;
  const { event, eventLabel } = target;
  if (!isFromList) trackEvent(event, actionCategory.Notification.open_push_notification, { eventLabel });
  target.open();
}
