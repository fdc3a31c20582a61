/*
 * Checks the outfit calendar in its week and month views, together with the wardrobe and the
 * community home that show the same outfits. `prepare` comes first in nearly every test: it signs
 * in, saves outfits through the service and sets the clock, and the screen is opened after that.
 * Time, position and the answers of the service are then bent one by one, to see that outfits stay
 * in view while weather is missing, late or of another place. Many tests catch a request as a
 * `Route` and answer it later, which fixes the order of events that would otherwise be a race.
 */
import type { Page, Route } from '@playwright/test';
import { drag, line } from '../scripts/finger.mjs';
import { asPhone, button, doubleTap, expect, leaveUntil, radio, test, text, type } from './journey';

const chip = (page: Page, name: string) => page.getByRole('tab', { name });
const card = (page: Page, day: string) => page.getByRole('group', { name: day });
const picture = (page: Page, day: string) =>
  card(page, day).getByRole('img', { name: '当天的穿搭' }).locator('img');

const WEEK = '/#screen=communityOutfitCalendarWeek';
const WEEK_VIEW = { method: 'GET', path: '/calendar_new/outfits/views/week' };
const NO_WEATHER = '今日：--/--';
/**
 * The note in the query gives each outfit its own address for the same picture, so `src` tells
 * which outfit a card shows.
 */
const imageOf = (note: string) => `/media/demo/garments/rose-dress.png?${note}`;

/** An account with these outfits, by their notes, and a clock that runs on from Wednesday, 5 March 2025. */
async function prepare(
  page: Page,
  control: { signIn(seed: 'empty'): Promise<{ accessToken: string }> },
  outfits: Record<string, string>,
  now = '2025-03-05T12:00:00+08:00',
) {
  const { accessToken } = await control.signIn('empty');
  // Outfits are saved one after another, so their order in the record is the order of creation. Of
  // two on the same day, the later one is the one the card shows first.
  for (const [note, outfitDate] of Object.entries(outfits)) {
    // The note "date" gets tag 48, which the replace sheet filters as 约会. Every other note gets
    // 47, there called 日常.
    await page.request.post('/api/v1/calendar_new/outfits', {
      headers: { Authorization: `Bearer ${accessToken}` },
      data: { outfitDate, note, imageUrl: imageOf(note), occasionTagId: note === 'date' ? 48 : 47 },
    });
  }
  // Set before a calendar screen is opened, so that its first idea of today already comes from
  // this clock.
  await page.clock.setSystemTime(now);
  return { accessToken };
}

/** An outfit of this day that was saved with these temperatures. */
const saveWarmOutfit = (page: Page, accessToken: string, outfitDate: string) =>
  page.request.post('/api/v1/calendar_new/outfits', {
    headers: { Authorization: `Bearer ${accessToken}` },
    data: { outfitDate, imageUrl: imageOf('today'), occasionTagId: 47, tempMin: 3, tempMax: 9 },
  });

/** The device's position is found once the page is told `located`. */
const locateLate = (page: Page) =>
  page.addInitScript(() =>
    Object.assign(navigator.geolocation, {
      // Takes the success callback alone, so neither an error nor a timeout is ever reported. The
      // script runs when a document starts, which is why it must be added before the screen is
      // opened.
      getCurrentPosition(found: (position: object) => void) {
        addEventListener('located', () => found({ coords: { latitude: 31.23, longitude: 121.47 } }));
      },
    }),
  );
const locate = (page: Page) => page.evaluate(() => dispatchEvent(new Event('located')));

/** The finger stops before it leaves, so that the row goes on by one card however busy the machine is. */
const swipeLeft = (page: Page) =>
  drag(page, line({ x: 320, y: 300 }, { x: 60, y: 300 }, 13), { rests: true });

