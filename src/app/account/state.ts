import type { TeenModeStep } from '../../features/profile/teen-mode/teenModeSteps';
import { slice } from '../coordinator/slice';

interface TeenModeCells {
  teenModeEnabled: boolean;
  teenModeStep: TeenModeStep;
  /** What turns teen mode off again. It is stored nowhere. */
  teenModePassword: string;
  /** The digits typed on the guard. */
  teenModePasswordInput: string;
  /** The first entry of a new password, which the second must repeat. */
  teenModePasswordDraft: string;
}

export const noTeenModeEntries = { teenModePasswordInput: '', teenModePasswordDraft: '' };

/** Signing out is no way out of teen mode. */
export const teenModeSlice = slice<TeenModeCells>(
  () => ({
    teenModeEnabled: false,
    teenModeStep: 'intro',
    teenModePassword: '',
    ...noTeenModeEntries,
  }),
  'all',
);

interface AccountSecurityCells {
  accountSecurityLoading: boolean;
  accountSecurityErrorText: string | null;
  /** Raise it by one, and the page loads again. */
  accountSecurityReloadKey: number;
}

export const accountSecuritySlice = slice<AccountSecurityCells>(() => ({
  accountSecurityLoading: false,
  accountSecurityErrorText: null,
  accountSecurityReloadKey: 0,
}));

interface PhoneChangeCells {
  phoneChangeOldCode: string;
  phoneChangeOldCodeSending: boolean;
  phoneChangeOldCountdown: number;
  /** The code sent to the bound number was right. Only then do the pages of the new number open. */
  phoneChangeOldVerified: boolean;
  phoneChangeNewPhone: string;
  phoneChangeNewPhoneErrorText: string | null;
  phoneChangeNewCode: string;
  phoneChangeNewCodeSending: boolean;
  phoneChangeNewCountdown: number;
  /** The shown page's code is with the service. */
  phoneChangeChecking: boolean;
  phoneChangeSaving: boolean;
}

/** The run that checks a typed code. */
export const PHONE_CODE_CHECK = 'phone code check';

export const noOldCode = { phoneChangeOldCode: '', phoneChangeOldCountdown: 0 };

export const noNewPhone = {
  phoneChangeNewPhone: '',
  phoneChangeNewPhoneErrorText: null,
  phoneChangeNewCode: '',
  phoneChangeNewCountdown: 0,
};

export const phoneChangeSlice = slice<PhoneChangeCells>(
  () => ({
    ...noOldCode,
    ...noNewPhone,
    phoneChangeOldCodeSending: false,
    phoneChangeOldVerified: false,
    phoneChangeNewCodeSending: false,
    phoneChangeChecking: false,
    phoneChangeSaving: false,
  }),
  [],
  ['phoneChangeOldCountdown', 'phoneChangeNewCountdown'],
);

interface AccountPasswordCells {
  accountPasswordCode: string;
  accountPasswordCodeErrorText: string | null;
  accountPasswordCodeSending: boolean;
  accountPasswordCountdown: number;
  accountNewPassword: string;
  accountPasswordErrorText: string | null;
  accountPasswordSecure: boolean;
  accountConfirmPassword: string;
  accountConfirmPasswordErrorText: string | null;
  accountConfirmPasswordSecure: boolean;
  accountPasswordSubmitting: boolean;
}

export const emptyPasswordForm = {
  accountPasswordCode: '',
  accountPasswordCodeErrorText: null,
  accountNewPassword: '',
  accountPasswordErrorText: null,
  accountPasswordSecure: true,
  accountConfirmPassword: '',
  accountConfirmPasswordErrorText: null,
  accountConfirmPasswordSecure: true,
};

export const accountPasswordSlice = slice<AccountPasswordCells>(
  () => ({
    ...emptyPasswordForm,
    accountPasswordCodeSending: false,
    accountPasswordCountdown: 0,
    accountPasswordSubmitting: false,
  }),
  [],
  ['accountPasswordCountdown'],
);
