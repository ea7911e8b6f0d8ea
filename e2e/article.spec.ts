import { expect, test } from '@playwright/test';

test('a comment page opens with its field ready, time after time', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Email').fill('june.abernathy@example.org');
  await page.getByLabel('Password', { exact: true }).fill('velmora1');
  await page.getByRole('button', { name: 'Sign in', exact: true }).tap();

  const comment = page.getByLabel('Write your comment');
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