test('chips, cards and the add button keep to one day', async ({ page, control }) => {
  await asPhone(page);
  await prepare(page, control, { monday: '2025-03-03' });
  await page.goto(WEEK);
  await expect(card(page, '2025-03-05')).toBeInViewport({ ratio: 1 });
  await chip(page, '周一').tap();
  await expect(card(page, '2025-03-03')).toBeInViewport({ ratio: 1 });
  // From Monday, three swipes lead to Thursday. Waiting for the chip after each one keeps the next
  // swipe from starting on a row that has not caught up.
  for (const day of ['周二', '周三', '周四']) {
    await swipeLeft(page);
    await expect(chip(page, day)).toHaveAttribute('aria-selected', 'true');
  }
  await expect(card(page, '2025-03-06')).toBeInViewport({ ratio: 1 });
  await button(card(page, '2025-03-06'), '添加衣物').tap();
  // The add page covers the week, and the back key must return to Thursday, not to today.
  await expect(card(page, '2025-03-06')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(card(page, '2025-03-06')).toBeInViewport({ ratio: 1 });
});

test('favourite and delete keep to their day, and the wardrobe agrees', async ({ page, control }) => {
  await prepare(page, control, { morning: '2025-03-04', evening: '2025-03-04', today: '2025-03-05' });
  await page.goto('/#screen=clothesHome');
  // The wardrobe lists the outfits before anything is changed. The checks at the end therefore
  // show that a list it had already loaded was brought up to date.
  await chip(page, '搭配').tap();
  await expect(button(page, 'evening')).toBeVisible();
  await chip(page, '我的').tap();
  await button(page, '穿搭日历').tap();

  // The favourite for Wednesday takes 1.5 seconds, which leaves time to open Tuesday's menu while
  // it is still under way.
  await control.fault({ method: 'PUT', path: '/calendar_new/outfits/*', delayMs: 1500 });
  await button(card(page, '2025-03-05'), '更多操作').tap();
  const reread = page.waitForResponse(/views\/week/);
  await button(page, '添加到收藏').tap();
  await chip(page, '周二').tap();
  await button(card(page, '2025-03-04'), '更多操作').tap();
  // Wednesday's pending favourite must not show in Tuesday's menu.
  await expect(button(page, '添加到收藏')).toHaveAttribute('aria-pressed', 'false');
  await button(page, '删除整套穿搭').tap();
  // The week is read again while the delete dialog is open, and the dialog must still mean
  // Tuesday's outfit.
  await reread;
  await doubleTap(button(page.getByRole('dialog', { name: '删除穿搭' }), '删除'));
  await expect(page.getByText('已删除')).toBeVisible();
  // Only the later outfit of the day is gone, although the button was tapped twice, so the earlier
  // one comes to the front.
  await expect(picture(page, '2025-03-04')).toHaveAttribute('src', imageOf('morning'));
  await expect(chip(page, '周二')).toHaveAttribute('aria-selected', 'true');
  await chip(page, '周三').tap();
  await button(card(page, '2025-03-05'), '更多操作').tap();
  await expect(button(page, '添加到收藏')).toHaveAttribute('aria-pressed', 'true');

  await button(page, '返回').tap();
  await chip(page, '衣橱').tap();
  await chip(page, '搭配').tap();
  await expect(button(page, 'morning')).toBeVisible();
  await expect(button(page, 'today')).toBeVisible();
  await expect(button(page, 'evening')).toBeHidden();
});

test('the replace sheet reaches its last outfit, filters, and dresses its day', async ({ page, control }) => {
  // Twenty-four outfits on one day, so the sheet is longer than the screen. "date" lies on an
  // earlier day still and comes at the end.
  const others = Array.from({ length: 24 }, (_, index) => [`look${index}`, '2025-01-10']);
  await prepare(page, control, { date: '2025-01-01', ...Object.fromEntries(others), today: '2025-03-05' });
  await page.goto(WEEK);
  await button(card(page, '2025-03-05'), '更多操作').tap();
  // The menu has no row for it, so its action is raised directly.
  await page.getByRole('menu').evaluate((menu) => {
    // React keeps its node on the element under a key that starts with `__reactFiber`. The loop
    // climbs through the parents to the first with an `onActionPress` prop, and throws if there is
    // none.
    let fiber = Object.entries(menu).find(([key]) => key.startsWith('__reactFiber'))?.[1];
    while (!fiber.memoizedProps.onActionPress) fiber = fiber.return;
    fiber.memoizedProps.onActionPress('replace');
  });
  const outfit = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await expect(outfit('today')).toBeChecked();
  await outfit('today').hover();
  // One turn of the wheel may not be enough, so the block is repeated until the last outfit is in
  // view. The short timeout keeps each try brief.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(outfit('date')).toBeInViewport({ timeout: 500 });
  }).toPass();

  await page.route('**/occasions/date.svg', (route) => route.fulfill({ body: '<svg><path d="M1"/></svg>' }));
  await button(page, '筛选').tap();
  // In the place of a drawing that is broken.
  await expect(outfit('约会')).toHaveText('约会');
  // Spaces around the word and its case must not matter, and the English word has to find the tag
  // shown as 约会.
  await type(page.getByRole('textbox'), ' DATE ');
  await expect(outfit('日常')).toBeHidden();
  await outfit('约会').tap();
  await button(page, '应用').tap();
  // The outfit that was checked does not pass the filter, so nothing is chosen any more and 确定
  // must rest.
  await expect(page.getByText('已选择0套穿搭')).toBeVisible();
  await expect(button(page, '确定')).toBeDisabled();
  await outfit('date').tap();
  await doubleTap(button(page, '确定'));
  await expect(picture(page, '2025-03-05')).toHaveAttribute('src', imageOf('date'));

  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, '返回').tap();
  await chip(page, '衣橱').tap();
  await chip(page, '搭配').tap();
  // Wearing "date" on 5 March moves it ahead of "today" in the wardrobe.
  await expect(page.getByRole('button', { name: /^(date|today)$/ }).first()).toHaveAccessibleName('date');
  const added = (await control.requests()).filter(
    (sent) => sent.method === 'POST' && sent.path.endsWith('/outfits'),
  );
  // `prepare` sent 1 + 24 + 1 = 26 outfits, so the rest came from the page. The array must match
  // in length too, which means the double tap saved one outfit.
  expect(added.slice(26)).toMatchObject([{ body: { outfitDate: '2025-03-05', cityName: '上海黄浦' } }]);
});

