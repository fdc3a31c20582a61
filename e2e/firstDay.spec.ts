/*
 * Walks through the whole app as one new person, in a single long test, then signs out and in
 * again and looks for everything that was made. The helpers above the test are its chapters, and
 * their order matters: each starts on the screen where the one before ended and uses what that one
 * stored. Garments are uploaded, one is renamed and edited, they become an outfit for tomorrow,
 * and that outfit is tried on by the new avatar. The constants tie the chapters together, since
 * what is typed in one is looked for in another.
 */
import type { Page } from '@playwright/test';
import { asPhone, expect, test, type, typeCode } from './journey';

/**
 * Relative to the directory from which the tests are started.
 */
const PICTURES = 'local-service/pictures';
/**
 * File name of the picture, and the name that the garment gets at the upload.
 */
const GARMENTS = { 'breton-top': '条纹上衣', 'indigo-jeans': '牛仔裤', 'chestnut-loafers': '乐福鞋' };
const RENAMED = '海魂衫';
/**
 * Holds only after `editGarment`, which turns 条纹上衣 into 海魂衫.
 */
const NAMES = [RENAMED, '牛仔裤', '乐福鞋'];
/** A Wednesday, so that tomorrow lies in the same week. */
const NOW = '2025-03-05T09:00:00+08:00';
const NOTE = '明天去看展';
const QUESTION = '明天穿什么';
const NICKNAME = '小禾';
/** The service takes its time over an avatar and a try-on, as the real one does. */
const PATIENTLY = { timeout: 60_000 };

/**
 * `exact` counts for strings; with a regular expression Playwright ignores it, so the patterns
 * below bring their own anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const text = (page: Page, words: string) => page.getByText(words, { exact: true });
/**
 * The day after `NOW`. This date, `NOW` and the weekday in `openTomorrow` have to change together.
 */
const tomorrow = (page: Page) => page.getByRole('group', { name: '2025-03-06' });

/**
 * Each tap waits for its button to appear, so a list of names can lead through several screens.
 */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) {
    await button(page, name).tap();
  }
}

async function openTab(page: Page, name: string) {
  await tab(page, name).tap();
  await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
}

/** The back key, and the route to which it has to lead. */
async function backTo(page: Page, route: string) {
  // An open dialog would take the Escape for itself, and the route would stay as it is.
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.keyboard.press('Escape');
  // The end of the pattern matters: without it, `dnaTryOn` would also accept `dnaTryOnHistory`.
  await expect(page).toHaveURL(new RegExp(`screen=${route}$`));
}

async function pickFromAlbum(page: Page, picture: string) {
  // Begins to wait before the tap and is awaited after it. The other way round, the chooser could
  // open before anyone listens.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册导入').tap();
  await (await chooser).setFiles(`${PICTURES}/${picture}.jpg`);
}

async function signIn(page: Page, control: { phone: string; smsCode(): Promise<string> }) {
  await type(page.getByPlaceholder('请输入手机号'), control.phone);
  await press(page, '获取验证码');
  // The code exists only once the message has been sent, so this has to come before `smsCode`.
  await expect(page.getByText('短信验证码已发送至')).toBeVisible();
  await typeCode(page, await control.smsCode());
}

async function onboard(page: Page) {
  await press(page, '我准备好了');
  await page.getByRole('radio', { name: '女生' }).tap();
  await press(page, '选择生日', '确定', '下一步');
  await page.getByRole('checkbox', { name: '极简' }).tap();
  // Goes back one question and forward again, to see that both answers were kept.
  await backTo(page, 'onboardingProfileBasic');
  await expect(page.getByRole('radio', { name: '女生' })).toBeChecked();
  await press(page, '下一步');
  await expect(page.getByRole('checkbox', { name: '极简' })).toBeChecked();
  await press(page, '下一步');
  await expect(page.getByRole('slider', { name: '身高' })).toBeVisible();
  await press(page, '下一步');
  await expect(tab(page, '首页')).toBeVisible();
}

async function uploadGarments(page: Page) {
  for (const [picture, name] of Object.entries(GARMENTS)) {
    // An empty wardrobe and a filled one may name this button differently, so either name will do.
    await press(page, /^(立即上传|上传衣物)$/);
    await pickFromAlbum(page, `garments/${picture}`);
    await type(page.getByLabel('名称'), name);
    await press(page, '开始上传', '去看看衣柜');
    await expect(button(page, name)).toBeVisible();
  }
}

/** Ends with the address of the edited picture. */
async function editGarment(page: Page) {
  // The name of a row goes on with its present value, hence only its beginning is given.
  await press(page, '条纹上衣', /^名称：/);
  await type(page.getByRole('textbox', { name: '名称' }), RENAMED);
  await page.keyboard.press('Enter');
  await expect(heading(page, RENAMED)).toBeVisible();

  const picture = page.getByRole('img', { name: '衣物图片' }).locator('img');
  const before = (await picture.getAttribute('src')) ?? '';
  await press(page, '编辑');
  await page.getByRole('radio', { name: '1:1' }).tap();
  await press(page, '保存');
  // Waits for the address to change, which shows that the edited picture has replaced the old one.
  // The new address is returned, to be compared after the second sign-in.
  await expect(picture).not.toHaveAttribute('src', before);
  const edited = (await picture.getAttribute('src')) ?? '';
  await backTo(page, 'clothesHome');
  return edited;
}

async function seeEmptyWardrobe(page: Page) {
  await openTab(page, '衣橱');
  await expect(text(page, '你的衣橱还是空的～')).toBeVisible();
  await openTab(page, '搭配');
  await expect(text(page, '还没有自由搭配作品')).toBeVisible();
  await openTab(page, '收藏');
  await expect(page.getByText('暂无收藏单品')).toBeVisible();
  // Leaves the tab open on which the uploads begin.
  await openTab(page, '单品');
}

