/*
 * Ends sessions, whether the member asks for it, is blocked or has been deleted. Every way leads
 * to logOutHandle, on which forgetSession clears the device's copy and the outside accounts. A ban
 * check only dispatches handleForceLogout, which shows the notice first. The two notices share
 * isTelling, so while one is open a second is dropped, not queued.
 */
import { all, call, delay, put, select } from 'typed-redux-saga';

import { unregisterNotification } from '@/core/session/app';
import { getDeviceToken } from '@/core/session/getDeviceToken';
import type { RootState } from '@/core/start/rootReducer';
import { every, latest, watcher } from '@/core/store/watcher';
import { t } from '@/core/texts/translate';
import { showDialog } from '@/platform/dialog';
import { openLinkInBrowser } from '@/platform/openLink';
import { socials } from '@/platform/socials';
import { webUrl } from '@/services/links/linkTable';

import { checkUserBanned, handleForceLogout, logOutHandle, signOut, tellAccountDeleted } from './loginActions';
import { loginApi } from './loginApi';
import { storedSession } from './storedSession';

/**
 * The member's own sign-out starts here, and a forced one ends here once its notice has been read.
 */
function* leave() {
  const { deviceId, fcmToken } = yield* call(getDeviceToken);
  // While the session still stands: its token tells the server whose device this is.
  yield* put(unregisterNotification({ uniqueDeviceId: deviceId, registrationToken: fcmToken }));
  // Must come last: it sets off forgetSession, which removes the stored session.
  yield* put(logOutHandle());
}

/** Resolves when the member has read it. */
const tell = (title = t('USER_BLOCK.LABEL'), message = t('USER_BLOCK.MESSAGE')) =>
  new Promise<void>((read) =>
    showDialog(title, message, [{ text: t('USER_BLOCK.ACTION_OK'), onPress: () => read() }], { cancelable: false }),
  );

/** One notice is enough, whatever else ends the session meanwhile. */
let isTelling = false;

function* forceLogout({ payload }: ReturnType<typeof handleForceLogout>) {
  if (isTelling) return;
  isTelling = true;
  try {
    // With isClear the stored session goes before the notice, so a restart while the notice is
    // open does not bring it back.
    if (payload.isClear) {
      yield* call(storedSession.remove);
      yield* delay(300);
    }
    yield* call(tell, payload.title, payload.message);
    // Runs after the notice is read but before the session ends, so onDone still finds the member
    // signed in.
    payload.onDone?.();
    yield* call(leave);
  } finally {
    // In finally, so that an error or a cancelled saga does not block every later notice.
    isTelling = false;
  }
}

const tellOfDeletion = () =>
  new Promise<void>((read) => {
    // Asking for support counts as having read the notice; without read() the saga would wait
    // forever, as the dialog is not cancelable.
    const askSupport = () => {
      openLinkInBrowser(webUrl.vlmContact);
      read();
    };
    const buttons = [
      { text: t('SETTING.SUPPORT'), onPress: askSupport },
      { text: t('GLOBAL.OK'), onPress: () => read() },
    ];
    showDialog(t('SETTING.ACCOUNT_DELETED'), t('SETTING.PLEASE_CONTACT'), buttons, { cancelable: false });
  });

function* endDeleted() {
  if (isTelling) return;
  isTelling = true;
  try {
    yield* call(tellOfDeletion);
    // Goes straight to the log-out, without unregistering the device as leave does.
    yield* put(logOutHandle());
  } finally {
    isTelling = false;
  }
}

function* checkBanned() {
  // Undefined when no one is signed in; the server is then not asked and nothing follows.
  const userId = yield* select((state: RootState) => state.login.key?.user.userId);
  // A check that fails says nothing about the member.
  const { data } = userId ? yield* call(loginApi.apiGetUserBanned, userId) : {};
  if (data?.banned) yield* put(handleForceLogout());
}

/**
 * Turns a rejected sign-out into undefined, because one rejection would make all() fail and cancel
 * the other.
 */
const signOutOf = ({ signOut }: { signOut: () => Promise<unknown> }) => signOut().catch(() => undefined);

function* forgetSession() {
  yield* call(storedSession.remove);
  yield* all([call(signOutOf, socials.google), call(signOutOf, socials.facebook)]);
}

export const logOutSaga = watcher(
  every(signOut, leave),
  latest(checkUserBanned, checkBanned),
  every(handleForceLogout, forceLogout),
  every(tellAccountDeleted, endDeleted),
  every(logOutHandle, forgetSession),
);
