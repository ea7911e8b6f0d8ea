/*
 * Watches two reducers for the mark that this version is no longer served and then forces a
 * logout, which shows the message and finally opens the store.
 */
import { useEffect } from 'react';

import { handleForceLogout } from '@/auth/session/loginActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { openLinkInBrowser } from '@/platform/openLink';
import { webUrl } from '@/services/links/linkTable';

/**
 * Handed over as onDone, it waits one more second before it leaves for the browser.
 */
const openStore = () => void setTimeout(() => openLinkInBrowser(webUrl.appStoreLink), 1000);

/** Leads to the store when the server no longer serves this version; until then nobody can stay signed in. */
export const useForcedUpdate = () => {
  const dispatch = useAppDispatch();
  const upgradeApp = useAppSelector(
    ({ myProfileReducer, notifications }) => myProfileReducer.upgradeApp || notifications.upgradeApp,
  );
  const message = useAppSelector(
    ({ myProfileReducer, notifications }) => myProfileReducer.msgUpgradeApp || notifications.msgUpgradeApp,
  );
  // Runs again when the message changes while the mark is set.
  useEffect(() => {
    if (upgradeApp)
      dispatch(handleForceLogout({ isClear: true, title: t('GLOBAL.MESSAGE'), message, onDone: openStore }));
  }, [upgradeApp, message, dispatch]);
};
