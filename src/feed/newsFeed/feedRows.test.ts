/*
 * Checks at which index of the finished list feedRows puts the row for the member type; -1 means
 * that it is left out.
 */
import { feedRows } from './feedRows';

// The places suppose that isLater is on: without it the first case would give 2 instead of 3.
test.each([
  ['a new member with a poll in the feed', ['1', '2_question', '3', '4'], true, 3],
  ['a new member without one', ['1', '2', '3'], true, 2],
  ['a member of long standing with a poll', ['1', '2_question', '3'], false, 1],
  ['questions alone: after the last', ['1_question', '2_question'], false, 2],
  ['a list that ends before the place', ['1', '2_question'], true, -1],
  ['no entries', [], false, 0],
])('the member type is asked for in its place: %s', (_, data, isNewUser, place) => {
  expect(feedRows(data, [], isNewUser).indexOf('accountType')).toBe(place);
});
