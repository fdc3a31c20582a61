/*
 * Drives the profile and the screens reached from it, from personal data and long lists to
 * deactivation and signing out. The tests sign in, open a screen by its hash and act on it. Where
 * the page must cope with delay, refusal or many entries, routes in the browser or faults set
 * through control shape the replies. servePages feeds long lists, and scrollTo walks to their
 * ends.
 */
import type { Page } from '@playwright/test';
import { asPhone, button, doubleTap, expect, radio, tab, test, text, type } from './journey';

const BUSY = { status: 503, message: '服务繁忙，请稍后再试' };

/** Answers a paged call from `rows`, as they are at that moment. */
async function servePages(page: Page, path: string, rows: () => object[]) {
  await page.route(`**/api/v1${path}?*`, (route) => {
    const query = new URL(route.request().url()).searchParams;
    const size = Number(query.get('pageSize'));
    // Pages count from 1: size 20 and page 2 give an end of 40, so rows 20 to 39 by index. With
    // neither page parameter the end is 0 and the list is empty.
    const end = size * Number(query.get('page') ?? query.get('pageNo'));
    const data = { list: rows().slice(end - size, end), total: rows().length };
    return route.fulfill({ json: { code: 200, message: 'ok', timestamp: 0, data } });
  });
}

/**
 * The wheel acts on what lies under the pointer, so the mouse moves over the list first. Each
 * failed look scrolls another 600 pixels, which gives later pages the chance to load until the
 * button exists and is in view.
 */
async function scrollTo(page: Page, name: string) {
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(button(page, name)).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0] });
}

test('the ways out of the profile lead back to it', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=profile');
  for (const [action, route] of [
    ['形象档案', 'dnaProfile'],
    ['穿搭日历', 'communityOutfitCalendarWeek'],
    ['家居商城', 'homeMall'],
  ] as const) {
    await button(page, action).tap();
    await expect(page).toHaveURL(new RegExp(`screen=${route}$`));
    // Seeing the profile gone before Escape makes the return a real change, not a leftover of the
    // first view.
    await expect(button(page, '衣橱会员')).toBeHidden();
    await page.keyboard.press('Escape');
    await expect(tab(page, '我的')).toHaveAttribute('aria-selected', 'true');
  }
});

test('the personal data are stored as they were chosen', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=profile');
  await button(page, /个人资料/).tap();
  const choose = async (row: RegExp, ...picks: string[]) => {
    await button(page, row).tap();
    for (const pick of picks) await radio(page, pick).tap();
    await button(page, '确认').tap();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await choose(/^性别/, '男生');
  // The day is not picked and must stay as it was: 2022-02-21 is expected after the reload.
  await choose(/^生日/, '2022年', '2月');
  await choose(/^体重/, '54');

  await button(page, /^身高/).tap();
  await expect(radio(page, '165')).toBeInViewport();
  await radio(page, '167').tap();
  // Closing leaves the row at 165, but the sheet keeps its draft: reopened and confirmed without a
  // pick, it gives the 167cm expected after the reload.
  await button(page, '关闭').tap();
  await expect(text(page, '165cm')).toBeVisible();
  await choose(/^身高/);

  await button(page, /^地区/).tap();
  await tab(page, '杭州市').tap();
  await radio(page, '杭州市').tap();
  // Picking the city again clears the district under it.
  await expect(radio(page, '西湖区')).not.toBeChecked();
  await tab(page, '浙江省').tap();
  await control.fault({ method: 'GET', path: '*/children', ...BUSY });
  await radio(page, '江苏省').tap();
  await expect(page.getByRole('dialog').getByText(BUSY.message)).toBeVisible();
  // The fault is spent on the first request, so picking the province again loads its cities.
  await tab(page, '江苏省').tap();
  await radio(page, '江苏省').tap();
  await radio(page, '南京市').tap();
  // Escape keeps the region, unlike the height: province and city are expected after the reload,
  // although nothing was confirmed and no district chosen.
  await page.keyboard.press('Escape');

  await button(page, /^风格喜好/).tap();
  // A tap toggles: 极简 was ticked and goes, 复古 comes, and 经典 stays untouched.
  for (const name of ['极简', '复古']) await page.getByRole('checkbox', { name }).tap();
  await button(page, '确认').tap();

  const chooser = page.waitForEvent('filechooser');
  await button(page, '更换头像').tap();
  await (await chooser).setFiles('local-service/pictures/user/face.jpg');
  const avatar = button(page, '更换头像').locator('img');
  await expect(avatar).toHaveAttribute('src', /^blob:/);

  // The delay keeps the save under way while the second tap lands, so a repeated save would show
  // as a second avatar upload.
  await control.fault({ method: 'PUT', path: '/users/me', delayMs: 300 });
  await doubleTap(button(page, '保存资料'));
  await expect(text(page, '个人资料更新成功')).toBeVisible();
  const uploads = (await control.requests()).filter(({ path }) => path === '/users/me/avatar');
  expect(uploads).toHaveLength(1);
  const saved = await avatar.getAttribute('src');

  await page.reload();
  for (const value of ['男', '2022-02-21', '江苏省南京市', '167cm', '54kg', '经典', '复古']) {
    await expect(text(page, value)).toBeVisible();
  }
  await expect(text(page, '极简')).toBeHidden();
  await expect(avatar).toHaveAttribute('src', saved ?? '');
});

