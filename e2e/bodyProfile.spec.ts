/*
 * Walks through the body profile: a photo is picked, measurements are set on rulers, an avatar is
 * made, and the saved figures are edited later. `pick`, `hold` and `slide` do the gestures and the
 * waiting, and `control` sets faults and lists the requests the service received. Several tests
 * hold or break a request on purpose, so that the state in between can be looked at before the
 * answer comes. A route or a waiter therefore has to be in place before the tap that sets off its
 * request.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { drag, line, pointOf } from '../scripts/finger.mjs';
import { asPhone, button, doubleTap, expect, heading, test, text, type } from './journey';

const FACE = 'local-service/pictures/user/face.jpg';
const PROFILE = '/users/me/dna-profile';
/** The service takes four questions, two seconds apart. */
const PATIENTLY = { timeout: 30_000 };

const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const measured = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const back = (page: Page) => page.keyboard.press('Escape');

async function pick(
  page: Page,
  name: string,
  file: string | { name: string; mimeType: string; buffer: Buffer },
) {
  // The wait starts before the tap, or a chooser that opens at once would be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).tap();
  await (await chooser).setFiles(file);
}

/** Keeps the calls to a path waiting, until what it returns is called. */
async function hold(page: Page, path: string) {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // One promise serves all calls to the path, whatever their method. Once it is resolved it stays
  // so, and later calls pass straight through.
  await page.route(`**${path}`, (route) => answered.then(() => route.continue()));
  return answer;
}

async function slide(page: Page, name: string, to: number) {
  const ruler = page.getByRole('slider', { name });
  // A trial run waits until the ruler could be tapped, without tapping it. The points measured
  // next then belong to a ruler that has come to rest.
  await ruler.tap({ trial: true });
  await drag(page, line(await pointOf(ruler), await pointOf(ruler, to)), { rests: true });
}

test('from the profile through a photo to the avatar, on to the stage and back', async ({
  page,
  control,
}) => {
  test.slow();
  await control.signIn('empty');
  await asPhone(page);
  await page.goto('/#screen=profile');
  await button(page, '形象档案').tap();
  await button(page, '立即创建').tap();
  await button(page, '上传提示').tap();
  await expect(text(page, '02 轮廓清晰')).toBeVisible();
  await back(page);

  // Holding the upload keeps 准备中 on the screen long enough to be checked.
  const answerUpload = await hold(page, '/ai/avatars/photos');
  // Name and type say JPEG, but the bytes are plain text, so the refusal has to come from the
  // content.
  await pick(page, '相册导入', {
    name: 'notes.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.from('no picture'),
  });
  await expect(button(page, '准备中...')).toBeDisabled();
  answerUpload();
  await expect(text(page, '仅支持 JPG、PNG、WebP 和 GIF 图片')).toBeVisible();
  await expect(button(page, '下一步')).toBeDisabled();
  await pick(page, '更改照片', FACE);
  await button(page, '下一步').tap();

  await page.getByRole('radio', { name: '男生' }).tap();
  await slide(page, '身高', 0.75);
  await slide(page, '体重', 0.25);
  // Nineteen characters leave room for one more. The composition "zhong" is five letters long and
  // passes twenty for a moment, yet it must not be cut before it turns into 中. That makes twenty,
  // and 多 is then refused.
  await type(field(page, '期望'), '高'.repeat(19));
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', { text: 'zhong', selectionStart: 5, selectionEnd: 5 });
  await keyboard.send('Input.insertText', { text: '中' });
  await page.keyboard.type('多');
  await button(page, '以下非必填项').tap();
  // A 5 is out of range for a chest, and the summary below shows it raised to 50.
  await type(field(page, '胸围'), '5');
  await button(page, '完成').tap();
  const summary = page.getByRole('dialog', { name: '确定身型信息' });
  await expect(summary).toContainText('男生身高170cm体重50kg胸围50cm取消');

  // The back key closes the dialog, then goes one stage back, and nothing is lost.
  await back(page);
  await expect(summary).toBeHidden();
  await back(page);
  // "完成" comes under the finger, and is not pressed.
  await doubleTap(button(page, '下一步'), button(page, '完成'));
  // The double tap may move on one stage, and the text has survived the way back and forth.
  await expect(field(page, '期望')).toHaveValue(`${'高'.repeat(19)}中`);
  await button(page, '完成').tap();
  await doubleTap(button(page, '确定'));
  await page.getByRole('button', { name: /查看进度/ }).tap();
  await expect(page.getByRole('progressbar', { name: '生成进度' })).toHaveAttribute(
    'aria-valuenow',
    /30|80/,
    PATIENTLY,
  );
  await expect(text(page, '更换成功')).toBeVisible(PATIENTLY);
  await expect(measured(page, '身高 170 cm')).toBeVisible();
  await expect(measured(page, '肩宽 — cm')).toBeVisible();
  await expect(page.getByRole('img', { name: '我的数字形象' }).locator('img')).toHaveAttribute(
    'src',
    /avatars/,
  );
  // The double tap on 确定 may start one avatar, not two.
  expect((await control.requests()).filter(({ path }) => path.endsWith('/ai/avatars'))).toHaveLength(1);

  for (const leave of [() => button(page, '返回').tap(), () => back(page)]) {
    await button(page, 'AI试穿').tap();
    await expect(button(page, '选择衣物')).toBeVisible();
    await leave();
    await expect(heading(page, '形象档案')).toBeVisible();
  }
  await back(page);
  await page.getByRole('button', { name: /个人资料/ }).tap();
  await expect(page.getByRole('button', { name: /身高.*170/ })).toBeVisible();
});

