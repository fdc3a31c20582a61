/*
 * Taps twice in quick succession on one spot, where the first tap changes what lies under the
 * finger, and checks what becomes of the second. Mostly the second tap must do nothing: no answer,
 * recording, save, removal or caret. Steps back, tabs and a tap after the back key are the
 * exceptions, where it has to count. `doubleTap` takes the button and what should appear after the
 * first tap; `tapTwice` takes a bare point and a callback that runs between the taps. Where
 * nothing visible would betray a stray tap, the tests look at the requests that reached the
 * service.
 */
import { pointOf, tapTwice } from '../scripts/finger.mjs';
import { asPhone, button, doubleTap, expect, heading, tab, test, type } from './journey';

test.beforeEach(({ page }) => asPhone(page));

test('a double tap on "下一步" leaves the next question unanswered, and one on "上一步" goes two back', async ({
  page,
  control,
}) => {
  await control.signIn('new');
  await page.goto('/');
  await button(page, '我准备好了').tap();
  await page.getByRole('radio', { name: '女生' }).tap();
  await button(page, '选择生日').tap();
  await button(page, '确定').tap();
  await button(page, '下一步').tap();
  await page.getByRole('checkbox', { name: '街头' }).tap();
  // The slider belongs to the last question. Had the second tap counted, the questions would be
  // finished and the profile sent, which the check for PUT requests at the end would show.
  await doubleTap(button(page, '下一步'), page.getByRole('slider', { name: '身高' }));

  // Here both taps count: from the slider over the styles to the first question.
  await doubleTap(button(page, '上一步'), page.getByRole('checkbox', { name: '街头' }));
  await expect(page.getByRole('radio', { name: '女生' })).toBeChecked();
  expect((await control.requests()).filter(({ method }) => method === 'PUT')).toEqual([]);
});

test("a double tap on the chat's history opens it and keeps the draft", async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=ai&view=conversation');
  await button(page, '切换到键盘输入').tap();
  const draft = page.getByRole('textbox', { name: '你的问题' });
  await type(draft, '明天穿什么');
  await doubleTap(button(page, '历史对话'), button(page, '+ 新聊天'));
  // A trial tap does the checks of a real one without tapping. It passes once the history is open
  // and the button can be reached, so Escape then has a panel to close.
  await button(page, '+ 新聊天').tap({ trial: true, timeout: 5000 });
  await page.keyboard.press('Escape');
  await expect(draft).toHaveValue('明天穿什么');
});

test('a double tap on the centre tab records nothing', async ({ page, control }) => {
  await control.signIn();
  // Has to be in place before the page loads. A request for the microphone leaves its mark in the
  // title and stays unanswered, so no real device is needed.
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () => {
      document.title = 'microphone';
      return new Promise(() => {});
    };
  });
  await page.goto('/#screen=ai');
  const speak = button(page, '按住说话');
  // This point low in the centre tab is also where the speak button comes to lie, so the second
  // tap lands on it.
  await tapTwice(page, await pointOf(tab(page, 'NABRO'), 0.5, 0.8), () => speak.waitFor());
  await button(page, '切换到键盘输入').tap();
  await expect(speak).toBeHidden();
  // This check passes at once if the title is a different one, so it comes last, after steps that
  // give a recording the time to begin.
  await expect(page).not.toHaveTitle('microphone');
});

test("a double tap on the canvas's button doesn't save the form unseen", async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=clothesOutfitCanvas');
  await page.getByRole('checkbox').first().tap();
  await doubleTap(button(page, '保存'), heading(page, '新衣服'));
  // The form must still be open and usable. Had the second tap saved it, there would be no date to
  // add.
  await button(page, '添加穿着日期').tap();
  await expect(button(page, '下个月')).toBeVisible();
  const posts = (await control.requests()).filter(({ method }) => method === 'POST');
  // Lists are read by POST as well, at paths that end in "/page". What remains after leaving those
  // out would be a save.
  expect(posts.filter(({ path }) => !path.endsWith('/page'))).toEqual([]);
});

test('a double tap on the cross of a chosen garment removes that one only, wherever it is shown', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=communityOutfitRecord');
  const crosses = button(page, /^移除/);
  const ticks = page.getByRole('checkbox');
  // Three garments here and one from 下装 make four. Each of the three double taps below takes away
  // one, in three different places: 4, 3, 2, 1.
  for (const index of [0, 1, 2]) await ticks.nth(index).tap();
  await tab(page, '下装').tap();
  await ticks.first().tap();
  // Once the first garment is gone, the next cross can move under the finger, and the second tap
  // would hit that one.
  await doubleTap(crosses.first());
  await expect(crosses).toHaveCount(3);

  await button(page, '确定').tap();
  await button(page, '添加单品').tap();
  await doubleTap(crosses.first());
  await expect(crosses).toHaveCount(2);

  await button(page, '完成').tap();
  await button(page, '下一步').tap();
  await doubleTap(crosses.first());
  await expect(crosses).toHaveCount(1);
});

