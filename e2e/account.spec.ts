/*
 * Drives the account pages through a phone-like browser: a failed load and its retry, changing the
 * number and password, the two ways back, and teen mode. Each test signs in through `control`,
 * which also sets faults, hands out SMS codes and lists the requests that reached the service.
 * Most checks read what the page shows, while the longer tests also ask the service directly or
 * search what the page has left behind. That search needs `traces` to be started before anything
 * secret is typed, and its returned function to be called afterwards.
 */
import type { Page } from '@playwright/test';
import { installHandles } from '../scripts/look/inPage.mjs';
import { asPhone, button, doubleTap, expect, test, text, type, typeCode } from './journey';

const field = (page: Page, placeholder: string) => page.getByPlaceholder(placeholder, { exact: true });
/**
 * Keeps the first three digits and all from the eighth on, so an eleven-digit 13900001234 becomes
 * 139****1234.
 */
const masked = (phone: string) => `${phone.slice(0, 3)}****${phone.slice(7)}`;

/** All that the page has logged or stored so far. */
function traces(page: Page) {
  // Console arguments are handles into the page, so their values arrive later. A value that can't
  // be read counts as null, so one lost handle does not make the whole search fail.
  const logged: Promise<unknown>[] = [];
  page.on('console', (line) => logged.push(...line.args().map((part) => part.jsonValue().catch(() => null))));
  // Logs are gathered from the moment `traces` was called, but storage is read as it stands when
  // this function runs. A value stored and removed in between is not seen.
  return async () =>
    JSON.stringify([
      await Promise.all(logged),
      await page.evaluate(() => [{ ...sessionStorage }, { ...localStorage }]),
    ]);
}

test('account security opens from the settings, and loads again after a failure', async ({
  page,
  control,
}) => {
  await control.signIn('empty');
  // The profile asks for the user too, and must be done before the fault is set.
  await Promise.all([page.waitForResponse('**/users/me/dna-profile'), page.goto('/#screen=profile')]);
  await button(page, '设置').tap();
  await control.fault({ method: 'GET', path: '/users/me', status: 503 });
  await button(page, '账号安全').tap();
  await expect(text(page, '账号安全信息加载失败，请稍后重试')).toBeVisible();
  await text(page, '重新加载').tap();
  await expect(text(page, masked(control.phone))).toBeVisible();
  await button(page, '返回').tap();
  await expect(page).toHaveURL(/screen=profile$/);
});

test('number and password change behind their codes, and only the new ones sign in', async ({
  page,
  control,
}) => {
  const newPhone = control.phone.replace(/^139/, '158');
  // Reads the code for the new number, which `control.smsCode()` is not asked for here. It is
  // called again for the password, since a second code is sent by then.
  const newPhoneCode = async (): Promise<string> =>
    (await (await page.request.get(`/control/sms?phone=${newPhone}`)).json()).code;
  const left = traces(page);
  await control.signIn('empty');
  // Asks for the second step directly. The page must send the person to the check of the old
  // number first.
  await page.goto('/#screen=accountNewPhoneCode');
  await expect(page).toHaveURL(/accountPhoneVerify$/);
  await expect(text(page, masked(control.phone))).toBeVisible();
  await doubleTap(button(page, '获取验证码'));
  await expect(button(page, /^重新获取验证码 \(\d+s\)$/)).toBeDisabled();
  // The double tap above may send one SMS request, not two.
  expect((await control.requests()).filter(({ path }) => path === '/sms/verifications')).toHaveLength(1);
  const oldCode = await control.smsCode();
  await typeCode(page, oldCode);

  await expect(text(page, '更改手机号')).toBeVisible();
  await field(page, '输入手机号').tap();
  // Goes in at one stroke, as a paste would, with country code and space. The masked number below
  // shows that both were dropped.
  await page.keyboard.insertText(`+86 ${newPhone}`);
  await button(page, '获取验证码').tap();
  await expect(text(page, `已发送${masked(newPhone)}`)).toBeVisible();
  await typeCode(page, await newPhoneCode());
  await expect(page).toHaveURL(/accountSecurity$/);
  await expect(text(page, masked(newPhone))).toBeVisible();

  await page.goto('/#screen=accountPassword');
  await expect(field(page, '当前手机号')).toHaveValue(masked(newPhone));
  await button(page, '获取验证码').tap();
  await expect(button(page, /^\d+s$/)).toBeDisabled();
  const passwordCode = await newPhoneCode();
  await type(field(page, '请输入验证码'), passwordCode);
  await type(field(page, '请输入新密码'), 'my-new-secret');
  await type(field(page, '请再次确认密码'), 'my-new-secret');
  await button(page, '确认设置').tap();
  await expect(text(page, '密码设置成功，请重新登录')).toBeVisible();
  // The word boundaries keep a code from matching inside a longer run of digits, such as a
  // timestamp. The search comes before 确定, which leaves for the sign-in pages.
  expect(await left()).not.toMatch(new RegExp(`my-new-secret|\\b(${oldCode}|${passwordCode})\\b`));
  await button(page, '确定').tap();
  await expect(page).toHaveURL(/authStartup|authQuickLogin/);

  const signsIn = async (phone: string) => {
    const data = { phone, loginType: 'password', password: 'my-new-secret' };
    return (await page.request.post('/api/v1/sessions', { data })).ok();
  };
  // Asks the service itself, without the page. The new password must fail with the old number and
  // work with the new one, which proves both changes at once.
  expect([await signsIn(control.phone), await signsIn(newPhone)]).toEqual([false, true]);
});

