/*
 * Runs the password page, where a person signs in with either a password or an SMS code. Edits go
 * straight into the shared cells and clear the error of the edited field. Each submit reads the
 * cells back, writes the outcome of its checks, and calls signIn only when no fault was found. The
 * number lives in the same phoneValue cell that the quick sign-in uses.
 */
import { AUTH_LOGIN_TYPE, SMS_PURPOSE } from '../../services/api/account';
import { normalizeCodeDigits } from '../../services/phoneNumber';
import type { App } from '../coordinator/app';
import { signIn } from './completeSignIn';
import { checkedPhone } from './quickSignIn';
import { codeFault, passwordFault, phoneFault } from './signInRules';
import { RESEND_SECONDS, requestSmsCode } from './smsCode';

/**
 * Spread before new faults, because later keys win: old messages go and only the fresh ones
 * remain.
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

/**
 * Clears the messages of both modes but keeps the number, password and code as typed.
 */
export function switchSignInMode({ cells }: App, passwordLoginMode: 'password' | 'code') {
  cells.set({ ...noErrors, passwordLoginMode });
}

/**
 * A wrong number is answered by the toast of checkedPhone here, not by text below the field.
 */
export async function sendSignInCode(app: App) {
  app.cells.set(noErrors);
  const phone = checkedPhone(app);
  if (!phone) return;
  await requestSmsCode(app, {
    phone,
    purpose: SMS_PURPOSE.login,
    sending: (passwordLoginCodeSending) => ({ passwordLoginCodeSending }),
    sent: { passwordLoginCountdown: RESEND_SECONDS },
  });
}

export async function signInWithLoginCode(app: App) {
  const { phoneValue: phone, passwordLoginCode: code } = app.cells.get();
  const phoneErrorText = phoneFault(phone);
  // The code is judged only once the number is right, so a wrong number with a 3-digit code shows
  // one error, not two.
  const passwordLoginCodeErrorText = phoneErrorText ? null : codeFault(code);
  app.cells.set({ ...noErrors, phoneErrorText, passwordLoginCodeErrorText });
  if (phoneErrorText || passwordLoginCodeErrorText) return;
  const body = { phone, loginType: AUTH_LOGIN_TYPE.code, code };
  await signIn(app, 'loginLoading', body, '验证码登录失败，请稍后重试');
}

export async function signInWithPassword(app: App) {
  const { phoneValue: phone, passwordLoginPassword: password } = app.cells.get();
  const phoneErrorText = phoneFault(phone);
  // Judged whatever the number is: a wrong number with a 5-character password shows both errors at
  // once.
  const passwordLoginPasswordErrorText = passwordFault(password);
  app.cells.set({ ...noErrors, phoneErrorText, passwordLoginPasswordErrorText });
  if (phoneErrorText || passwordLoginPasswordErrorText) return;
  const body = { phone, loginType: AUTH_LOGIN_TYPE.password, password };
  await signIn(app, 'loginLoading', body, '登录失败，请稍后重试');
}
