import type { FeedQuestion } from '@/feed/newsFeed/newsFeedTypes';
import type { FeedQuestionResult } from '@/feed/questionCard/questionCardTypes';

import type { Member } from './data/members';
import { questions } from './data/questions';
import { type Call, type Endpoints, Refusal } from './endpoints';

const answered = new Set<string>();
const keyOf = ({ userId }: Member, { questionId }: FeedQuestion) => `${userId} ${questionId}`;

/** What each member's feed asks, and the session in which it was chosen. */
const asked = new Map<number, { session?: string; questions: FeedQuestion[] }>();

/** A new session, which the application begins after every answer, brings new questions in place of the answered. */
export const questionsFor = (member: Member, sessionToken = '') => {
  const [session] = sessionToken.split('access.');
  const last = asked.get(member.userId) ?? { session, questions: questions.slice(0, 6) };
  const isAnswered = (question: FeedQuestion) => answered.has(keyOf(member, question));
  const fresh = questions.filter((question) => !isAnswered(question) && !last.questions.includes(question));
  const next =
    session === last.session
      ? last.questions
      : last.questions.map((question) => (isAnswered(question) && fresh.shift()) || question);
  asked.set(member.userId, { session, questions: next });
  return next;
};

/** How often each option was chosen, as if others had been here before. */
const votes = new Map(questions.map(({ answer, questionId }) => [questionId, answer.map((_, at) => 46 >> at)]));

/** Counts one answer or several to a question, and tells how everybody has answered. */
const answer = ({ member, body, params }: Call): FeedQuestionResult[] => {
  const sent = [body].flat();
  const question = questions.find(({ questionId }) => questionId === sent[0]?.questionId);
  if (!question) throw new Refusal('This question is no longer open');
  // For trying out what members see when an answer is not taken.
  if (sent.some(({ otherAnswer }) => otherAnswer === 'refuse me')) throw new Refusal('We could not take your answer');

  const chosen = sent.map((one) => one.answer);
  const counts = votes.get(question.questionId) ?? [];
  for (const [at, { questionAnswer }] of question.answer.entries())
    if (chosen.includes(questionAnswer)) counts[at] = (counts[at] ?? 0) + 1;
  answered.add(keyOf(member, question));

  const total = counts.reduce((sum, count) => sum + count, 0);
  const digits = params.version ? 2 : 0;
  return question.answer.map(({ questionAnswer }, at) => ({
    answer: questionAnswer,
    questionAnswer,
    percent: Number(((100 * (counts[at] ?? 0)) / total).toFixed(digits)),
  }));
};

export const questionEndpoints: Endpoints = {
  'POST /v2/polling/popup-card/answer/:version?': answer,
  'POST /v2/polling/poll-card-pos/answer/:version?': answer,
};
