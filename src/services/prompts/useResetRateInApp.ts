/*
 * Joins the server's record for this device with the local visit count for the tester's screen.
 * Loading fills the id first and then the record; a reset clears both sides and loads again.
 */
import { useState } from 'react';

import { Failure } from '@/core/http/apiResult';
import { t } from '@/core/texts/translate';
import { getUniqueId } from '@/platform/device';
import { copyText } from '@/platform/system';
import { showFailure } from '@/ui/hooks/useFailureAlert';
import { useMount } from '@/ui/hooks/useMount';
import { showToast } from '@/ui/overlays/toast';

import { checkToShowRating, rateInAppInfo, resetRatingApp } from './rateApp';
import { type RatingRecord, rateAppApi } from './rateAppApi';

/** What this device and the server know of the rating prompt, and the way to begin anew. */
export const useResetRateInApp = () => {
  const [deviceId, setDeviceId] = useState('');
  const [record, setRecord] = useState<Partial<RatingRecord>>({});
  const [isLoading, setLoading] = useState(false);

  const load = async () => {
    const id = await getUniqueId();
    setDeviceId(id);
    const { data } = await rateAppApi.apiGetRatingApp(id);
    if (data) setRecord(data);
  };
  useMount(load);

  // The count is read from a plain object that triggers no rendering; a new value shows up with
  // the next state change, such as setLoading(false) after a reset.
  return {
    deviceId,
    record,
    isLoading,
    count: rateInAppInfo.countBeforeShowRating,
    copyId: async () => {
      await copyText(deviceId);
      showToast(t('SHARE_ARTICLE.COPY_DONE'));
    },
    reset: async () => {
      setLoading(true);
      const err = await resetRatingApp();
      setLoading(false);
      // On failure the record shown stays as it was, since neither of the following steps runs.
      if (err) return showFailure(new Failure(t('ERROR.SOMETHINGS_WENT_WRONG')));
      await checkToShowRating();
      await load();
    },
  };
};
