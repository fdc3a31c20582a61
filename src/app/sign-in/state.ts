/*
 * Declares the cells of the quick and the password sign-in with their start values. The steps
 * write these cells and the scenes read them, so a value survives a change of screen. Two cells
 * are named as kept when a session ends; the others go back to their start values.
 */
import { PREFILL_PHONE } from '../../services/config';
import { slice } from '../coordinator/slice';

interface SignInCells {
  /** One tick for every sign-in screen. */
  agreementChecked: boolean;
  /** One number for the quick and the password sign-in. */
  phoneValue: string;
  /**
   * Null in this and the other error cells means that nothing is shown below the field.
   */
  phoneErrorText: string | null;

  quickLoginCode: string;
  /**
   * Turns true once the first quick code was sent, not when it is asked for.
   */
  showCodeInput: boolean;
  quickLoginCodeSending: boolean;
  quickLoginSubmitting: boolean;
  /**
   * Zero when no countdown runs; a sent code sets it to 60.
   */
  quickLoginCountdown: number;
  quickLoginCodeErrorText: string | null;

  passwordLoginMode: 'password' | 'code';
  passwordLoginPassword: string;
  /**
   * True hides the password; the eye button flips it.
   */
  passwordLoginSecure: boolean;
  passwordLoginPasswordErrorText: string | null;
  passwordLoginCode: string;
  passwordLoginCodeSending: boolean;
  passwordLoginCountdown: number;
  passwordLoginCodeErrorText: string | null;
  loginLoading: boolean;
}

/** The number and the tick outlive a session; passwords and codes never do. */
export const signInSlice = slice<SignInCells>(
  () => ({
    agreementChecked: false,
    phoneValue: PREFILL_PHONE,
    phoneErrorText: null,

    quickLoginCode: '',
    showCodeInput: false,
    quickLoginCodeSending: false,
    quickLoginSubmitting: false,
    quickLoginCountdown: 0,
    quickLoginCodeErrorText: null,

    passwordLoginMode: 'password',
    passwordLoginPassword: '',
    passwordLoginSecure: true,
    passwordLoginPasswordErrorText: null,
    passwordLoginCode: '',
    passwordLoginCodeSending: false,
    passwordLoginCountdown: 0,
    passwordLoginCodeErrorText: null,
    loginLoading: false,
  }),
  ['agreementChecked', 'phoneValue'],
  ['quickLoginCountdown', 'passwordLoginCountdown'],
);
