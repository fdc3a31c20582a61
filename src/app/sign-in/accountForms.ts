/*
 * Drives the three forms that prove a phone number by SMS: registration, password reset and
 * binding a number after a third party's sign-in. Edits and results are written to the form's own
 * cell, and a form is checked there before anything is sent. The requests then share
 * submitAccountForm, which handles the busy flag and refusals. Registration and binding end in
 * completeSignIn, while a reset leads back to the sign-in page.
 */
import { alerts } from '../../platform/alerts/alerts';
import {
  bindPhoneAfterOAuth,
  register,
  resetPassword,
  SMS_PURPOSE,
  type SmsPurpose,
} from '../../services/api/account';
import { resolveErrorText } from '../../services/errorText';
import { normalizeCodeDigits, normalizePhoneDigits } from '../../services/phoneNumber';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { type AccountForm, type AccountFormName, type FormField, formCountdowns } from './accountFormsState';
import { completeSignIn } from './completeSignIn';
import { checkForm } from './signInRules';
import { RESEND_SECONDS, requestSmsCode } from './smsCode';

const purposes: Record<AccountFormName, SmsPurpose> = {
  registerForm: SMS_PURPOSE.register,
  resetForm: SMS_PURPOSE.resetPassword,
  bindForm: SMS_PURPOSE.bindPhone,
};

const normalize: Partial<Record<FormField, (text: string) => string>> = {
  phone: normalizePhoneDigits,
  code: normalizeCodeDigits,
};

/**
 * Builds the change without writing it, so that requestSmsCode can be given it as well. The form
 * is read at each call, which keeps what was typed while a request was out.
 */
const withChanges = ({ cells }: App, name: AccountFormName, changes: Partial<AccountForm>) => ({
  [name]: { ...cells.get()[name], ...changes },
});

const change = (app: App, name: AccountFormName, changes: Partial<AccountForm>) =>
  app.cells.set(withChanges(app, name, changes));

export function editField(app: App, name: AccountFormName, field: FormField, text: string) {
  const { errors } = app.cells.get()[name];
  // A field without a normalizer yields undefined and takes the text as typed. With ?? a
  // normalized result of '' still counts, where || would bring the raw text back.
  change(app, name, {
    [field]: normalize[field]?.(text) ?? text,
    errors: { ...errors, [field]: undefined },
  });
}

export function toggleSecure(
  app: App,
  name: AccountFormName,
  field: 'passwordSecure' | 'confirmPasswordSecure',
) {
  change(app, name, { [field]: !app.cells.get()[name][field] });
}

/** Checks the fields and shows what is wrong with them. True when nothing is. */
function accepts(app: App, name: AccountFormName, fields: FormField[]): boolean {
  // The verdict counts the keys of this new result, not those in the cell: editField leaves a key
  // with the value undefined there, which would count as an error.
  const errors = checkForm(app.cells.get()[name], fields);
  change(app, name, { errors });
  return Object.keys(errors).length === 0;
}

export async function sendFormCode(app: App, name: AccountFormName) {
  // Only the number matters for a code. The new errors replace the old ones, so marks on the other
  // fields go away.
  if (!accepts(app, name, ['phone'])) return;
  await requestSmsCode(app, {
    phone: app.cells.get()[name].phone,
    purpose: purposes[name],
    sending: (codeSending) => withChanges(app, name, { codeSending }),
    sent: { [formCountdowns[name]]: RESEND_SECONDS },
    // Binding needs a session that a sign-in page doesn't have, and no toast says so there.
    refused: name === 'bindForm' ? (phone) => withChanges(app, name, { errors: { phone } }) : undefined,
  });
}

/** Runs a form's request; a refusal is told in a dialog and leaves every value in place. */
const submitAccountForm = (
  app: App,
  name: AccountFormName,
  failure: { title: string; fallback: string },
  send: (form: AccountForm, alive: Alive) => Promise<void>,
) =>
  app.submit(name, async (alive) => {
    change(app, name, { submitting: true });
    try {
      // The request works on the form as it is now; later edits make a new object and don't reach
      // it.
      await send(app.cells.get()[name], alive);
    } catch (error) {
      if (alive()) alerts.show({ title: failure.title, message: resolveErrorText(error, failure.fallback) });
    } finally {
      // Reads the form anew, so one that completeSignIn has just emptied stays empty.
      if (alive()) change(app, name, { submitting: false });
    }
  });

export async function submitRegistration(app: App) {
  if (!accepts(app, 'registerForm', ['phone', 'code', 'password', 'confirmPassword'])) return;
  const failure = { title: '注册失败', fallback: '注册失败，请稍后重试' };
  await submitAccountForm(app, 'registerForm', failure, async ({ phone, code, password }, alive) => {
    const result = await register({ phone, code, password });
    // Awaited inside the submit, so the form stays busy until the session is stored, and a failure
    // to store it is told in the same dialog.
    if (alive()) await completeSignIn(app, result);
  });
}

export async function submitResetPassword(app: App) {
  if (!accepts(app, 'resetForm', ['phone', 'code', 'password', 'confirmPassword'])) return;
  const failure = { title: '重置失败', fallback: '密码重置失败，请稍后重试' };
  await submitAccountForm(app, 'resetForm', failure, async ({ phone, code, password }, alive) => {
    await resetPassword({ phone, code, newPassword: password });
    // Comes before the alive check because the password has changed by now, wherever the person
    // is.
    alerts.show({ title: '成功', message: '密码重置成功，请使用新密码登录' });
    if (!alive()) return;
    // The phone stays in the form; the used code and both passwords go.
    change(app, 'resetForm', { code: '', password: '', confirmPassword: '' });
    // The sign-in page may still hold the password that is no longer any.
    app.cells.set({ passwordLoginPassword: '' });
    // Whoever has gone elsewhere meanwhile, or signed in, stays there.
    if (app.cells.get().currentScreen === 'authResetPassword') app.navigate('authLogin');
  });
}

export async function submitBindPhone(app: App) {
  // Checked before the token, so that field errors show even when the token is missing.
  const accepted = accepts(app, 'bindForm', ['phone', 'code']);
  const bindToken = app.cells.get().bindToken.trim();
  if (!bindToken) {
    alerts.show({ title: '绑定失败', message: '缺少绑定令牌，请重新发起第三方登录' });
    return;
  }
  if (!accepted) return;
  const failure = { title: '绑定失败', fallback: '手机号绑定失败，请稍后重试' };
  await submitAccountForm(app, 'bindForm', failure, async ({ phone, code }, alive) => {
    const result = await bindPhoneAfterOAuth({ bindToken, phone, code });
    if (alive()) await completeSignIn(app, result);
  });
}

export function openResetPassword(app: App) {
  // Marks from an earlier visit go, but the typed values stay.
  change(app, 'resetForm', { errors: {} });
  app.navigate('authResetPassword');
}

export function startFaceLogin(_: App) {
  alerts.show({ title: '提示', message: '人脸登录能力将在下一阶段接入' });
}
