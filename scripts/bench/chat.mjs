/*
 * Measures how the chat copes with a conversation of 500 messages: the time to open it, the
 * longest frame while scrolling back through it, and the components that redraw while an answer
 * streams in. Each run signs in on a fresh page, has the service answer the session request with
 * the made-up conversation, and then opens it from the history. That answer and the timer in the
 * page must both be in place before the press that opens the conversation. Opening and scrolling
 * are timed 4 times slower, while redraws are counted at full speed.
 */
import { drag, line } from '../finger.mjs';
import { signIn } from '../signIn.mjs';
import { button, longestFrame, median, openPage } from './page.mjs';
import { countRedraws, noteRedraws } from './redraws.mjs';

const ROUNDS = 5;
const MESSAGES = 500;
const TITLE = '今天适合穿什么？';
const LAST_WORDS = '最后一条回答';

/** Questions and answers of the usual length, every tenth answer with a picture. */
function longConversation(picture) {
  const lines = '- 上装：**白色府绸衬衫**，棉质亲肤，穿一天也舒服\n'.repeat(5);
  const answer = `我翻了翻你的衣橱，配好了这一身：\n\n### 日常穿搭\n\n${lines}\n**小贴士**：上下装一松一紧。`;
  // Even places hold questions and odd ones answers, so the last message, 499, is an answer.
  return Array.from({ length: MESSAGES }, (_, index) => {
    if (index % 2 === 0) return { type: 'USER', content: `第 ${index} 天穿什么？` };
    // Places 1, 21, 41 and so on get a picture, and `n` gives each its own address, so that none
    // is served from another's cache entry.
    const ending = index % 20 === 1 ? `\n\n![穿搭效果图](${picture}?n=${index})` : '';
    return { type: 'ASSISTANT', content: answer + (index === MESSAGES - 1 ? LAST_WORDS : ending) };
  });
}

/** Opens the long conversation from the history, and tells how long it takes from the press to its last words. */
async function openLongConversation({ browser, service }, account, { slower, init }) {
  const { context, page } = await openPage(browser, { init });
  const devtools = await context.newCDPSession(page);
  await signIn(context, account);
  const headers = { Authorization: `Bearer ${account.accessToken}` };
  const scenes = await (await fetch(`${service.url}/api/v1/ai/scene`, { headers })).json();
  await page.goto(`${service.url}/#screen=ai&view=conversation`);
  await button(page, '历史对话').tap();
  await button(page, TITLE).waitFor();
  await page.waitForLoadState('networkidle');
  await fetch(`${service.url}/control/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      method: 'GET',
      path: '/aigc/session/*',
      phone: account.phone,
      data: longConversation(scenes.data[0].url),
    }),
  });
  // Slowed only now, so that signing in and loading the history do not take 4 times as long.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  await page.evaluate((words) => {
    // While no article stands on the page, `at(-1)` gives undefined, which counts as not drawn
    // yet.
    const isDrawn = () => [...document.querySelectorAll('article')].at(-1)?.textContent.includes(words);
    // The promise is parked on the window instead of being returned, as `evaluate` would otherwise
    // wait for a press that has not been made yet.
    window.opened = new Promise((resolve) => {
      const start = () => {
        const pressed = performance.now();
        // A timer that is set in a frame runs after that frame has been painted.
        const look = () =>
          isDrawn() ? setTimeout(() => resolve(performance.now() - pressed)) : requestAnimationFrame(look);
        requestAnimationFrame(look);
      };
      // Capturing on the window comes before the page's own click handlers, so their work counts
      // in the time.
      addEventListener('click', start, { capture: true, once: true });
    });
  }, LAST_WORDS);
  await button(page, TITLE).tap();
  const time = await page.evaluate(() => window.opened);
  await page.waitForTimeout(1500);
  return { context, page, time };
}

async function timeOpeningAndScrolling(bench, account) {
  const { context, page, time } = await openLongConversation(bench, account, { slower: 4 });
  const swipe = line({ x: 195, y: 120 }, { x: 195, y: 680 }, 20);
  const frame = await longestFrame(page, async () => {
    for (let count = 0; count < 8; count++) await drag(page, swipe);
  });
  const { y } = await page.getByRole('article').last().boundingBox();
  // Eight swipes move the finger 8 × 560 = 4,480 points, which must push the last answer's top at
  // least 3,000 below the window's. A list that stood still would otherwise pass with very short
  // frames.
  if (y < 3000) throw new Error(`The conversation was scrolled back by only ${y} points`);
  await context.close();
  return { time, frame };
}

async function countStreaming(bench, account) {
  const { context, page } = await openLongConversation(bench, account, { slower: 1, init: noteRedraws });
  await button(page, '切换到键盘输入').tap();
  await page.getByRole('textbox').fill('长文测试');
  await button(page, '发送').tap();
  const bubble = page.getByRole('article').last();
  await bubble.getByText('显瘦显高').waitFor();
  await page.waitForTimeout(1000);
  const redraws = await countRedraws(bubble, () => page.waitForTimeout(2000));
  // Without redraws in the bubble the count outside it would prove nothing, since the answer may
  // have ended or the hook may have noted nothing.
  if (redraws.within === 0) throw new Error('The answer did not grow');
  await context.close();
  return redraws;
}

export async function measure(bench) {
  const phone = '13600000016';
  // The phone number is added because the prepared conversation is set for that number alone.
  const account = { ...(await bench.service.account(phone)), phone };
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await timeOpeningAndScrolling(bench, account));
  const { within, outside } = await countStreaming(bench, account);
  return [
    {
      what: 'opening a conversation of 500 messages, 4 times slower',
      value: median(rounds.map(({ time }) => time)),
      unit: 'ms',
      bar: 400,
    },
    {
      what: '  longest frame while scrolling back',
      value: median(rounds.map(({ frame }) => frame)),
      unit: 'ms',
      bar: 50,
    },
    { what: 'redraws within a growing answer, in two seconds', value: within, unit: '' },
    { what: '  outside it', value: outside, unit: '', bar: 0 },
  ];
}
