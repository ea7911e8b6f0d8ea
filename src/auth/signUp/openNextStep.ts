import { functionByProject } from '@/core/config/editions';
import { navigate } from '@/navigation/NavigationService';

import type { SignUpRequest, SignUpStepReply } from './signUpTypes';

/** The request of the next step: what was told so far, with what the server adds. */
const continueRequest = (
  { type, payload: { accessToken, ...payload }, ...rest }: SignUpRequest,
  { user, displayNameTakeFromEmail = false }: SignUpStepReply,
): SignUpRequest => {
  const email = user.userName || payload.email;
  if (type === 'velmora') return { ...rest, type, payload: { ...user, ...payload, email } };
  const outsideId = user[`${type}Id`] ?? payload[`${type}UserId`];
  return {
    ...rest,
    type,
    payload: { ...payload, email, [`${type}UserId`]: outsideId, displayNameTakeFromEmail },
  };
};

const screens = {
  SIGNUP_EMAIL: 'EnterEmailSignUp',
  SIGNUP_DISPLAY_NAME: functionByProject({ base: 'PrivatePolicy', FENNIC: 'SignUpFennicTest' } as const),
} as const;

/** Opens the step that the server has named. */
export const openNextStep = (request: SignUpRequest, reply: SignUpStepReply) => {
  if (reply.showUI !== 'LOADING_NEWSFEED')
    navigate(screens[reply.showUI], { request: continueRequest(request, reply) });
};
