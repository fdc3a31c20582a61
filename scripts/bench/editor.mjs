/*
 * Measures the picture editor on a garment picture of 2,000 × 2,600 pixels: the longest frame
 * while cropping and while painting, the time of the export, and the stamps built for it. Each
 * round takes an account of its own and goes through crop, paint and save in that order on one
 * page. The drags run 4 times slower, the export at full speed. The medians of the rounds are
 * reported.
 */
import sharp from 'sharp';
import { addGarment } from '../addGarment.mjs';
import { drag, line, pointOf } from '../finger.mjs';
import { longestFrame, median } from './page.mjs';
import { openApp } from './touch.mjs';
import { takePhoto } from './upload.mjs';

const ROUNDS = 3;

/** Four times across the window and a little down: over a thousand points, slowly, which lays the most dabs. */
async function zigzag(area) {
  // For `i` from 0 to 4 the corners alternate between 7% and 93% across, and go down by 10%, 30%,
  // 50%, 70% and 90%.
  const corners = await Promise.all(
    [0, 1, 2, 3, 4].map((i) => pointOf(area, i % 2 ? 0.93 : 0.07, 0.1 + i * 0.2)),
  );
  // As `slice(1)` shifts the places by one, `corners[i]` is where the leg to `corner` begins. Each
  // leg drops its first point, which for all but the first leg is where the last one ended.
  return corners.slice(1).flatMap((corner, i) => line(corners[i], corner, 100).slice(1));
}

/** Notes the press on the confirm button, the moment when the file has been made, and the stamps built for it. */
function noteExport() {
  addEventListener('click', () => performance.mark('pressed'), { capture: true, once: true });
  const { createObjectURL } = URL;
  URL.createObjectURL = (file) => {
    // Measures from the mark to now, so the time ends when the page asks for an address for the
    // file, before the result is saved.
    window.exportTime = performance.measure('export', 'pressed').duration;
    return createObjectURL(file);
  };
  window.stampsBuilt = 0;
  const { postMessage } = Worker.prototype;
  // An arrow function would not do here, because `this` has to be the worker that the job is meant
  // for.
  Worker.prototype.postMessage = function (job) {
    if (job.name === 'fromPixels') window.stampsBuilt += 1;
    postMessage.call(this, job);
  };
}

async function editOnce(bench, phone, picture) {
  const account = await bench.service.account(phone, 'empty');
  await addGarment(bench.service.url, account, '大图', picture);
  const { context, page, devtools, openTab } = await openApp(bench, account, 4);
  await openTab('衣橱', 'picture');
  await page.getByRole('button', { name: '大图' }).tap();
  await page.getByRole('button', { name: '编辑', exact: true }).tap();
  await page.getByRole('radio', { name: '1:1' }).tap();
  await page.waitForTimeout(1000);

  const corner = await pointOf(page.getByLabel('裁剪框右下角'));
  const inside = { x: corner.x - 120, y: corner.y - 120 };
  const crop = await longestFrame(page, () => drag(page, line(corner, inside, 120), { rests: true }));

  await page.getByRole('tab', { name: '涂抹' }).tap();
  const way = await zigzag(page.getByLabel('涂抹区域'));
  await page.waitForTimeout(1000);
  const paint = await longestFrame(page, () => drag(page, way, { rests: true }));

  // Back to full speed before the press, so that the export is timed unslowed. The wrappers also
  // have to be in place by then.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.evaluate(noteExport);
  await page.getByRole('button', { name: '保存' }).tap();
  await page.getByText('图片编辑结果已保存').waitFor();
  const [exported, stamps] = await page.evaluate(() => [window.exportTime, window.stampsBuilt]);
  await context.close();
  return { crop, paint, exported, stamps };
}

export async function measure(bench) {
  const picture = await sharp(await takePhoto())
    .resize(2000, 2600)
    .jpeg({ quality: 92 })
    .toBuffer();
  const rounds = [];
  // The numbers end in 140, 141 and 142, so no round meets the garment that an earlier one added.
  for (let round = 0; round < ROUNDS; round++)
    rounds.push(await editOnce(bench, `1360000014${round}`, picture));
  const row = (what, name, unit, bar) => ({ what, value: median(rounds.map((one) => one[name])), unit, bar });
  return [
    row('longest frame while a crop corner is dragged, 4 times slower', 'crop', 'ms', 50),
    row('longest frame while 1,000 points are painted, 4 times slower', 'paint', 'ms', 50),
    row('  that paint exported onto 2,000 × 2,600 pixels', 'exported', 'ms', 1000),
    row('  stamps built for its one brush', 'stamps', '', 1),
  ];
}
