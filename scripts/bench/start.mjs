/*
 * Measures the start: the size of the first scripts, and when the start-up picture and the next
 * screen appear, at two speeds and beside a bare page. A recorder in the page notes each moment in
 * `window.sights`, and `timeStart` waits for the one sight it is given before it collects them
 * all. The bare page's time sets the bar for the picture in the slowed runs. `dist` must already
 * hold the build.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { median, openPage } from './page.mjs';

const ROUNDS = 5;
/** A screen that is ready needs no longer than a tab that is loaded. */
const NEXT_PAINT_MS = 100;

/** All scripts that the page names itself, as they travel. */
function firstScriptKilobytes(folder) {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  // Scripts that are only loaded by other scripts are not named in the page, and so do not count.
  // A KB is 1,000 bytes here.
  return readdirSync(`${folder}/assets`)
    .filter((file) => file.endsWith('.js') && page.includes(file))
    .reduce((sum, file) => sum + gzipSync(readFileSync(`${folder}/assets/${file}`)).length / 1000, 0);
}

/** Notes when each sight first stands on the screen, and when the start-up picture's timer is due. */
function noteSights() {
  // Has to stand inside the function, as only the function's own source reaches the page, without
  // the constants around it.
  const PICTURE_MS = 1500;
  const seen = {};
  window.sights = seen;
  const { setTimeout } = window;
  window.setTimeout = (run, delay, ...args) => {
    // The timer is known by its delay alone, and the first such one counts. Set at 700 ms it is
    // due at 2,200, so a next screen at 2,260 came 60 ms after the picture's end.
    if (delay === PICTURE_MS) seen.pictureEnd ??= performance.now() + delay;
    return setTimeout(run, delay, ...args);
  };
  const note = (name, there) => {
    if (there && !(name in seen)) seen[name] = performance.now();
  };
  const look = () => {
    const skip = document.querySelector('[aria-label="跳过"]');
    const picture = document.querySelector('img');
    // The first frames may come before there is a body, and blank text does not count as a sight.
    note('text', document.body?.textContent.trim());
    note('picture', skip && picture?.complete && picture.naturalWidth > 0);
    note('next', document.querySelector('[aria-label="温馨提示"]')?.textContent);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

async function timeStart(browser, url, sight, slower) {
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { context, page } = await openPage(browser, { slower, init: noteSights });
    await page.goto(url);
    await page.waitForFunction((name) => window.sights[name], sight);
    times.push(await page.evaluate(() => window.sights));
    await context.close();
  }
  return times;
}

export async function measure({ browser, service, bareUrl, bareFolder }) {
  const rows = [
    { what: 'first script, gzip', value: firstScriptKilobytes('dist'), unit: 'KB', bar: 170 },
    { what: '  of a bare page', value: firstScriptKilobytes(bareFolder), unit: 'KB' },
  ];
  for (const slower of [1, 4]) {
    const speed = slower === 1 ? 'normal speed' : `${slower} times slower`;
    const starts = await timeStart(browser, service.url, 'next', slower);
    const bare = await timeStart(browser, bareUrl, 'text', slower);
    const bareTime = median(bare.map(({ text }) => text));
    // At normal speed both bars stay undefined, so those rows only inform. Slowed, a bare page
    // with its text at 600 ms gives the picture a bar of 1,200 ms.
    const [pictureBar, nextBar] = slower === 1 ? [] : [Math.round(2 * bareTime), NEXT_PAINT_MS];
    rows.push(
      {
        what: `start-up picture drawn, skip spot live, ${speed}`,
        value: median(starts.map(({ picture }) => picture)),
        unit: 'ms',
        bar: pictureBar,
      },
      {
        what: `from its end to the next screen, ${speed}`,
        value: median(starts.map(({ pictureEnd, next }) => next - pictureEnd)),
        unit: 'ms',
        bar: nextBar,
      },
      { what: `  a bare page's text, ${speed}`, value: bareTime, unit: 'ms' },
    );
  }
  return rows;
}
