/*
 * Holds what the measures share: a page set up like a phone, a search for buttons by exact name,
 * the median, and a recorder of the gaps between frames. The slowing and the init script are
 * applied while the page is still blank, so they are in force from the first navigation. The
 * recorder keeps its state on the window, so `act` must not load another document.
 */
import { pauseBetweenTaps } from '../finger.mjs';

/** A page of a phone's size, its processor slowed `slower` times. */
export async function openPage(browser, { slower = 1, init } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    permissions: ['camera', 'microphone', 'geolocation'],
    geolocation: { latitude: 31.23, longitude: 121.47 },
  });
  const page = await context.newPage();
  pauseBetweenTaps(page);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  if (init) await page.addInitScript(init);
  return { context, page };
}

export const button = (page, name) => page.getByRole('button', { name, exact: true });

/**
 * Sorts a copy and takes the middle one: place 2 of 5 values, and of 4 values the upper of the two
 * in the middle.
 */
export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** The longest time between two frames while `act` runs. */
export async function longestFrame(page, act) {
  await page.evaluate(() => {
    window.longest = 0;
    let last = performance.now();
    const note = (now) => {
      window.longest = Math.max(window.longest, now - last);
      last = now;
      // The handle is renewed with each frame, so that the one cancelled at the end is the one
      // still pending.
      window.frame = requestAnimationFrame(note);
    };
    window.frame = requestAnimationFrame(note);
  });
  await act();
  return page.evaluate(() => {
    cancelAnimationFrame(window.frame);
    return window.longest;
  });
}
