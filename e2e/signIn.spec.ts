import type { Route } from '@playwright/test';
import { AT_A_DESK, button, expect, test, type, typeCode } from './journey';

test('a new number: consent, code, signed in, and still so after a reload', async ({ page, control }) => {
  await page.goto('/');
  await page.getByRole('button', { name: '跳过' }).tap();
  await page.getByRole('button', { name: '我已阅读并同意' }).tap();

  await type(page.getByPlaceholder('请输入手机号'), `+86 ${control.phone}`);
  await page.getByRole('button', { name: '获取验证码' }).tap();
  // The service answers while the dialog is still fading.
  await page.getByRole('dialog', { name: '用户协议及隐私保护政策' }).getByText('同意并登录').tap();
  await expect(page.getByText('短信验证码已发送至')).toBeVisible();

  const code = await control.smsCode();
  const wrong = code === '111111' ? '222222' : '111111';
  const field = page.getByRole('textbox');
  await typeCode(page, wrong);
  await expect(page.getByText('验证码不正确')).toBeVisible();
  await expect(field).toHaveValue(wrong);

  // The code stays in view until the next page has come.
  const showsCode = async (route: Route) => {
    await expect(field).toHaveValue(code);
    await route.continue();
  };
  await page.route(/onboardingScenes/, showsCode, { times: 1 });
  for (const _ of wrong) await page.keyboard.press('Backspace');
  await typeCode(page, code);
  await expect(page.getByRole('button', { name: '我准备好了' })).toBeVisible();
  await page.reload();
  await expect(page).toHaveURL(/onboardingWelcome/);
});

test.describe('at a desk', () => {
  test.use(AT_A_DESK);

  test('the code goes into its boxes also after a click on the bare page', async ({ page, control }) => {
    await page.goto('/#screen=authQuickLogin');
    await button(page, '跳过').click();
    await button(page, '我已阅读并同意').click();
    await page.getByPlaceholder('请输入手机号').click();
    await page.keyboard.type(control.phone);
    await page.getByRole('checkbox', { name: '我已阅读并同意' }).click();
    await button(page, '获取验证码').click();
    await expect(page.getByText('短信验证码已发送至')).toBeVisible();
    const code = await control.smsCode();
    await typeCode(page, code.slice(0, 2));
    // Soon after they appear, the boxes take the focus once more.
    await page.waitForTimeout(300);
    await page.mouse.click(640, 650);
    await page.keyboard.type(code.slice(2));
    await expect(button(page, '我准备好了')).toBeVisible();
  });
});

test('a document is read without agreeing to it, and the back key leads from the code to the number', async ({
  page,
  control,
}) => {
  await page.goto('/#screen=authQuickLogin');
  await page.getByRole('button', { name: '跳过' }).tap();
  await page.getByRole('button', { name: '我已阅读并同意' }).tap();
  await type(page.getByPlaceholder('请输入手机号'), control.phone);
  const consent = page.getByRole('checkbox', { name: '我已阅读并同意' });
  for (const width of [320, 360, 390]) {
    await page.setViewportSize({ width, height: 844 });
    const lines = (links: Element[]) => links.map((link) => link.getClientRects().length);
    await expect.poll(() => page.getByRole('link').evaluateAll(lines)).toEqual([1, 1, 1]);
  }
  await page.getByRole('link', { name: '《用户协议》' }).press('Enter');
  await page.getByRole('dialog', { name: '协议详情' }).getByRole('button', { name: '返回' }).tap();
  await expect(consent).not.toBeChecked();
  await page.getByText('我已阅读并同意', { exact: true }).tap();
  await expect(consent).toBeChecked();
  await consent.tap();
  await expect(consent).not.toBeChecked();
  await consent.press('Enter');
  await page.getByRole('button', { name: '获取验证码' }).tap();
  await expect(page.getByText('短信验证码已发送至')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
});

test('the start-up picture stays until the page of the address has come', async ({ page, control }) => {
  await control.signIn();
  const showsPicture = async (route: Route) => {
    await expect(page.getByRole('button', { name: '跳过' })).toBeVisible();
    await route.continue();
  };
  await page.route(/ClothesHomeScene/, showsPicture, { times: 1 });
  await page.goto('/#screen=clothesHome');
  await expect(page.getByRole('tab', { name: '搭配' })).toBeVisible();
});

test('a start with the service down keeps the session; a revoked one leads to sign-in', async ({
  page,
  control,
}) => {
  await control.signIn();
  await page.goto('/');
  await expect(page).toHaveURL(/screen=ai/);

  await control.fault({ method: 'GET', path: '/users/me', status: 503 });
  const refused = page.waitForResponse((response) => response.status() === 503);
  await page.reload();
  await refused;
  await expect(page).toHaveURL(/screen=ai/);

  // The home's own requests would notice the revocation before the tap does.
  await expect(page.getByText('上海黄浦')).toBeVisible();
  await page.waitForLoadState('networkidle');
  await control.expire({ refresh: true });
  await page.getByRole('tab', { name: '我的' }).tap();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  expect(await page.evaluate(() => sessionStorage.getItem('com.vombrelle.app.tokens'))).toBeNull();
});

test('a forgotten password: the new one opens the account, the old one no longer does', async ({
  page,
  control,
}) => {
  const field = (placeholder: string) => page.getByPlaceholder(placeholder);
  const button = (name: string) => page.getByRole('button', { name });
  const confirmPhone = async () => {
    await type(field('请输入手机号'), control.phone);
    await button('获取验证码').tap();
    await expect(button('60s')).toBeDisabled();
    await type(field('请输入验证码'), await control.smsCode());
  };

  await page.addInitScript(() => localStorage.setItem('nabrosca.app.onboardingCompleted', '1'));
  await page.goto('/#screen=authRegister');
  await confirmPhone();
  await type(field('请输入密码'), 'first-password');
  await type(field('请重复密码'), 'first-password');
  await button('注册并登录').tap();
  await expect(page).toHaveURL(/onboardingWelcome/);

  await page.goto('/#screen=authLogin');
  await button('忘记密码？').tap();
  await confirmPhone();
  await type(field('请输入新密码'), 'second-password');
  await type(field('请再次确认密码'), 'second-password');
  await button('返回登录').tap();
  await expect(page.getByText('密码重置成功，请使用新密码登录')).toBeVisible();
  await button('知道了').tap();

  await type(field('请输入手机号'), control.phone);
  await type(field('请输入密码'), 'first-password');
  await button('密码登录').tap();
  await expect(page.getByText('手机号或密码错误')).toBeVisible();
  await type(field('请输入密码'), 'second-password');
  await field('请输入密码').press('Enter');
  await expect(page).toHaveURL(/onboardingWelcome/);
});
