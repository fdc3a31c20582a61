/*
 * Drags the height's ruler from end to end and back, 4 times slower, and takes the median of the
 * longest frames. One more sweep then counts the redraws. Those within the ruler's parent prove
 * that it moved, and those outside are held against a bar of zero.
 */
import { drag, line, pointOf } from '../finger.mjs';
import { longestFrame, median } from './page.mjs';
import { countRedraws, noteRedraws } from './redraws.mjs';
import { openApp } from './touch.mjs';

const ROUNDS = 3;

/** From end to end of the height's ruler and back, in the body-info editor with all its fields open. */
export async function measure(bench) {
  const account = await bench.service.account('13600000170', 'empty');
  const { context, page } = await openApp(bench, account, 4, { init: noteRedraws });
  // Only the part after the # changes, so the app stays loaded and the slowing and the redraw hook
  // stay in force.
  await page.goto(`${bench.service.url}/#screen=dnaProfile`);
  await page.getByRole('button', { name: '编辑身型信息' }).tap();
  await page.getByRole('button', { name: '以下非必填项' }).tap();
  await page.waitForTimeout(1000);

  const ruler = page.getByRole('slider', { name: '身高' });
  // Staying 1% inside both ends keeps the finger on the ruler.
  const [left, right] = [await pointOf(ruler, 0.01), await pointOf(ruler, 0.99)];
  const sweep = () => drag(page, [...line(left, right, 80), ...line(right, left, 80)], { rests: true });
  const frames = [];
  for (let round = 0; round < ROUNDS; round++) frames.push(await longestFrame(page, sweep));
  const { within, outside } = await countRedraws(ruler.locator('..'), sweep);
  if (within === 0) throw new Error('The ruler did not follow the finger.');
  await context.close();
  return [
    {
      what: 'longest frame while a ruler is dragged, 4 times slower',
      value: median(frames),
      unit: 'ms',
      bar: 50,
    },
    { what: '  redraws outside that ruler', value: outside, unit: '', bar: 0 },
  ];
}
