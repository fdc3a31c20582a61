import { pauseBetweenTaps } from '../finger.mjs';
import { signIn } from '../signIn.mjs';
import { watchRequests } from '../watchRequests.mjs';
import { installHandles } from './inPage.mjs';
import { readView, takeSteps } from './steps.mjs';

const PICKED_PHOTO = 'local-service/pictures/garments/rose-dress.jpg';
const PATIENCE_MS = 10_000;

/** Opens a view in a window of its own. A step that fails is told, and the picture shows how far it came. */
export async function photograph(browser, { url, account, view, viewport }) {
  const context = await browser.newContext({
    viewport,
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    permissions: ['camera', 'microphone', 'geolocation'],
    geolocation: { latitude: 31.23, longitude: 121.47 },
  });
  await context.addInitScript(installHandles);
  if (account) await signIn(context, account);

  const page = await context.newPage();
  pauseBetweenTaps(page);
  const problems = [];
  const settle = watchRequests(page);
  page.on('pageerror', (error) => problems.push(error.message));
  page.on('filechooser', (chooser) => chooser.setFiles(PICKED_PHOTO));

  const [route, ...steps] = readView(view);
  await page.goto(`${url}/#screen=${route}`);
  await page.waitForFunction(() => window.look.app()?.cells.get().installCheckDone);
  problems.push(...(await takeSteps(page, [`go:${route}`, ...steps], ways, settle)));

  await page.evaluate(() => Promise.allSettled([...document.images].map((image) => image.decode())));
  const picture = await page.screenshot();
  await context.close();
  return { picture, problems };
}

const ways = {
  tap: async (page, text) => (await find(page, text)).tap({ timeout: PATIENCE_MS }),
  hold: async (page, text) => (await find(page, text)).click({ delay: 900, timeout: PATIENCE_MS }),
  type: (page, text) => page.keyboard.type(text),
  key: (page, key) => page.keyboard.press(key),
  wait: (page, time) => page.waitForTimeout(Number(time)),
  go: (page, place) =>
    page.evaluate(([id, aiView]) => window.look.app().navigate(id, { aiView }), place.split('/')),
  set: (page, json) => page.evaluate((cells) => window.look.app().cells.set(cells), JSON.parse(json)),
  end: scrollToEnd,
};

function scrollToEnd(page) {
  return page.evaluate(() => {
    for (const box of document.querySelectorAll('div')) {
      if (/auto|scroll/.test(getComputedStyle(box).overflowY)) box.scrollTop = box.scrollHeight;
    }
  });
}

/** A whole match goes before a part of one; of several the last, since dialogs are drawn last. */
async function find(page, text) {
  const matches = (exact) =>
    page
      .getByLabel(text, { exact })
      .or(page.getByText(text, { exact }))
      .or(page.getByPlaceholder(text, { exact }))
      .filter({ visible: true });
  await matches(false).last().waitFor({ timeout: PATIENCE_MS });
  return matches((await matches(true).count()) > 0).last();
}
