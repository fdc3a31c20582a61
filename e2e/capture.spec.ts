/*
 * Takes a garment from the upload button of the closet, by album or camera, through the form to
 * the first card of the closet. The helpers open a source and answer the file chooser, and each
 * test signs in through `control` before it uses them. `control` also plants failures, ages the
 * token and lists the requests that arrived. Where something fails or is called off, the tests
 * look at where the user then stands: in the form with its values kept, or back at the upload
 * button.
 */
import type { Page } from '@playwright/test';
import { button, doubleTap, expect, test, type } from './journey';

const PHOTO = 'local-service/pictures/garments/rose-dress.jpg';
/**
 * Used both to plant the failure and to find the request in the log, so the two can't drift apart.
 */
const CONFIRM = { method: 'POST', path: '/wardrobe_new/imports/addGarments/confirm' };

async function startUpload(page: Page, source: '相册导入' | '拍照导入') {
  await page.goto('/#screen=clothesHome');
  await button(page, '上传衣物').tap();
  await button(page, source).tap();
}

async function pickFromAlbum(page: Page, photo: Parameters<Page['setInputFiles']>[1] = PHOTO) {
  // Listening has to begin before the taps: the event fires while they run, and a wait started
  // afterwards would miss it.
  const chooser = page.waitForEvent('filechooser');
  await startUpload(page, '相册导入');
  await (await chooser).setFiles(photo);
}

/** Opens a row's sheet, does something there, and takes it over. */
async function change(page: Page, row: string, edit: () => Promise<void>) {
  await page.getByText(row, { exact: true }).tap();
  await edit();
  await button(page, '确认').tap();
}

async function expectFirstGarment(page: Page, name: string) {
  // The first button with a picture inside stands for the first garment, so another such button
  // placed ahead of the cards would mislead this check.
  const firstCard = page
    .getByRole('button')
    .filter({ has: page.locator('img') })
    .first();
  await expect(firstCard).toHaveAccessibleName(name);
}

test('a photo of the album becomes the first garment, with the fields that were confirmed', async ({
  page,
  control,
}) => {
  await control.signIn();
  await pickFromAlbum(page);
  await type(page.getByLabel('名称'), '玫瑰连衣裙');
  await change(page, '分类', async () => {
    // The category takes two steps, and the form joins them: 外套, then 大衣, shows as 外套-大衣.
    await page.getByRole('radio', { name: '外套' }).tap();
    await page.getByRole('radio', { name: '大衣' }).tap();
  });
  await change(page, '季节', () => page.getByRole('radio', { name: '冬季' }).tap());
  await change(page, '购物渠道', () => type(page.getByRole('textbox', { name: '购物渠道' }), '淘宝'));
  // Typed with slashes, but shown and sent with dashes: 2024/01/24 becomes 2024-01-24.
  await change(page, '购物日期', () => type(page.getByRole('textbox', { name: '购物日期' }), '2024/01/24'));
  for (const value of ['外套-大衣', '冬季', '淘宝', '2024-01-24']) {
    await expect(page.getByText(value, { exact: true })).toBeVisible();
  }

  // Meets the first attempt and is used up by it; the same button succeeds further down without
  // the failure being lifted.
  await control.fault({ ...CONFIRM, status: 503, message: '服务繁忙，请稍后再试' });
  await button(page, '开始上传').tap();
  await expect(page.getByText('服务繁忙，请稍后再试')).toBeVisible();
  await expect(page.getByLabel('名称')).toHaveValue('玫瑰连衣裙');

  // A token that has run out meanwhile is renewed unnoticed.
  await control.expire();
  await button(page, '开始上传').tap();
  await button(page, '去看看衣柜').tap();
  await expectFirstGarment(page, '玫瑰连衣裙');
  // After a reload the card can't come from the memory of the page, so the service must have kept
  // the garment.
  await page.reload();
  await expectFirstGarment(page, '玫瑰连衣裙');
  // The refused attempt went to the same path, so the search runs from the end to get the one that
  // succeeded.
  const confirm = (await control.requests()).findLast(({ path }) => path === CONFIRM.path);
  expect(confirm?.body).toMatchObject({ purchaseChannel: '淘宝', purchaseDate: '2024-01-24' });
});

