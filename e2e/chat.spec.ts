/*
 * Holds conversations with the assistant by keyboard and by voice, and has it make a picture and a
 * video from a try-on result. The tests sign in, open a chat screen by its address, and read much
 * of the outcome from the bubbles, which are the articles of the page. Planted faults refuse a
 * request or hold it back long enough to be interrupted. Counting bubbles and requests shows that
 * nothing was sent twice or by mistake.
 */
import type { Page } from '@playwright/test';
import { AT_A_DESK, asPhone, button, doubleTap, expect, test, type } from './journey';

const CHAT = '/#screen=ai&view=conversation';

const bubbles = (page: Page) => page.getByRole('article');

test('a typed question is asked once, answered, stopped, and found again in the history', async ({
  page,
  control,
}) => {
  // On a screen this small the checks for the viewport mean something: the conversation has to
  // scroll to its newest part by itself.
  await asPhone(page, 360, 640);
  await control.signIn();
  await page.goto(CHAT);
  await button(page, '切换到键盘输入').tap();
  const input = page.getByRole('textbox', { name: '你的问题' });
  const heightOfInput = async () => (await input.boundingBox())?.height ?? 0;
  const oneLine = await heightOfInput();
  // Five characters eight times make 40, more than one line at a width of 360, so the field has to
  // grow. After sending it must be back at `oneLine`.
  await type(input, '很长的问题'.repeat(8));
  expect(await heightOfInput()).toBeGreaterThan(oneLine);

  // A set counts addresses, not requests. The same picture fetched again under another query would
  // be a second entry, and the check for exactly one would fail.
  const pictures = new Set<string>();
  page.on('request', (request) => request.url().includes('poplin-shirt') && pictures.add(request.url()));
  await type(input, '白衬衫怎么搭');
  await doubleTap(button(page, '发送'));
  // Seeing the stop button first proves that the answer had begun. The send button alone might
  // still be the one from before the tap.
  await expect(button(page, '停止输出')).toBeVisible();
  await expect(button(page, '发送')).toBeVisible();
  // One question and one answer; a second send by the double tap would add to them.
  await expect(bubbles(page)).toHaveCount(2);
  await expect(page.getByRole('img', { name: '穿搭效果图' })).toBeInViewport();
  expect([...pictures].filter((url) => url.includes('?'))).toHaveLength(1);
  expect(await heightOfInput()).toBe(oneLine);

  // Half a minute leaves ample time to press stop before the answer comes.
  await control.fault({ method: 'POST', path: '/aigc/chat', delayMs: 30_000 });
  await type(input, '再来一套');
  await page.keyboard.press('Enter');
  await button(page, '终止').tap();
  await expect(bubbles(page).getByText('已停止输出')).toBeInViewport();

  await button(page, '历史对话').tap();
  await button(page, '+ 新聊天').tap();
  await expect(page.getByText('助你灵感无限')).toBeVisible();
  await button(page, '历史对话').tap();
  // The history lists the conversation by its first question, while opening it shows the last one.
  await button(page, '白衬衫怎么搭').tap();
  await expect(bubbles(page).getByText('再来一套')).toBeInViewport();

  // The history must be closed by now, so that Escape leaves the conversation and isn't spent on a
  // dialog.
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
});

test.describe('at a desk', () => {
  test.use(AT_A_DESK);

  test('question after question is typed without a click, and Shift begins a new line', async ({
    page,
    control,
  }) => {
    await control.signIn();
    await page.goto(CHAT);
    await button(page, '切换到键盘输入').click();
    const input = page.getByRole('textbox', { name: '你的问题' });
    await input.click();
    await page.keyboard.type('白衬衫怎么搭');
    await page.keyboard.press('Enter');
    await expect(bubbles(page)).toHaveCount(2);
    await expect(button(page, '发送')).toBeVisible();

    // Chinese letters would come into the field also without the focus.
    await page.keyboard.type('Skirts');
    // There was no click since the last question, so these letters arrive only if the field kept
    // the focus after sending. The unchanged count of two shows that Shift+Enter sent nothing.
    await page.keyboard.press('Shift+Enter');
    await page.keyboard.type('Long');
    await expect(input).toHaveValue('Skirts\nLong');
    await expect(bubbles(page)).toHaveCount(2);
  });
});

test('a question from the AI home is not lost when it cannot be sent', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=ai');
  // The first question needs a session, so refusing that stops it before it is asked. The text
  // must then wait in the field of the conversation, and the later count of two shows that the
  // failed try left no bubble.
  await control.fault({ method: 'POST', path: '/aigc/session', status: 503, message: '搭配师太忙了' });
  await type(page.getByRole('textbox'), '明天穿什么');
  await button(page, '发送消息').tap();
  await expect(page.getByText('搭配师太忙了')).toBeVisible();
  await expect(page.getByRole('textbox', { name: '你的问题' })).toHaveValue('明天穿什么');
  await button(page, '发送').tap();
  await expect(bubbles(page)).toHaveCount(2);
});