test('nothing is asked for an avatar whose maker has left', async ({ page, control }) => {
  test.slow();
  await control.signIn();
  // The clock is installed before the page loads, so that the page's timers run on it and `runFor`
  // can move them.
  await page.clock.install();
  await page.goto('/#screen=dnaProfile');
  await button(page, '我的照片').tap();
  await button(page, '更换照片').tap();
  await pick(page, '拍照', FACE);
  await button(page, '下一步').tap();
  await button(page, '完成').tap();
  // The task stays pending for 99 answers, so the page has no reason of its own to stop asking.
  await control.fault({ method: 'GET', path: '/ai/avatars/tasks/*', data: { status: 'PENDING' }, times: 99 });
  let questions = 0;
  page.on('request', (request) => {
    if (request.url().includes('/ai/avatars/tasks/')) questions += 1;
  });
  await button(page, '确定').tap();
  // At least one question must have been sent. Otherwise the equal counts at the end would prove
  // nothing.
  await expect.poll(() => questions, PATIENTLY).toBeGreaterThan(0);
  await page.goto('/#screen=profile');
  await expect(button(page, '形象档案')).toBeVisible(PATIENTLY);
  const asked = questions;
  // Five seconds hold two of the two-second pauses, so a timer left behind would raise the count.
  await page.clock.runFor(5000);
  await button(page, '形象档案').tap();
  await expect(button(page, '生成中')).toBeVisible(PATIENTLY);
  expect(questions).toBe(asked);
});

test('the backdrop is as dark between the parts of a dialog that has faded in as beside them', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=dnaProfile');
  await button(page, '我的照片').tap();
  await button(page, '更换照片').tap();
  await pick(page, '拍照', FACE);
  await button(page, '下一步').tap();
  await button(page, '完成').tap();
  const close = page.getByRole('dialog', { name: '确定身型信息' }).getByRole('button', { name: '关闭' });
  // On the ancestor axis the last match is the outermost one. Waiting for its opacity to reach 1
  // makes sure the fade is over before the screenshot.
  await expect(close.locator('xpath=ancestor::*[contains(@style, "opacity")][last()]')).toHaveCSS(
    'opacity',
    '1',
  );
  const { y } = await pointOf(close);
  // Cuts a strip one pixel high at the height of the close button, from the left edge to 100. In
  // grey there is one value to a pixel, so an index into the strip is an x position.
  const row = await sharp(await page.screenshot())
    .extract({ left: 0, top: Math.round(y), width: 100, height: 1 })
    .greyscale()
    .raw()
    .toBuffer();
  const brightest = (from: number, to: number) => Math.max(...row.subarray(from, to));
  // The card begins at 42. A second backdrop would halve the brightness.
  expect(brightest(50, 100)).toBeGreaterThan(0.8 * brightest(0, 40));
});

test('the editor keeps what is changed until it is saved, and rests while it saves', async ({
  page,
  control,
}) => {
  test.slow();
  await control.signIn();
  await asPhone(page, 360, 640);
  await page.route(`**${PROFILE}`, (route) => route.abort());
  await page.route('**/ai/avatars/latest', (route) => route.abort());
  await page.goto('/#screen=dnaProfile');
  await expect(button(page, '获取失败')).toBeVisible();
  await expect(measured(page, '身高 — cm')).toBeVisible();
  // Takes both broken routes away, so that the tap on 获取失败 reads the data anew.
  await page.unrouteAll();
  await button(page, '获取失败').tap();

  await button(page, '编辑身型信息').tap();
  await slide(page, '体重', 0.75);
  await back(page);
  await page.touchscreen.tap(180, 100);
  await button(page, '继续完善').tap();
  await control.fault({ method: 'PUT', path: PROFILE, status: 400, message: '资料审核中' });
  await button(page, '确定修改').tap();
  await expect(page.getByRole('alertdialog', { name: '保存失败' })).toContainText('资料审核中');
  await button(page, '知道了').tap();

  // Set after the refused save, so it is the second save that waits here.
  const answer = await hold(page, PROFILE);
  await doubleTap(button(page, '确定修改'));
  const ruler = page.getByRole('slider', { name: '体重' });
  // A forced tap skips the check that the ruler can be used, and so reaches it while it rests. The
  // weight must stay at 60, and the back key must not bring up a dialog.
  await ruler.tap({ force: true });
  await back(page);
  await expect(ruler).toHaveAttribute('aria-valuenow', '60');
  await expect(page.getByRole('dialog')).toBeHidden();
  answer();
  await expect(text(page, '修改成功')).toBeVisible();
  for (const name of ['体重 60 kg', '肩宽 38 cm']) await expect(measured(page, name)).toBeVisible();
  // One is the refused save, the other comes from the double tap.
  expect((await control.requests()).filter(({ method }) => method === 'PUT')).toHaveLength(2);

  // The finger goes from one measurement to another, which turns the page of figures.
  await drag(
    page,
    line(await pointOf(measured(page, '胸围 84 cm')), await pointOf(measured(page, '身高 165 cm'))),
  );
  await expect(page.getByRole('img', { name: '第2页，共2页' })).toBeVisible();

  await button(page, '编辑身型信息').click();
  await page.getByRole('radio', { name: '男生' }).tap();
  await button(page, '返回').tap();
  await button(page, '不需要').tap();
  await button(page, '编辑身型信息').tap();
  // 男生 was given up with the dialog, so opening the editor again shows the saved choice.
  await expect(page.getByRole('radio', { name: '女生' })).toBeChecked();
  await back(page);
  await expect(heading(page, '形象档案')).toBeVisible();
});
