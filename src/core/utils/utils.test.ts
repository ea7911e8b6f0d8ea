/*
 * Checks the helpers for dates, chat times and typed text by fixed examples. The chat times need a
 * clock that stands still, and the other tests run on the real one.
 */
import { getDateChatString, getDateTimeChatString } from './chatDates';
import { convertDateType, convertDateTypeCustom, format } from './dates';
import { formatPhoneNumber, isNoEmoji, objectValueForSubmit, replaceTagBrInHTML, shortenNumber } from './text';

test('a day stays the same day east and west of Greenwich', () => {
  expect(convertDateTypeCustom('03-07-1960')).toBe('March 07. 1960');
  expect(convertDateType('1960-03-07', format.birthdayFormat)).toBe('1960-03-07');
  // Date.UTC counts months from zero, so 2 is March.
  expect(convertDateType(Date.UTC(1960, 2, 7), format.monthYearFormat)).toBe('March, 1960');
});

test('messages tell their age, and the day once it is over', () => {
  // Noon on a Friday leaves room on both sides: 120 minutes ago is still today, and three days ago
  // is the Tuesday that is just near enough to be named.
  jest.useFakeTimers({ now: new Date(2026, 2, 6, 12) });
  const ago = (minutes: number) => getDateTimeChatString(Date.now() - minutes * 60_000, format.chatDateFormat);
  expect([-1, 0.5, 20, 120, 24 * 60, 3 * 24 * 60, 9 * 24 * 60].map(ago)).toEqual([
    'Now',
    'Now',
    '20 minutes ago',
    '10:00 AM',
    'Yesterday',
    'Tuesday',
    '02/25/26',
  ]);
  expect(getDateChatString(Date.now())).toBe('Today');
  // Without this the tests that follow would keep the false clock.
  jest.useRealTimers();
});

test('texts are taken as members write them', () => {
  expect(['Zoë’s note – «かな»', 'well done 👍', '★ ☀'].map(isNoEmoji)).toEqual([true, false, false]);
  // Six digits stay bare, and the eleventh digit is dropped.
  expect(['555010', '55501020301'].map(formatPhoneNumber)).toEqual(['555010', '555-010-2030']);
  // The arrow function keeps the index of map from arriving as the number of decimals. 1,250,000
  // is 1.25 million and rounds to 1.3m.
  expect([999, 1000, 1234, 1_250_000, 1e12].map((count) => shortenNumber(count))).toEqual([
    '999',
    '1k',
    '1.2k',
    '1.3m',
    '999b+',
  ]);
  expect(objectValueForSubmit({ name: ' Ann ', age: 3, note: '  ' })).toEqual({ name: 'Ann', age: 3, note: '' });
  // The opening div with its br gives one line break and the next div the other; &amp; is decoded
  // last.
  expect(replaceTagBrInHTML('One<div><br></div><div>two&nbsp;&amp; three</div>')).toBe('One\n\ntwo & three');
});
