/*
 * Sets a new password for the signed-in user, who proves the bound number with an SMS code. The
 * edit steps fill the form's cells and clear the fault of their own field. Submitting checks the
 * form, has the code verified, writes the password and then asks the person to sign in again. A
 * failure is told in an alert and leaves the form as it was.
 */
import { alerts } from '../../platform/alerts/alerts';
import { SMS_PURPOSE, setPassword, verifySmsCode } from '../../services/api/account';
import { resolveErrorText } from '../../services/errorText';
import { normalizeCodeDigits } from '../../services/phoneNumber';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { resetToScreen } from '../session/signOut';
import { checkForm } from '../sign-in/signInRules';
import { RESEND_SECONDS, requestSmsCode } from '../sign-in/smsCode';
import { requireBoundPhone } from './boundPhone';
import { emptyPasswordForm } from './state';

/**
 * Sending and verifying must name the same purpose, so both take it from here.
 */
const purpose = SMS_PURPOSE.resetPassword;

export function editPasswordCode({ cells }: App, text: string) {
  cells.set({ accountPasswordCode: normalizeCodeDigits(text), accountPasswordCodeErrorText: null });
}

export function editNewPassword({ cells }: App, text: string) {
  cells.set({ accountNewPassword: text, accountPasswordErrorText: null });
}

export function editConfirmPassword({ cells }: App, text: string) {
  cells.set({ accountConfirmPassword: text, accountConfirmPasswordErrorText: null });
}

export function toggleSecure({ cells }: App, cell: 'accountPasswordSecure' | 'accountConfirmPasswordSecure') {
  cells.set((state) => ({ [cell]: !state[cell] }));
}

export async function sendPasswordCode(app: App) {
  const phone = requireBoundPhone(app);
  if (!phone) return;
  await requestSmsCode(app, {
    phone,
    purpose,
    // The parameter is named after its cell, so the shorthand makes the patch: true gives {
    // accountPasswordCodeSending: true }.
    sending: (accountPasswordCodeSending) => ({ accountPasswordCodeSending }),
    sent: { accountPasswordCountdown: RESEND_SECONDS },
  });
}

export async function submitSetPassword(app: App) {
  const { cells } = app;
  const phone = requireBoundPhone(app);
  if (!phone || !acceptsForm(app, phone)) return;
  // Read once before the run, so the password written is the one that passed the form's check,
  // even if the field changes meanwhile.
  const { accountPasswordCode: code, accountNewPassword: password } = cells.get();
  await app.submit('set password', async (alive) => {
    cells.set({ accountPasswordSubmitting: true });
    try {
      await verifySmsCode({ phone, code, purpose });
      // A run that ended while the code was being verified must not change the password any more.
      if (!alive()) return;
      await setPassword(password);
      if (alive()) askToSignInAgain(app, alive);
    } catch (error) {
      if (alive())
        alerts.show({ title: '设置失败', message: resolveErrorText(error, '密码设置失败，请稍后重试') });
    } finally {
      if (alive()) cells.set({ accountPasswordSubmitting: false });
    }
  });
}

/** Shows what is wrong with the fields. True when nothing is. */
function acceptsForm({ cells }: App, phone: string): boolean {
  const {
    accountPasswordCode: code,
    accountNewPassword: password,
    accountConfirmPassword: confirmPassword,
  } = cells.get();
  const errors = checkForm({ phone, code, password, confirmPassword }, [
    'code',
    'password',
    'confirmPassword',
  ]);
  // Fields without a fault get null, which also wipes what an earlier submit left there.
  cells.set({
    accountPasswordCodeErrorText: errors.code ?? null,
    accountPasswordErrorText: errors.password ?? null,
    accountConfirmPasswordErrorText: errors.confirmPassword ?? null,
  });
  return Object.keys(errors).length === 0;
}

function askToSignInAgain(app: App, alive: Alive) {
  // Emptied before the alert, so the passwords don't wait in the state for the person to answer
  // it.
  app.cells.set(emptyPasswordForm);
  const signOut = () => {
    // The button may be pressed long after, when the run is over and signing out would be out of
    // place.
    if (alive()) void resetToScreen(app, 'authStartup');
  };
  alerts.show({
    title: '设置成功',
    message: '密码设置成功，请重新登录',
    buttons: [{ label: '确定', onPress: signOut }],
  });
}
