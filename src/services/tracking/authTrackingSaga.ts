/*
 * Turns the outcomes of signing in, signing up and logging out into tracking events. Each watched
 * action is handed by `on` to a plain function: successes report with the user of the action,
 * failures look for a known word in the message. `campaign.params` is shared with the code that
 * handles links; it is read at a sign-up and dropped at log-out.
 */
import { Platform } from 'react-native';

import {
  failedLogin,
  loginSocialAccountFail,
  loginSocialAccountSuccess,
  logOutHandle,
  successLogin,
} from '@/auth/session/loginActions';
import type { LoginKey } from '@/auth/session/loginTypes';
import { signUpSocialFailure, signUpSocialSuccess } from '@/auth/signUp/signUpActions';
import type { ActionCreator } from '@/core/store/action';
import { every, watcher } from '@/core/store/watcher';
import { reportCampaign } from '@/platform/analytics';
import { campaign } from '@/services/links/campaign';

import { actionCategory } from './actionCategory';
import { eventsAction } from './eventsAction';
import { trackEvent } from './tracking';

const { Login, SignUp } = eventsAction;
const { Login: LoginCategory, SignUp: SignUpCategory } = actionCategory;

/** What the server's refusal is counted as, by a word of it; the first that is found counts. */
const loginErrorEventRules = [
  { word: 'exist', event: Login.exist_user, category: LoginCategory.exist_user },
  { word: 'invalid', event: Login.password_incorrect, category: LoginCategory.password_incorrect },
];
/**
 * A refused sign-up has this one rule, so a message that only says 'invalid' is not counted here,
 * though it would be for a sign-in.
 */
const signUpErrorEventRules = [{ word: 'exist', event: SignUp.exist_user, category: SignUpCategory.exist_user }];

/**
 * 'Invalid password' is lowered to 'invalid password' and finds the second sign-in rule. 'Unable
 * to connect' finds none, and the undefined event and category make `trackEvent` return without a
 * report.
 */
const trackFailure = (message: string, rules: typeof loginErrorEventRules) => {
  const rule = rules.find(({ word }) => message.toLowerCase().includes(word));
  trackEvent(rule?.event, rule?.category);
};

const trackSignUp = ({ data: { type, user } }: ReturnType<typeof signUpSocialSuccess>) => {
  // The members' own sign-up is counted as 'email'; other types keep their name, so 'apple' stays
  // 'apple'.
  const eventLabel = type === 'velmora' ? 'email' : type;
  trackEvent(SignUp.sign_up_success, SignUpCategory.sign_up_success, { eventLabel }, user.userId);
  // The ordinary sign-up is already reported by now. What follows is extra, for Android with
  // campaign parameters only.
  if (Platform.OS !== 'android' || !campaign.params) return;
  reportCampaign('mobile-successful-registration-fb-ads', campaign.params);
  const label = { eventLabel: 'facebook-ads-apps' };
  trackEvent(SignUp.successful_registration, SignUpCategory.successful_registration, label, user.userId);
};

/**
 * The id is taken from the action, so the report does not depend on what `memberId()` would return
 * at this moment.
 */
const trackLogin = ({ data: { user } }: { data: LoginKey }) =>
  trackEvent(Login.login_success, LoginCategory.login_success, {}, user.userId);

/**
 * Wraps a plain function in the generator that `every` is given. The type parameter ties the two
 * arguments together, so that `track` receives exactly the action of its creator.
 */
const on = <Creator extends ActionCreator>(creator: Creator, track: (action: ReturnType<Creator>) => void) =>
  // biome-ignore lint/correctness/useYield: it only reports
  every(creator, function* (action) {
    track(action);
  });

/** Reports how signing in and signing up end. */
export const authTrackingSaga = watcher(
  on(successLogin, trackLogin),
  on(loginSocialAccountSuccess, trackLogin),
  on(signUpSocialSuccess, (action) => {
    // A successful sign-up signs the member in as well, so both events are sent, the sign-in
    // first.
    trackLogin(action);
    trackSignUp(action);
  }),
  on(logOutHandle, () => {
    // Otherwise the next sign-up in the same run would be credited to this campaign too.
    campaign.params = undefined;
  }),
  on(failedLogin, ({ message }) => trackFailure(message, loginErrorEventRules)),
  on(loginSocialAccountFail, ({ message }) => trackFailure(message, loginErrorEventRules)),
  on(signUpSocialFailure, ({ message }) => trackFailure(message, signUpErrorEventRules)),
);
