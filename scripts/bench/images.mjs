/*
 * Measures how long the page is held up while a photo of 12 MP is edited, and how long the edit
 * takes, at full speed and 4 times slower. The recorder is installed before the page loads and
 * starts when a file is chosen. Once the result's text appears, both numbers are read from the
 * window. One server lasts for all rounds, while each round opens a fresh browser page.
 */
import { servePage } from '../servePage.mjs';
import { median, openPage } from './page.mjs';
import { takePhoto } from './upload.mjs';

const ROUNDS = 5;

/** Keeps sending itself messages. Whoever holds the page up holds them up as well. */
function notePauses() {
  const { port1, port2 } = new MessageChannel();
  let last;
  port1.onmessage = () => {
    const now = performance.now();
    // A message has to wait for the running task to end, so a task of 120 ms shows up as a gap of
    // about 120 ms.
    window.longestPause = Math.max(window.longestPause, now - last);
    last = now;
    port2.postMessage(null);
  };
  // Listening in the capture phase starts the clock before the handlers of the file input itself
  // run.
  document.addEventListener(
    'change',
    () => {
      window.longestPause = 0;
      last = performance.now();
      window.began = last;
      port2.postMessage(null);
    },
    true,
  );
}

async function timeEditing(browser, url, photo, slower) {
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { context, page } = await openPage(browser, { slower, init: notePauses });
    await page.goto(url);
    // The wait begins before the tap, or the event could pass unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '修图' }).tap();
    await (await chooser).setFiles(photo);
    await page.getByText('"file"').waitFor();
    rounds.push(await page.evaluate(() => [window.longestPause, performance.now() - window.began]));
    await context.close();
  }
  return rounds;
}

export async function measure({ browser }) {
  const page = await servePage('e2e/device');
  const photo = { name: 'IMG_0001.jpg', mimeType: 'image/jpeg', buffer: await takePhoto() };
  const rows = [];
  for (const slower of [1, 4]) {
    const speed = slower === 1 ? 'normal speed' : `${slower} times slower`;
    const rounds = await timeEditing(browser, page.url, photo, slower);
    rows.push(
      {
        what: `longest pause while a photo of 12 MP is edited, ${speed}`,
        value: median(rounds.map(([pause]) => pause)),
        unit: 'ms',
        bar: 50,
      },
      { what: '  until it is done', value: median(rounds.map(([, time]) => time)), unit: 'ms' },
    );
  }
  await page.close();
  return rows;
}