for (const arrival of ['with the save', 'while their sheet is open']) {
  test(`stored styles that arrive ${arrival} stay beside the ticked one`, async ({ page, control }) => {
    const { accessToken } = await control.signIn();
    // Else the words of onboarding stand in for them.
    const headers = { Authorization: `Bearer ${accessToken}` };
    await page.request.put('/api/v1/users/me', { headers, data: { styles: [] } });
    const isLate = arrival !== 'with the save';
    let answer = () => {};
    const answered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    // The late reply waits for answer() and then goes on to the service. In the other run the
    // request is aborted, so the open sheet does not learn of the stored styles and they can join
    // only at the save.
    await page.route('**/dna-profile', (route) =>
      isLate ? answered.then(() => route.fallback()) : route.abort(),
    );
    await page.goto('/#screen=profileDetails');
    await button(page, /^风格喜好.*未填写/).tap();
    await expect(button(page, '确认')).toBeInViewport();
    await page.getByRole('checkbox', { name: '复古' }).tap();
    answer();
    if (isLate) await expect(page.getByRole('checkbox', { name: '经典' })).toBeChecked();
    await button(page, '确认').tap();

    // Lifted before saving, so that the save can fetch the stored styles.
    await page.unroute('**/dna-profile');
    await button(page, '保存资料').tap();
    await expect(text(page, '个人资料更新成功')).toBeVisible();
    for (const name of ['极简', '经典', '复古']) await expect(text(page, name)).toBeVisible();
  });
}

test('the nickname takes pinyin up to its last character', async ({ page, control }) => {
  await control.signIn();
  await page.goto('/#screen=profileIdentityEdit');
  const field = page.getByRole('textbox', { name: '昵称' });
  await expect(field).toHaveValue('林小满');
  await type(field, '衣'.repeat(19));

  const keyboard = await page.context().newCDPSession(page);
  // With 19 of 20 places taken, zhong would bring the field to 24. Unfinished letters must not be
  // cut, or 中 could not be entered as the twentieth character; 多 is then refused.
  for (const letters of ['z', 'zh', 'zhong']) {
    const end = letters.length;
    await keyboard.send('Input.imeSetComposition', { text: letters, selectionStart: end, selectionEnd: end });
  }
  await keyboard.send('Input.insertText', { text: '中' });
  await page.keyboard.type('多');
  const name = `${'衣'.repeat(19)}中`;
  await expect(field).toHaveValue(name);
  await expect(text(page, '20/20')).toBeVisible();

  await button(page, '保存').tap();
  await expect(page.getByRole('heading', { name: '个人资料' })).toBeVisible();
  for (const value of [name, '女']) await expect(text(page, value)).toBeVisible();
});

