import { expect, test } from './journey';

test('a new number: consent, code, signed in, and still so after a reload', async ({ page, control }) => {
  await page.goto('/');
  await page.getByRole('button', { name: '跳过' }).tap();
  await page.getByRole('button', { name: '我已阅读并同意' }).tap();

  await page.getByPlaceholder('请输入手机号').fill(`+86 ${control.phone}`);
  await page.getByRole('button', { name: '获取验证码' }).tap();
  await page.getByRole('button', { name: '同意并登录' }).tap();
  await expect(page.getByText('短信验证码已发送至')).toBeVisible();

  const code = await control.smsCode();
  const wrong = code === '111111' ? '222222' : '111111';
  const field = page.getByRole('textbox');
  await field.fill(wrong);
  await expect(page.getByText('验证码不正确')).toBeVisible();
  await expect(field).toHaveValue(wrong);

  await field.fill(code);
  await expect(page).toHaveURL(/onboardingWelcome/);
  await page.reload();
  await expect(page).toHaveURL(/onboardingWelcome/);
});

test('the back key leads from the code to the number', async ({ page, control }) => {
  await page.goto('/#screen=authQuickLogin');
  await page.getByRole('button', { name: '跳过' }).tap();
  await page.getByRole('button', { name: '我已阅读并同意' }).tap();
  await page.getByPlaceholder('请输入手机号').fill(control.phone);
  await page.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await page.getByRole('button', { name: '获取验证码' }).tap();
  await expect(page.getByText('短信验证码已发送至')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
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

  await control.expire({ refresh: true });
  await page.getByRole('tab', { name: '我的' }).tap();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  expect(await page.evaluate(() => sessionStorage.getItem('com.vombrelle.app.tokens'))).toBeNull();
});
