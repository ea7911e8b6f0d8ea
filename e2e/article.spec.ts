/*
 * Checks in a running application two things that depend on a real browser: where the focus lies
 * after a page opens, and where the text stands after a link is followed. Both tests sign in
 * first.
 */
import { expect, type Page, test } from '@playwright/test';

const signIn = async (page: Page) => {
  await page.goto('/');
  await page.getByLabel('Email').fill('june.abernathy@example.org');
  await page.getByLabel('Password', { exact: true }).fill('velmora1');
  await page.getByRole('button', { name: 'Sign in', exact: true }).tap();
  // The menu bar shows that signing in is done; going on earlier could interrupt it.
  await page.getByRole('menubar').waitFor();
};

test('a comment page opens with its field ready, time after time', async ({ page }) => {
  await signIn(page);
  const comment = page.getByLabel('Write your comment');
  // The second round finds a focus that works only on the first visit.
  for (let visit = 0; visit < 2; visit++) {
    await page
      .getByRole('button', { name: /Comments$/ })
      .first()
      .tap();
    // What opens with the page may take the focus away again.
    await page.waitForTimeout(800);
    await expect(comment).toBeFocused();
    await page.getByLabel('Go back').last().tap();
    await expect(comment).toBeHidden();
  }
});

test('the number of a footnote leads to its note, and the note back to the text', async ({ page }) => {
  await signIn(page);
  await page.goto('/#Article?articleId=6&slug=what-the-new-study-says-in-plain-words');
  // A new hash alone does not load the document again, so the reload makes the application start
  // from this address.
  await page.reload();

  const number = page.getByRole('link', { name: '¹' });
  const note = page.getByText('The study was paid for by a foundation');
  await expect(number).toBeInViewport();
  // The note has to be out of sight first, or the tap would prove nothing.
  await expect(note).not.toBeInViewport();
  await number.tap();
  await expect(note).toBeInViewport();
  await page.getByRole('link', { name: 'Back', exact: true }).tap();
  await expect(number).toBeInViewport();
});
