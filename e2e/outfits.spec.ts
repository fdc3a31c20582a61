/*
 * Follows outfits from the garments to the stored record: laying them out on the canvas, saving
 * the form, picking on the record screen, copying and editing. A save has two steps, as the canvas
 * first makes a picture and the form then sends it with day and note. What counts in the end is
 * mostly the list of writes that reached the service, since a message on the screen cannot show
 * that something was stored twice. Fingers, a mouse and raw touch events are used where the way of
 * pressing decides the outcome.
 */
import type { Locator, Page } from '@playwright/test';
import sharp from 'sharp';
import { drag, line, pointOf } from '../scripts/finger.mjs';
import { AT_A_DESK, asPhone, button, doubleTap, expect, tab, test, type } from './journey';

const OUTFITS = '/calendar_new/outfits';

const card = (page: Page) => page.getByRole('group', { name: '搭配画布' });
/**
 * Only images with a name count as garments; one with an empty name is left out.
 */
const placed = (page: Page) => card(page).getByRole('img', { name: /./ });
const tiles = (page: Page) => page.getByRole('checkbox');
/**
 * Keeps the calls that create or change an outfit: `/outfits` and `/outfits/12` match,
 * `/outfits/weather` does not. Refused calls stay in, so a test that provokes one has to sort by
 * status itself.
 */
const writesOfOutfits = <Call extends { method: string; path: string }>(calls: Call[]) =>
  calls.filter(({ method, path }) => method !== 'GET' && new RegExp(`^${OUTFITS}(/\\d+)?$`).test(path));

async function openCanvas(page: Page) {
  await page.goto('/#screen=clothesOutfitCanvas');
  await expect(page.getByRole('heading', { name: '添加单品' })).toBeVisible();
}

/** With a finger, from the item's centre. `halfway` runs while it is held. */
async function pull(item: Locator, dx: number, dy: number, halfway?: () => Promise<void>) {
  const from = await pointOf(item);
  // The way is relative, so `dx` and `dy` of 0 press and release on the same spot.
  await drag(item.page(), line(from, { x: from.x + dx, y: from.y + dy }, 4), { rests: true, halfway });
}

/** The share of the pixels in which two pictures of a card plainly differ, leaving out its round corners. */
async function difference(one: Buffer, other: Buffer) {
  // Both pictures are forced to 120 by 120, whatever their own size or proportions, and lose 4
  // pixels on every side. That leaves 112 by 112 grey values that can be compared place by place.
  const read = (picture: Buffer) =>
    sharp(picture)
      .resize(120, 120, { fit: 'fill' })
      .extract({ left: 4, top: 4, width: 112, height: 112 })
      .greyscale()
      .raw()
      .toBuffer();
  const [a, b] = await Promise.all([read(one), read(other)]);
  // A pixel differs when its grey is more than 30 steps of 255 away, so slight differences in
  // smoothing do not count. The result lies between 0 and 1: of 12,544 pixels, 0.005 is about 62
  // and 0.03 about 376.
  return a.filter((value, pixel) => Math.abs(value - (b[pixel] ?? 0)) > 30).length / a.length;
}

