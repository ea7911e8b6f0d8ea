import type { LoginKey, OnFail, SignedInUser, SocialType } from '../session/loginTypes';

/** Where an account comes from; "velmora" has address and password. */
type SocialMediaType = SocialType | 'velmora';

/** What the server is told, more with each step. */
interface SignUpStep {
  /** The step that sends it. */
  fromUI: 'SIGNUP_EMAIL' | 'SIGNUP_DISPLAY_NAME';
  /** Proves an outside account, in the first step only. */
  accessToken?: string;
  facebookUserId?: string;
  googleUserId?: string;
  appleUserId?: string;
  userName?: string;
  email?: string;
  userPassword?: string;
  displayName?: string;
  displayNameTakeFromEmail?: boolean;
  userRole?: string;
}

/** The answer to one of the questions that an edition asks new members. */
export interface PatientProfileRow {
  patientProfileId: 0;
  questionId: number;
  questionCard: string;
  answer: string;
  otherAnswer: string;
}

export interface SignUpRequest {
  type: SocialMediaType;
  payload: SignUpStep;
  patientProfileData?: PatientProfileRow[];
  /** The login form shall know address and password afterwards. */
  remember?: boolean;
}

export type SignUpPayload = SignUpRequest & OnFail;

/** The server names the next step until the reply is the session of the new member. */
export type SignUpStepReply = Partial<LoginKey> & {
  showUI: 'SIGNUP_EMAIL' | 'SIGNUP_DISPLAY_NAME' | 'LOADING_NEWSFEED';
  user: Partial<SignedInUser>;
  displayNameTakeFromEmail?: boolean;
  lastStep?: unknown;
};

export interface SignUpQuestion {
  questionId: number;
  questionCard: string;
  question: string;
  formQuestionValidAnswers: { questionValidAnswerId: number; questionValidAnswer: string; isOther: boolean }[];
}
