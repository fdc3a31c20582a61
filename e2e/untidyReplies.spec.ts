import { button, expect, tab, test } from './journey';

const imageUrl = '/media/demo/garments/rose-dress.png';
const always = (path: string, data: unknown) => ({ method: '', path, data, times: 99 });

test('the wardrobe stands replies full of nulls', async ({ page, control }) => {
  await control.signIn();
  for (const fault of [
    always('/wardrobe_new/space/*/closets', [null, { id: 5, name: null }]),
    always('/wardrobe_new/dict/occasions', [null, { id: 1, name: '郊游', iconImageUrl: null }]),
    always('/wardrobe_new/dict/statuses', [{ id: 2, name: '闲置中', code: null }]),
    always('/wardrobe_new/garments/page', {
      total: null,
      records: [null, { id: 1, name: 501, imageUrl, images: [null], createdAt: null }],
    }),
    always('/wardrobe_new/garments/favorites', [{ id: 2, name: '旧围巾', imageUrl }]),
    always('/calendar_new/outfits', [null, { id: 3, note: '空搭配', imageUrl, garmentIds: null }]),
  ]) {
    await control.fault(fault);
  }
  await page.goto('/#screen=clothesHome');
  await expect(button(page, '501')).toBeVisible();
  await expect(button(page, '衣橱 5')).toBeVisible();

  await button(page, '筛选').tap();
  await expect(page.getByText('郊游')).toBeVisible();
  await expect(page.getByText('闲置', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');

  await tab(page, '收藏').tap();
  await expect(button(page, '旧围巾')).toBeVisible();
  await tab(page, '搭配').tap();
  await button(page, '空搭配').tap();
  await expect(tab(page, '搭配')).toBeHidden();
});

test('a garment of which little was recognised is confirmed without nulls', async ({ page, control }) => {
  await control.signIn();
  const path = '/wardrobe_new/imports/addGarments';
  await control.fault(
    always(path, { id: 9, name: 501, imageUrl, categoryL1TagId: null, categoryL2TagId: null }),
  );
  await control.fault(always(`${path}/confirm`, null));
  await page.goto('/#screen=clothesHome');
  await button(page, '上传衣物').tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册导入').tap();
  await (await chooser).setFiles('local-service/pictures/garments/rose-dress.jpg');
  await expect(page.getByLabel('名称')).toHaveValue('501');
  await button(page, '开始上传').tap();
  const confirmed = async () =>
    (await control.requests()).find((sent) => sent.path.endsWith('/confirm'))?.body;
  await expect.poll(confirmed).toEqual({ id: 9, uploadType: 1, closetId: expect.any(Number), name: '501' });
});

test('a photo that is gone leaves a sign in its card', async ({ page, control }) => {
  await control.signIn();
  const records = [{ id: 1, name: '旧风衣', imageUrl: '/files/gone.png' }];
  await control.fault(always('/wardrobe_new/garments/page', { total: 1, records }));
  await page.goto('/#screen=clothesHome');
  await expect(button(page, '旧风衣').getByTestId('missing-picture')).toBeVisible();
});
