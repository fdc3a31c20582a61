import { median } from './page.mjs';
import { openApp } from './touch.mjs';

const ROUNDS = 5;
/** A tab that was left stays as it was for so long. */
const KEPT_MS = 5000;

export async function measure(bench) {
  const account = await bench.service.account('13600000021');
  const { context, page, openTab } = await openApp(bench, account, 4);
  const visit = async (timeAway) => {
    await openTab('首页');
    await page.waitForTimeout(timeAway);
    const time = await openTab('我的');
    await page.getByText('暂无相关历史').waitFor();
    return time;
  };

  // The first visit fetches the tab's code.
  await visit(300);
  const kept = [];
  const drawnAnew = [];
  for (let round = 0; round < ROUNDS; round++) {
    kept.push(await visit(300));
    drawnAnew.push(await visit(KEPT_MS + 500));
  }
  await context.close();
  return [
    { what: 'switching to the profile, 4 times slower', value: median(kept), unit: 'ms', bar: 100 },
    { what: '  after a while, when it is drawn anew', value: median(drawnAnew), unit: 'ms', bar: 100 },
  ];
}
