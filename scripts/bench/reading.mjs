import { loadWholeFeed, swipe } from './scroll.mjs';

/** Runs in the page: notes the time from the next touch to the text's first heading, and the longest frame since. */
const watchPage = () => {
  const figures = { frame: 0 };
  const start = () => {
    const pressed = performance.now();
    let last = pressed;
    const look = () => {
      const now = performance.now();
      figures.frame = Math.max(figures.frame, now - last);
      last = now;
      if (!figures.opened && document.querySelector('h2')) figures.opened = now - pressed;
      requestAnimationFrame(look);
    };
    look();
  };
  addEventListener('pointerup', start, { once: true });
  globalThis.figures = figures;
};

/** Opens an article of 50,000 letters and ten tables out of the feed, and leafs through it at once. */
export const measureReading = async (page, address) => {
  const devtools = await page.context().newCDPSession(page);
  await loadWholeFeed(page);
  await page.goto(address);
  const card = page.getByText('Your check-ups in one year, on one page').first();
  while (!(await card.isVisible())) await swipe(devtools);
  await page.waitForTimeout(2000);
  await page.evaluate(watchPage);
  await card.tap();
  for (let count = 0; count < 25; count++) {
    await swipe(devtools);
    await page.waitForTimeout(200);
  }
  const { opened, frame } = await page.evaluate(() => globalThis.figures);
  return { opened: Math.round(opened), frame: Math.round(frame) };
};