test.describe('far west of China', () => {
  // The local date here is often a day behind the one in China. A chosen day that passed through a
  // time zone on its way to the service could arrive as its neighbour.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('the stored picture shows each garment where it was dropped, on the chosen day', async ({
    page,
    control,
  }) => {
    await control.signIn();
    await openCanvas(page);
    await tiles(page).nth(0).tap();
    await tiles(page).nth(2).tap();
    // It has no picture of its own.
    await tab(page, '帽子').tap();
    await tiles(page).last().tap();
    await expect(placed(page)).toHaveCount(3);
    // Taken before any drag. The stored picture must differ from it later, or a picture that
    // ignored the drags could pass.
    const laidOut = await card(page).screenshot();

    const start = await pointOf(placed(page).nth(0));
    // The delete zone is there only while a garment is held, so it is looked for halfway and must
    // be gone after the drop.
    await pull(placed(page).nth(0), -100, 40, () => expect(page.getByLabel('拖到这里删除')).toBeVisible());
    await pull(placed(page).nth(2), 150, -120);
    await expect(page.getByLabel('拖到这里删除')).toBeHidden();
    const end = await pointOf(placed(page).nth(0));
    // The centre moves by just as much as the finger, with no jump at the start and no snapping at
    // the end.
    expect([Math.round(end.x - start.x), Math.round(end.y - start.y)]).toEqual([-100, 40]);
    const dropped = await card(page).screenshot();

    await button(page, '保存').tap();
    await expect(page.getByRole('heading', { name: '新衣服' })).toBeVisible();
    await button(page, '添加穿着日期').tap();
    await button(page, '下个月').tap();
    // The 月 in front keeps out 11日, 21日 and 31日. A day of next month can never be today, so a form
    // that ignored the choice would be found out.
    await page.getByRole('radio', { name: /月1日$/ }).tap();
    // The day as the form shows it, which the service must then receive unchanged.
    const day = await page.getByText(/^\d{4}-\d\d-01$/).innerText();
    await type(page.getByRole('textbox', { name: '备注' }), '拖过的一套');
    // The first save is refused, and the form must stay filled in for the next.
    await control.fault({ method: 'POST', path: OUTFITS, status: 400, message: '今天已经记满了' });
    await button(page, '保存').tap();
    await expect(page.getByText('今天已经记满了')).toBeVisible();
    await doubleTap(button(page, '保存'));
    await expect(page.getByText('穿搭保存成功')).toBeVisible();

    // The refused call is among the writes as well. Of the double tap that follows it, just one
    // may have been stored.
    const saved = writesOfOutfits(await control.requests()).filter(({ status }) => status === 200);
    expect(saved).toMatchObject([{ body: { outfitDate: day, note: '拖过的一套' } }]);

    await page.goto('/#screen=clothesHome');
    await tab(page, '搭配').tap();
    const address = await button(page, '拖过的一套').locator('img').getAttribute('src');
    const stored = await (await page.request.get(address ?? '')).body();
    // The stored picture matches the canvas after the drags, and the next line makes sure that it
    // is not the canvas before them.
    expect(await difference(stored, dropped)).toBeLessThan(0.005);
    expect(await difference(stored, laidOut)).toBeGreaterThan(0.03);
  });
});

test.describe('at a desk', () => {
  test.use(AT_A_DESK);

  test('the mouse pulls the categories to their end, and presses none of them on the way', async ({
    page,
    control,
  }) => {
    await control.signIn();
    await openCanvas(page);
    const last = tab(page, '围巾');
    await expect(last).not.toBeInViewport();
    // The first pull ends on the tab that it began on.
    for (const way of [100, 200]) {
      // Measured anew for each pull, because the first one has moved the row of tabs.
      const from = await pointOf(tab(page, '鞋'));
      await page.mouse.move(from.x, from.y);
      await page.mouse.down();
      await page.mouse.move(from.x - way, from.y, { steps: 10 });
      // After the first pull the tab has followed the mouse, so the browser sends it a click on
      // release. That click must not choose the tab.
      await page.mouse.up();
    }
    await expect(last).toBeInViewport({ ratio: 1 });
    await expect(tab(page, '全部')).toHaveAttribute('aria-selected', 'true');
    // A plain click still works: what holds back the click after a pull must not outlast it.
    await last.click();
    await expect(last).toHaveAttribute('aria-selected', 'true');
  });
});

