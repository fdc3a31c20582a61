/*
 * Edits a garment's picture in the page and checks that the stored file looks as the preview did.
 * Before each test an empty wardrobe gets one garment with a drawn picture, and openEditor leads
 * from there to the editor. The table of cases supplies edits; the loop under it photographs the
 * preview, saves, fetches the stored file and compares the two. The remaining tests cover
 * painting, failed saves and the colour picker.
 */
import type { Locator, Page } from '@playwright/test';
import sharp from 'sharp';
import { addGarment } from '../scripts/addGarment.mjs';
import { drag, line, pointOf } from '../scripts/finger.mjs';
import { button, doubleTap, expect, test } from './journey';

const IMPORT = { method: 'POST', path: '/wardrobe_new/imports/addGarments' };
const SIZE = { width: 600, height: 1200 };

/** Tall, unlike itself however it is turned or mirrored, and clear at its lower right. */
const PICTURE = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE.width}" height="${SIZE.height}">
  <rect width="600" height="700" fill="#F2D16B"/><rect width="250" height="1200" fill="#8FC1E8"/>
  <rect x="120" y="280" width="360" height="160" fill="#D9534F"/><circle cx="400" cy="860" r="90" fill="#4C9A5B"/>
</svg>`;

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const card = (page: Page) => button(page, '试验衣物');

async function openEditor(page: Page) {
  await page.goto('/#screen=clothesHome');
  await card(page).tap();
  await button(page, '编辑').tap();
  await expect(page.getByRole('radio', { name: '1:1' })).toBeEnabled();
}

test.beforeEach(async ({ control, baseURL }) => {
  // PNG keeps the clear part, right of x = 250 and below y = 700 except for the circle, so the
  // edits have transparency to deal with.
  const picture = await sharp(Buffer.from(PICTURE)).png().toBuffer();
  await addGarment(baseURL ?? '', await control.signIn('empty'), '试验衣物', picture);
});

/** Confirms, and ends with the address of the stored picture. */
async function save(page: Page): Promise<string> {
  // Listening starts before the tap, since a quick reply could otherwise pass unheard and leave
  // the wait hanging.
  const reply = page.waitForResponse((response) => response.url().endsWith(IMPORT.path));
  await button(page, '保存').tap();
  await expect(page.getByText('图片编辑结果已保存')).toBeVisible();
  return (await (await reply).json()).data.imageUrl;
}

/** Without the crop window's brackets, which lie on the picture. */
const photograph = (preview: Locator) =>
  preview.screenshot({ style: '[aria-label$="角"] { display: none }' });

/** The share of the preview, but for its border, where the stored picture drawn at `scale` has another colour. */
async function differingShare(preview: Buffer, stored: Buffer, scale: number) {
  const [window, file] = [await sharp(preview).metadata(), await sharp(stored).metadata()];
  // Centred, this trims 6 pixels from each side. Both pictures are cut to this one size, so their
  // bytes can be compared index by index.
  const inner = { width: window.width - 12, height: window.height - 12 };
  const middleOf = ({ width, height }: typeof inner) => ({
    ...inner,
    left: Math.round((width - inner.width) / 2),
    top: Math.round((height - inner.height) / 2),
  });
  // The white margin gives the cut room when the scaled picture is smaller than the preview.
  // Writing to a buffer first makes the later cut apply to the extended picture, whose size comes
  // back as info.
  const onWhite = await sharp(stored)
    .resize(Math.round(file.width * scale))
    .extend({ top: 200, right: 200, bottom: 200, left: 200, background: 'white' })
    .png()
    .toBuffer({ resolveWithObject: true });
  // Edges may lie a pixel apart.
  const read = (image: sharp.Sharp) => image.removeAlpha().blur(2).raw().toBuffer();
  const shown = await read(sharp(preview).extract(middleOf(window)));
  const saved = await read(sharp(onWhite.data).extract(middleOf(onWhite.info)));
  // Counts colour channels, not pixels: 200 against 163 differs by 37 and counts, 200 against 164
  // does not.
  return shown.filter((value, i) => Math.abs(value - (saved[i] ?? 0)) > 36).length / shown.length;
}

const pull = (page: Page, ...way: Parameters<typeof line>) => drag(page, line(...way), { rests: true });

async function paint(page: Page, from: [number, number], to: [number, number], steps: number) {
  const area = page.getByLabel('涂抹区域');
  await pull(page, await pointOf(area, ...from), await pointOf(area, ...to), steps);
}

async function slide(page: Page, name: string, to: number) {
  const rail = page.getByRole('slider', { name });
  await pull(page, await pointOf(rail, 0.2), await pointOf(rail, to), 4);
}

const cases = [
  {
    name: 'a square of a tall picture, made smaller and moved',
    preview: '裁剪框',
    async edit(page: Page) {
      await page.getByRole('radio', { name: '1:1' }).tap();
      // The corner goes first and the whole frame second, each located anew because the first drag
      // changes the frame. Exact labels matter, as the frame's label is also the start of the
      // corner's.
      for (const [part, dx, dy] of [
        ['裁剪框右下角', -30, -40],
        ['裁剪框', 10, 70],
      ] as const) {
        const { x, y } = await pointOf(page.getByLabel(part, { exact: true }));
        await pull(page, { x, y }, { x: x + dx, y: y + dy });
      }
    },
    async check(stored: sharp.Sharp) {
      const { width, height } = await stored.metadata();
      expect(Math.abs(width - height)).toBeLessThanOrEqual(1);
      expect(width).toBeLessThan(400);
    },
  },
  {
    name: 'a flip with a turn, on white',
    preview: '旋转预览',
    async edit(page: Page) {
      await tab(page, '旋转').tap();
      await page.getByRole('switch', { name: '左右翻转' }).tap();
      await button(page, '向右旋转').tap();
      await button(page, '向右旋转').tap();
    },
    // A 600 by 1200 picture turned by 30 degrees needs a width of 600 × cos 30° + 1200 × sin 30° =
    // 519.6 + 600, rounded to 1120. Two taps of 15 degrees fit that.
    check: async (stored: sharp.Sharp) => expect((await stored.metadata()).width).toBe(1120),
  },
  {
    name: 'a quarter turn by the slider, upside down',
    preview: '旋转预览',
    async edit(page: Page) {
      await tab(page, '旋转').tap();
      await page.getByRole('switch', { name: '上下翻转' }).tap();
      // Three quarters along a rail from -180 to 180 degrees is 90, which fits the swapped sides
      // expected below.
      await slide(page, '旋转角度', 0.75);
    },
    check: async (stored: sharp.Sharp) =>
      expect(await stored.metadata()).toMatchObject({ width: SIZE.height, height: SIZE.width }),
  },
  {
    name: 'a slow soft stroke, and a fast hard one that leaves the picture',
    preview: '涂抹区域',
    async edit(page: Page) {
      await tab(page, '涂抹').tap();
      await paint(page, [0.4, 0.15], [0.4, 0.45], 50);
      await page.getByRole('radio', { name: '红色' }).tap();
      await slide(page, '硬度', 0.99);
      await slide(page, '尺寸', 0.33);
      await paint(page, [0.1, 0.9], [0.95, 0.6], 2);
      await paint(page, [0.3, 0.5], [0.7, 0.5], 3);
      await button(page, '撤销').tap();
    },
    async check(stored: sharp.Sharp) {
      // Unpainted, this spot is the blue #8FC1E8, or 143, 193 and 232, so channels under 70 show
      // that the dark stroke reached it. An alpha byte of 255 would fail as well.
      const slowEnd = await stored.extract({ left: 180, top: 500, width: 1, height: 1 }).raw().toBuffer();
      expect(Math.max(...slowEnd)).toBeLessThan(70);
    },
  },
];

for (const { name, preview, edit, check } of cases) {
  test(`the stored picture is the one that was shown: ${name}`, async ({ page }) => {
    await openEditor(page);
    await edit(page);
    const shown = await photograph(page.getByLabel(preview, { exact: true }));
    const { height } = (await page.locator('img').boundingBox()) ?? SIZE;
    const { height: windowHeight } = await sharp(shown).metadata();
    const address = await save(page);

    const stored = await (await page.request.get(address)).body();
    // The scale is screen pixels per source pixel. For turns it comes from the window: a height of
    // 600 gives 564 / 1200 = 0.47. The divisor stays the source's height, because a crop or a turn
    // changes the height of the file.
    const pictureHeight = preview === '旋转预览' ? windowHeight * 0.94 : height;
    expect(await differingShare(shown, stored, pictureHeight / SIZE.height)).toBeLessThan(0.005);
    await check(sharp(stored));

    const savedPicture = page.getByLabel('衣物图片').locator('img');
    await expect(savedPicture).toHaveAttribute('src', address);
    await page.keyboard.press('Escape');
    await expect(card(page).locator('img')).toHaveAttribute('src', address);
    // A reload drops what the page holds in memory, so the address must come from what was stored.
    await page.reload();
    await expect(card(page).locator('img')).toHaveAttribute('src', address);
    await card(page).tap();
    await expect(savedPicture).toHaveAttribute('src', address);
  });
}

test('a dab is drawn without the paint that is there already', async ({ page }) => {
  await openEditor(page);
  await tab(page, '涂抹').tap();
  await paint(page, [0.1, 0.1], [0.9, 0.9], 3);
  // Replaced only after the first stroke, so that stroke's own capsules don't count. The handle
  // keeps the counter in the page, where polling can read it as it grows.
  const drawn = await page.evaluateHandle(() => {
    const count = { capsules: 0 };
    CanvasRenderingContext2D.prototype.roundRect = () => {
      count.capsules += 1;
    };
    return count;
  });
  await page.getByLabel('涂抹区域').tap();
  await expect.poll(() => drawn.jsonValue()).toEqual({ capsules: 3 });
});

test('edits outlast a question, a picture that is gone and a refused upload', async ({ page, control }) => {
  await openEditor(page);
  const ratio = page.getByRole('radio', { name: '3:2' });
  await ratio.tap();

  const question = page.getByRole('dialog', { name: '确定要退出编辑吗？' });
  const ways = [() => page.keyboard.press('Escape'), () => button(page, '返回').tap()];
  for (const leave of ways) {
    await leave();
    await question.getByText('取消').tap();
    await expect(question).toBeHidden();
  }

  // One fetch fails, then the route steps aside and the next save can load the picture.
  await page.route('**/files/**', (route) => route.fulfill({ status: 404 }), { times: 1 });
  await button(page, '保存').tap();
  await expect(page.getByText('Failed to download image: 404')).toBeVisible();

  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**${IMPORT.path}`, (route) => released.then(() => route.continue()), { times: 1 });
  await control.fault({ ...IMPORT, status: 413, message: '图片太大' });
  await doubleTap(button(page, '保存'));
  await expect(page.getByText('图片保存中...')).toBeVisible();
  // Leaving while the upload is held back must neither open the question nor lose the edits, so
  // the chosen ratio is checked after the refusal.
  await page.keyboard.press('Escape');
  release();
  await expect(page.getByText('图片太大')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(ratio).toBeChecked();

  await button(page, '关闭').tap();
  await question.getByText('确定', { exact: true }).tap();
  await expect(button(page, '编辑')).toBeVisible();
  expect((await control.requests()).map(({ method }) => method)).not.toContain('PUT');
});

