/*
 * Serves polls and remembers in memory who still has one to answer. Saving a complete poll takes
 * the member off that list, so a restart makes it due again.
 */
import { polls } from './data/measuringImpact';
import type { Member } from './data/members';
import { type Endpoints, Refusal } from './endpoints';

/** The poll that a member has still to answer: Theo Larkin is new, Mara Whitcombe has been here for some weeks. */
const due = new Map([
  [2, 1],
  [3, 2],
]);
export const pollFor = ({ userId }: Member) => due.get(userId);

const pollOf = (groupId: unknown) => {
  const poll = polls.find((candidate) => candidate.groupId === Number(groupId));
  if (!poll) throw new Refusal('This poll is over');
  return poll;
};

export const measuringImpactEndpoints: Endpoints = {
  'GET /v2/users/count-login': ({ member }) => (due.has(member.userId) ? 'Success' : 'Not yet'),
  'GET /v2/onboarding/card/:pollId': ({ params }) => pollOf(params.pollId),
  'POST /v2/onboarding/save-card': ({ member, body: { groupId, answerResultId, confirms } }) => {
    const { pollQuestions, pollResults } = pollOf(groupId);
    // Three questions need three entries in confirms, and the card must be one of this poll's
    // results.
    const isComplete =
      pollQuestions.length === confirms.length &&
      pollResults.some((result) => result.answerResultId === answerResultId);
    if (!isComplete) throw new Refusal('Please answer every question');
    // Comes after the check, so that a refused attempt leaves the poll due.
    due.delete(member.userId);
    return 'Success';
  },
};
