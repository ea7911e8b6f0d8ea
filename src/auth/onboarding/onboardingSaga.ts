import { call, put } from 'typed-redux-saga';

import { latest, watcher } from '@/core/store/watcher';

import { completeOnboarding, onboardingCompleted } from './onboardingActions';
import { onboardingApi as api } from './onboardingApi';

function* complete() {
  // The member goes on also when the server could not be told; it then shows the cards again after the next sign-in.
  yield* call(api.apiCompleteOnboarding);
  yield* put(onboardingCompleted());
}

export const onboardingSaga = watcher(latest(completeOnboarding, complete));
