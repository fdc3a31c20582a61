/*
 * Runs the sign-in form that takes a phone number with either a password or a code. Editing writes
 * a field into its cell and clears that field's fault. The two sign-in flows check the fields,
 * show the faults and otherwise hand a function that builds the request body to signIn, which
 * sends it and completes the sign-in. The phone number is the same cell that quick sign-in uses.
 */
import { AUTH_LOGIN_TYPE, type LoginBody, login, SMS_PURPOSE } from '../../services/api/account';
import { normalizeCodeDigits, normalizePhoneDigits } from '../../services/phoneNumber';
import type { App } from '../coordinator/app';
import { resolveErrorText } from '../coordinator/errorText';
import { codeFault, passwordFault, phoneFault } from '../model/signInRules';
import { completeSignIn } from './completeSignIn';
import { checkedPhone } from './quickSignIn';
import { RESEND_SECONDS, requestSmsCode } from './smsCode';

/**
 * Spread first into an update, so that faults from an earlier attempt or the other mode vanish
 * unless the same update sets them anew.
 */
const noErrors = {
  phoneErrorText: null,
  passwordLoginPasswordErrorText: null,
  passwordLoginCodeErrorText: null,
};

export function editPassword({ cells }: App, passwordLoginPassword: string) {
  cells.set({ passwordLoginPassword, passwordLoginPasswordErrorText: null });
}

export function editSignInCode({ cells }: App, text: string) {
  cells.set({ passwordLoginCode: normalizeCodeDigits(text), passwordLoginCodeErrorText: null });
}

export function togglePasswordSecure({ cells }: App) {
  cells.set(({ passwordLoginSecure }) => ({ passwordLoginSecure: !passwordLoginSecure }));
}

export function switchSignInMode({ cells }: App, passwordLoginMode: 'password' | 'code') {
  // Only the faults go; what was typed in either mode stays.
  cells.set({ ...noErrors, passwordLoginMode });
}

export async function sendSignInCode(app: App) {
  app.cells.set(noErrors);
  const phone = checkedPhone(app);
  if (!phone) return;
  await requestSmsCode(app, {
    phone,
    purpose: SMS_PURPOSE.login,
    // This form has its own sending flag and countdown, apart from those of quick sign-in,
    // although both ask for the same kind of code.
    sending: (passwordLoginCodeSending) => ({ passwordLoginCodeSending }),
    sent: { passwordLoginCountdown: RESEND_SECONDS },
  });
}

export async function signInWithLoginCode(app: App) {
  const { phoneValue, passwordLoginCode: code } = app.cells.get();
  const phoneErrorText = phoneFault(phoneValue) ?? null;
  // The code is checked only once the phone number passes, so one fault shows at a time.
  // signInWithPassword checks both fields and can show two.
  const passwordLoginCodeErrorText = phoneErrorText ? null : (codeFault(code) ?? null);
  app.cells.set({ ...noErrors, phoneErrorText, passwordLoginCodeErrorText });
  if (phoneErrorText || passwordLoginCodeErrorText) return;
  const body = (phone: string) => ({ phone, loginType: AUTH_LOGIN_TYPE.code, code });
  await signIn(app, body, '验证码登录失败，请稍后重试');
}

export async function signInWithPassword(app: App) {
  const { phoneValue, passwordLoginPassword: password } = app.cells.get();
  const phoneErrorText = phoneFault(phoneValue) ?? null;
  const passwordLoginPasswordErrorText = passwordFault(password) ?? null;
  app.cells.set({ ...noErrors, phoneErrorText, passwordLoginPasswordErrorText });
  if (phoneErrorText || passwordLoginPasswordErrorText) return;
  const body = (phone: string) => ({ phone, loginType: AUTH_LOGIN_TYPE.password, password });
  await signIn(app, body, '登录失败，请稍后重试');
}

/**
 * Shared by both modes, which differ only in the body and in the fallback text for an error. The
 * body comes as a function because the phone number is read and normalized here, just before the
 * request.
 */
const signIn = (app: App, body: (phone: string) => LoginBody, fallback: string) =>
  app.submit('password sign-in', async (alive) => {
    const { cells, toast } = app;
    cells.set({ loginLoading: true });
    try {
      const result = await login(body(normalizePhoneDigits(cells.get().phoneValue)));
      // After the wait the run may no longer be alive. Then a late answer neither completes the
      // sign-in nor shows a toast, and the loading flag is left as it is.
      if (alive()) await completeSignIn(app, result);
    } catch (error) {
      if (alive()) toast(resolveErrorText(error, fallback), 'error');
    } finally {
      if (alive()) cells.set({ loginLoading: false });
    }
  });
