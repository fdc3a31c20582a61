import type { Locator, Page } from '@playwright/test';
import { asPhone, button, doubleTap, expect, test, text } from './journey';

const SUBMIT = '/ai/tryon/tasks';
const STATUS = { method: 'GET', path: '/ai/tryon/tasks/*' };
/** The service takes four questions, two seconds apart. */
const PATIENTLY = { timeout: 30_000 };

async function openPanel(page: Page) {
  await page.goto('/#screen=dnaTryOn');
  await expect(page.getByRole('img', { name: '数字形象' })).toBeVisible();
  await expect(text(page, '数字形象同步中')).toBeHidden();
  await button(page, '选择衣物').tap();
}

async function scrollUntil(page: Page, goal: Locator) {
  await page.mouse.move(180, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(goal).toBeInViewport({ timeout: 300 });
  }).toPass(PATIENTLY);
}

/** Lets five turns of a poll pass on the page's clock. */
async function expectNoMoreQuestions(page: Page) {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.clock.runFor(10_000);
  await page.evaluate(() => fetch('/'));
  expect(asked.filter((url) => url.includes(SUBMIT))).toEqual([]);
}

test('garments are tried on, the result is saved, and an outfit that fails says why', async ({
  page,
  control,
}) => {
  await control.signIn();
  await asPhone(page);
  await openPanel(page);
  await page.getByRole('button', { name: /西装/ }).first().tap();
  // The last page holds a garment that has a photo but no cut-out.
  await scrollUntil(page, text(page, '暂无图片'));
  await text(page, '暂无图片').tap();
  await expect(text(page, '当前单品缺少可试穿素材')).toBeVisible();
  await page.getByRole('button', { name: /格纹.*围巾/ }).tap();

  await control.fault({ method: 'GET', path: '/ai/tasks/*', status: 503 });
  // Twice before anything is redrawn.
  await button(page, '生成换装图片').evaluate((generate: HTMLElement) => {
    generate.click();
    generate.click();
  });
  await expect(page.getByRole('status').getByText('生成进度：40%')).toBeVisible(PATIENTLY);
  // What opened the panel lies beneath the progress, and must not take the key.
  await page.keyboard.press('Enter');
  await expect(text(page, '共2件单品')).toBeVisible(PATIENTLY);
  expect((await control.requests()).filter(({ path }) => path.endsWith(SUBMIT))).toHaveLength(1);

  const download = page.waitForEvent('download');
  await button(page, '保存到相册').tap();
  expect((await download).suggestedFilename()).toMatch(/^nabrosca-tryon-\d+\.jpg$/);

  await button(page, '展开面板').tap();
  await page.getByRole('tab', { name: '我的搭配' }).tap();
  await page.getByRole('button', { name: /^搭配/ }).first().tap();
  await page.touchscreen.tap(180, 120);
  await control.fault({ ...STATUS, data: { status: 'FAILED', errorMessage: '衣物被遮挡了' } });
  await page.getByRole('dialog', { name: '确认生成试穿？' }).getByText('确认生成', { exact: true }).tap();
  await expect(text(page, '衣物被遮挡了')).toBeVisible();
});

test('a list that fails can be tried again, and someone without an avatar is told', async ({
  page,
  control,
}) => {
  await control.signIn();
  await control.fault({ method: 'GET', path: '/ai/avatars/latest', data: null, times: 9 });
  await control.fault({ method: 'POST', path: '/wardrobe_new/garments/page', status: 503, times: 1 });
  await openPanel(page);
  await button(page, '加载失败，点击重试').tap();
  await page.getByRole('button', { name: /西装/ }).first().tap();
  await button(page, '生成换装图片').tap();
  await expect(text(page, '未获取到数字形象图片，请稍后重试')).toBeVisible();
});

