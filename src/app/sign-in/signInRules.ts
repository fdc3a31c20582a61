/*
 * Holds the checks of the sign-in fields: a checker returns the message to show, or null when the
 * value passes. The single checks serve the sign-in pages directly, and checkForm applies them to
 * a list of fields.
 */
import { isPhone } from '../../services/phoneNumber';
import type { AccountForm, FormField } from './accountFormsState';

/** What is wrong with a field, in the words shown below it; null when it is right. */
export const phoneFault = (phone: string) => (isPhone(phone) ? null : '请输入正确的手机号');

export const codeFault = (code: string) => (code.length === 6 ? null : '请输入 6 位验证码');

export const passwordFault = (password: string) => (password.length >= 6 ? null : '请输入不少于 6 位的密码');

type FormValues = Record<FormField, string>;

const formFaults: Record<FormField, (form: FormValues) => string | null> = {
  phone: ({ phone }) => phoneFault(phone),
  code: ({ code }) => codeFault(code),
  password: ({ password }) => (password.length >= 6 ? null : '密码长度至少 6 位'),
  // Two empty entries count as equal; their length is caught only when password is checked too.
  confirmPassword: ({ password, confirmPassword }) =>
    password === confirmPassword ? null : '两次输入的密码不一致',
};

/**
 * Only faulty fields get a key, so an empty object means that the form may be sent.
 */
export function checkForm(form: FormValues, fields: FormField[]): AccountForm['errors'] {
  const errors: AccountForm['errors'] = {};
  for (const field of fields) {
    const fault = formFaults[field](form);
    if (fault) errors[field] = fault;
  }
  return errors;
}
