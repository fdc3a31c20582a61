/*
 * Measures where buttons land on small screens and fails when one is off centre, behind a bar or
 * cut off. Each test sets the screen size before it signs in and opens a screen by its hash, so
 * that screen is laid out at that size from the start.
 */
import type { Locator } from '@playwright/test';
import { asPhone, button, expect, test } from './journey';

const NAVIGATION_BAR = 48;

/**
 * toJSON turns the rectangle into a plain object, which travels from the page to the test with its
 * fields intact.
 */
async function edgesOf(control: Locator) {
  await expect(control).toBeVisible();
  return control.evaluate((element): DOMRect => element.getBoundingClientRect().toJSON());
}

test('on a low phone, quick sign-in stands in the middle', async ({ page, control }) => {
  await asPhone(page, 360, 640);
  await control.signIn();
  await page.goto('/#screen=authQuickLogin');
  const { left, right } = await edgesOf(button(page, '获取验证码'));
  // At 360 wide, a right edge at 339 leaves 21, the same as the left margin.
  expect([left, 360 - right]).toEqual([21, 21]);
});

for (const [width, height] of [
  [360, 640],
  [673, 841],
] as const) {
  test(`at ${width} × ${height} neither the tab bar nor the system's bar covers a button`, async ({
    page,
    control,
  }) => {
    await asPhone(page, width, height);
    await control.signIn();
    await page.goto('/#screen=clothesHome');
    const add = await edgesOf(button(page, '上传衣物'));
    expect(add.bottom).toBeLessThan((await edgesOf(page.getByRole('tab', { name: '我的' }))).top);

    await button(page, '上传衣物').tap();
    // The wait starts before the tap that opens the chooser, so the event can't be missed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, '相册导入').tap();
    await (await chooser).setFiles('local-service/pictures/garments/rose-dress.jpg');
    await page.getByText('购物日期', { exact: true }).tap();
    // On the 640 high screen the button must end above 640 - 48 = 592.
    expect((await edgesOf(button(page, '确认'))).bottom).toBeLessThan(height - NAVIGATION_BAR);
  });
}

test("a low browser window shows an empty wardrobe's button above the tab bar", async ({ page, control }) => {
  await page.setViewportSize({ width: 375, height: 553 });
  await control.signIn('empty');
  await page.goto('/#screen=clothesHome');
  const upload = await edgesOf(button(page, '立即上传'));
  expect(upload.bottom).toBeLessThan((await edgesOf(page.getByRole('tab', { name: '我的' }))).top);
});

test("a low browser window shows the guides' buttons whole", async ({ page, control }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await control.signIn();
  await page.goto('/#screen=authGuide1');
  await expect(button(page, '下一步')).toBeInViewport({ ratio: 1 });
  await page.goto('/#screen=authGuide2');
  await expect(button(page, '立即体验')).toBeInViewport({ ratio: 1 });
});
