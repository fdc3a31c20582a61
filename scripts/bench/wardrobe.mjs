/*
 * Measures the wardrobe tab with large closets: the wait for its first pictures, the answer to a
 * press in a selection, the smoothness of a swipe, and the memory that stays behind. Speed is
 * taken with 1,000 garments, at normal speed and slowed down four times; memory with 2,000 on an
 * account of its own. The runs follow one another, since they would slow each other down if they
 * overlapped.
 */
import { longestFrame, median } from './page.mjs';
import { openApp } from './touch.mjs';

const ROUNDS = 5;
const MEGABYTE = 1e6;

/** How long the app has to wait for its first pictures, when the tab is pressed right after a start. */
async function timeEntering(bench, account, slower) {
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    // A new app for each round, because a second visit to the tab would no longer be a first one.
    const { context, openTab } = await openApp(bench, account, slower, { justStarted: true });
    times.push(await openTab('衣橱', 'picture'));
    await context.close();
  }
  return times;
}

const cards = (page) => page.getByRole('button').filter({ has: page.locator('img') });

async function timeSelecting({ page, timePress }) {
  // A long press begins the selection.
  await cards(page).first().click({ delay: 700 });
  const times = [];
  // The first four rows: the fifth lies under the buttons of the selection.
  for (let count = 2; count < 12; count++) {
    // `count` is both the index of the card and the number selected after the press: the long
    // press chose one, so card 2 makes two. Card 1 is passed over.
    times.push(await timePress(cards(page).nth(count), 'selection', count));
    await page.waitForTimeout(100);
  }
  await page.getByRole('button', { name: '撤销' }).tap();
  return times;
}

/**
 * The gesture counts upwards as positive, so the sign is turned: a positive `distance` goes down
 * the list. Speed is in pixels per second, so 3000 at 1500 takes two seconds.
 */
const scroll = (devtools, distance, speed) =>
  devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -distance,
    speed,
    gestureSourceType: 'mouse',
  });

/** The longest time between two frames of a swipe. */
async function timeScrolling({ page, devtools }) {
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    times.push(await longestFrame(page, () => scroll(devtools, 3000, 1500)));
  }
  return times;
}

/** In megabytes, without what nobody holds any more. */
async function measureHeap(devtools) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  return usedSize / MEGABYTE;
}

async function measureMemory(bench) {
  const account = await bench.service.account('13600000012', 'empty', 2000);
  const { context, page, devtools, openTab } = await openApp(bench, account, 1);
  const visit = async () => {
    await openTab('衣橱', 'picture');
    await scroll(devtools, 90_000, 30_000);
    const scrolled = await measureHeap(devtools);
    await openTab('首页');
    await page.waitForTimeout(6000);
    return { scrolled, left: await measureHeap(devtools) };
  };
  // The first visit also loads what is kept for good, so growth is counted between the ends of two
  // equal visits: 30 MB left after the first and 30.4 after the second make 0.4.
  const first = await visit();
  const second = await visit();
  await context.close();
  return { scrolled: second.scrolled, grown: second.left - first.left };
}

/** With 1,000 garments in a closet. */
async function measureSpeed(bench, account, slower) {
  const entering = await timeEntering(bench, account, slower);
  const app = await openApp(bench, account, slower);
  await app.openTab('衣橱', 'picture');
  await app.page.waitForTimeout(1000);
  const selecting = await timeSelecting(app);
  const scrolling = await timeScrolling(app);
  await app.context.close();
  const speed = slower === 1 ? 'normal speed' : `${slower} times slower`;
  // Only the slowed runs get a bar; at normal speed the number is just reported.
  const row = (what, times, bar) => ({
    what: `${what}, ${speed}`,
    value: median(times),
    unit: 'ms',
    bar: slower === 1 ? undefined : bar,
  });
  return [
    row("wardrobe's first pictures of 1,000", entering, 400),
    row('  from the press on one to its mark', selecting, 50),
    row('  longest frame of a swipe', scrolling, 50),
  ];
}

export async function measure(bench) {
  const account = await bench.service.account('13600000011', 'empty', 1000);
  const normal = await measureSpeed(bench, account, 1);
  const slow = await measureSpeed(bench, account, 4);
  const memory = await measureMemory(bench);
  return [
    ...normal,
    ...slow,
    { what: 'heap after scrolling past 2,000 pictures', value: memory.scrolled, unit: 'MB', bar: 20 },
    { what: '  more than before, once that was left', value: memory.grown, unit: 'MB', bar: 1 },
  ];
}