async function openTomorrow(page: Page) {
  await openTab(page, '我的');
  await press(page, '穿搭日历');
  // `NOW` is a Wednesday, so tomorrow is 周四. The group must then be in view as a whole, not just
  // exist.
  await tab(page, /^周四/).tap();
  await expect(tomorrow(page)).toBeInViewport({ ratio: 1 });
}

async function composeOutfit(page: Page) {
  await openTomorrow(page);
  await tomorrow(page).getByRole('button', { name: '添加衣物' }).tap();
  for (const name of NAMES) await page.getByRole('checkbox', { name }).tap();
  await press(page, '确定');
  // Counts the pictures that have a name at all, one for each chosen garment.
  await expect(page.getByRole('group', { name: '搭配画布' }).getByRole('img', { name: /./ })).toHaveCount(3);
  await press(page, '下一步');
  await type(page.getByRole('textbox', { name: '备注' }), NOTE);
  await press(page, '保存');
  await expect(tomorrow(page).getByRole('img', { name: '当天的穿搭' })).toBeInViewport({ ratio: 1 });
  await backTo(page, 'communityFeed');
}

async function askStylist(page: Page) {
  await openTab(page, '首页');
  await type(page.getByPlaceholder('不满意？告诉AI你想怎么穿~'), QUESTION);
  await press(page, '发送消息');
  await expect(page.getByRole('img', { name: '穿搭效果图' })).toBeVisible(PATIENTLY);
  await backTo(page, 'ai');
}

async function makeAvatar(page: Page) {
  await openTab(page, '我的');
  await press(page, '形象档案', '立即创建');
  await pickFromAlbum(page, 'user/face');
  // The last button belongs to the running job, and only the message below tells that the avatar
  // is done.
  await press(page, '下一步', '完成', '确定', /查看进度/);
  await expect(text(page, '更换成功')).toBeVisible(PATIENTLY);
}

async function tryOutfitOn(page: Page) {
  await press(page, 'AI试穿', '选择衣物');
  await openTab(page, '我的搭配');
  await press(page, /^搭配/);
  // A tap beside the panel closes it, and asks.
  await page.touchscreen.tap(180, 120);
  await press(page, '确认生成');
  // The three pieces are those of `composeOutfit`. The history words it as 共3件, and since `text`
  // matches whole texts, neither line can pass for the other.
  await expect(text(page, '共3件单品')).toBeVisible(PATIENTLY);
  await press(page, '试穿历史');
  await expect(text(page, '共3件')).toBeVisible();
  await backTo(page, 'dnaTryOn');
  await backTo(page, 'dnaProfile');
  await backTo(page, 'profile');
}

async function changeNickname(page: Page) {
  await press(page, /个人资料$/, '编辑资料');
  await type(page.getByRole('textbox', { name: '昵称' }), NICKNAME);
  await press(page, '保存');
  await expect(heading(page, '个人资料')).toBeVisible();
  await backTo(page, 'profile');
  await expect(text(page, NICKNAME)).toBeVisible();
}

test("a new person's first day is all there after signing in again", async ({ page, control }) => {
  // Three steps may wait up to 60 seconds each, 180 in all, which leaves 120 for the rest.
  test.setTimeout(300_000);
  await asPhone(page);
  // Set before the first load, so that the app starts on that day already.
  await page.clock.setSystemTime(NOW);
  await page.goto('/');
  await press(page, '我已阅读并同意');
  await page.getByRole('checkbox', { name: '我已阅读并同意' }).tap();
  await signIn(page, control);
  await onboard(page);
  await seeEmptyWardrobe(page);
  await uploadGarments(page);
  const edited = await editGarment(page);
  await composeOutfit(page);
  await askStylist(page);
  await makeAvatar(page);
  await tryOutfitOn(page);
  await changeNickname(page);

  await press(page, '设置', '退出登录', '确认退出');
  // The same number again, and this time no questions follow: the wardrobe can be opened straight
  // away.
  await signIn(page, control);

  await openTab(page, '衣橱');
  for (const name of NAMES) await expect(button(page, name)).toBeVisible();
  // The very address that `editGarment` saw, so the edit was stored and not just shown.
  await expect(button(page, RENAMED).locator('img')).toHaveAttribute('src', edited);
  await openTab(page, '搭配');
  await expect(button(page, NOTE)).toBeVisible();

  await openTab(page, '我的');
  await expect(text(page, NICKNAME)).toBeVisible();
  await press(page, '形象档案');
  await expect(page.getByRole('img', { name: '我的数字形象' }).locator('img')).toHaveAttribute(
    'src',
    /avatars/,
  );
  // The second round makes nothing new. It finds the earlier try-on in the history.
  await press(page, 'AI试穿', '试穿历史');
  await expect(text(page, '共3件')).toBeVisible();
  await backTo(page, 'dnaTryOn');
  await expect(button(page, '试穿历史')).toBeVisible();
  await backTo(page, 'dnaProfile');
  await backTo(page, 'profile');

  await openTomorrow(page);
  await expect(tomorrow(page).getByRole('img', { name: '当天的穿搭' })).toBeVisible();
  await backTo(page, 'profile');

  await page.getByLabel('NABRO').tap();
  // The conversation is listed under the question that began it. Its picture exists already, so
  // the usual timeout is enough.
  await press(page, '历史对话', QUESTION);
  await expect(page.getByRole('img', { name: '穿搭效果图' })).toBeVisible();
});