test('a place that was added brings its own weather', async ({ page, control }) => {
  await prepare(page, control, {});
  await page.goto(WEEK);
  await button(page, '上海黄浦').tap();
  await button(page, '添加位置').tap();
  await radio(page, '北京市').tap();
  await radio(page, '朝阳区').tap();
  // The first visit ends without 确认, so the old place stays in force, but the district picked is
  // still checked on the second visit.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, '上海黄浦').tap();
  await button(page, '添加位置').tap();
  await expect(radio(page, '朝阳区')).toBeChecked();
  // The list of places cannot be read after saving. The new place must show and be checked all the
  // same.
  await control.fault({ method: 'GET', path: '/calendar_new/outfits/locations', status: 500 });
  // The wait is set up before the tap, because the week may be asked for as soon as the place is
  // saved.
  const inBeijing = page.waitForRequest(/views\/week.*locationId=10111/);
  await button(page, '确认').tap();
  await expect(page.getByText('添加地址成功')).toBeVisible();
  await inBeijing;
  await expect(button(page, '北京市朝阳区')).toBeVisible();
  await expect(radio(page, '北京市朝阳区')).toBeChecked();

  // The week fails for the current position too. Beijing's weather must then go from the card and
  // not pass for the weather here.
  await control.fault({ ...WEEK_VIEW, cut: true, times: 9 });
  await radio(page, '当前位置').tap();
  await expect(button(page, '加载失败')).toBeVisible();
  await expect(card(page, '2025-03-05')).toContainText(NO_WEATHER);
});

