import { actionTypes } from '@/core/actions/actionTypes';
import { createAction } from '@/core/store/action';

/** The member has seen the introduction to its end: the server is told, and the device keeps it. */
export const completeOnboarding = createAction('ONBOARDING_COMPLETE_REQUEST');
export const onboardingCompleted = createAction(actionTypes.COMPLETE_ONBOARDING);
/** Closes the introduction until the next start. */
export const skipOnboardingComplete = createAction(actionTypes.ONBOARDING_COMPLETE_SKIP);
