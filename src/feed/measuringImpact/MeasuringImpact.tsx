/*
 * Asks on mount whether a poll is due and keeps the reply as a poll id, where 0 means that none is
 * shown. The saga sets the id by calling `onDue`, and closing the modal puts it back to 0.
 */
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { screen, Unseen } from '@/navigation/screen';
import { useFailureAlert } from '@/ui/hooks/useFailureAlert';
import { useMount } from '@/ui/hooks/useMount';

import { countUserLogin } from './measuringImpactActions';

const MeasuringImpactModal = screen(() => import('./MeasuringImpactModal'), Unseen);

/** Lays a short poll over the feed when the server finds it is time. */
export function MeasuringImpact() {
  const dispatch = useAppDispatch();
  const [pollId, setPollId] = useState(0);
  useMount(() => dispatch(countUserLogin({ onDue: setPollId })));
  useFailureAlert(useAppSelector((state) => state.measuringImpact.errorCountUserLogin));
  return pollId > 0 && <MeasuringImpactModal pollId={pollId} onClose={() => setPollId(0)} />;
}
