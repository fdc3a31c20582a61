import type { Page } from '@playwright/test';
import { button, expect, tab, test } from './journey';

const cards = (page: Page) => page.getByRole('button').filter({ has: page.locator('img') });

const GARMENT_PAGE = { method: 'POST', path: '/wardrobe_new/garments/page' };
const FAVORITES = { method: 'POST', path: '/wardrobe_new/garments/favorites' };

/** Ends with what has left the window at the top. */
async function scrollToEnd(page: Page) {
  const top = button(page, '管理衣橱');
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(top).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  return top;
}

test('the wardrobe is ready before it is opened, and what was seen once is there at once', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=ai');
  // Only what the wardrobe shows: a slow machine still asks for other things, and draws the home anew.
  const lists = /\/(closets|page|favorites|outfits)$/;
  const paths = async () =>
    (await control.requests()).map(({ path }) => path).filter((path) => lists.test(path));
  await expect.poll(async () => (await paths()).length).toBe(4);

  const known = await paths();
  await tab(page, '衣橱').tap();
  await expect(button(page, '焦糖色手提包')).toBeVisible();
  await tab(page, '搭配').tap();
  await tab(page, '收藏').tap();
  await tab(page, '首页').tap();
  await tab(page, '衣橱').tap();
  await tab(page, '单品').tap();
  await expect(button(page, '焦糖色手提包')).toBeVisible();
  expect(await paths()).toEqual(known);

  await button(page, '通勤衣橱').tap();
  await page.getByText('冬季收纳').tap();
  await expect(button(page, '焦糖色手提包')).toBeHidden();
  await control.fault({ ...GARMENT_PAGE, status: 503, message: '服务繁忙，请稍后再试' });
  await button(page, '冬季收纳').tap();
  await page.getByText('通勤衣橱').tap();
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible();
  await expect(button(page, '焦糖色手提包')).toBeVisible();
});

test('favourites end only when there are no more, and lose what the service lets go', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  await tab(page, '收藏').tap();
  await expect(cards(page).first()).toBeVisible();
  await control.fault({ ...FAVORITES, delayMs: 1000 });
  await button(page, '查看全部').tap();
  await expect(cards(page).first()).toBeVisible();
  await expect(page.getByText('没有更多了...')).toBeHidden();
  await expect(page.getByText('没有更多了...')).toBeVisible();
  const count = await cards(page).count();
  expect(count).toBeGreaterThan(10);

  await button(page, '编辑').tap();
  for (const place of [0, 3, 5]) await cards(page).nth(place).tap();
  await expect(page.getByText('您已选择 3 件单品')).toBeVisible();
  const refusal = { status: 503, message: '服务繁忙，请稍后再试' };
  await control.fault({ method: 'PUT', path: '/wardrobe_new/garments', ...refusal });
  await button(page, '移除收藏').tap();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(cards(page)).toHaveCount(count - 2);
});

test('the wardrobe keeps its place when a garment far down is deleted', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=clothesHome');
  const top = await scrollToEnd(page);
  await cards(page).last().tap();
  await button(page, '更多操作').tap();
  await page.getByRole('menuitem', { name: '删除衣物' }).tap();
  await button(page, '确定').tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(top).toBeVisible();
  await expect(top).not.toBeInViewport();
});

test('the wardrobe keeps its place for a short look at another tab, and starts afresh after a long one', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.clock.install();
  await page.goto('/#screen=clothesHome');
  const top = await scrollToEnd(page);

  const visitProfile = async (milliseconds: number) => {
    await tab(page, '我的').tap();
    await expect(top).toBeHidden();
    await page.clock.fastForward(milliseconds);
  };
  await visitProfile(100);
  await tab(page, '衣橱').tap();
  await expect(top).toBeVisible();
  await expect(top).not.toBeInViewport();

  await visitProfile(5000);
  await expect(page.getByLabel('管理衣橱')).toHaveCount(0);
  await tab(page, '衣橱').tap();
  await expect(top).toBeInViewport();
});