test('a photo that was turned arrives turned, and a receipt joins the form', async ({ page, control }) => {
  await control.signIn();
  await startUpload(page, '拍照导入');
  await button(page, '拍照').tap();
  // Until the photo is there, "返回" is still the camera's, and leads to the closet.
  await expect(button(page, '旋转')).toBeVisible();
  // Going back from the finished photo leads to the live camera, not to the closet, which is why a
  // second photo can be taken next.
  await button(page, '返回').first().tap();
  await button(page, '拍照').tap();
  await button(page, '旋转').tap();
  // `endsWith` takes the upload alone; the later confirmation has the same path with `/confirm`
  // behind it.
  const reply = page.waitForResponse((response) => response.url().endsWith('/imports/addGarments'));
  await button(page, '确认').tap();
  const { data: garment } = await (await reply).json();
  // Measures the picture the service stored, not the preview. One quarter turn makes a lying
  // picture upright, so this tells something as long as the camera delivers pictures wider than
  // tall.
  const isUpright = await page.evaluate(async (address) => {
    const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
    return height > width;
  }, garment.imageUrl);
  expect(isUpright).toBe(true);

  await type(page.getByLabel('名称'), '灰色外套');
  await page.getByText('购物渠道', { exact: true }).tap();
  await page.getByText('上传购买截图/小票').tap();
  // Backs out of the camera for the receipt once, to see that the name typed before survives the
  // detour.
  await button(page, '返回').tap();
  await expect(page.getByLabel('名称')).toHaveValue('灰色外套');
  await page.getByText('购物渠道', { exact: true }).tap();
  await page.getByText('上传购买截图/小票').tap();
  await button(page, '拍照').tap();
  await button(page, '确认').tap();
  await expect(page.getByText('已上传购买截图/小票')).toBeVisible();

  await button(page, '开始上传').tap();
  await button(page, '去看看衣柜').tap();
  await expectFirstGarment(page, '灰色外套');
});

test('whoever turns back, or picks what is no picture, stands in the closet again', async ({
  page,
  control,
}) => {
  await control.signIn();
  // Name and type claim a JPEG while the bytes are plain text, so nothing but the content can give
  // the file away.
  await pickFromAlbum(page, { name: 'shirt.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('no picture') });
  await expect(page.getByText('仅支持 JPG、PNG、WebP 和 GIF 图片')).toBeVisible();
  await expect(button(page, '上传衣物')).toBeVisible();

  const chooser = page.waitForEvent('filechooser');
  await startUpload(page, '相册导入');
  // The chooser is awaited but gets no file, which leaves the page in its waiting state for the
  // next lines.
  await chooser;
  await expect(page.getByText('处理中')).toBeVisible();
  // Playwright holds the chooser back, so there is no dialog to close; the event a browser would
  // send is dispatched by hand.
  await page.locator('input[type=file]').dispatchEvent('cancel');
  await expect(button(page, '上传衣物')).toBeVisible();

  await startUpload(page, '拍照导入');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, '拍照')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, '上传衣物')).toBeVisible();

  await pickFromAlbum(page);
  await button(page, '返回').tap();
  await expect(button(page, '上传衣物')).toBeVisible();

  await page.evaluate(() => {
    // Browsers throw this error when a picker is opened without a recent press. The replacement
    // lasts until the page is loaded anew, so the steps before it still used the real picker.
    HTMLInputElement.prototype.showPicker = () => {
      throw new DOMException('No fresh press', 'NotAllowedError');
    };
  });
  await startUpload(page, '相册导入');
  await expect(page.getByText('图片选择失败，请稍后重试')).toBeVisible();
  await expect(button(page, '上传衣物')).toBeVisible();

  // An address can't bring back what a reload has lost.
  await page.goto('/#screen=clothesUpload');
  // The address above differs just in its hash, which keeps the document alive; it takes the
  // reload to empty its memory.
  await page.reload();
  await expect(button(page, '上传衣物')).toBeVisible();
});

test('a double tap on the button of a sheet ends with that sheet', async ({ page, control }) => {
  await control.signIn();
  await pickFromAlbum(page);
  for (const row of ['季节', '购物渠道', '分类']) {
    await page.getByText(row, { exact: true }).tap();
    // The second tap comes when the sheet may already be closing, and must not reach what lies
    // beneath it.
    await doubleTap(button(page, '确认'));
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  // A trial tap checks that the button could be pressed, and isn't covered by a leftover sheet,
  // without pressing it. The log must therefore still be free of a confirmation.
  await button(page, '开始上传').tap({ trial: true, timeout: 5000 });
  expect((await control.requests()).map(({ path }) => path)).not.toContain(CONFIRM.path);
});

// A browser opens the album for a fresh press only, so nothing may have to arrive first.
for (const [screen, ...presses] of [
  ['clothesHome', '上传衣物', '相册导入'],
  ['smartHome', '立即上传'],
] as const) {
  test(`the album opens at once from ${screen}, whatever is still on its way`, async ({ page, control }) => {
    await control.signIn();
    await page.goto(`/#screen=${screen}`);
    // The screen has to stand before the network is cut on the next line, or there would be
    // nothing to press.
    await expect(button(page, presses[0])).toBeVisible();
    // The handler neither answers nor aborts, so requests from here on hang. Code that awaits one
    // before opening the album would run into the ten seconds below.
    await page.route('**', () => {});
    const chooser = page.waitForEvent('filechooser', { timeout: 10_000 });
    for (const label of presses) await button(page, label).tap();
    await chooser;
  });
}
