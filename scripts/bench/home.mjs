/*
 * Measures the home: how soon it follows the start-up picture, the longest frame while its deck is
 * swiped, and what redraws while someone swipes, types or has left for another tab. Starts are
 * timed on a fresh page each, slowed from the beginning. The swipes share one slowed page, and the
 * redraws are counted on another at full speed, with the hook installed before the app loads.
 */
import { drag, line, pointOf } from '../finger.mjs';
import { signIn } from '../signIn.mjs';
import { longestFrame, median, openPage } from './page.mjs';
import { countRedraws, noteRedraws } from './redraws.mjs';
import { openApp } from './touch.mjs';

const ROUNDS = 5;
/**
 * Taken off each start, so that only the wait beyond it counts: a picture seen at 800 ms and a
 * home at 2,500 ms give 200 ms.
 */
const PICTURE_MS = 1500;
const DECK = '[aria-label="今日穿搭"]';

/** Notes when the start-up picture, and then the home with all its pictures, first stand on the screen. */
function noteSights(deck) {
  window.sights = {};
  const isDrawn = (picture) => picture.complete && picture.naturalWidth > 0;
  const look = () => {
    // This runs with each frame, and `??=` keeps the first time.
    if (document.querySelector('[aria-label="跳过"]')) window.sights.picture ??= performance.now();
    // A picture that fails to load has no natural width, so it keeps the home from counting as
    // drawn, and the wait in `timeStart` then runs out.
    if (!document.querySelector(`${deck} img`) || ![...document.images].every(isDrawn)) {
      return requestAnimationFrame(look);
    }
    window.sights.home = performance.now();
  };
  requestAnimationFrame(look);
}

/** No position ever comes, and so no weather. */
async function timeStart({ browser, service }, account) {
  const { context, page } = await openPage(browser, { slower: 4 });
  await signIn(context, account);
  // Init scripts run before the page's own, so no early sight is missed.
  await page.addInitScript(noteSights, DECK);
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => {};
  });
  await page.goto(service.url);
  await page.waitForFunction(() => window.sights.home);
  const { picture, home } = await page.evaluate(() => window.sights);
  await context.close();
  return home - picture - PICTURE_MS;
}

async function swipe(page) {
  const deck = page.locator(DECK);
  await drag(page, line(await pointOf(deck, 0.85), await pointOf(deck, 0.15), 30));
  // The wait belongs to the measured action, so the frames in which the card settles after the
  // finger has left count too.
  await page.waitForTimeout(500);
}

async function timeSwiping(bench, account) {
  const { context, page } = await openApp(bench, account, 4);
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    const words = await page.locator(DECK).textContent();
    times.push(await longestFrame(page, () => swipe(page)));
    // A swipe that the deck ignored would give short frames, so the text of the deck has to change
    // each time.
    if ((await page.locator(DECK).textContent()) === words) throw new Error('The swipe moved no card');
  }
  await context.close();
  return times;
}

async function countWork(bench, account) {
  const { context, page, openTab } = await openApp(bench, account, 1, { init: noteRedraws });
  // The place name arrives late and draws on its own account, so it has to be there before the
  // counting begins.
  await page.getByText('上海黄浦').waitFor();
  const swiping = await countRedraws(page.locator(DECK), () => swipe(page));
  const field = page.getByRole('textbox');
  await field.tap();
  // Types 5 × 8 = 40 characters. The box two levels above the field is the part within which
  // redraws are expected.
  const typing = await countRedraws(field.locator('../..'), () => page.keyboard.type('明天穿什么'.repeat(8)));
  // A zero outside means something only if the hook has seen the redraws inside.
  if (!swiping.within || !typing.within) throw new Error('Redraws are not being counted');

  await openTab('衣橱', 'picture');
  await page.waitForTimeout(1000);
  const home = page.locator(DECK).locator('../..');
  // Nothing is touched during this second, so whatever draws in the home does so while hidden.
  const { within } = await countRedraws(home, () => page.waitForTimeout(1000));
  // Animations need not redraw any component, so those still current are counted separately and
  // added to the redraws.
  const animations = await home.evaluate((element) => element.getAnimations({ subtree: true }).length);
  await context.close();
  return { swiping: swiping.outside, typing: typing.outside, hidden: within + animations };
}

export async function measure(bench) {
  const account = await bench.service.account('13600000015');
  const starts = [];
  for (let round = 0; round < ROUNDS; round++) starts.push(await timeStart(bench, account));
  const swipes = await timeSwiping(bench, account);
  const work = await countWork(bench, account);
  return [
    {
      what: "from the start-up picture's end to the home, 4 times slower",
      value: median(starts),
      unit: 'ms',
      bar: 500,
    },
    { what: '  longest frame of a swipe of its deck', value: median(swipes), unit: 'ms', bar: 50 },
    { what: '  redraws outside the deck meanwhile', value: work.swiping, unit: '', bar: 0 },
    { what: '  redraws outside the ask box while typing', value: work.typing, unit: '', bar: 0 },
    { what: '  redraws and animations while it is hidden', value: work.hidden, unit: '', bar: 0 },
  ];
}
