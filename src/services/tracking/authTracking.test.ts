/*
 * Checks which events follow from the outcomes of signing in and signing up. Actions are
 * dispatched straight to a new store, without any screen, and the results are read from `sent`, a
 * list that all cases share.
 */
import { Platform } from 'react-native';

import { failedLogin, logOutHandle, successLogin } from '@/auth/session/loginActions';
import { signUpSocialFailure, signUpSocialSuccess } from '@/auth/signUp/signUpActions';
import { createAppStore } from '@/core/start/createAppStore';
import { sent } from '@/platform/analytics.web';
import { campaign } from '@/services/links/campaign';

const user = { userId: 7, userName: 'a@b.c', userPrimaryEmail: 'a@b.c', displayName: 'A' };
const session = { user, infoToken: { access_token: '', refresh_token: '' } };
const signUp = (type: 'velmora' | 'apple') =>
  signUpSocialSuccess(session, { type, payload: { fromUI: 'SIGNUP_EMAIL' } });
const error = (text: string) => ({ error: new Error(text) });

// Each text is the event's name and its label; without a label the action is repeated, hence
// 'pw-error pw-error'. A sign-up also counts as a sign-in and gives two events. 'User not exist,
// invalid' holds both known words, and the rule for 'exist' comes first.
test.each([
  ['a sign-in', successLogin(session, { userid: 'a@b.c', password: '' }), ['login-success login-success']],
  ['a sign-up by e-mail', signUp('velmora'), ['login-success login-success', 'sign-up-success email']],
  ['a sign-up with Apple', signUp('apple'), ['login-success login-success', 'sign-up-success apple']],
  ['a wrong password', failedLogin(error('Invalid password')), ['pw-error pw-error']],
  ['an unknown address', failedLogin(error('User not exist, invalid')), ['email-error email-error']],
  ['no connection', failedLogin(error('Unable to connect')), []],
  ['a taken address', signUpSocialFailure(error('This user exists')), ['email-error email-error']],
])('%s is reported once', async (_, action, events) => {
  sent.length = 0;
  createAppStore().dispatch(action);
  // `trackEvent` returns no promise and reports only after several awaits, so there is nothing to
  // wait for but time.
  await new Promise((done) => setTimeout(done, 20));
  const reported = sent.filter(([kind]) => kind === 'tracker event');
  expect(reported.map(([, , name, label]) => `${name} ${label}`)).toEqual(events);
});

test('a campaign hears of the member whom it has brought, and of nobody after that', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const store = createAppStore();
  // The list is not emptied in this test; picking out the kind leaves aside the tracker events of
  // earlier cases.
  const campaigns = () => sent.filter(([kind]) => kind === 'campaign');
  campaign.params = { ad: '3' };
  store.dispatch(signUp('apple'));
  // This can be checked at once, because the campaign is reported during the dispatch itself.
  expect(campaigns()).toEqual([['campaign', 'mobile-successful-registration-fb-ads', { ad: '3' }]]);
  store.dispatch(logOutHandle());
  store.dispatch(signUp('apple'));
  // Logging out has dropped the parameters, so the second sign-up adds nothing.
  expect(campaigns()).toHaveLength(1);
});