test('a double tap that closes a panel puts no caret into the field beneath', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=ai');
  const field = page.getByRole('textbox', { name: '告诉AI你想怎么穿' });
  // Measured before the panel opens, while the field is still uncovered.
  const spot = await pointOf(field);
  await button(page, /选择场合/).tap();
  const panel = page.getByRole('dialog');
  // Waits until the panel has come to rest, without closing it.
  await button(panel, '收起场合').tap({ trial: true });
  await tapTwice(page, spot, () => panel.waitFor({ state: 'detached' }));
  await expect(field).not.toBeFocused();
  await type(field, '通勤');
});

test('a double tap that leads to a form puts no caret into the field beneath', async ({ page }) => {
  // Replaces the size set before each test, since the link lies above the later field only in a
  // fitting layout.
  await asPhone(page, 480, 1040);
  await page.addInitScript(() => localStorage.setItem('nabrosca.app.onboardingCompleted', '1'));
  await page.goto('/#screen=authLogin');
  const field = page.getByPlaceholder('请再次确认密码');
  // Under the end of these words comes the field's eye, and the field itself only under their beginning.
  const spot = await pointOf(button(page, '忘记密码？'), 0.03);
  await tapTwice(page, spot, () => field.waitFor());
  await expect(field).not.toBeFocused();
  const { x = 0, y = 0 } = (await field.boundingBox()) ?? {};
  // `position` counts from the corner of the field, hence the subtraction: a spot at 60, 500 and a
  // field at 40, 480 give 20, 20. A single tap there does set the caret, which proves that the
  // spot was on the field all along.
  await field.tap({ position: { x: spot.x - x, y: spot.y - y } });
  await expect(field).toBeFocused();
});

test('a double tap on "重新加载" opens no upload', async ({ page, control }) => {
  await control.signIn('empty');
  const garments = { method: 'POST', path: '/wardrobe_new/garments/page' };
  // The delay keeps the loading state up long enough for the second tap to meet the other button,
  // and the count lets the reload fail like the first load.
  await control.fault({ ...garments, status: 503, delayMs: 500, times: 9 });
  await page.goto('/#screen=clothesHome');
  // While the garments load, the same button leads to an upload.
  await doubleTap(button(page, '重新加载'), button(page, '立即上传'));
  await expect(button(page, '重新加载')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the back key makes the next tap a first one', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  const sheet = page.getByRole('dialog');
  // The first tap opens the sheet and the back key closes it, all before the second tap. The sheet
  // is visible at the end only if that tap opened it anew.
  await tapTwice(page, await pointOf(button(page, '筛选')), async () => {
    await sheet.waitFor();
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'detached' });
  });
  await expect(sheet).toBeVisible();
});

test('tabs and back arrows take quick taps', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=about');
  // The first tap leaves the about page, the second the settings with their 退出登录, and so the
  // profile tab has to show.
  await doubleTap(button(page, '返回'), button(page, '退出登录'));
  await expect(tab(page, '我的')).toBeVisible();
});

test('a hold with the mouse on the spot of the centre tab records', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=ai');
  const spot = await pointOf(tab(page, 'NABRO'), 0.5, 0.8);
  // The events go through the DevTools protocol, because there they can carry time stamps of their
  // own.
  const devtools = await page.context().newCDPSession(page);
  const start = Date.now();
  // By their own time stamps these are a double click, however busy the machine is.
  const mouse = (type: 'mousePressed' | 'mouseReleased', after: number) =>
    devtools.send('Input.dispatchMouseEvent', {
      type,
      ...spot,
      button: 'left',
      clickCount: 1,
      timestamp: (start + after) / 1000,
    });
  await mouse('mousePressed', 0);
  await mouse('mouseReleased', 1);
  await button(page, '按住说话').waitFor();
  // 150 ms after the first press by its stamp, and no release follows, so this is a hold. The
  // stamp is in seconds, hence the division by 1000.
  await mouse('mousePressed', 150);
  await expect(page.getByText('松开发送，上滑取消')).toBeVisible();
});
