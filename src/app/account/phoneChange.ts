import { SMS_PURPOSE, verifySmsCode } from '../../services/api/account';
import { resolveErrorText } from '../../services/errorText';
import { isAuthExpiredError, isPassingTrouble } from '../../services/http/errors';
import { normalizeCodeDigits, normalizePhoneDigits } from '../../services/phoneNumber';
import { saveCurrentUser } from '../../services/session';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';
import type { RouteId } from '../navigation/routeIds';
import { codeFault, phoneFault } from '../sign-in/signInRules';
import { RESEND_SECONDS, requestSmsCode } from '../sign-in/smsCode';
import { boundPhone, requireBoundPhone } from './boundPhone';
import { noNewPhone, noOldCode, PHONE_CODE_CHECK } from './state';

const purpose = SMS_PURPOSE.bindPhone;

export function openOldPhoneVerify({ cells, navigate }: App) {
  cells.set(noOldCode);
  navigate('accountPhoneVerify');
}

export function returnToAccountPhone({ cells, navigate }: App) {
  cells.set(noOldCode);
  navigate('accountPhone');
}

export function returnToOldPhoneCode({ cells, navigate }: App) {
  cells.set(noNewPhone);
  navigate('accountPhoneCode');
}

/** Also sends it again, from the page of the code. */
export async function sendOldPhoneCode(app: App) {
  if (waitsOn(app, 'accountPhoneCode', 'phoneChangeOldCountdown')) return;
  const phone = requireBoundPhone(app);
  if (!phone) return;
  await requestSmsCode(app, {
    phone,
    purpose,
    sending: (phoneChangeOldCodeSending) => ({ phoneChangeOldCodeSending }),
    sent: { phoneChangeOldCountdown: RESEND_SECONDS },
    onSent: () => leadOn(app, 'accountPhoneVerify', 'accountPhoneCode'),
  });
}

export async function enterOldPhoneCode(app: App, text: string) {
  const code = takeCode(app, 'phoneChangeOldCode', text);
  const phone = code && requireBoundPhone(app);
  if (!phone || !(await checkCode(app, phone, code))) return;
  app.cells.set({ ...noNewPhone, phoneChangeOldVerified: true });
  app.navigate('accountNewPhone');
}

export function editNewPhone({ cells }: App, text: string) {
  // The next page names the number that the code went to.
  if (cells.get().phoneChangeNewCodeSending) return;
  cells.set({ phoneChangeNewPhone: normalizePhoneDigits(text), phoneChangeNewPhoneErrorText: null });
}

/** Also sends it again, from the page of the code. */
export async function sendNewPhoneCode(app: App) {
  if (waitsOn(app, 'accountNewPhoneCode', 'phoneChangeNewCountdown')) return;
  const state = app.cells.get();
  const phone = state.phoneChangeNewPhone;
  const fault = phoneFault(phone) ?? (phone === boundPhone(state) ? '新手机号不能与当前手机号相同' : null);
  app.cells.set({ phoneChangeNewPhoneErrorText: fault });
  if (fault) return;
  await requestSmsCode(app, {
    phone,
    purpose,
    sending: (phoneChangeNewCodeSending) => ({ phoneChangeNewCodeSending }),
    sent: { phoneChangeNewCountdown: RESEND_SECONDS },
    onSent: () => leadOn(app, 'accountNewPhone', 'accountNewPhoneCode'),
  });
}

export async function enterNewPhoneCode(app: App, text: string) {
  const { phoneChangeNewPhone: phone, phoneChangeSaving } = app.cells.get();
  // The change uses the code up: checked once more, it would be called wrong.
  if (phoneChangeSaving) return;
  const code = takeCode(app, 'phoneChangeNewCode', text);
  if (!code) return;
  const fault = phoneFault(phone);
  if (fault) app.showToast(fault, 'error');
  else if (await checkCode(app, phone, code)) await commitPhoneChange(app, phone);
}

async function commitPhoneChange(app: App, phone: string) {
  const { cells, showToast } = app;
  if (!cells.get().phoneChangeOldVerified) return;
  await submitForm(app, 'phoneChangeSaving', '手机号更换失败，请稍后重试', async (alive) => {
    const currentUser = await saveCurrentUser({ phone });
    if (!alive()) return;
    // Who went back a page meanwhile has nothing left to do there either.
    if (cells.get().phoneChangeOldVerified) app.navigate('accountSecurity');
    cells.set({ ...noOldCode, ...noNewPhone, currentUser, phoneChangeOldVerified: false });
    showToast('手机号更换成功', 'success');
  });
}

/** Keeps the digits of a code field. Ends with the code when it is whole and not the one that stood there. */
function takeCode({ cells, stop }: App, cell: 'phoneChangeOldCode' | 'phoneChangeNewCode', text: string) {
  const code = normalizeCodeDigits(text);
  if (code === cells.get()[cell]) return null;
  stop(PHONE_CODE_CHECK);
  cells.set({ [cell]: code, phoneChangeChecking: false });
  return codeFault(code) ? null : code;
}

/** True when the code is right and still stands in its field. */
async function checkCode({ begin, cells, showToast }: App, phone: string, code: string): Promise<boolean> {
  const alive = begin(PHONE_CODE_CHECK);
  cells.set({ phoneChangeChecking: true });
  try {
    await verifySmsCode({ phone, code, purpose });
    return alive();
  } catch (error) {
    const unjudged = isPassingTrouble(error) || isAuthExpiredError(error);
    if (alive())
      showToast(unjudged ? resolveErrorText(error, '验证失败，请稍后重试') : '验证码不正确', 'error');
    return false;
  } finally {
    if (alive()) cells.set({ phoneChangeChecking: false });
  }
}

/** The page before that of the code is still drawn for a moment, and a double tap can reach its button. */
function waitsOn({ cells }: App, page: RouteId, countdown: `phoneChange${'Old' | 'New'}Countdown`) {
  const state = cells.get();
  return state.currentScreen === page && state[countdown] > 0;
}

/** Goes on to the next page, unless the person has left this one meanwhile. */
function leadOn({ cells, navigate }: App, from: RouteId, to: RouteId) {
  if (cells.get().currentScreen === from) navigate(to);
}
