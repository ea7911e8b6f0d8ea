/*
 * Checks how a key and its values become a text, and what comes back when a key leads to no text.
 */
import { fennic19 } from './en/pages/fennic19';
import { addTexts, t, translate } from './translate';

test.each([
  [t('GLOBAL.CHAR_REMAIN', { number: 12 }), '12 chars remaining'],
  [t('MY_PROFILE.YEAR_OLD', { count: 0 }), 'years old'],
  [t('MY_PROFILE.YEAR_OLD', { count: 1 }), 'year old'],
  [t('MY_PROFILE.YEAR_OLD', { count: 21 }), 'years old'],
  [t('ZORET_WARRIORS.TITLE'), ''],
  [translate('VALIDATION.REQUIRED', { field: 'Email', s: 'unused' }), 'Email is required'],
])('a text is filled with its values: %s', (text, expected) => {
  expect(text).toBe(expected);
});

// Inherited names such as toString, a whole group and a path that is too deep must not pass for
// texts.
test.each(['ERROR_MESSAGE.toString', 'ERROR_MESSAGE', 'ERROR_MESSAGE.email.address', 'constructor.name'])(
  'a name from the server that has no text is told apart: %s',
  (key) => {
    expect(translate(key, { s: 'June' })).toBe(t('GLOBAL.MISSING_TRANSLATE'));
  },
);

test('a long page brings its texts along', () => {
  // This has to come before addTexts, which changes the table for whatever runs later.
  expect(t('FENNIC_19.TITLE')).toBe(t('GLOBAL.MISSING_TRANSLATE'));
  addTexts(fennic19);
  expect(t('FENNIC_19.TITLE')).toBe(fennic19.FENNIC_19.TITLE);
});