// The same late save is tried twice: with just the menu of Tuesday open, and with the delete
// dialog open over it.
for (const dialogIsOpen of [false, true]) {
  const outcome = dialogIsOpen ? 'leaves the delete dialog its day' : "closes another day's menu";
  test(`a place that is saved late ${outcome}`, async ({ page, control }) => {
    await prepare(page, control, { tuesday: '2025-03-04', today: '2025-03-05' });
    await page.goto(WEEK);
    // The resolver of the promise is the route's handler, so the first matching request is handed
    // over and stays open until `held.continue()`. A second match would never be answered, as the
    // promise is resolved already.
    const save = new Promise<Route>((hold) => void page.route(/outfits\/location$/, hold));
    await button(page, '上海黄浦').tap();
    await button(page, '添加位置').tap();
    await radio(page, '北京市').tap();
    await radio(page, '朝阳区').tap();
    await button(page, '确认').tap();
    const held = await save;
    await page.keyboard.press('Escape');
    await chip(page, '周二').tap();
    await button(card(page, '2025-03-04'), '更多操作').tap();
    await expect(button(page, '删除整套穿搭')).toBeVisible();
    if (dialogIsOpen) await button(page, '删除整套穿搭').tap();

    await held.continue();
    // An open dialog hides what lies behind it from the accessibility tree, so the card is looked
    // up among the hidden ones too.
    const today = page.getByRole('group', { name: '2025-03-05', includeHidden: true });
    // The saved place brings the week back to today in both cases.
    await expect(today).toBeInViewport({ ratio: 1 });
    await expect(button(page, '删除整套穿搭')).toBeHidden();
    if (!dialogIsOpen) return;
    // Wednesday's card is in view by now, but the dialog was opened for Tuesday, and Tuesday's
    // outfit is the one that must go.
    await button(page.getByRole('dialog', { name: '删除穿搭' }), '删除').tap();
    await expect(picture(page, '2025-03-04')).toBeHidden();
    await expect(picture(page, '2025-03-05')).toBeVisible();
  });
}

test("days that fail for the person's place come without weather, but not in the week", async ({
  page,
  control,
}) => {
  const { accessToken } = await prepare(page, control, { sunday: '2025-03-02' }, '2025-03-04T12:00:00+08:00');
  await saveWarmOutfit(page, accessToken, '2025-03-04');
  // Fails each view that does not name place 101020100, including one that names no place at all.
  // The days seen below come from the requests that are let through.
  await page.route(
    ({ pathname, searchParams }) =>
      pathname.includes('/views/') && searchParams.get('locationId') !== '101020100',
    (route) => route.fulfill({ status: 500 }),
  );
  await page.goto('/#screen=community');
  await expect(button(page, '周日，已有穿搭')).toBeVisible();
  await expect(button(page, '今天，已有穿搭')).toBeVisible();
  // Today's outfit was saved with 3 and 9 degrees, yet these must not be shown as today's weather.
  await expect(page.getByText('--/--')).toBeVisible();
  await button(page, '查看日历').tap();
  // The week shows the failure openly, while the month below shows the days without weather.
  await expect(button(page, '加载失败')).toBeVisible();
  await button(page, '月视图').tap();
  await expect(button(page, '4日，今天，已有穿搭')).toBeVisible();
  await expect(page.getByText(NO_WEATHER)).toBeVisible();
});