test('the pages that are still to come say so, and lead back two ways', async ({ page, control }) => {
  await control.signIn('empty');
  await page.goto('/#screen=accountFaceVerify');
  await button(page, '开始识别').tap();
  await expect(text(page, '即将开放')).toBeVisible();
  await button(page, '返回').tap();
  await expect(text(page, '手机验证')).toBeVisible();
  // Escape and the 返回 button take turns from here on, so that both ways back are walked through
  // the same pages.
  await page.keyboard.press('Escape');
  await expect(button(page, '确认修改')).toBeVisible();
  await button(page, '返回').tap();
  await expect(text(page, '需要原手机号验证')).toBeVisible();
  await button(page, '返回').tap();
  await button(page, '更换手机号码').tap();
  await expect(text(page, '需要原手机号验证')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page).toHaveURL(/accountSecurity$/);
});

test('the guard turns teen mode on by its own keys, and off by the keyboard', async ({ page, control }) => {
  const press = async (...keys: string[]) => {
    for (const key of keys) await button(page, key).tap();
  };
  const left = traces(page);
  await asPhone(page, 360, 640);
  await control.signIn('empty');
  await page.addInitScript(installHandles);
  await page.goto('/#screen=profile');
  await expect(button(page, '设置')).toBeVisible();
  // Neither a control nor an address leads there.
  await page.evaluate("look.app().navigate('teenModeGuard')");

  // One wrong digit is deleted on the way: 2, 5, 7, back to 2, 5, then 8 and 0 make 2580.
  await press('开启未成年人模式', '2', '5', '7', '删除', '8', '0');
  await expect(text(page, '确定密码')).toBeVisible();
  // Spreading the string gives one key for each digit. 2581 differs from 2580 in its last digit
  // alone.
  await press(...'2581');
  await expect(text(page, '两次输入密码不一致，请重新输入')).toBeVisible();
  await expect(page.getByRole('img', { name: '已输入 0 位' })).toBeVisible();
  // After a mismatch the first entry still stands, so repeating 2580 once is enough.
  await press(...'2580');
  await expect(text(page, '已开启未成年人模式')).toBeVisible();
  expect(await left()).not.toMatch(/\b2580\b/);

  await press('关闭未成年人模式');
  // The field must hold the focus by itself, because the digits below go to whatever is focused.
  await expect(page.getByLabel('密码', { exact: true })).toBeFocused();
  await page.keyboard.type('1111');
  await expect(text(page, '密码错误，请重新输入')).toBeVisible();
  await page.getByRole('link', { name: '点击去实人认证' }).tap();
  await expect(text(page, '成年人实名认证功能接入中...')).toBeVisible();
  await text(page, '输入密码').tap();
  // The letter and the dash must be ignored, which leaves 2580.
  await page.keyboard.type('2a58-0');
  await expect(text(page, '已关闭未成年人模式')).toBeVisible();
  await expect(button(page, '开启未成年人模式')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, '退出登录')).toBeVisible();
});
