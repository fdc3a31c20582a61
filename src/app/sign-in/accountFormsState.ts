import { slice } from '../coordinator/slice';

export type FormField = 'phone' | 'code' | 'password' | 'confirmPassword';

/** A form that proves a phone number by an SMS code; two of the three also set a password. */
export interface AccountForm extends Record<FormField, string> {
  passwordSecure: boolean;
  confirmPasswordSecure: boolean;
  codeSending: boolean;
  submitting: boolean;
  errors: Partial<Record<FormField, string>>;
}

const emptyForm: AccountForm = {
  phone: '',
  code: '',
  password: '',
  confirmPassword: '',
  passwordSecure: true,
  confirmPasswordSecure: true,
  codeSending: false,
  submitting: false,
  errors: {},
};

interface AccountFormCells {
  registerForm: AccountForm;
  resetForm: AccountForm;
  bindForm: AccountForm;
  registerCountdown: number;
  resetCountdown: number;
  bindCountdown: number;
  /** Handed over by a third party's sign-in, whose account the number is bound to. */
  bindToken: string;
}

/** Each form, and the cell that counts down to its next code. */
export const formCountdowns = {
  registerForm: 'registerCountdown',
  resetForm: 'resetCountdown',
  bindForm: 'bindCountdown',
} as const;

export type AccountFormName = keyof typeof formCountdowns;

export const accountFormsSlice = slice<AccountFormCells>(
  () => ({
    registerForm: emptyForm,
    resetForm: emptyForm,
    bindForm: emptyForm,
    registerCountdown: 0,
    resetCountdown: 0,
    bindCountdown: 0,
    bindToken: '',
  }),
  [],
  Object.values(formCountdowns),
);