test('a garment goes when it is dropped on the delete zone, but not when it is tapped there', async ({
  page,
  control,
}) => {
  await control.signIn();
  await openCanvas(page);
  await tiles(page).first().tap();
  const { x = 0, y = 0, height = 0 } = (await card(page).boundingBox()) ?? {};
  // A spot within the delete zone, 50 from the left edge of the card and 45 above its lower one.
  const zone = { x: x + 50, y: y + height - 45 };
  const item = placed(page).first();
  const from = await pointOf(item);

  // A touch that the system takes away leaves it lying there.
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] });
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [zone] });
  // The touch may end only once the garment has reached the finger; otherwise the cancel would not
  // happen over the zone.
  await expect.poll(async () => Math.round((await pointOf(item)).x - zone.x)).toBe(0);
  // Cancelled, not lifted. Although the garment lies on the zone, this is no drop, and it stays.
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  await expect(page.getByLabel('拖到这里删除')).toBeHidden();
  // Pressed and lifted without a move. The zone shows while the finger is down, yet a tap on a
  // garment that lies there must not delete it.
  await pull(item, 0, 0, () => expect(page.getByLabel('拖到这里删除')).toBeVisible());
  await expect(page.getByLabel('拖到这里删除')).toBeHidden();
  await expect(placed(page)).toHaveCount(1);

  // A short way that ends within the zone still: now it is a real drag, and its end deletes the
  // garment.
  await pull(item, 0, -25);
  await expect(page.getByText('暂无单品～')).toBeVisible();
  await expect(button(page, '保存')).toBeDisabled();
});

