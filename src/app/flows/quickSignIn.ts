/*
 * Runs the sign-in by phone number and code in two steps: a code is requested for the number, then
 * the typed code is submitted. The first request carries the change to the code input, and
 * returnToPhoneEntry undoes it. Each step checks the phone number again before it sends anything.
 */
import { AUTH_LOGIN_TYPE, login, SMS_PURPOSE } from '../../services/api/account';
import { isPhone, normalizeCodeDigits, normalizePhoneDigits } from '../../services/phoneNumber';
import type { App } from '../coordinator/app';
import { resolveErrorText } from '../coordinator/errorText';
import { askForAgreement } from './agreement';
import { completeSignIn } from './completeSignIn';
import { RESEND_SECONDS, requestSmsCode } from './smsCode';

export function editPhone({ cells }: App, text: string) {
  cells.set({ phoneValue: normalizePhoneDigits(text), phoneErrorText: null });
}

export function editQuickCode({ cells }: App, text: string) {
  cells.set({ quickLoginCode: normalizeCodeDigits(text), quickLoginCodeErrorText: null });
}

/** The number to sign in with, or nothing once the person was told that it is none. */
export function checkedPhone({ cells, toast }: App): string | null {
  // Normalized before the check, so the caller gets exactly the digits that passed. Null means
  // that the toast was already shown and the caller just has to stop.
  const phone = normalizePhoneDigits(cells.get().phoneValue);
  if (isPhone(phone)) return phone;
  toast('请输入正确的 11 位手机号');
  return null;
}

/** The first code of a sign-in, which needs the agreement. */
export async function requestQuickCode(app: App) {
  const { cells } = app;
  cells.set({ quickLoginCodeErrorText: null });
  const phone = checkedPhone(app);
  if (!phone) return;
  // Kept as a function so that it can run at once or be handed to askForAgreement. The number is
  // fixed at this point, and a later edit of the cell doesn't change where the code goes.
  const send = () => sendCode(app, phone, { quickLoginCode: '', showCodeInput: true });
  if (cells.get().agreementChecked) await send();
  else askForAgreement(app, send);
}

export async function resendQuickCode(app: App) {
  app.cells.set({ quickLoginCodeErrorText: null });
  const phone = checkedPhone(app);
  // Without further cells, the code typed so far and the visible input stay as they are. The
  // agreement isn't asked for again.
  if (phone) await sendCode(app, phone);
}

const sendCode = (app: App, phone: string, also: { quickLoginCode?: string; showCodeInput?: boolean } = {}) =>
  requestSmsCode(app, {
    phone,
    purpose: SMS_PURPOSE.login,
    // Turns the sending state into an update of this flow's own cell, so requestSmsCode needn't
    // know which form it serves.
    sending: (quickLoginCodeSending) => ({ quickLoginCodeSending }),
    sent: { quickLoginCountdown: RESEND_SECONDS, ...also },
  });

export async function submitQuickCode(app: App) {
  const { cells, toast } = app;
  cells.set({ quickLoginCodeErrorText: null });
  const phone = checkedPhone(app);
  if (!phone) return;
  const code = cells.get().quickLoginCode;
  // Five digits, for example, end here with a fault at the field, before a run is started or a
  // request sent.
  if (code.length !== 6) {
    cells.set({ quickLoginCodeErrorText: '请输入 6 位验证码' });
    return;
  }
  await app.submit('quick sign-in', async (alive) => {
    cells.set({ quickLoginSubmitting: true });
    try {
      const result = await login({ phone, loginType: AUTH_LOGIN_TYPE.code, code });
      if (alive()) await completeSignIn(app, result);
    } catch (error) {
      if (alive()) toast(resolveErrorText(error, '验证码登录失败，请稍后重试'), 'error');
    } finally {
      // A run that is no longer alive leaves the flag alone, since a later one may have set it.
      if (alive()) cells.set({ quickLoginSubmitting: false });
    }
  });
}

/** Back from the code to the number. */
export function returnToPhoneEntry({ cells }: App) {
  // Everything that belongs to the code is cleared, with the countdown back at 0, while phoneValue
  // stays for correction.
  cells.set({
    quickLoginCode: '',
    quickLoginCodeErrorText: null,
    quickLoginCountdown: 0,
    showCodeInput: false,
  });
}