test('a colour is mixed where the finger points, and the picker keeps its hue', async ({ page }) => {
  await openEditor(page);
  await tab(page, '涂抹').tap();
  await button(page, '调色').tap();
  await slide(page, '色相', 0.5);
  // Equal green and blue above a lower red is hue 180, the middle of a rail from 0 to 360.
  await expect(page.getByLabel('当前颜色 #58eeee')).toBeVisible();
  await button(page, '新增').tap();
  await expect(page.getByRole('radio', { name: '自定义颜色 #58eeee' })).not.toBeChecked();

  await button(page, '调色').tap();
  const spot = await pointOf(page.getByLabel('色板'), 0.8, 0.3);
  // Sampled before the tap, so that nothing drawn at the finger's spot can alter it.
  const shown = await sharp(await page.screenshot({ clip: { ...spot, width: 1, height: 1 } }))
    .removeAlpha()
    .raw()
    .toBuffer();
  await page.touchscreen.tap(spot.x, spot.y);
  // The pattern skips #262626, so this waits until the tap has changed the colour.
  const name = await page.getByLabel(/当前颜色 (?!#262626)/).getAttribute('aria-label');
  const picked = Buffer.from(name?.split('#')[1] ?? '', 'hex');
  expect(picked[2]).toBeGreaterThan(200);
  expect(Math.max(...shown.map((value, i) => Math.abs(value - (picked[i] ?? 0))))).toBeLessThan(8);

  await button(page, '重置').tap();
  await expect(page.getByRole('radio')).toHaveCount(9);
  // Undo brings back the added colour that the reset removed: 9 and 1 make 10.
  await button(page, '撤销').tap();
  await expect(page.getByRole('radio')).toHaveCount(10);
});
