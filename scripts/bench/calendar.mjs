import { button, longestFrame, median } from './page.mjs';
import { openApp } from './touch.mjs';

const ROUNDS = 5;
/** A tab that was left is drawn anew after this. */
const EVICTED_MS = 5500;

async function timeFeed({ page, openTab }) {
  const times = [];
  for (let round = 0; round <= ROUNDS; round++) {
    times.push(await openTab('发现', 'feed'));
    await openTab('我的');
    await page.waitForTimeout(EVICTED_MS);
  }
  return times;
}

async function timeDays({ page, timePress }) {
  const times = [];
  for (const day of ['周一', '周四', '周二', '周五', '周三', '周六', '周日']) {
    times.push(await timePress(page.getByRole('tab', { name: day }), 'chosenDay', day));
    await page.waitForTimeout(400);
  }
  return times;
}

/** Includes the rest after each swipe, when the chips and the sky follow. */
async function timeSwipes({ page, devtools }) {
  const send = (type, x) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: x ? [{ x, y: 400 }] : [] });
  const times = [];
  for (const direction of [1, 1, 1, -1, -1]) {
    const before = await page.getByRole('tab', { selected: true }).textContent();
    const swipe = async () => {
      await send('touchStart', 195 - direction * 130);
      for (let moved = -120; moved <= 120; moved += 12) await send('touchMove', 195 + direction * moved);
      await send('touchEnd');
      await page.waitForTimeout(1200);
    };
    times.push(await longestFrame(page, swipe));
    const after = await page.getByRole('tab', { selected: true }).textContent();
    if (after === before) throw new Error('The swipe moved no card');
  }
  return times;
}

/** To the months around this one, which have outfits. `sight` is their name, or their loaded days. */
async function timeMonths({ page, timePress }, sight) {
  const times = [];
  const month = new Date();
  for (const step of [-1, 1, -1, 1, -1, 1]) {
    month.setMonth(month.getMonth() + step, 1);
    const label = `${month.getFullYear()}年${month.getMonth() + 1}月`;
    times.push(await timePress(button(page, step < 0 ? '上个月' : '下个月'), sight, label));
    await page.waitForTimeout(600);
  }
  return times;
}

export async function measure(bench) {
  const app = await openApp(bench, await bench.service.account('13600000190'), 4);
  const { page } = app;
  const [firstFeed, ...feed] = await timeFeed(app);
  await button(page, '穿搭日历').tap();
  await button(page, '更多操作').first().waitFor();
  await page.waitForTimeout(1000);
  const days = await timeDays(app);
  const swipes = await timeSwipes(app);
  await button(page, '月视图').tap();
  await page.getByLabel(/^1日/).waitFor();
  await page.waitForTimeout(1000);
  const months = await timeMonths(app, 'heading');
  const grids = await timeMonths(app, 'monthGrid');
  await app.context.close();
  return [
    { what: 'switching to the feed, drawn anew, 4 times slower', value: median(feed), unit: 'ms', bar: 100 },
    { what: '  the first time, with its code to fetch', value: firstFeed, unit: 'ms' },
    { what: 'another day of the week, 4 times slower', value: median(days), unit: 'ms', bar: 100 },
    { what: "longest frame while the week's cards are swiped", value: median(swipes), unit: 'ms', bar: 50 },
    { what: 'another month, 4 times slower', value: median(months), unit: 'ms', bar: 100 },
    { what: '  with its days from the service', value: median(grids), unit: 'ms' },
  ];
}
