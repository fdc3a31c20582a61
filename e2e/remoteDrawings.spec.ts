import type { Page } from '@playwright/test';
import { button, expect, test } from './journey';

const svg = (content: string, root = '') => `<svg viewBox="0 0 10 10" ${root}>${content}</svg>`;

const UNRULY = svg(
  `<rect ref="a" width="900" height="900" fill="#123456" style="position:fixed;cursor:url(/stray/a.png),auto"/>
  <image href="/stray/b.png" width="10" height="10"/><use href="#p" fill="url(/stray/c.svg#a)"/><path id="p"/>`,
  'overflow="visible" width="900" height="900"',
);
const BROKEN = svg('<path d="M0 0L5" fill="#123456"/>');

const serve = (page: Page, folder: string, body: string) =>
  page.route(`**/media/${folder}/*.svg*`, (route) => route.fulfill({ contentType: 'image/svg+xml', body }));

const drawn = (page: Page) => page.locator('svg:has([fill="#123456"])');

const PLACES = [
  { place: 'the weather', folder: 'weather', route: 'ai', opener: /^天气详情 \d+/ },
  { place: "the home's occasions", folder: 'occasions', route: 'ai', opener: '选择场合 通勤' },
  { place: 'the month', folder: 'occasions', route: 'communityOutfitCalendarMonth' },
];

for (const { place, folder, route, opener } of PLACES) {
  test(`a drawing in ${place} keeps to its box and fetches nothing`, async ({ page, control }) => {
    await control.signIn();
    const asked: string[] = [];
    page.on('request', (request) => asked.push(request.url()));
    await serve(page, folder, UNRULY);
    await page.goto(`/#screen=${route}`);
    if (opener) await button(page, opener).tap();

    await expect(drawn(page).last()).toHaveCSS('overflow', 'hidden');
    expect((await drawn(page).last().boundingBox())?.width).toBeLessThan(100);
    expect(asked.filter((address) => address.includes('stray'))).toEqual([]);
  });
}

test('an occasion whose drawing is broken shows its name', async ({ page, control }) => {
  await control.signIn();
  await serve(page, 'occasions', BROKEN);
  await page.goto('/#screen=ai');
  await button(page, '选择场合 通勤').tap();
  await expect(button(page, '约会')).toHaveText('约会');
  await expect(drawn(page)).toHaveCount(0);
});
