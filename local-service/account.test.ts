import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Call, startTestService, type TestService } from './testing';

let service: TestService;
let visitor: Call;

beforeAll(async () => {
  service = await startTestService();
  visitor = service.callWith();
});
afterAll(() => service.close());

async function requestCode(phone: string, purpose: string, call = visitor): Promise<string> {
  expect(await call('POST', '/sms/verifications', { phone, purpose })).toMatchObject({ status: 200 });
  return (await service.control('GET', `/sms?phone=${phone}`)).code;
}

test('an SMS code signs a new number in, once', async () => {
  const phone = '13900000001';
  const signIn = { phone, loginType: 'sms', code: await requestCode(phone, 'login') };
  const { data } = await visitor('POST', '/sessions', signIn);
  expect(data).toMatchObject({ phone, phoneTail4: '0001', tokenType: 'Bearer', expiresIn: 7200 });

  const user = await service.callWith(data.accessToken)('GET', '/users/me');
  expect(user.data).toMatchObject({ userId: data.userId, gender: 0, height: null, hasPassword: false });
  expect(await visitor('POST', '/sessions', signIn)).toMatchObject({ status: 400 });
});

test('five wrong tries spoil a code', async () => {
  const phone = '13900000002';
  const code = await requestCode(phone, 'login');
  const wrong = { phone, loginType: 'sms', code: code === '000000' ? '111111' : '000000' };
  for (let i = 0; i < 5; i++) {
    expect(await visitor('POST', '/sessions', wrong)).toMatchObject({ status: 400, message: '验证码不正确' });
  }
  const late = await visitor('POST', '/sessions', { ...wrong, code });
  expect(late).toMatchObject({ status: 400, message: '验证码错误次数过多，请重新获取' });
});

test('without test controls, a second code has to wait', async () => {
  const printed: string[] = [];
  const real = await startTestService({ controls: false, print: (line) => printed.push(line) });
  const ask = () => real.callWith()('POST', '/sms/verifications', { phone: '13900000003', purpose: 'login' });
  expect(await ask()).toMatchObject({ status: 200 });
  expect(printed).toEqual([expect.stringMatching(/13900000003: \d{6}/)]);
  expect(await ask()).toMatchObject({ status: 429, message: '验证码已发送，请 30 秒后再获取' });
  expect((await fetch(`${real.url}/control/sms?phone=13900000003`)).status).toBe(404);
  await real.close();
});

test('refresh tokens are replaced once the new pair is in use', async () => {
  const { refreshToken, call } = await service.openAccount('13900000004');
  const renew = (token: string) => visitor('POST', '/tokens/refresh', { refreshToken: token });

  await renew(refreshToken);
  const renewed = await renew(refreshToken);
  expect(renewed.status).toBe(200);
  expect(await call('GET', '/users/me')).toMatchObject({ status: 401 });

  const renewedCall = service.callWith(renewed.data.accessToken);
  expect(await renewedCall('GET', '/users/me')).toMatchObject({ status: 200 });
  expect(await renew(refreshToken)).toMatchObject({ status: 401 });

  await service.control('POST', '/expire', { phone: '13900000004' });
  expect(await renewedCall('GET', '/users/me')).toMatchObject({
    status: 401,
    message: '登录状态已失效，请重新登录',
  });
  expect(await renew(renewed.data.refreshToken)).toMatchObject({ status: 200 });
  await service.control('POST', '/expire', { phone: '13900000004', refresh: true });
  expect(await renew(renewed.data.refreshToken)).toMatchObject({ status: 401 });
});

test('a user id has to be the caller’s own', async () => {
  const { userId } = await service.openAccount('13900000005');
  const { call } = await service.openAccount('13900000006');
  const cancel = { userId, confirmDelete: true };
  expect(await call('DELETE', '/users/cancel', cancel)).toMatchObject({ status: 403 });
});

test('a cancelled account is gone, and its number free', async () => {
  const phone = '13900000007';
  const { userId, call } = await service.openAccount(phone, 'demo');
  expect(await call('DELETE', '/users/cancel', { userId })).toMatchObject({ status: 400 });
  expect(await call('DELETE', '/users/cancel', { userId, confirmDelete: true })).toMatchObject({
    status: 200,
  });
  expect(await call('GET', '/users/me')).toMatchObject({ status: 401 });

  const registration = { phone, code: await requestCode(phone, 'register'), password: 'linen-shirt' };
  const { data } = await visitor('POST', '/users', registration);
  expect(data.userId).not.toBe(userId);
  expect(await visitor('POST', '/users', registration)).toMatchObject({ status: 409 });
});

test('a password is set after its SMS code was verified', async () => {
  const phone = '13900000008';
  const { call } = await service.openAccount(phone);
  const signIn = (password: string) =>
    visitor('POST', '/sessions', { phone, loginType: 'password', password });
  const set = () => call('PATCH', '/users/me/password', { password: 'first-one' });

  expect(await set()).toMatchObject({ status: 403 });
  const code = await requestCode(phone, 'reset_password');
  await visitor('POST', '/sms/verifications/verify', { phone, code, purpose: 'reset_password' });
  expect(await set()).toMatchObject({ status: 200 });
  expect(await signIn('first-one')).toMatchObject({ status: 200 });

  const reset = { phone, code: await requestCode(phone, 'reset_password'), newPassword: 'second-one' };
  expect(await visitor('POST', '/password-resets', reset)).toMatchObject({ status: 200 });
  expect(await signIn('first-one')).toMatchObject({ status: 400, message: '手机号或密码错误' });
  expect(await signIn('second-one')).toMatchObject({ status: 200 });
});

test('the phone changes only after codes for both numbers', async () => {
  const [from, to] = ['13900000009', '13900000010'];
  const { call } = await service.openAccount(from);
  const purpose = 'bind_phone';
  const verify = async (phone: string) => {
    const code = await requestCode(phone, purpose, call);
    return call('POST', '/sms/verifications/verify', { phone, code, purpose });
  };

  expect(await visitor('POST', '/sms/verifications', { phone: to, purpose })).toMatchObject({ status: 401 });
  expect(await verify(to)).toMatchObject({ status: 200 });
  expect(await call('PUT', '/users/me', { phone: to })).toMatchObject({ status: 403 });
  expect(await verify(from)).toMatchObject({ status: 200 });
  expect((await call('PUT', '/users/me', { phone: to })).data).toMatchObject({ phone: to });
  expect((await call('GET', '/users/me')).data).toMatchObject({ phone: to });
});

test('user and body profile merge what is sent', async () => {
  const { call } = await service.openAccount('13900000011', 'new');
  expect((await call('GET', '/users/me/dna-profile')).data).toBeNull();

  await call('PUT', '/users/me', { gender: 2, styles: ['极简'], height: 165 });
  const user = await call('PUT', '/users/me', { nickname: '小满' });
  expect(user.data).toMatchObject({
    nickname: '小满',
    gender: 2,
    genderDesc: '女',
    styles: ['极简'],
    height: 165,
  });

  await call('PUT', '/users/me/dna-profile', { height: 165, waist: 64, provinceName: '浙江省' });
  const { data } = await call('PUT', '/users/me/dna-profile', { weight: 52, provinceName: '' });
  expect(data).toMatchObject({ height: 165, weight: 52, waist: null, provinceName: '', agentLevel: 1 });

  const wrong = await call('PUT', '/users/me', { birthday: '2001-02-30' });
  expect(wrong).toMatchObject({ status: 400, message: '生日格式需为 yyyy-MM-dd' });
});
