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
