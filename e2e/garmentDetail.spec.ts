/*
 * Changes a garment on its detail page and checks three things: what the page shows, what the
 * service was sent, and what other screens make of it. Much of this is about time. `holdChanges`
 * stops requests on their way, so that a test can act while a change is unanswered, and
 * `control.fault` makes the service refuse one. The category sheet has tests of its own, which
 * read through `inBands` what its two wheels are turned to. Every test starts signed in, and most
 * start with `openGarment`.
 */
import type { Locator, Page } from '@playwright/test';
import { asPhone, button, doubleTap, expect, radio, test, type } from './journey';

/**
 * Serves as the target of faults, and its path also as the default of `holdChanges`.
 */
const UPDATE = { method: 'PUT', path: '/wardrobe_new/garments' };
const CARDIGAN = '米白针织开衫';

const input = (page: Page, name: string) => page.getByRole('textbox', { name });
/**
 * The accessible name is the label, a colon and the value, so a row is found whatever it holds.
 * Its text is the value alone, which is why the tests compare that without the label.
 */
const row = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label}：`) });
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const picture = (page: Page) => page.getByRole('img', { name: '衣物图片' }).locator('img');

/**
 * If the app is open already, only the hash of the address changes and the app runs on; a test
 * that wants a fresh start reloads first. The name can occur on more than one button, and the last
 * is the one tapped.
 */
async function openGarment(page: Page, name = CARDIGAN) {
  await page.goto('/#screen=clothesHome');
  await button(page, name).last().tap();
  await expect(title(page, name)).toBeVisible();
}

/**
 * The options are picked in the given order, which matters for the category: the main one first,
 * as it decides what the second wheel offers.
 */
async function choose(page: Page, label: string, ...options: string[]) {
  await row(page, label).tap();
  for (const option of options) await radio(page, option).tap();
  await button(page, '确认').tap();
}

/**
 * Leaves the edit open. The caller ends it with Enter, with the back key or by going to another
 * row.
 */
async function typeInto(page: Page, label: string, text: string) {
  await row(page, label).tap();
  await expect(input(page, label)).toBeFocused();
  await type(input(page, label), text);
}

async function pressInMenu(page: Page, name: string) {
  await button(page, '更多操作').tap();
  await page.getByRole('menuitem', { name }).tap();
}

/** What lies in the bands of the category sheet. A wheel has none while someone only looks around in it. */
const inBands = async (page: Page) => {
  // Reads the page once, without waiting. As the wheels turn for a while, the callers poll it.
  const names = await page.getByRole('radiogroup').evaluateAll((wheels) =>
    wheels.map((wheel) => {
      // A wheel with a single child has no band at present, so nothing is chosen by its position.
      if (wheel.childElementCount === 1) return 'no band';
      const { left, top, width, height } = wheel.getBoundingClientRect();
      // Asks which element lies at the middle of the wheel: for one at 20, 300 that is 160 wide
      // and 200 high, the point 100, 400. So it tells what a person sees there, not what is marked
      // as checked.
      return document.elementFromPoint(left + width / 2, top + height / 2)?.textContent;
    }),
  );
  // The same form as the text of the row, such as "上装 / 针织衫".
  return names.join(' / ');
};

/** Holds back the changes that are sent from now on, until the function that it ends with is called. */
async function holdChanges(page: Page, path = UPDATE.path) {
  // Only a placeholder. A promise runs its function at once, so by the time of the return this is
  // the real resolver.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Requests of whatever method wait here if their address ends in this path, so the lists at
  // ".../garments/page" pass. All share one promise: after the release, later ones go through
  // directly. A second call puts a newer handler in front, which then decides alone.
  await page.route(`**${path}`, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

test.beforeEach(({ control }) => control.signIn());

test('every row is changed by touch, and stands after a reload', async ({ page, control }) => {
  // Triples the time limit, as this test goes through ten changes.
  test.slow();
  await asPhone(page, 360, 640);
  await openGarment(page);
  const chips = { 风格: '复古', 季节: '冬季', 场合: '通勤', 颜色: '杏色', 材质: '棉', 尺码: 'XL' };
  await choose(page, '分类', '下装', '半身裙');
  for (const [label, chip] of Object.entries(chips)) await choose(page, label, chip);
  // The status has no 确认: the tap on the option stores it.
  await row(page, '状态').tap();
  await radio(page, '闲置').tap();
  await typeInto(page, '价格', '88.5');
  await page.keyboard.press('Enter');
  // The back key ends this edit.
  await typeInto(page, '名称', '旧开衫');
  await page.keyboard.press('Escape');
  await expect(button(page, '旧开衫').last()).toBeVisible();
  // One for the category, six for the chips, and one each for status, price and name. An edit that
  // was sent twice or not at all would change the sum.
  expect((await control.requests()).filter(({ method }) => method === 'PUT')).toHaveLength(10);

  await page.reload();
  await openGarment(page, '旧开衫');
  // The price was typed as 88.5 and is shown with two decimals.
  const rows = { ...chips, 分类: '下装 / 半身裙', 状态: '闲置', 价格: '¥88.50' };
  for (const [label, value] of Object.entries(rows)) await expect(row(page, label)).toHaveText(value);
});

test('the category sheet stores what lies in its bands', async ({ page, control }) => {
  await openGarment(page);
  await row(page, '分类').tap();
  await expect.poll(() => inBands(page)).toBe('上装 / 针织衫');
  // A tap on the category that is chosen already must leave the second wheel where it is.
  await radio(page, '上装').tap();
  await button(page, '确认').tap();
  await expect(page.getByText('分类已更新')).toBeVisible();
  await expect(row(page, '分类')).toHaveText('上装 / 针织衫');

  // Set after the first change, which was to succeed, so that it meets the second.
  await control.fault({ ...UPDATE, status: 400, message: '分类不可用' });
  const release = await holdChanges(page);
  await choose(page, '分类', '下装', '半身裙');
  // Opened again while the change is unanswered: the sheet already shows the new category, and has
  // to turn back by itself when the refusal arrives.
  await row(page, '分类').tap();
  await expect.poll(() => inBands(page)).toBe('下装 / 半身裙');
  release();
  await expect.poll(() => inBands(page)).toBe('上装 / 针织衫');
});

/** Goes there with the Tab key alone, as someone without a pointer does. */
async function tabTo(page: Page, target: Locator) {
  // Each round is one press of Tab and a short look at the focus. The interval of 0 starts the
  // next round without a pause.
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(target).toBeFocused({ timeout: 100 });
  }).toPass({ intervals: [0] });
}

test('the category sheet picks what its wheels are turned to, not what the focus passes', async ({
  page,
}) => {
  await openGarment(page);
  await row(page, '分类').tap();
  // The focus goes to 首饰 and one step back to 包. Meanwhile the first wheel has no band, and the
  // second still shows the old 针织衫, so nothing has been picked yet.
  await tabTo(page, radio(page, '首饰'));
  await page.keyboard.press('Shift+Tab');
  await expect.poll(() => inBands(page)).toBe('no band / 针织衫');
  // It lies in the middle already.
  await page.keyboard.press('Enter');
  await expect(radio(page, '包')).toBeChecked();
  await expect.poll(() => inBands(page)).toBe('包 / 手提包');
  // On its way to 确认 the focus passes more options, and none of them may change the bands.
  await tabTo(page, button(page, '确认'));
  await expect.poll(() => inBands(page)).toBe('包 / 手提包');
  await page.keyboard.press('Enter');
  await expect(row(page, '分类')).toHaveText('包 / 手提包');

  await row(page, '分类').tap();
  // The mouse wheel turns what lies under the pointer, so the pointer has to be there first.
  await page.getByRole('radiogroup', { name: '大类' }).hover();
  await expect(async () => {
    // On a very busy machine a turn is sometimes lost.
    await page.mouse.wheel(0, -1000);
    await expect(radio(page, '上装')).toBeChecked({ timeout: 2000 });
  }).toPass();
  // The second wheel goes to T恤 and not back to the 针织衫 with which the garment began.
  await expect.poll(() => inBands(page)).toBe('上装 / T恤');
});

test('the category sheet turns to the category of the garment when its lists come late', async ({ page }) => {
  let asked = 0;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // In place before the page opens, since the count has to begin with the first list. Requests 1
  // to 10 are aborted, and from the 11th on they wait for `arrive`.
  await page.route('**/tags/children?*', async (route) => {
    asked += 1;
    // The first list of each of the ten categories fails, and is asked for again.
    if (asked <= 10) return route.abort();
    await arrival;
    await route.continue();
  });
  await openGarment(page, '栗棕便士乐福鞋');
  await row(page, '分类').tap();
  // The main categories are there while the lists below them are still held back. Only then may
  // the lists arrive.
  await expect(radio(page, '鞋')).toBeVisible();
  arrive();
  await expect.poll(() => inBands(page)).toBe('鞋 / 乐福鞋');
});

test('after a reload the page shows the first garment, and changes it', async ({ page }) => {
  await openGarment(page);
  await page.reload();
  // The reload forgets which garment was open, so the title is no longer that of the cardigan. The
  // change below must go to the garment that is shown.
  await expect(title(page, '焦糖色手提包')).toBeVisible();
  await typeInto(page, '名称', '旧包');
  // Leaving the page ends the edit too, and the new name is in the wardrobe.
  await button(page, '返回').tap();
  await expect(button(page, '旧包').last()).toBeVisible();
});

test("the browser's back button finds the same garment, and its closet's end leads to the wardrobe", async ({
  page,
}) => {
  await openGarment(page);
  await button(page, '试穿').tap();
  await button(page, '收起面板').tap();
  await button(page, '试穿历史').tap();
  await button(page, '查看试穿').first().tap();
  await expect(page.getByText('共5件单品')).toBeVisible();
  // The screens in reverse order of the visit, each one step back in the browser's history.
  for (const screen of ['dnaTryOnHistory', 'dnaTryOn', 'clothesDetail']) {
    await page.goBack();
    await expect(page).toHaveURL(new RegExp(`=${screen}$`));
  }
  await expect(title(page, CARDIGAN)).toBeVisible();
  await button(page, '试穿').tap();
  await button(page, '收起面板').tap();
  await button(page, '返回').tap();
  await button(page, '返回').tap();

  // Holds back the deletion of the closet, so that one of its garments can be opened before the
  // answer comes.
  const release = await holdChanges(page, '/wardrobe_new/space');
  await button(page, '管理衣橱').tap();
  await page.getByText('删除衣橱').tap();
  await page.getByRole('dialog').getByRole('button', { name: '删除衣橱' }).tap();
  await button(page, CARDIGAN).last().tap();
  await expect(title(page, CARDIGAN)).toBeVisible();
  release();
  await expect(page.getByText('衣橱已删除')).toBeVisible();
  await expect(page).toHaveURL(/=clothesHome$/);
  // The page of the garment that went with its closet must not come back through the history.
  await page.goBack();
  await expect(page).toHaveURL(/=clothesHome$/);
});

test('typing goes on while another change is slow, refused or accepted', async ({ page, control }) => {
  await openGarment(page);
  await control.fault({ ...UPDATE, status: 400, message: '名称不可用' });
  let release = await holdChanges(page);
  // Opening the price row ends this edit and sends it. The row shows the new name before the
  // service has answered.
  await typeInto(page, '名称', '坏名字');
  await typeInto(page, '价格', '12');
  await expect(row(page, '名称')).toHaveText('坏名字');
  release();
  await expect(page.getByText('名称不可用')).toBeVisible();
  await expect(row(page, '名称')).toHaveText(CARDIGAN);
  // Typed into whatever has the focus. Only if the refusal has left the price field alone does 12
  // become 123.
  await page.keyboard.type('3');
  await expect(input(page, '价格')).toHaveValue('123');

  // A row is locked until its own change is answered.
  release = await holdChanges(page);
  await page.keyboard.press('Enter');
  // Opens the row while its own change is held. The field is there but takes no input, and becomes
  // editable with the focus in it once the answer arrives.
  await row(page, '价格').tap();
  await expect(input(page, '价格')).not.toBeEditable();
  release();
  await expect(input(page, '价格')).toBeEditable();
  await expect(input(page, '价格')).toBeFocused();
  await expect(input(page, '价格')).toHaveValue('¥123');
});

test('nothing of one garment shows on the next', async ({ page }) => {
  await openGarment(page);
  const release = await holdChanges(page);
  // A size that is picked but not confirmed. It must not turn up on the next garment, where M is
  // expected below.
  await row(page, '尺码').tap();
  await radio(page, 'XL').tap();
  await page.keyboard.press('Escape');
  await row(page, '状态').tap();
  await radio(page, '闲置').tap();
  await typeInto(page, '名称', '旧开衫');
  // Without a blur, as on a phone.
  await button(page, '下一件').dispatchEvent('click');
  await expect(title(page, '旧开衫')).toBeHidden();
  await expect(row(page, '状态')).toHaveText('正常');
  // The text of the row is the name alone, so it can be looked for as a title further down.
  const next = await row(page, '名称').innerText();
  expect(next).not.toMatch(/开衫/);

  release();
  await expect(page.getByText('已更新')).toBeVisible();
  await row(page, '尺码').tap();
  await expect(radio(page, 'M')).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(title(page, next)).toBeVisible();
  // Back on the first garment, both changes must have been kept: the status that was held, and the
  // name whose field never lost the focus.
  await button(page, '上一件').tap();
  await expect(title(page, '旧开衫')).toBeVisible();
  await expect(row(page, '状态')).toHaveText('闲置');
});

test('a row that is typed in stays above the bottom bar when the window shrinks', async ({ page }) => {
  await openGarment(page);
  await typeInto(page, '价格', '1');
  // Takes away height, as a keyboard on the screen does.
  await page.setViewportSize({ width: 390, height: 480 });
  await expect(async () => {
    const [field, bar] = [
      await input(page, '价格').boundingBox(),
      await button(page, '自由搭配').boundingBox(),
    ];
    // The lower edge of the field has to lie above the upper edge of the bar. A bar that is not
    // there counts as 0, so the comparison fails and is tried again.
    expect((field?.y ?? 0) + (field?.height ?? 0)).toBeLessThan(bar?.y ?? 0);
  }).toPass();
});

test('editor, canvas and try-on open with the garment and lead back to it', async ({ page }) => {
  await openGarment(page);
  const before = await picture(page).getAttribute('src');
  await button(page, '编辑').tap();
  await page.getByRole('radio', { name: '1:1' }).tap();
  await button(page, '保存').tap();
  await expect(picture(page)).not.toHaveAttribute('src', before ?? '');
  const edited = (await picture(page).getAttribute('src')) ?? '';

  await button(page, '自由搭配').tap();
  // The canvas must use the edited picture, so it is looked for by its new address.
  await expect(page.locator(`img[src="${edited}"]`).first()).toBeVisible();
  await button(page, '返回').tap();
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap();
  await expect(title(page, CARDIGAN)).toBeVisible();

  await button(page, '试穿').tap();
  // The garment is chosen in the panel from the start, without a tap on it.
  await expect(page.getByRole('button', { name: CARDIGAN, pressed: true })).toBeVisible();
  await button(page, '收起面板').tap();
  await button(page, '返回').tap();
  await expect(title(page, CARDIGAN)).toBeVisible();

  await button(page, '返回').tap();
  await expect(button(page, CARDIGAN).last().locator('img')).toHaveAttribute('src', edited);
});

test('a similar garment opens in place, and a deleted one leaves the wardrobe', async ({ page, control }) => {
  const shirt = '白色府绸衬衫';
  // Opens the list of closets, reads the first count and closes the list again, so it can be
  // polled. From "12个" parseInt takes the 12.
  const countInCloset = async () => {
    await button(page, '通勤衣橱').tap();
    const count = await page
      .getByRole('dialog')
      .getByText(/^\d+个$/)
      .first()
      .innerText();
    await page.keyboard.press('Escape');
    return Number.parseInt(count, 10);
  };
  await page.goto('/#screen=clothesHome');
  // Waits for the garments, so that the count is not taken from a page that is still loading.
  await expect(button(page, shirt).last()).toBeVisible();
  const before = await countInCloset();
  await openGarment(page);
  await pressInMenu(page, '类似衣服');
  await page.getByRole('dialog', { name: '类似衣服' }).getByText(shirt).tap();
  await expect(title(page, shirt)).toBeVisible();
  await pressInMenu(page, '删除衣物');
  // Two quick taps on the confirmation, yet the service may get one DELETE, as the end of the test
  // checks.
  await doubleTap(button(page, '确定'));
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(button(page, CARDIGAN).last()).toBeVisible();
  await expect(button(page, shirt)).toHaveCount(0);
  await expect.poll(countInCloset).toBe(before - 1);
  expect((await control.requests()).filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('filter and favourites of the wardrobe agree with what was changed', async ({ page }) => {
  // A new choice takes the place of the old one: after 下装 the shirt from 上装 is gone.
  const filterBy = async (...choices: string[]) => {
    await page.getByRole('button', { name: /^筛选/ }).tap();
    for (const name of choices) await page.getByRole('checkbox', { name }).tap();
    await button(page, '确定').tap();
  };
  await page.goto('/#screen=clothesHome');
  await filterBy('上装');
  await button(page, CARDIGAN).tap();
  await choose(page, '分类', '下装', '半身裙');
  await pressInMenu(page, '取消收藏');
  await expect(page.getByText('已取消收藏')).toBeVisible();
  await button(page, '返回').tap();
  // The filter 上装 is still on after the return. The shirt stays and the cardigan, now a 半身裙, drops
  // out.
  await expect(button(page, '白色府绸衬衫')).toBeVisible();
  await expect(button(page, CARDIGAN)).toBeHidden();

  await filterBy('下装');
  await expect(button(page, '白色府绸衬衫')).toBeHidden();
  await expect(button(page, CARDIGAN)).toBeVisible();
  await page.getByRole('tab', { name: '收藏' }).tap();
  // Waits for the tab to have content, because the next check would also pass on an empty page.
  await expect(page.getByText('查看全部').first()).toBeVisible();
  await expect(button(page, CARDIGAN)).toBeHidden();
});

test('a session that ends during an edit leads to the sign-in, and claims nothing', async ({
  page,
  control,
}) => {
  await openGarment(page);
  const release = await holdChanges(page);
  // Opening the price row sends the name, which is held, while the price is still being typed.
  await typeInto(page, '名称', '旧开衫');
  await typeInto(page, '价格', '12');
  await control.expire({ refresh: true });
  release();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  // The change was neither stored nor refused for its content, so neither message may show.
  await expect(page.getByText(/已更新|更新失败/)).toBeHidden();
  // An array has to match in length too: there was one PUT, answered with 401, and the unfinished
  // price was not sent.
  expect((await control.requests()).filter(({ method }) => method === 'PUT')).toMatchObject([
    { status: 401 },
  ]);
});
