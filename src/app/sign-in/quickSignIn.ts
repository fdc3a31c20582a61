/*
 * Carries the quick sign-in from number to code to session, and offers the way over to the
 * password page. The first request for a code has to pass the agreement, while a resend does not
 * ask for it. Both end in sendCode, and submitQuickCode then checks the number and the code again
 * before it calls signIn. Each step reads the number from the cells through checkedPhone, which
 * tells the person itself when it is wrong, so callers just return.
 */
import { AUTH_LOGIN_TYPE, SMS_PURPOSE } from '../../services/api/account';
import { isPhone, normalizeCodeDigits, normalizePhoneDigits } from '../../services/phoneNumber';
import type { App } from '../coordinator/app';
import { askForAgreement } from './agreement';
import { leaveQuickSignIn } from './back';
import { signIn } from './completeSignIn';
import { codeFault } from './signInRules';
import { RESEND_SECONDS, requestSmsCode } from './smsCode';

export function editPhone({ cells }: App, text: string) {
  cells.set({ phoneValue: normalizePhoneDigits(text), phoneErrorText: null });
}

export function editQuickCode({ cells }: App, text: string) {
  cells.set({ quickLoginCode: normalizeCodeDigits(text), quickLoginCodeErrorText: null });
}

export function openPasswordSignIn(app: App) {
  leaveQuickSignIn(app);
  // The cell may still say 'code' from an earlier visit, so the mode is set before the page opens.
  app.cells.set({ passwordLoginMode: 'password' });
  app.navigate('authLogin');
}

export const signInSocially = ({ showToast }: App) => showToast('第三方账号登录待接入');

/** The number to sign in with, or nothing once the person was told that it is none. */
export function checkedPhone({ cells, showToast }: App): string | null {
  const { phoneValue } = cells.get();
  if (isPhone(phoneValue)) return phoneValue;
  showToast('请输入正确的 11 位手机号');
  return null;
}

/** The first code of a sign-in, which needs the agreement. */
export async function requestQuickCode(app: App) {
  const { cells } = app;
  cells.set({ quickLoginCodeErrorText: null });
  const phone = checkedPhone(app);
  if (!phone) return;
  // The number is fixed here, so an edit made while the agreement is asked for does not change
  // where the code goes. The old code is emptied and the input shown only once the new code was
  // sent.
  const send = () => sendCode(app, phone, { quickLoginCode: '', showCodeInput: true });
  if (cells.get().agreementChecked) await send();
  else askForAgreement(app, send);
}

/**
 * Passes no further changes, so the typed code stays and only the countdown starts again at 60.
 */
export async function resendQuickCode(app: App) {
  app.cells.set({ quickLoginCodeErrorText: null });
  const phone = checkedPhone(app);
  if (phone) await sendCode(app, phone);
}

const sendCode = (app: App, phone: string, also: { quickLoginCode?: string; showCodeInput?: boolean } = {}) =>
  requestSmsCode(app, {
    phone,
    purpose: SMS_PURPOSE.login,
    sending: (quickLoginCodeSending) => ({ quickLoginCodeSending }),
    sent: { quickLoginCountdown: RESEND_SECONDS, ...also },
  });

export async function submitQuickCode(app: App) {
  const { cells } = app;
  cells.set({ quickLoginCodeErrorText: null });
  const phone = checkedPhone(app);
  if (!phone) return;
  const { quickLoginCode: code } = cells.get();
  // Read after the number passed, so a wrong number gives only the toast and no text below the
  // code.
  const quickLoginCodeErrorText = codeFault(code);
  if (quickLoginCodeErrorText) {
    cells.set({ quickLoginCodeErrorText });
    return;
  }
  const body = { phone, loginType: AUTH_LOGIN_TYPE.code, code };
  await signIn(app, 'quickLoginSubmitting', body, '验证码登录失败，请稍后重试');
}