test('the stage asks no more once it is left', async ({ page, control }) => {
  await control.signIn();
  await page.clock.install();
  await control.fault({ ...STATUS, data: { status: 'PENDING', progress: 7 }, times: 99 });
  await openPanel(page);
  await page.getByRole('button', { name: /西装/ }).first().tap();
  await button(page, '生成换装图片').tap();
  await expect(page.getByRole('status').getByText('生成进度：7%')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(text(page, '试穿历史')).toBeHidden();
  await expectNoMoreQuestions(page);
});

test('the history pages on, shows a result, and deletes one and many', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=dnaTryOn');
  await button(page, '试穿历史').tap();
  await button(page, '查看试穿').first().tap();
  await expect(text(page, '共5件单品')).toBeVisible();
  await button(page, '返回').tap();

  await button(page, '更多操作').first().tap();
  await page.getByRole('menuitem', { name: '删除试穿记录' }).tap();
  const refusal = { method: 'DELETE', path: STATUS.path, status: 400, message: '这条记录暂时不能删除' };
  await control.fault(refusal);
  await button(page, '删除').tap();
  await expect(text(page, refusal.message)).toBeVisible();
  await button(page, '删除').tap();
  await expect(text(page, '删除成功')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await scrollUntil(page, text(page, '没有更多了...'));
  await button(page, '编辑').tap();
  await button(page, '全选').tap();
  await expect(text(page, '已选中24/24试穿历史')).toBeVisible();
  await control.fault(refusal);
  await button(page, '删除').tap();
  await expect(text(page, '已选中1/1试穿历史')).toBeVisible();
  await expect(page.getByRole('checkbox')).toBeChecked();
  await button(page, '删除').tap();
  await expect(text(page, '暂无试穿历史')).toBeVisible();
  await expect(button(page, '编辑')).toBeDisabled();
});

test('the second tap of a double tap in the history presses nothing', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=dnaTryOnHistory');
  await button(page, '更多操作').first().tap();
  await doubleTap(page.getByRole('menuitem'));
  await button(page, '再想想').tap();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a deletion that is answered after the session has ended tells nobody', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=dnaTryOnHistory');
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/api/v1/**', async (route) => {
    if (route.request().method() === 'DELETE') await answered;
    await route.continue();
  });
  await button(page, '更多操作').first().tap();
  await page.getByRole('menuitem', { name: '删除试穿记录' }).tap();
  const deletion = page.waitForRequest((request) => request.method() === 'DELETE');
  await button(page, '删除').tap();
  const request = await deletion;
  await page.goto('/#screen=authQuickLogin');
  await expect(page.getByRole('textbox')).toBeVisible();

  answer();
  await (await request.response())?.finished();
  await page.getByRole('textbox').tap();
  // Counted once: waiting for it to be hidden would outlast any toast.
  expect(await text(page, '删除成功').count()).toBe(0);
});

test("a garment's page leads to the stage and back, and a session that ends stops the try-on", async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  await page.getByRole('button', { name: /西装/ }).first().tap();
  const tryOn = async () => {
    await button(page, '试穿').tap();
    await expect(page.getByRole('button', { name: /西装/, pressed: true })).toHaveCount(1);
    await expect(text(page, '数字形象同步中')).toBeHidden();
    await button(page, '生成换装图片').tap();
  };
  await tryOn();
  await expect(text(page, '共1件单品')).toBeVisible(PATIENTLY);
  const download = page.waitForEvent('download');
  await button(page, '保存到相册').tap();
  expect((await download).suggestedFilename()).toMatch(/^nabrosca-.*西装.*-\d+\.jpg$/);
  await button(page, '返回').tap();

  await page.clock.install();
  await control.fault({ ...STATUS, data: { status: 'PENDING', progress: 7 } });
  await tryOn();
  await expect(page.getByRole('status').getByText('生成进度：7%')).toBeVisible();
  await control.expire({ refresh: true });
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible(PATIENTLY);
  await expectNoMoreQuestions(page);
});

test('a photo from the camera becomes the avatar of the try-on page', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=tryOn');
  await button(page, '切换模特').tap();
  await page.getByRole('tab', { name: '我的照片' }).tap();
  await button(page, '去完善').tap();
  await button(page, '现在拍一张').tap();
  await page.keyboard.press('Escape');
  await button(page, '现在拍一张').tap();
  await button(page, '拍照').tap();
  await expect(button(page, '删除照片')).toBeVisible();
  await button(page, '确定').tap();
  await expect(text(page, '数字人已更新')).toBeVisible(PATIENTLY);

  await button(page, '聚会').tap();
  await expect(text(page, '已切换穿搭并发起试穿')).toBeVisible();
});
