/** Long enough for the browser to see a finger that stands still. */
const REST_MS = 150;

/**
 * Puts a finger on the first point, moves it through the others, and lifts it. Unless it `rests` before that, the
 * browser sees a fling, and takes the next tap for the touch that stops it. `holdMs` begins with a long press;
 * `halfway` runs in the middle of the way, with the finger down.
 */
export async function drag(page, [start, ...way], { rests = false, holdMs = 0, halfway } = {}) {
  const devtools = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) => devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', start);
  if (holdMs) await page.waitForTimeout(holdMs);
  for (const [index, point] of way.entries()) {
    await touch('touchMove', point);
    if (index + 1 === Math.ceil(way.length / 2)) await halfway?.();
  }
  if (rests) await page.waitForTimeout(REST_MS);
  await touch('touchEnd');
  await devtools.detach();
}

/** The points of a straight way, both ends included. */
export const line = (from, to, steps = 10) =>
  Array.from({ length: steps + 1 }, (_, step) => ({
    x: from.x + ((to.x - from.x) * step) / steps,
    y: from.y + ((to.y - from.y) * step) / steps,
  }));

/** A point of something on the page, by fractions of its width and height: its middle by default. */
export async function pointOf(target, across = 0.5, down = 0.5) {
  await target.waitFor();
  const { x, y, width, height } = await target.boundingBox();
  return { x: x + width * across, y: y + height * down };
}

/** The app takes two taps within 400 ms on one spot for a double tap. */
const PAUSE_MS = 400;
const DOUBLE_TAP_GAP_MS = 150;
const tappedAt = new WeakMap();
let pauses = false;

/** From now on `tap()` of every locator leaves a person's pause after the page's last tap. */
export function pauseBetweenTaps(anyPage) {
  if (pauses) return;
  pauses = true;
  const locators = Object.getPrototypeOf(anyPage.locator('body'));
  const { tap } = locators;
  locators.tap = async function (options) {
    const page = this.page();
    const left = (tappedAt.get(page) ?? 0) + PAUSE_MS - Date.now();
    if (left > 0) await page.waitForTimeout(left);
    await tap.call(this, options);
    if (!options?.trial) tappedAt.set(page, Date.now());
  };
}

/**
 * Two taps on one point, a double tap by their own time stamps however busy the machine is. `between` runs after
 * the first, and can wait for what that one brings.
 */
export async function tapTwice(page, point, between) {
  const devtools = await page.context().newCDPSession(page);
  const start = Date.now();
  const touch = (type, after, ...touchPoints) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: (start + after) / 1000 });
  const tap = (after) => Promise.all([touch('touchStart', after, point), touch('touchEnd', after + 1)]);
  const first = tap(0);
  if (between) await first.then(between);
  await Promise.all([first, tap(DOUBLE_TAP_GAP_MS)]);
  tappedAt.set(page, Date.now() + DOUBLE_TAP_GAP_MS);
  await devtools.detach();
}
