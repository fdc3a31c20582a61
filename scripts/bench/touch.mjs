import { signIn } from '../signIn.mjs';
import { openPage } from './page.mjs';

/** Lets the page tell when the answer to a touch has been painted. */
function watchTouches() {
  const isShown = (element) => !element.closest('[aria-hidden="true"]');
  const isDrawn = (picture) => picture.complete && picture.naturalWidth > 0;
  const sights = {
    tab: (name) =>
      [...document.querySelectorAll(`[aria-label="${name}"][aria-selected="true"]`)].some(isShown),
    picture: () => [...document.querySelectorAll('button > img')].some((one) => isDrawn(one) && isShown(one)),
    feed: () => [...document.querySelectorAll('[aria-label="动态"]')].some(isShown),
    chosenDay: (name) => document.querySelector('[aria-selected="true"]').textContent.startsWith(name),
    heading: (text) => [...document.querySelectorAll('h1')].some((one) => one.textContent === text),
    monthGrid: (label) => sights.heading(label) && !!document.querySelector('[aria-label$="已有穿搭"] svg'),
    selection: (count) => document.querySelectorAll('[aria-pressed="true"]').length === count,
  };
  /** The time from the next press, as the browser hands it to the page, until a sight has been painted. */
  window.timePress = (sight, detail) =>
    new Promise((resolve) => {
      const start = () => {
        const pressed = performance.now();
        const look = () => {
          if (!sights[sight](detail)) return requestAnimationFrame(look);
          // A message comes right after the frame that is being drawn now.
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now() - pressed);
          port2.postMessage(null);
        };
        requestAnimationFrame(look);
      };
      addEventListener('click', start, { capture: true, once: true });
    });
}

/**
 * The app as a signed-in person has it before them: on its first tab, and at rest. With `justStarted` it is slow
 * from its start, and handed over as soon as that tab is there.
 */
export async function openApp({ browser, service }, account, slower, { justStarted = false, init } = {}) {
  const { context, page } = await openPage(browser, { init: watchTouches });
  const devtools = await context.newCDPSession(page);
  await signIn(context, account);
  if (init) await page.addInitScript(init);
  const slowDown = () => devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  if (justStarted) await slowDown();
  await page.goto(justStarted ? service.url : `${service.url}/#screen=ai`);
  await page.getByRole('group', { name: '今日穿搭' }).waitFor();
  if (!justStarted) {
    await page.waitForLoadState('networkidle');
    await slowDown();
  }

  /** Touches something as a finger does, and tells how long it takes until the sight has been painted. */
  const timePress = async (target, sight, detail) => {
    const { x, y, width, height } = await target.boundingBox();
    const time = page.evaluate((watched) => window.timePress(...watched), [sight, detail]);
    const send = (type, touchPoints) => devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
    await send('touchStart', [{ x: x + width / 2, y: y + height / 2 }]);
    await page.waitForTimeout(70);
    await send('touchEnd', []);
    return time;
  };
  const openTab = (name, sight = 'tab') =>
    timePress(page.getByRole('tab', { name, exact: true }), sight, name);
  return { context, page, devtools, timePress, openTab };
}
