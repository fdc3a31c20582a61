/*
 * Plays the home screen at `#screen=ai` against the local service: position and weather, the card
 * deck, the occasions and the ask box. Each test signs in an account of its own, then prepares
 * faults, held routes or a set clock before the step that sends the call concerned, because a
 * fault is spent on the next call that matches. Afterwards it reads the screen by role and text,
 * and where the number of calls matters it compares the requests themselves. Times move only
 * through the page's clock, so a night passes at once.
 */
import type { Page, Route } from '@playwright/test';
import { drag, line, pointOf } from '../scripts/finger.mjs';
import { asPhone, button, doubleTap, expect, leaveUntil, test, text, type } from './journey';

/**
 * Its text is that of the card in front alone, so a whole-text match tells which card that is.
 */
const deck = (page: Page) => page.getByRole('group', { name: '今日穿搭' });

/**
 * The path of the day's weather. The hours lie below it at `/hourly`, so a match on this path has
 * to shut that one out.
 */
const WEATHER = '/calendar_new/outfits/weather';
const HARBIN = { latitude: 45.76, longitude: 126.64 };

test('a refused position offers the way out, and a given one brings its own weather and hours', async ({
  page,
  context,
  control,
}) => {
  await control.signIn();
  await context.clearPermissions();
  // An empty grant leaves the page without a position, which the label 定位失败 then shows.
  await context.grantPermissions([]);
  await page.goto('/#screen=ai');
  await expect(button(page, '重新定位 定位失败')).toBeVisible();

  await context.setGeolocation(HARBIN);
  await context.grantPermissions(['geolocation']);
  // The wait begins before the tap, or a quick answer could be missed. The escaped question mark
  // lets `weather?…` through and keeps `weather/hourly?…` out.
  const asked = page.waitForResponse(new RegExp(`${WEATHER}\\?`));
  await button(page, '开启').tap();
  const day = await asked;
  await expect(button(page, /重新定位 哈尔滨/)).toBeVisible();
  await expect(button(page, '开启')).toBeHidden();

  const { tempMax } = (await day.json()).data;
  // Set before the details open, as they ask for the hours at once. The day's own maximum must
  // still show, with five `--°` in place of what the hours would have told.
  await control.fault({ method: 'GET', path: `${WEATHER}/hourly`, status: 503 });
  await button(page, `天气详情 ${tempMax}℃`).tap();
  await expect(page.getByRole('heading', { name: /哈尔滨/ })).toBeVisible();
  await expect(page.getByText(`${tempMax}°C`)).toBeVisible();
  await expect(page.getByText('--°', { exact: true })).toHaveCount(5);

  const hours = page.waitForRequest(/weather\/hourly/);
  await button(page, '天气加载失败，点击重试').tap();
  // The second try has to ask for the place that the day's weather was asked for, not for some
  // default one.
  const placeOf = (url: string) => new URL(url).searchParams.get('locationId');
  expect(placeOf((await hours).url())).toBe(placeOf(day.url()));
  await expect(page.getByRole('listitem', { name: /现在 .+\d°/ })).toBeVisible();
  await expect(page.getByRole('heading', { name: '穿搭建议' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, /重新定位 哈尔滨/)).toBeVisible();
});

test('the home goes on to the next day, in front and after a night, and asks nothing on the same one', async ({
  page,
  control,
}) => {
  await control.signIn('empty');
  // Without cards from the service the deck shows the line with the day's temperature, which this
  // test follows from day to day.
  await control.fault({ method: 'GET', path: '/wardrobe_new/garments/home/carousel', data: [] });
  // Installed before the page opens, so that the page never sees the real time.
  await page.clock.install({ time: '2025-03-05T22:10:00+08:00' });
  const asked: (string | null)[] = [];
  page.on('request', (sent) => {
    const { pathname, searchParams } = new URL(sent.url());
    // `endsWith` leaves out the hourly calls. The list keeps the order in which the days were
    // asked for.
    if (pathname.endsWith(WEATHER)) asked.push(searchParams.get('date'));
  });
  await page.goto('/#screen=ai');
  const advice = page.getByText(/^今日.+℃$/);
  await expect(advice).toBeVisible();
  await expect(text(page, '3月5日')).toBeVisible();

  // Still 5 March: this return must ask nothing.
  await leaveUntil(page, '2025-03-05T23:50:00+08:00');
  // Ten minutes, from 23:50 to midnight, with the page in front. Due timers fire here, so the page
  // has to notice the new day without any return to it.
  await page.clock.fastForward('10:00');
  await expect(text(page, '3月6日')).toBeVisible();
  await expect(advice).toBeVisible();

  // Setting the system time fires no timers, so here it is the return to the page that has to
  // bring the new day.
  await leaveUntil(page, '2025-03-07T07:00:00+08:00');
  await expect(text(page, '3月7日')).toBeVisible();
  await expect(advice).toBeVisible();
  // One call for each day. A second 2025-03-05 would mean that the return at 23:50 had asked
  // again.
  expect(asked).toEqual(['2025-03-05', '2025-03-06', '2025-03-07']);
});

test('the weather page that was left in the morning shows the evening, also after a gap in the network', async ({
  page,
  control,
}) => {
  await control.signIn('empty');
  await page.clock.install({ time: '2025-03-05T08:10:00+08:00' });
  // Prepares the answer to the next hourly call: a single hour, marked as the present one, whose
  // temperature shows which answer is on the screen.
  const nextHours = (temp: string) =>
    control.fault({
      method: 'GET',
      path: `${WEATHER}/hourly`,
      data: { items: [{ hourLabel: '现在', temp, text: '晴', isNow: true }] },
    });
  await page.goto('/#screen=ai');
  await nextHours('3');
  // The digit in the name makes the tap wait until the day's temperature has arrived.
  await button(page, /^天气详情 \d/).tap();
  await expect(text(page, '3°C')).toBeVisible();

  // Prepared while the page still shows 3°C, as coming back sends the call.
  await nextHours('12');
  await leaveUntil(page, '2025-03-05T19:30:00+08:00');
  await expect(text(page, '12°C')).toBeVisible();

  await control.fault({ method: 'GET', path: `${WEATHER}/hourly`, status: 503 });
  await leaveUntil(page, '2025-03-05T20:03:00+08:00');
  await expect(button(page, '天气加载失败，点击重试')).toBeVisible();
  // 20:03 and 20:30 lie within one hour. A load that failed must not pass for that hour's weather,
  // so the next return asks again without a press on the button.
  await nextHours('9');
  await leaveUntil(page, '2025-03-05T20:30:00+08:00');
  await expect(text(page, '9°C')).toBeVisible();
});

test('the deck goes round both ways, also under quick swipes, and each card keeps its like', async ({
  page,
  control,
}) => {
  await control.signIn();
  const card = (remark: string) => ({ imageUrl: '/media/demo/carousel/female-spring.jpg', remark });
  // The second entry has no picture and must be passed over: one step on from 第一套 is 第二套. The last
  // has a blank remark, and one step back from 第一套 shows the weather line, not an empty text.
  const data = [card('第一套'), { remark: '没有图片' }, card('第二套'), card(' ')];
  await control.fault({ method: 'GET', path: '/wardrobe_new/garments/home/carousel', data });
  await asPhone(page);
  await page.goto('/#screen=ai');
  await expect(deck(page)).toHaveText('第一套');
  // Two places at 20% and 80% of the deck's width. From left to right goes back a card, from right
  // to left goes on.
  const [left, right] = [await pointOf(deck(page), 0.2), await pointOf(deck(page), 0.8)];

  // The two exclude each other: the later 喜欢 takes 不喜欢 away, as the return to this card shows.
  await button(page, '不喜欢').tap();
  await button(page, '喜欢').tap();
  await drag(page, line(left, right), { rests: true });
  await expect(deck(page)).toHaveText(/^今日.+℃$/);
  // The like belongs to the card and not to the button, so the neighbour starts without one.
  await expect(button(page, '喜欢')).toHaveAttribute('aria-pressed', 'false');

  // No wait between the two swipes: the second may begin while the first card is still moving, and
  // both must count. From the weather line they lead over 第一套 to 第二套.
  await drag(page, line(right, left, 3));
  await drag(page, line(right, left, 3));
  await expect(deck(page)).toHaveText('第二套');
  await drag(page, line(left, right), { rests: true });
  await expect(deck(page)).toHaveText('第一套');
  await expect(button(page, '喜欢')).toHaveAttribute('aria-pressed', 'true');
  await expect(button(page, '不喜欢')).toHaveAttribute('aria-pressed', 'false');
  await button(page, '分享').tap();
  await expect(page.getByText('即将开放')).toBeVisible();
});

test("the built-in card stays until the service's own has loaded", async ({ page, control }) => {
  await control.signIn();
  const data = [{ imageUrl: '/media/demo/carousel/female-spring.jpg', remark: '第一套' }];
  await control.fault({ method: 'GET', path: '/wardrobe_new/garments/home/carousel', data });
  const held: Route[] = [];
  // A handler that neither continues nor fulfils leaves the request open, so the picture stays on
  // its way until the test lets it go.
  await page.route(/female-spring/, (route) => void held.push(route));
  await page.goto('/#screen=ai');
  const builtIn = deck(page).locator('img[src*="home-card-01"]');
  // The service's remark is there already, while its picture is not: the text does not wait for
  // the image.
  await expect(deck(page)).toHaveText('第一套');
  // Longer than it takes to fade away.
  await page.waitForTimeout(600);
  await expect(builtIn).toBeVisible();
  await Promise.all(held.map((route) => route.continue()));
  // Gone from the document, not just faded out.
  await expect(builtIn).toHaveCount(0);
});

test('the occasions come at a second try, and one without its icon shows its name', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.route('**/occasions/date.svg', (route) => route.abort());
  await page.goto('/#screen=ai');
  // The wardrobe reads the same list ahead.
  const occasions = '/wardrobe_new/dict/occasions';
  // The early reading has to be over first. Otherwise it would use up the fault, and opening the
  // sheet would succeed.
  await expect.poll(async () => (await control.requests()).map(({ path }) => path)).toContain(occasions);
  await control.fault({ method: 'GET', path: occasions, status: 503 });

  await button(page, '选择场合 通勤').tap();
  await button(page, '场合加载失败，点击重试').tap();
  await expect(button(page, '通勤')).toHaveAttribute('aria-pressed', 'true');
  // Found by its visible text, which stands in for the icon that was cut off above.
  await page.getByText('约会').tap();
  await button(page, '选择场合 约会').tap();
  await expect(button(page, '约会')).toHaveAttribute('aria-pressed', 'true');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the return key asks, and begins no new line', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=ai');
  await type(page.getByRole('textbox'), '你是谁');
  await page.keyboard.press('Enter');
  // Exactly two entries in this order, the question and one answer.
  await expect(page.getByRole('article')).toHaveText(['你是谁', /^我是你的/]);
});

test('the ask box grows with a question, which arrives in the chat', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=ai');
  const field = page.getByPlaceholder('不满意？告诉AI你想怎么穿~');
  const height = async () => (await field.boundingBox())?.height ?? 0;
  const oneLine = await height();
  // Forty characters, enough to wrap into more than two lines.
  await type(field, '很长的问题'.repeat(8));
  expect(await height()).toBeGreaterThan(oneLine * 2);
  // Replaces the long question, so the box has to shrink to its first height. The blanks at both
  // ends must not reach the chat.
  await type(field, ' 明天穿什么 ');
  expect(await height()).toBe(oneLine);

  // The home stays while the chat's code is on its way: a second tap must not drop the question.
  let arrive = () => {};
  const held = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // Set after the home has loaded, so it holds back only scripts that are fetched from here on.
  await page.route('**/assets/*.js', (route) => held.then(() => route.continue()));
  await doubleTap(button(page, '发送消息'));
  arrive();
  // The list must hold this one call: none would mean a lost question, two that the second tap
  // sent it again.
  await expect
    .poll(async () => (await control.requests()).filter(({ path }) => path === '/aigc/chat'))
    .toMatchObject([{ body: { question: '明天穿什么' } }]);
});