test('a picture that cannot be read is told of, and the canvas stands still while its picture is made', async ({
  page,
  control,
}) => {
  await control.signIn();
  await openCanvas(page);
  await tiles(page).first().tap();
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/media/demo/garments/*.png', async (route) => {
    // The pictures on the screen load as images and pass. Only those that the code fetches are
    // held, and later answered with a 404.
    if (route.request().resourceType() !== 'fetch') return route.continue();
    await answered;
    await route.fulfill({ status: 404 });
  });
  await button(page, '保存').tap();
  await expect(button(page, '生成中...')).toBeDisabled();
  const { x, y } = await pointOf(tiles(page).nth(1));
  // A bare touch on the spot. A tap through the locator would first wait until the tile can be
  // pressed, which is just what must not be possible here.
  await page.touchscreen.tap(x, y);
  answer();
  await expect(page.getByText('穿搭图生成失败：存在无法读取的单品图片')).toBeVisible();
  // The touch during the making of the picture added no second garment.
  await expect(placed(page)).toHaveCount(1);
  await expect(button(page, '保存')).toBeEnabled();
});

test('an empty drawer leads through an upload and back onto the canvas', async ({ page, control }) => {
  await control.signIn('empty');
  await openCanvas(page);
  await button(page, '上传衣物').tap();
  // Begun before the tap, so that the chooser cannot open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册导入').tap();
  await (await chooser).setFiles('local-service/pictures/garments/rose-dress.jpg');
  await button(page, '开始上传').tap();
  await button(page, '回到画布').tap();
  await expect(placed(page)).toHaveCount(1);
  // The drawer holds the uploaded garment alone and already marks it as placed. With a second tile
  // this check would fail, as it takes just one element.
  await expect(tiles(page)).toBeChecked();
  // This one makes the picture and opens the form; the next 保存 stores the outfit.
  await button(page, '保存').tap();
  await expect(page.getByRole('heading', { name: '新衣服' })).toBeVisible();
  await button(page, '保存').tap();
  await expect(page.getByText('穿搭保存成功')).toBeVisible();
});

test('ten garments of the record screen become an outfit on a phone', async ({ page, control }) => {
  await asPhone(page);
  await control.signIn();
  await page.goto('/#screen=communityOutfitRecord');
  for (const [category, count] of [
    ['上装', 3],
    ['下装', 3],
    ['鞋', 3],
    ['外套', 1],
  ] as const) {
    await tab(page, category).tap();
    // The tiles are found by their position, so the new category has to be chosen before the first
    // is tapped.
    await expect(tab(page, category)).toHaveAttribute('aria-selected', 'true');
    for (let index = 0; index < count; index++) await tiles(page).nth(index).tap();
    // One more than is allowed. For the first three categories it is a fourth of its kind; for 外套
    // it is the eleventh in all, after 3 + 3 + 3 + 1, and so the other message comes.
    await tiles(page).nth(count).tap();
    await expect(
      page.getByText(count === 3 ? '每类单品只能添加三件衣物呦' : '衣服最多添加添加十件'),
    ).toBeVisible();
  }
  await expect(page.getByText('已选择10件衣物')).toBeVisible();
  await button(page, '确定').tap();
  await expect(placed(page)).toHaveCount(10);

  await button(page, '添加单品').tap();
  // The canvas keeps the same limit of ten, so a tile that is not yet chosen is refused there too.
  await page.getByRole('checkbox', { checked: false }).first().tap();
  await expect(page.getByText('最多选择10件衣物')).toBeVisible();
  await button(page, '完成').tap();
  await page.keyboard.press('Escape');
  // Staying keeps the ten garments, and the next step goes on with them.
  await button(page, '取消').tap();
  await button(page, '下一步').tap();
  await expect(page.getByRole('heading', { name: '关联单品' })).toBeVisible();
  await page.getByRole('button', { name: /^移除/ }).last().tap();
  await button(page, '保存').tap();
  await expect(page.getByText('穿搭保存成功')).toBeVisible();
  const entry = writesOfOutfits(await control.requests()).at(-1);
  // One number and eight more after commas: nine garments, ten less the one just removed.
  expect(entry?.body).toMatchObject({ garmentIds: expect.stringMatching(/^\d+(,\d+){8}$/) });
});

test('the record screen filters by several choices, and copies its very last outfit once', async ({
  page,
  control,
}) => {
  await control.signIn();
  const outfitList = /calendar_new\/outfits\?/;
  // Only the list of outfits breaks off; the garments and the filter still load.
  await page.route(outfitList, (route) => route.abort());
  await page.goto('/#screen=communityOutfitRecord');
  await button(page, '筛选').tap();
  const sheet = page.getByRole('dialog', { name: '筛选' });
  await sheet.getByText('墨镜').tap();
  await sheet.getByText('围巾').tap();
  await sheet.getByText('确定').tap();
  // They lie on the second and the third page.
  await expect(tiles(page)).toHaveCount(4);

  await tab(page, '搭配').tap();
  await expect(page.getByText('网络请求失败')).toBeVisible();
  await page.unroute(outfitList);
  // A second press on the tab that is already open has to load the list again.
  await tab(page, '搭配').tap();
  const lastPage = page.waitForResponse(/outfits\?page=3&pageSize=20/).then((reply) => reply.json());
  let oldest: { imageUrl: string; garmentIds: string } | undefined;
  // Fills `oldest` when the third page arrives. Until then it is undefined, which no picture's
  // address equals, so the loop below cannot end early.
  void lastPage.then(({ data }) => {
    oldest = data.records.at(-1);
  });
  const pictures = page.locator('button > img[src*="/covers/"]');
  await expect(async () => {
    // Scrolling to the last picture makes the list fetch its next page. This goes on until the
    // last picture is that of the last record on page 3.
    await pictures.last().evaluate((picture) => picture.scrollIntoView());
    expect(await pictures.last().getAttribute('src')).toBe(oldest?.imageUrl);
  }).toPass({ intervals: [100] });

  // The button around the picture. Two quick taps must make one copy, of this outfit and no
  // neighbour.
  await doubleTap(pictures.last().locator('..'));
  await expect(page.getByText('搭配同步成功')).toBeVisible();
  const copies = writesOfOutfits(await control.requests());
  expect(copies).toMatchObject([{ body: { garmentIds: oldest?.garmentIds } }]);
});

test("without the dictionaries the record screen's filter offers its own lists", async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.route(/wardrobe_new\/(dict|tags)/, (route) => route.abort());
  await page.goto('/#screen=communityOutfitRecord');
  await button(page, '筛选').tap();
  const sheet = page.getByRole('dialog', { name: '筛选' });
  // Attached is enough, as an option may lie outside the part of the sheet that is scrolled into
  // view.
  for (const option of ['冬季', '计划丢弃', '上班']) await expect(sheet.getByText(option)).toBeAttached();
  // The list is narrowed on the tap itself, before any 确定. Requests without a body are passed
  // over.
  const narrowed = page.waitForRequest((sent) => !!sent.postData()?.includes('"color":"炭黑"'));
  await sheet.getByText('炭黑').tap();
  await narrowed;
});

test('a copy whose answer is lost is not stored again by the next press', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=communityOutfitRecord');
  await tab(page, '搭配').tap();
  const outfit = page.locator('button:has(> img[src*="/covers/"])').nth(3);
  const cover = await outfit.locator('img').getAttribute('src');
  // The service stores the copy, but the connection breaks before its answer, so the page cannot
  // know that it succeeded.
  await control.fault({ method: 'POST', path: OUTFITS, cut: true });
  await outfit.tap();
  await expect(page.getByText('同步搭配失败，请稍后重试')).toBeVisible();
  // The list is read again, and now holds the copy too. Either of the two will do.
  const twins = page.locator(`button:has(> img[src="${cover}"])`);
  await expect(twins).toHaveCount(2);
  // The page reports success without sending anything: the one write counted below is the first,
  // whose answer was lost.
  await twins.first().tap();
  await expect(page.getByText('搭配同步成功')).toBeVisible();
  expect(writesOfOutfits(await control.requests())).toHaveLength(1);
});

test('the form outlasts a lost connection', async ({ page, control }) => {
  await control.signIn();
  await openCanvas(page);
  await tiles(page).first().tap();
  await button(page, '保存').tap();
  await type(page.getByRole('textbox', { name: '备注' }), '断过网');
  // Cut only after the form is filled in, so the note has to survive the failed save.
  await page.context().setOffline(true);
  await button(page, '保存').tap();
  await expect(page.getByText('网络请求失败')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, '保存').tap();
  await expect(page.getByText('穿搭保存成功')).toBeVisible();
  // The press without a network never reached the service, so a single write is left, with the
  // note typed before.
  expect(writesOfOutfits(await control.requests())).toMatchObject([{ body: { note: '断过网' } }]);
});

test('an outfit without a picture opens without its deleted garment, and is saved with a picture', async ({
  page,
  control,
}) => {
  const { accessToken } = await control.signIn();
  const post = (path: string, data: object) =>
    page.request.post(`/api/v1${path}`, { data, headers: { authorization: `Bearer ${accessToken}` } });
  const garments = await post('/wardrobe_new/garments/page', { pageNo: 1, pageSize: 1, searchRequest: {} });
  // Kept as text, because the service takes and returns garment ids as one string with commas.
  const kept = String((await garments.json()).data.records[0].id);
  // Sent past the app to get an outfit that its screens would not make: without a picture, and
  // with 999999 for a garment that is not there.
  await post(OUTFITS, { outfitDate: '2031-05-20', note: '少了一件', garmentIds: `999999,${kept}` });

  await page.goto('/#screen=clothesHome');
  await tab(page, '搭配').tap();
  await button(page, '少了一件').tap();
  await expect(placed(page)).toHaveCount(1);
  await button(page, '下一步').tap();
  await expect(page.getByRole('heading', { name: '编辑搭配' })).toBeVisible();
  await button(page, '保存').tap();
  await expect(button(page, '少了一件').locator('img')).toHaveAttribute('src', /\/files\//);
  // The last write, as the POST above is one too. It must change the same outfit and keep its day,
  // and the missing garment's id is dropped.
  expect(writesOfOutfits(await control.requests()).at(-1)).toMatchObject({
    method: 'PUT',
    body: { garmentIds: kept, outfitDate: '2031-05-20' },
  });
});

test('a look that was swiped to stays on its page, and is there again after the canvas', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=clothesAiOutfit');
  const look = (scene: string) => page.getByRole('group', { name: `${scene}搭配` });
  await look('聚会').waitFor();
  // The swipe begins on a button on purpose: it must turn the page and not press what lies under
  // the finger.
  await pull(look('聚会').getByRole('button', { name: '套装试穿' }), -260, 0);
  await expect(look('通勤')).toBeInViewport({ ratio: 0.95 });
  await look('通勤').getByRole('button', { name: '更多操作' }).tap();
  await expect(page.getByText('更多操作暂不可用')).toBeVisible();
  // Waits until the message has gone, so that it cannot lie in the way of the next tap.
  await expect(page.getByText('更多操作暂不可用')).toBeHidden();
  await look('通勤').tap();
  await expect(button(page, '下一步')).toBeVisible();
  await button(page, '返回').tap();
  // The canvas gives back the look that was swiped to, not the first one.
  await expect(look('通勤')).toBeInViewport({ ratio: 0.95 });
});
