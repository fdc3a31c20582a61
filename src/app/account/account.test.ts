/*
 * Runs the account steps against a local test service, with a signed-in app and the page guard but
 * without drawing a screen. Tests call the steps as the screens would, read the SMS codes through
 * the service's control requests, and judge by the cells and by the requests that the service
 * counted. The service and the alert spy are shared by the whole file, while open() signs in an
 * app for each test and ends its guard afterwards.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { alerts } from '../../platform/alerts/alerts';
import {
  AUTH_LOGIN_TYPE,
  login,
  SMS_PURPOSE,
  sendSmsVerification,
  setPassword,
  verifySmsCode,
} from '../../services/api/account';
import { connectTestService } from '../../services/localService.testing';
import { clearSession, isSignedIn } from '../../services/session';
import { signedInApp } from '../app.testing';
import type { RouteId } from '../navigation/routeIds';
import { resetToScreen } from '../session/signOut';
import * as password from './accountPassword';
import { reloadForAccountSecurity } from './accountSecurity';
import { openTeenModeGuard } from './openTeenModeGuard';
import { startGuardingAccountPages } from './pageGuard';
import * as change from './phoneChange';
import { enterTeenModePassword, startTeenModePassword } from './teenMode';

const VERIFY = '/sms/verifications/verify';

const service = await connectTestService();
const show = vi.spyOn(alerts, 'show').mockImplementation(() => {});

/**
 * Asks the service which code it sent to the number, so that tests can enter the right one.
 */
const codeOf = async (phone: string): Promise<string> =>
  (await service.control('GET', `/sms?phone=${phone}`)).code;

/**
 * A well-formed code that is surely wrong: 000000 gives 111111, and anything else gives 000000.
 */
const otherThan = (code: string) => (code === '000000' ? '111111' : '000000');

/**
 * Loads the user and starts the guard before going to the screen, since the guard must see that
 * navigation too. After navigating, go() waits for one microtask, which lets reactions already
 * queued run before the test looks at the state.
 */
async function open(screen: RouteId) {
  const { app, phone } = await signedInApp(service, 'empty');
  const reload = () => reloadForAccountSecurity(app, new AbortController().signal);
  const go = async (to: RouteId) => {
    app.navigate(to);
    await Promise.resolve();
  };
  await reload();
  onTestFinished(startGuardingAccountPages(app));
  await go(screen);
  return {
    app,
    phone,
    newPhone: phone.replace(/^137/, '158'),
    state: app.cells.get,
    go,
    reload,
    fault: (fault: object) => service.control('POST', '/faults', { phone, ...fault }),
    // Counts by method and exact path together, as in "PUT /users/me", so a call to
    // /users/me/password isn't taken for one to /users/me.
    async calls(wanted: string) {
      const calls: { method: string; path: string }[] = await service.control(
        'GET',
        `/requests?phone=${phone}`,
      );
      return calls.filter(({ method, path }) => `${method} ${path}` === wanted).length;
    },
  };
}

/**
 * Takes the real way through the first half of the change, because the guard turns away from the
 * new number's pages whoever hasn't verified the old one.
 */
async function pastOldPhone() {
  const page = await open('accountPhoneVerify');
  await change.sendOldPhoneCode(page.app);
  await change.enterOldPhoneCode(page.app, await codeOf(page.phone));
  expect(page.state().currentScreen).toBe('accountNewPhone');
  return page;
}

// A 503 leaves the cached user in place, and only an expired session sets currentUser to null. The
// page then tells the two apart by their texts.
it('a failed reload keeps the known user, and the end of the session does not', async () => {
  const { state, phone, fault, reload } = await open('accountSecurity');
  await fault({ method: 'GET', path: '/users/me', status: 503 });
  await reload();
  expect(state()).toMatchObject({
    currentUser: { phone },
    accountSecurityErrorText: '账号安全信息加载失败，请稍后重试',
  });
  await clearSession();
  await reload();
  expect(state()).toMatchObject({
    currentUser: null,
    accountSecurityErrorText: '登录状态已失效，请重新登录',
  });
});