test('try-on records reach their last one, also after a deletion that partly failed', async ({
  page,
  control,
}) => {
  let tasks = Array.from({ length: 25 }, (_, index) => ({ taskId: `t${index + 1}` }));
  const deletions: string[] = [];
  await servePages(page, '/ai/tasks', () => tasks);
  await page.route('**/api/v1/ai/tryon/tasks/*', (route) => {
    const id = route.request().url().split('/').pop() ?? '';
    // Looked up before the id is noted, so t2 is refused once and its second deletion passes.
    const refused = id === 't2' && !deletions.includes(id);
    deletions.push(id);
    if (refused)
      return route.fulfill({ status: 503, json: { code: 503, message: BUSY.message, timestamp: 0 } });
    tasks = tasks.filter(({ taskId }) => taskId !== id);
    return route.fulfill({ json: { code: 200, message: 'ok', timestamp: 0 } });
  });
  await asPhone(page, 360, 640);
  await control.signIn();
  await page.goto('/#screen=profile');
  await tab(page, '试穿记录').tap();
  await button(page, '管理').tap();
  await expect(button(page, '删除')).toBeDisabled();
  for (const place of [1, 2, 3]) await button(page, `试穿记录 ${place}`).tap();
  await expect(text(page, '暂时没有更多了...')).toBeHidden();
  await button(page, '删除').tap();
  await expect(text(page, BUSY.message)).toBeVisible();
  await button(page, '删除').tap();
  await expect(text(page, '删除成功')).toBeVisible();
  // t2 appears twice and the others once: the repeated deletion sends only what failed.
  expect(deletions.sort()).toEqual(['t1', 't2', 't2', 't3']);

  // 25 less 3 leaves 22. Rows removed after a page was loaded shift the later ones forward, so
  // simply asking for the next page number would skip some.
  await scrollTo(page, '试穿记录 22');
  await expect(text(page, '暂时没有更多了...')).toBeVisible();
  await expect(text(page, '22条试穿记录')).toBeVisible();
});

test('favourites tell of a failure, and reach their last entry', async ({ page, control }) => {
  const outfits = Array.from({ length: 45 }, (_, index) => ({
    id: index + 1,
    outfitDate: `${2000 + index}-01-01`,
  }));
  await servePages(page, '/calendar_new/outfits/favorites', () => outfits);
  await control.signIn();
  await page.goto('/#screen=profile');
  await tab(page, '我的收藏').tap();
  await radio(page, '搭配').tap();
  await scrollTo(page, '收藏穿搭 2044-01-01');

  await page.route('**/garments/favorites?*', (route) => route.abort());
  // So high that the first page leaves nothing to scroll.
  await page.setViewportSize({ width: 390, height: 1400 });
  await page.reload();
  await tab(page, '我的收藏').tap();
  await expect(text(page, '网络请求失败')).toBeVisible();
  // Lifts both routes, so the retry gets its 12 garments from the service.
  await page.unrouteAll();
  await text(page, '重新加载').tap();
  await expect(button(page, /^收藏单品/)).toHaveCount(12);
});

test('a deactivation needs its phrase, survives a refusal, and leaves nothing stored', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=profile');
  await button(page, '设置').tap();
  await button(page, '注销账号').tap();
  const dialog = page.getByRole('dialog', { name: '确认注销账号？' });
  await type(dialog.getByRole('textbox'), '确认 注销');
  await expect(button(page, '确认注销')).toBeDisabled();
  // The inner space above spoils the phrase, while space around it, even the full-width one, is
  // trimmed.
  await type(dialog.getByRole('textbox'), '\u3000确认注销 ');

  // One second leaves time to see the busy button and to press Escape, which must not close the
  // dialog before the refusal shows in it.
  await control.fault({ method: 'DELETE', path: '/users/cancel', ...BUSY, delayMs: 1000 });
  await button(page, '确认注销').tap();
  await expect(button(page, '注销中...')).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(dialog.getByText(BUSY.message)).toBeVisible();

  await button(page, '确认注销').tap();
  await expect(text(page, '账号已注销')).toBeVisible();
  await expect(page).toHaveURL(/authLogin/);
  // Reads both stores as text, keys and values alike, so a leftover is found wherever it sits.
  // Polling allows the clearing to end after the address has changed.
  const storage = () => page.evaluate(() => JSON.stringify([sessionStorage, localStorage]));
  await expect.poll(storage).not.toMatch(/token|userId|closet|林小满/i);
});

test('signing out asks first, and ends the session though the service does not answer', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/#screen=profile');
  await button(page, '设置').tap();
  await button(page, '退出登录').tap();
  // Escape answers the question with no, so the session stays and signing out can be chosen again.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  // With the reply cut off, signing out must finish on the page's side alone.
  await control.fault({ method: 'DELETE', path: '/sessions/current', cut: true });
  await button(page, '退出登录').tap();
  await button(page, '确认退出').tap();
  await expect(page).toHaveURL(/authQuickLogin/);
});
