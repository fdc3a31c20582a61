/*
 * Times the switches between four tabs, 4 times slower, both while a tab is still kept and after
 * the wardrobe has been left for longer than that. Each tab is opened once beforehand, so that its
 * first load does not count.
 */
import { median } from './page.mjs';
import { openApp } from './touch.mjs';

const ROUNDS = 5;
/** A tab that was left stays as it was for so long. */
const KEPT_MS = 5000;

const tabs = ['衣橱', '发现', '我的', '首页'];

export async function measure(bench) {
  const account = await bench.service.account('13600000010');
  const { context, page, openTab } = await openApp(bench, account, 4);
  for (const tab of tabs) await openTab(tab);

  // Each tab has its own list, so that a slow one is not hidden among quick ones when the highest
  // median is taken.
  const kept = new Map(tabs.map((tab) => [tab, []]));
  const drawnAnew = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const tab of tabs) {
      kept.get(tab).push(await openTab(tab));
      await page.waitForTimeout(300);
    }
    await page.waitForTimeout(KEPT_MS + 500);
    drawnAnew.push(await openTab('衣橱'));
    // Leaves the wardrobe again, so that the next round's first press is a real switch.
    await openTab('首页');
  }
  await context.close();
  return [
    {
      what: 'switching to the slowest tab, 4 times slower',
      value: Math.max(...[...kept.values()].map(median)),
      unit: 'ms',
      bar: 100,
    },
    { what: '  to the wardrobe after a while', value: median(drawnAnew), unit: 'ms' },
  ];
}