describe('the phone change', () => {
  it('refuses a taken number, keeps what was typed, and writes a free one once', async () => {
    const { app, state, newPhone, go, calls } = await pastOldPhone();
    // The prefixes keep three numbers apart: 137 is the account's own, 158 the free one and 159
    // the one that another account holds.
    const taken = newPhone.replace(/^158/, '159');
    await service.openAccount(taken, 'empty');
    change.editNewPhone(app, taken);
    await change.sendNewPhoneCode(app);
    const code = await codeOf(taken);
    await change.enterNewPhoneCode(app, code);
    expect(state()).toMatchObject({ toastMessage: '该手机号已绑定其他账号', phoneChangeNewCode: code });

    // Going back a page empties the code but not the number, which can then be corrected instead
    // of typed again.
    await go('accountNewPhone');
    expect(state()).toMatchObject({ phoneChangeNewPhone: taken, phoneChangeNewCode: '' });
    change.editNewPhone(app, `+86 ${newPhone}`);
    // The edit below comes while the code is being sent and must be ignored, or the next page
    // would name a number that the code never went to.
    const sending = change.sendNewPhoneCode(app);
    change.editNewPhone(app, taken);
    await sending;
    const right = await codeOf(newPhone);
    // The seventh digit is cut off, so the second entry equals the code already in its cell and
    // starts no check.
    await Promise.all([change.enterNewPhoneCode(app, right), change.enterNewPhoneCode(app, `${right}7`)]);
    expect(state()).toMatchObject({
      currentScreen: 'accountSecurity',
      currentUser: { phone: newPhone },
      toastMessage: '手机号更换成功',
      phoneChangeOldVerified: false,
    });
    // Three checks: the old code, the taken number's and the free number's. Two writes: the one
    // refused for the taken number and the one that succeeded.
    expect([await calls(`POST ${VERIFY}`), await calls('PUT /users/me')]).toEqual([3, 2]);
  });

  it.each(['accountNewPhone', 'accountNewPhoneCode'] as const)(
    'opens %s only behind the old code',
    async (screen) => {
      // Passing through the profile takes the verification back, so the new number's pages lead to
      // the old number again.
      const { state, go } = await pastOldPhone();
      await go('profile');
      await go(screen);
      expect(state().currentScreen).toBe('accountPhoneVerify');
    },
  );

  // The code itself is right and is checked once, but commitPhoneChange stops before writing
  // because phoneChangeOldVerified is still false.
  it("writes no number on the new one's code alone", async () => {
    const { app, newPhone, calls } = await open('accountPhoneVerify');
    change.editNewPhone(app, newPhone);
    await change.sendNewPhoneCode(app);
    await change.enterNewPhoneCode(app, await codeOf(newPhone));
    expect([await calls(`POST ${VERIFY}`), await calls('PUT /users/me')]).toEqual([1, 0]);
  });

  it('sends nothing to a short number, or to the bound one however it is stored', async () => {
    const { app, state, phone, calls } = await pastOldPhone();
    // Stored with its country code, the bound number must still equal the one typed without it, so
    // both are compared as normalized digits.
    app.cells.set({ currentUser: { userId: 1, phone: `86${phone}` } });
    for (const [typed, fault] of [
      [phone.slice(0, 10), '请输入正确的手机号'],
      [phone, '新手机号不能与当前手机号相同'],
    ] as const) {
      change.editNewPhone(app, typed);
      await change.sendNewPhoneCode(app);
      expect(state().phoneChangeNewPhoneErrorText).toBe(fault);
    }
    // The single request is the one for the old number's code, made in pastOldPhone.
    expect(await calls('POST /sms/verifications')).toBe(1);
  });

  // Only an answer that judged the code may call it wrong. Trouble in the service or the network
  // says nothing about the code and is told in its own words.
  it.each([
    [{ status: 400, message: '验证码已失效' }, /^验证码不正确$/],
    [{ status: 503, message: '服务维护中' }, /^服务维护中$/],
    [{ cut: true }, /网络/],
  ])('calls a code wrong only when the service does: %o', async (answer, told) => {
    const { app, state, fault } = await open('accountPhoneCode');
    await fault({ method: 'POST', path: VERIFY, ...answer });
    await change.enterOldPhoneCode(app, '123 4a56');
    expect(state().toastMessage).toMatch(told);
    expect(state()).toMatchObject({ phoneChangeOldCode: '123456', phoneChangeChecking: false });
  });

  // Both ways stop the running check: leaving the page through the guard, and typing another code
  // through takeCode. The service still answers that the code is right, but that answer no longer
  // counts.
  it.each(['page', 'code'])('a late verdict moves nobody once the %s has changed', async (changed) => {
    const { app, state, phone, go } = await open('accountPhoneVerify');
    await change.sendOldPhoneCode(app);
    const checking = change.enterOldPhoneCode(app, await codeOf(phone));
    await (changed === 'page' ? go('profile') : change.enterOldPhoneCode(app, '12'));
    await checking;
    expect(state()).toMatchObject({
      currentScreen: changed === 'page' ? 'profile' : 'accountPhoneCode',
      phoneChangeOldVerified: false,
      phoneChangeChecking: false,
    });
  });

  // The sending ends after the person has left, and leadOn goes on only from the page where it
  // began.
  it('a code that was sent late moves nobody', async () => {
    const { app, state, go } = await open('accountPhoneVerify');
    await Promise.all([change.sendOldPhoneCode(app), go('profile')]);
    expect(state().currentScreen).toBe('profile');
  });
});

