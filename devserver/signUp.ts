/*
 * Leads a newcomer through signing up, by email or with an account from outside. The application
 * names the screen it comes from in fromUI, and the answer names the next one in showUI, until the
 * last step adds the member and opens a session. Nothing is stored for the email way between
 * steps, so each request repeats what is known. The second sign-up route wraps the same steps and
 * also demands answers to its questions.
 */
import type { SignUpRequest } from '@/auth/signUp/signUpTypes';

import { sessionOf } from './auth';
import { addMember, type Member, members } from './data/members';
import { accountsOf, memberOfAccount } from './data/outsideAccounts';
import { fennicQuestions } from './data/signUpQuestions';
import { type Endpoints, Refusal } from './endpoints';

type Step = SignUpRequest['payload'] & Pick<SignUpRequest, 'type'>;

/**
 * Only the address asked for is put in lower case, so the stored names must be in lower case
 * already.
 */
const isTaken = (email = '') => members.some(({ userName }) => userName === email.toLowerCase());

const finish = (member: Member) => ({ ...sessionOf(member), showUI: 'LOADING_NEWSFEED' });

/** Without an address the next step asks for one, else for the name. */
const goOn = (user: Partial<Member>) => ({
  user: { userName: '', displayName: '', ...user },
  showUI: user.userName ? 'SIGNUP_DISPLAY_NAME' : 'SIGNUP_EMAIL',
  displayNameTakeFromEmail: false,
  lastStep: true,
});

const signUpByEmail = ({ fromUI, email = '', displayName = '', userPassword: password }: Step) => {
  if (fromUI === 'SIGNUP_EMAIL') return goOn({ userName: email });
  // Asked again at the last step, since the address may have been taken after the first.
  if (isTaken(email)) throw new Refusal(`UserName (${email}) already exists`, 'E004', 'userName');
  return finish(addMember(email, displayName, { password }));
};

/** The accounts that a first step has proved; the later steps only name them. */
const proved = new Set<string>();

const signUpByAccount = (type: Exclude<Step['type'], 'velmora'>, step: Step) => {
  const { accessToken, fromUI, displayName, email = '' } = step;
  // The first step brings the token. Later ones bring only the id, in a field named after the
  // type.
  const account = accountsOf(type).find(({ token, id }) => token === accessToken || id === step[`${type}UserId`]);
  // An id alone is not enough: the token of its account must have been proved by an earlier step.
  if (!account || !(accessToken || proved.has(account.token)))
    throw new Refusal('Sign-up failed. Please start again.', 'E003');
  const user = { [account.idField]: account.id, displayName: account.displayName };

  if (accessToken) {
    const member = memberOfAccount(account);
    // Whoever has joined with this account before is simply signed in.
    if (member) return finish(member);
    proved.add(account.token);
    const next = goOn({ ...user, userName: account.email });
    // The refusal carries the next step along, so the application can go on to ask for the name.
    if (account.email && !displayName) throw new Refusal('', 'E230', 'displayName', next);
    return next;
  }
  if (isTaken(email)) throw new Refusal('This email already exists', 'E999');
  if (fromUI === 'SIGNUP_EMAIL') return goOn({ ...user, userName: email });
  // Comes after the check of the address, so a taken one can be corrected without starting again.
  proved.delete(account.token);
  return finish(addMember(email, displayName ?? '', { [account.idField]: account.id }));
};

const signUpStep = (step: Step) => (step.type === 'velmora' ? signUpByEmail(step) : signUpByAccount(step.type, step));

const isCheckOfTaken = ({ type, fromUI, email }: Step) =>
  type === 'velmora' && fromUI === 'SIGNUP_EMAIL' && isTaken(email);

export const signUp: Endpoints = {
  'POST /v2/auth/signup/v2': ({ body }) => {
    // This route reports a taken address in an ordinary answer, while the one below refuses the
    // request.
    const objectError = { errorCode: 'E004', fieldName: 'email', errorDescription: 'Email already exists' };
    return isCheckOfTaken(body) ? { objectError } : signUpStep(body);
  },
  'POST /v2/auth/signup-fennic/v2': ({ body: { registerData, patientProfileData } }) => {
    if (isCheckOfTaken(registerData)) throw new Refusal('Email already exists');
    // An empty list of answers counts as none. Earlier steps pass without them.
    if (registerData.fromUI === 'SIGNUP_DISPLAY_NAME' && !patientProfileData?.length)
      throw new Refusal('Please answer the questions first.', 'E003');
    return signUpStep(registerData);
  },
  'GET /v2/auth/signup-fennic-first-question': () => [fennicQuestions.first],
  'GET /v2/auth/signup-fennic-second-question': ({ query }) =>
    query.isPositive === 'true' ? fennicQuestions.positive : fennicQuestions.negative,
};