test('a week that fails to load is not taken for an empty one', async ({ page, control }) => {
  await prepare(page, control, { today: '2025-03-05' });
  const fail = () => page.route(/views\/week/, (route) => route.fulfill({ status: 500 }));
  await fail();
  await page.goto(WEEK);
  const retry = button(page, '加载失败，点击重试');
  // The route still fails, so this retry has to end on the same message. The missing add button
  // shows that the day is not offered as empty.
  await retry.tap();
  await expect(retry).toBeVisible();
  await expect(button(page, '添加衣物')).toBeHidden();
  await page.unroute(/views\/week/);
  await doubleTap(retry);
  await expect(card(page, '2025-03-05')).toContainText('℃');

  // The next day it is read again. What is known of it stays, also when a retry fails.
  await fail();
  await leaveUntil(page, '2025-03-06T07:00:00+08:00');
  await button(page, '加载失败').tap();
  await expect(card(page, '2025-03-05')).toContainText(NO_WEATHER);
  await expect(picture(page, '2025-03-05')).toBeVisible();

  // A favourite makes it be read once more, under the cards.
  await page.unroute(/views\/week/);
  // Holds the reading that follows the favourite, so the cards can be checked while it is open.
  const again = new Promise<Route>((hold) => void page.route(/views\/week/, hold));
  await button(card(page, '2025-03-05'), '更多操作').tap();
  await button(page, '添加到收藏').tap();
  const held = await again;
  // The short limit means the picture has to be there during the reading, since the answer is
  // still held.
  await expect(picture(page, '2025-03-05')).toBeVisible({ timeout: 300 });
  await held.fulfill({ status: 500 });
  await page.unroute(/views\/week/);
  // The failed state opens the choice of places here, and choosing 当前位置 reads the week again.
  await button(page, '加载失败').tap();
  await radio(page, '当前位置').tap();
  await expect(card(page, '2025-03-05')).toContainText('℃');
  await expect(button(page, '上海黄浦')).toBeVisible();
});

test.describe('without a position', () => {
  // With no permissions granted, the browser refuses the position.
  test.use({ permissions: [] });

  test("outfits show, but no other place's weather", async ({ page, context, control }) => {
    await prepare(page, control, { sunday: '2025-03-02', today: '2025-03-04' }, '2025-03-04T12:00:00+08:00');
    await page.goto('/#screen=community');
    await expect(button(page, '周日，已有穿搭')).toBeVisible();
    await expect(page.getByText('--/--')).toBeVisible();
    await button(page, '查看日历').tap();
    await button(page, '月视图').tap();
    await expect(button(page, '4日，今天，已有穿搭')).toBeVisible();
    await expect(page.getByText(NO_WEATHER)).toBeVisible();
    await button(page, '周视图').tap();
    await expect(picture(page, '2025-03-04')).toBeVisible();
    await expect(card(page, '2025-03-04')).toContainText(NO_WEATHER);

    // The permission is given while the page is open, and tapping 定位失败 must ask for the position
    // again without a reload.
    await context.grantPermissions(['geolocation']);
    await button(page, '定位失败').tap();
    await expect(card(page, '2025-03-04')).toContainText('℃');
  });

  test('a saved place can be chosen, and is tried again when its days fail', async ({ page, control }) => {
    const { accessToken } = await prepare(page, control, { today: '2025-03-05' });
    // Saves the place through the service, so that it is known before the calendar is opened for
    // the first time.
    await page.request.post('/api/v1/calendar_new/outfits/location', {
      headers: { Authorization: `Bearer ${accessToken}` },
      data: {
        weatherLocationId: '101110105',
        longitude: 116.44,
        latitude: 39.92,
        country: '中国',
        province: '北京市',
        city: '北京市',
        district: '朝阳区',
        isCurrentLocation: 0,
      },
    });
    await page.goto(WEEK);
    // The second tap of a pair must not open the list of places. The single tap further down does.
    await doubleTap(button(page, '定位失败'));
    await expect(button(page, '定位失败')).toBeVisible();
    await expect(radio(page, '北京市朝阳区')).toBeHidden();
    await button(page, '定位失败').tap();

    await page.route(/views\/week/, (route) => route.fulfill({ status: 500 }));
    await radio(page, '北京市朝阳区').tap();
    await expect(button(page, '加载失败')).toBeVisible();
    await page.unroute(/views\/week/);
    // The saved place stays chosen through the failure, so a retry asks for it again and does not
    // fall back to the position.
    await button(page, '加载失败').tap();
    await expect(button(page, '北京市朝阳区')).toBeVisible();
    await expect(card(page, '2025-03-05')).toContainText('℃');
  });

  test('outfits do not wait for a late one, and stay while its weather is read', async ({
    page,
    control,
  }) => {
    await locateLate(page);
    await prepare(page, control, { today: '2025-03-05' });
    await page.goto(WEEK);
    await expect(picture(page, '2025-03-05')).toBeVisible({ timeout: 10_000 });
    await expect(button(page, '当前位置')).toBeVisible();

    // Added once the week without weather is in, so it catches the reading that the position sets
    // off.
    const withWeather = new Promise<Route>((hold) => void page.route(/views\/week/, hold));
    await locate(page);
    const held = await withWeather;
    await expect(button(page, '上海黄浦')).toBeVisible();
    // The reading with weather is still held here, and the outfit must not give way to a loading
    // state.
    await expect(picture(page, '2025-03-05')).toBeVisible();
    await held.continue();
    await expect(card(page, '2025-03-05')).toContainText('℃');
  });
});

