/*
 * Runs the account forms against a local test service, from the typed field to the screen that
 * follows. Alerts are replaced by a spy, so the tests read the outcome from the title of the last
 * dialog and from the cells.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { alerts } from '../../platform/alerts/alerts';
import { AUTH_LOGIN_TYPE, login } from '../../services/api/account';
import { connectTestService } from '../../services/localService.testing';
import { type App, createApp } from '../coordinator/app';
import {
  editField,
  sendFormCode,
  submitBindPhone,
  submitRegistration,
  submitResetPassword,
} from './accountForms';

/**
 * Nothing here resets the service between tests, so each test that opens an account needs a number
 * of its own.
 */
const service = await connectTestService();
const show = vi.spyOn(alerts, 'show').mockImplementation(() => {});
beforeEach(() => show.mockClear());

const titleShown = () => show.mock.lastCall?.[0].title;

/**
 * Goes the way of a person: number, code, then the password twice. The code can be looked up only
 * after sendFormCode has ended, and the prefix and the space in the number show that editField
 * strips them.
 */
async function fillIn(app: App, name: 'registerForm' | 'resetForm', phone: string, password: string) {
  editField(app, name, 'phone', `+86 ${phone}`);
  await sendFormCode(app, name);
  const { code } = await service.control('GET', `/sms?phone=${phone}`);
  editField(app, name, 'code', code);
  editField(app, name, 'password', password);
  editField(app, name, 'confirmPassword', password);
}

const signInWith = (phone: string, password: string) =>
  login({ phone, loginType: AUTH_LOGIN_TYPE.password, password });

it('registers, then resets the password, after which the old one no longer works', async () => {
  const phone = '13600000001';
  const app = createApp();
  app.navigate('authRegister');
  await fillIn(app, 'registerForm', phone, 'first-one');
  // The countdown runs from the moment the code was sent, before the form is submitted.
  expect(app.cells.get().registerCountdown).toBe(60);
  await submitRegistration(app);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'onboardingWelcome',
    registerForm: { password: '' },
  });

  app.navigate('authResetPassword');
  await fillIn(app, 'resetForm', phone, 'second-one');
  await submitResetPassword(app);
  expect(titleShown()).toBe('成功');
  expect(app.cells.get()).toMatchObject({ currentScreen: 'authLogin', resetForm: { password: '' } });
  await expect(signInWith(phone, 'first-one')).rejects.toThrow();
  await expect(signInWith(phone, 'second-one')).resolves.toMatchObject({ phone });
});

it('a refusal keeps what was typed, and an answer that comes late moves nobody', async () => {
  const phone = '13600000002';
  // The number already has an account, so the registration below is refused.
  await service.openAccount(phone);
  const app = createApp();
  app.navigate('authRegister');
  await fillIn(app, 'registerForm', phone, 'password');
  await submitRegistration(app);
  expect(titleShown()).toBe('注册失败');
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'authRegister',
    registerForm: { phone, password: 'password', submitting: false },
  });

  app.navigate('authResetPassword');
  await fillIn(app, 'resetForm', phone, 'password');
  // Not awaited yet, so that the page is left while the request is still out. The reset itself
  // goes through, but it must not pull the person over to the sign-in page.
  const reset = submitResetPassword(app);
  app.navigate('ai');
  await reset;
  expect(app.cells.get().currentScreen).toBe('ai');
});

it('tells every fault of a form at once, and that a binding lacks its token', async () => {
  const app = createApp();
  // Five characters are one short of the minimum of 6. The other fields are empty, so the repeated
  // password differs as well.
  editField(app, 'resetForm', 'password', '12345');
  await submitResetPassword(app);
  expect(app.cells.get().resetForm.errors).toEqual({
    phone: '请输入正确的手机号',
    code: '请输入 6 位验证码',
    password: '密码长度至少 6 位',
    confirmPassword: '两次输入的密码不一致',
  });
  // Here the form is empty and the token is missing too; the dialog about the token comes
  // regardless of the field errors.
  await submitBindPhone(app);
  expect(titleShown()).toBe('绑定失败');
});