test('holding asks by voice; sliding up and the back key discard the recording', async ({
  page,
  control,
}) => {
  // Runs before the scripts of the page, so the app gets the wrapped microphone from its first
  // call on.
  await page.addInitScript(() => {
    // Without `bind` the browser would reject the call, because the method needs its
    // `mediaDevices` as `this`.
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wishes) => {
      const stream = await open(wishes);
      // A stream stays active until all its tracks have ended, so this turns false when the
      // microphone is really released, not merely when the button looks idle.
      Object.assign(window, { isListening: () => stream.active });
      return stream;
    };
  });
  await control.signIn();
  await page.goto(CHAT);
  const devtools = await page.context().newCDPSession(page);
  // A plain tap can't stay down, so raw touches go through the devtools. Lifting the finger needs
  // an empty list of points, which is what leaving out `y` gives.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 195, y }] : [] });
  const isListening = () => page.evaluate('isListening()');
  const hold = async () => {
    // Raw touches wait for nothing. The trial tap waits until the button can be pressed, and the
    // point at 195, 810 then has to lie on it.
    await button(page, '按住说话').tap({ trial: true });
    await touch('touchStart', 810);
    await expect(page.getByText('松开发送，上滑取消')).toBeVisible();
    expect(await isListening()).toBe(true);
  };

  await hold();
  // Slides up in steps, from 810 to 650, 160 pixels in all, so that lifting the finger discards
  // the recording.
  for (const y of [780, 720, 650]) await touch('touchMove', y);
  await expect(page.getByText('松开发送，上滑取消')).toBeVisible();
  await touch('touchEnd');
  await expect.poll(isListening).toBe(false);

  await hold();
  await page.keyboard.press('Escape');
  await expect.poll(isListening).toBe(false);
  // The finger is still down when Escape ends the recording, so this late lift must find nothing
  // to send.
  await touch('touchEnd');
  await page.goto(CHAT);

  await hold();
  // As long as a few words take.
  await page.waitForTimeout(600);
  await touch('touchEnd');
  await expect(bubbles(page).getByText('今天适合穿什么？')).toBeVisible();
  // Three recordings were begun, but just the last one may have been sent to be turned into text.
  expect((await control.requests()).filter(({ path }) => path.includes('/stt'))).toHaveLength(1);
});

test('a picture and a video are made from a try-on result', async ({ page, control }) => {
  // The clock has to be replaced before the page loads, so that its timers can be moved forward at
  // the end.
  await page.clock.install();
  await control.signIn();
  await page.goto(CHAT);
  await button(page, 'AI生图').tap();
  await expect(button(page, '发送')).toBeDisabled();

  await control.fault({ method: 'GET', path: '/ai/tasks', status: 500, message: '读不到' });
  await button(page, '试穿历史').tap();
  await page.getByRole('button', { name: '读不到 点击重试' }).tap();
  await expect(page.getByRole('radio', { name: '第1张试穿图' })).toBeChecked();
  await page.keyboard.press('Escape');
  await button(page, '试穿历史').tap();
  // Brings the last picture into view again and again, until the list says there are no more. The
  // short timeout keeps a round brief; with the usual one the first round could use up the time
  // for scrolling on.
  await expect(async () => {
    await page.getByRole('radio').last().scrollIntoViewIfNeeded();
    await expect(page.getByText('暂时没有更多了...')).toBeAttached({ timeout: 500 });
  }).toPass();
  await page.getByRole('radio', { name: '第21张试穿图' }).tap();
  await button(page, '选好了').tap();
  const chosen = button(page, '试穿历史').locator('img');
  // Opening the list again and confirming it untouched must keep picture 21, not fall back to the
  // first one. Its address is the proof.
  const address = await chosen.getAttribute('src');
  await button(page, '试穿历史').tap();
  await expect(page.getByRole('radio', { name: '第1张试穿图' })).toBeVisible();
  await button(page, '选好了').tap();
  await expect(chosen).toHaveAttribute('src', address ?? '');
  await button(page, '场景').tap();
  await page.getByRole('radio', { name: '海边日落' }).tap();
  await type(page.getByRole('textbox', { name: '创作描述' }), '看日落');
  await button(page, '发送').tap();
  await expect(bubbles(page).getByText('看日落', { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: '穿搭效果图' })).toBeVisible();
  await expect(button(page, '按住说话')).toBeEnabled();

  await button(page, '生成视频').tap();
  await button(page, '时长 10s').tap();
  await page.getByRole('radio', { name: '5s', exact: true }).tap();
  await button(page, '发送').tap();
  await expect(page.getByText('生成视频 · 比例 9:16 · 时长 5s')).toBeVisible();
  await expect(button(page, '按住说话')).toBeEnabled();
  // Jumps the clock of the page eight seconds per round, then gives the video a moment of real
  // time to appear. A jump fires a due timer once at most, so repeated asking for the result needs
  // several rounds.
  await expect(async () => {
    await page.clock.fastForward(8000);
    await expect(page.locator('video')).toBeInViewport({ timeout: 1500 });
  }).toPass();
});
