/*
 * Checks that both token names are blanked, in a nested address and in plain text, while the path
 * and the other parameters stay.
 */
import { withoutTokens } from './withoutTokens';

test('a report tells which call it was, and not with which token', () => {
  const url = 'https://example.org/v2/auth/refresh-token?versionAPI=1.1&refreshToken=a1.b-2&page=0';
  expect(withoutTokens({ data: { url }, message: 'GET /feed?sessionToken=c%203 failed' })).toEqual({
    data: { url: 'https://example.org/v2/auth/refresh-token?versionAPI=1.1&refreshToken=…&page=0' },
    message: 'GET /feed?sessionToken=… failed',
  });
});