test('a late position takes no days from the community home, and no temperature from an outfit', async ({
  page,
  control,
}) => {
  await locateLate(page);
  const { accessToken } = await prepare(page, control, { sunday: '2025-03-02' }, '2025-03-04T12:00:00+08:00');
  await saveWarmOutfit(page, accessToken, '2025-03-04');
  await page.goto('/#screen=community');
  await expect(button(page, '周日，已有穿搭')).toBeVisible();
  await expect(button(page, '今天，已有穿搭')).toBeVisible();

  // The days of the home come from readings with different start dates. Sunday's is made to fail
  // and today's is held, so each can be watched by itself.
  const weekOf = (day: string) => new RegExp(`views/week.*startDate=${day}`);
  await page.route(weekOf('2025-03-02'), (route) => route.fulfill({ status: 500 }));
  const withWeather = new Promise<Route>((hold) => void page.route(weekOf('2025-03-04'), hold));
  await locate(page);
  const held = await withWeather;
  // While today's reading is held, the 3 and 9 degrees saved with the outfit must not stand in for
  // the weather.
  await expect(page.getByText('--/--')).toBeVisible();
  await held.continue();
  await expect(page.getByText(/^-?\d+℃\/-?\d+℃$/)).toBeVisible();
  // The reading that failed may not take away Sunday's outfit, which was known before the position
  // came.
  await expect(button(page, '周日，已有穿搭')).toBeVisible();
});

test('the community home keeps its days from week to week, also when they fail to load', async ({
  page,
  control,
}) => {
  // 9 March is a Sunday and the 10th a Monday, so the outfits lie on both sides of a change of
  // week.
  await prepare(page, control, { sunday: '2025-03-09', monday: '2025-03-10' }, '2025-03-09T22:00:00+08:00');
  await page.goto('/#screen=community');
  await expect(button(page, '今天，已有穿搭')).toBeVisible();
  await expect(button(page, '明天，已有穿搭')).toBeVisible();
  // From here on no week can be read, so the marks below have to come from what was loaded before.
  await page.route(/views\/week/, (route) => route.fulfill({ status: 500 }));
  await leaveUntil(page, '2025-03-10T07:00:00+08:00');
  await expect(button(page, '昨天，已有穿搭')).toBeVisible();
  await expect(button(page, '今天，已有穿搭')).toBeVisible();
  // By Wednesday the 10th is neither today nor yesterday, and the same outfit goes under its
  // weekday.
  await leaveUntil(page, '2025-03-12T07:00:00+08:00');
  await expect(button(page, '周一，已有穿搭')).toBeVisible();
});

test('the week of today gives way to the next one, but not under a chosen day', async ({ page, control }) => {
  // 8 March is a Saturday. The first step to the 9th stays within the week, and the second, to
  // Monday the 10th, needs the next one.
  await prepare(page, control, {}, '2025-03-08T22:00:00+08:00');
  await page.goto(WEEK);
  const chosen = (name: string) => page.getByRole('tab', { name, exact: true, selected: true });
  await expect(chosen('周六 08')).toBeVisible();
  await leaveUntil(page, '2025-03-09T07:00:00+08:00');
  await expect(chosen('周日 09')).toBeVisible();
  await leaveUntil(page, '2025-03-10T07:00:00+08:00');
  await expect(chosen('周一 10')).toBeVisible();

  // Sunday the 16th is chosen by hand, not as today. When Monday the 17th comes, the week must
  // therefore stay where it is.
  await chip(page, '周日 16').tap();
  await leaveUntil(page, '2025-03-17T07:00:00+08:00');
  await expect(chosen('周日 16')).toBeVisible();
  await button(page, '上海黄浦').tap();
  // Choosing the current position leads back to today, which gives up the chosen day.
  await radio(page, '当前位置').tap();
  await expect(chosen('周一 17')).toBeVisible();
});