describe('setting a password', () => {
  it('needs the code, and ends the session when the person has read of it', async () => {
    const { app, state, phone, calls } = await open('accountPassword');
    await password.sendPasswordCode(app);
    const code = await codeOf(phone);
    password.editNewPassword(app, 'second-one');
    password.editConfirmPassword(app, 'second-one');
    password.editPasswordCode(app, otherThan(code));
    await password.submitSetPassword(app);
    expect(show).toHaveBeenLastCalledWith({ title: '设置失败', message: '验证码不正确' });
    expect(state().accountNewPassword).toBe('second-one');

    // A refused code leaves the passwords in the form, so only the code is entered anew. The two
    // submits at once must write a single password.
    password.editPasswordCode(app, code);
    await Promise.all([password.submitSetPassword(app), password.submitSetPassword(app)]);
    expect(await calls('PATCH /users/me/password')).toBe(1);
    // The form is emptied as soon as the password is set, while the session lasts until the
    // alert's button is pressed.
    expect(JSON.stringify(state())).not.toContain('second-one');
    expect(isSignedIn()).toBe(true);

    // The alert is only a spy here, so the test presses its button by hand.
    show.mock.lastCall?.[0].buttons?.[0]?.onPress?.();
    expect(state()).toMatchObject({ currentScreen: 'authStartup', currentUser: null });
    expect(isSignedIn()).toBe(false);
    await login({ phone, loginType: AUTH_LOGIN_TYPE.password, password: 'second-one' });
  });

  it('replaces the former one', async () => {
    const { app, phone } = await open('accountPassword');
    const signIn = (secret: string) =>
      login({ phone, loginType: AUTH_LOGIN_TYPE.password, password: secret });
    const purpose = SMS_PURPOSE.resetPassword;
    // Sets a first password straight through the API, past the form, so that there is a former one
    // to replace.
    await sendSmsVerification({ phone, purpose });
    await verifySmsCode({ phone, purpose, code: await codeOf(phone) });
    await setPassword('first-one');
    await signIn('first-one');

    await password.sendPasswordCode(app);
    password.editPasswordCode(app, await codeOf(phone));
    password.editNewPassword(app, 'second-one');
    password.editConfirmPassword(app, 'second-one');
    await password.submitSetPassword(app);
    await expect(signIn('first-one')).rejects.toThrow('手机号或密码错误');
    await signIn('second-one');
  });

  // Each field has its own fault: a code of three digits, a password of five characters, and a
  // confirmation still empty. None may hide another, and nothing is sent.
  it('shows all that is wrong at once, and forgets it with the page', async () => {
    const { app, state, go, calls } = await open('accountPassword');
    password.editPasswordCode(app, '123');
    password.editNewPassword(app, 'short');
    password.toggleSecure(app, 'accountPasswordSecure');
    await password.submitSetPassword(app);
    expect(state()).toMatchObject({
      accountPasswordCodeErrorText: '请输入 6 位验证码',
      accountPasswordErrorText: '密码长度至少 6 位',
      accountConfirmPasswordErrorText: '两次输入的密码不一致',
    });
    expect(await calls(`POST ${VERIFY}`)).toBe(0);
    await go('profile');
    expect(state()).toMatchObject({
      accountPasswordCode: '',
      accountNewPassword: '',
      accountPasswordSecure: true,
    });
  });
});

// Leaving the page after one entry drops the draft 1234. Entered twice, 2580 switches teen mode
// on, and it is still on after the sign-out. Entering it once more switches teen mode off and
// forgets it.
it('teen mode and its password outlive the session, a half-set password not even the page', async () => {
  const { app, state, go } = await open('teenModeGuard');
  startTeenModePassword(app);
  enterTeenModePassword(app, '1234');
  await go('profileSettings');
  expect(state().teenModePasswordDraft).toBe('');

  await go('teenModeGuard');
  startTeenModePassword(app);
  enterTeenModePassword(app, '2580');
  enterTeenModePassword(app, '2580');
  await resetToScreen(app);
  openTeenModeGuard(app);
  expect(state().teenModeStep).toBe('enabled');
  startTeenModePassword(app);
  enterTeenModePassword(app, '2580');
  expect(state()).toMatchObject({ teenModeEnabled: false, teenModePassword: '', teenModeStep: 'intro' });
});

// The first answer has already led to the page of the code, so the countdown running there holds
// the second tap back.
it('sends no second code for a tap that comes just after the answer to the first', async () => {
  const old = await open('accountPhoneVerify');
  await change.sendOldPhoneCode(old.app);
  await change.sendOldPhoneCode(old.app);
  expect(await old.calls('POST /sms/verifications')).toBe(1);

  const { app, newPhone } = await pastOldPhone();
  change.editNewPhone(app, newPhone);
  await change.sendNewPhoneCode(app);
  // Any value that a fresh sending would overwrite with RESEND_SECONDS will do: still finding 59
  // shows that none took place.
  app.cells.set({ phoneChangeNewCountdown: 59 });
  await change.sendNewPhoneCode(app);
  expect(app.cells.get().phoneChangeNewCountdown).toBe(59);
});
