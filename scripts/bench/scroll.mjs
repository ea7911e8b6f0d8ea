/** Runs in the page before the application: notes the rows of a list that React draws again, as its own tools would. */
const noteRedraws = () => {
  globalThis.redrawn = new Set();
  const visit = (fiber, row) => {
    const inside = fiber.memoizedProps?.row ?? row;
    if (inside && fiber.flags & 1 && typeof fiber.type === 'function') globalThis.redrawn.add(inside);
    // Where nothing below was drawn, the children are those of the last time.
    if (fiber.child === fiber.alternate.child) return;
    for (let child = fiber.child; child; child = child.sibling) if (child.alternate) visit(child, inside);
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
    onCommitFiberRoot: (_, { current }) => current.alternate && visit(current),
  };
};

/** Runs in the page: notes the longest frame, and the longest time for which a card was missing from the screen. */
const watchList = () => {
  const list = [...document.querySelectorAll('div')].find(
    ({ scrollHeight, clientHeight }) => clientHeight > 300 && scrollHeight > 5 * clientHeight,
  );
  const figures = { frame: 0, blank: 0, end: 0 };
  let gaps = [];
  let last = performance.now();
  let whole = last;
  const look = () => {
    const now = performance.now();
    const top = list.scrollTop;
    const isMissing = () => gaps.some(([from, to]) => to > from && from < top + list.clientHeight && to > top);
    // The browser scrolls on while the page is busy: what it could show then is what had been drawn before.
    const wasMissing = isMissing();
    // The list keeps the room of rows that it has not drawn with views that hold nothing.
    gaps = [...list.firstElementChild.children]
      .filter((row) => !row.childElementCount)
      .map(({ offsetTop, offsetHeight }) => [offsetTop, offsetTop + offsetHeight]);
    if (wasMissing || isMissing()) figures.blank = Math.max(figures.blank, now - whole);
    else whole = now;
    figures.frame = Math.max(figures.frame, now - last);
    figures.end = top / list.scrollHeight;
    last = now;
    requestAnimationFrame(look);
  };
  look();
  globalThis.figures = figures;
};

/** A quick stroke of a thumb, after which the list runs on by itself. */
export const swipe = async (devtools) => {
  const touch = (type, ...points) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: points.map((y) => ({ x: 195, y })) });
  await touch('touchStart', 700);
  for (const y of [650, 550, 420, 280, 150]) await touch('touchMove', y);
  await touch('touchEnd');
};

/** Lets the feed come in one page. */
export const loadWholeFeed = (page) =>
  page.route(/newsfeed/, (route, request) => route.continue({ url: request.url().replace('limit=11', 'limit=300') }));

/** Scrolls through 300 cards of the feed on a processor as slow as a phone's, and marks one of them as useful. */
export const measureScroll = async (page, address) => {
  await page.addInitScript(noteRedraws);
  const adding = Array.from({ length: 276 }, () => fetch(`${address}/dev/articles`, { method: 'POST' }));
  await Promise.all(adding);
  await loadWholeFeed(page);
  await page.goto(address);
  const useful = page.getByRole('checkbox', { name: 'Useful' }).first();
  await useful.waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  // Pictures come late, and each draws its own row.
  await page.waitForTimeout(3000);
  await page.evaluate(() => globalThis.redrawn.clear());
  await useful.tap();
  await page.waitForTimeout(1000);
  const redrawn = await page.evaluate(() => globalThis.redrawn.size);

  await page.evaluate(watchList);
  for (let count = 0; count < 25; count++) {
    await swipe(devtools);
    await page.waitForTimeout(200);
  }
  await page.waitForTimeout(1000);
  const { blank, frame, end } = await page.evaluate(() => globalThis.figures);
  if (end < 0.5) throw new Error('The feed did not scroll');
  return { redrawn, blank: Math.round(blank), frame: Math.round(frame) };
};