test('the month of today gives way to the next one, but not one that was paged to', async ({
  page,
  control,
}) => {
  await prepare(page, control, { worn: '2025-03-05' }, '2025-03-30T22:00:00+08:00');
  await page.goto('/#screen=communityOutfitCalendarMonth');
  await expect(button(page, '30日，今天')).toBeVisible();
  // The month fails on the 31st. Today's mark has to move on regardless, and the outfit of the 5th
  // has to stay.
  await page.route(/views\/month/, (route) => route.fulfill({ status: 500 }));
  await leaveUntil(page, '2025-03-31T07:00:00+08:00');
  await expect(button(page, '31日，今天')).toBeVisible();
  await expect(button(page, '5日，已有穿搭')).toBeVisible();
  // April has not been loaded yet, so its reading is let through before the month changes.
  await page.unroute(/views\/month/);
  await leaveUntil(page, '2025-04-01T07:00:00+08:00');
  await expect(text(page, '2025年4月')).toBeVisible();
  await expect(button(page, '1日，今天')).toBeVisible();

  await button(page, '上个月').tap();
  await expect(text(page, '2025年3月')).toBeVisible();
  // March was paged to by hand, so neither the end of April nor the start of May may move the
  // view.
  await leaveUntil(page, '2025-05-01T07:00:00+08:00');
  await expect(text(page, '2025年3月')).toBeVisible();
});

test.describe('in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test("the week goes by China's day, the month by the device's", async ({ page, control }) => {
    // Sunday noon there is past midnight in Shanghai.
    await prepare(page, control, {}, '2025-03-02T11:05:00-05:00');
    await page.goto(WEEK);
    await expect(chip(page, '周一 03')).toHaveAttribute('aria-selected', 'true');
    await button(card(page, '2025-03-03'), '添加衣物').tap();
    await expect(page.getByText(/2025.0?3.0?3|3月3日/)).toBeVisible();
    await page.keyboard.press('Escape');

    // Two failures cover March and then February, so the days have to be drawn without an answer.
    await control.fault({ method: 'GET', path: '/calendar_new/outfits/views/month', status: 500, times: 2 });
    await button(page, '月视图').tap();
    // The device still has 2 March, while the week above already stood on the 3rd.
    await expect(button(page, '2日，今天')).toBeVisible();
    await button(page, '上个月').tap();
    // February 2025 has 28 days, so a missing 29th shows that the page has turned before the 1st
    // is tapped.
    await expect(button(page, '29日')).toBeHidden();
    await button(page, '1日').tap();
    await expect(page.getByText(/2025.0?2.0?1|2月1日/)).toBeVisible();
  });
});

test('the community leads to the feed and to the stylist', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=communityPostDetail');
  await expect(page.getByText('共265条评论')).toBeVisible();
  await button(page, '返回').tap();
  await radio(page, '户外').tap();
  await radio(page, '收藏').tap();
  await expect(page.getByText('暂无收藏')).toBeVisible();
  await radio(page, '关注').tap();
  // The topic 户外 must outlast the switch to 收藏 and back.
  await expect(radio(page, '户外')).toBeChecked();
  await page.getByText('轻松打造周末休闲风').tap();
  await expect(page.getByText('即将开放')).toBeVisible();

  await page.goto('/#screen=community');
  // With an empty field there is nothing to send, so the button rests until something is typed.
  await expect(button(page, '聊一聊')).toBeDisabled();
  await type(page.getByRole('textbox'), ' 明天穿什么 ');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/view=conversation/);
});
