import { slice } from '../coordinator/slice';

interface TeenModeCells {
  teenModeEnabled: boolean;
  teenModeStep: 'intro' | 'setPassword' | 'confirmPassword' | 'enabled' | 'verifyPassword';
  /** The digits typed on the guard. */
  teenModePasswordInput: string;
  /** The first entry of a new password, which the second must repeat. */
  teenModePasswordDraft: string;
}

/** Signing out is no way out of teen mode. */
export const teenModeSlice = slice<TeenModeCells>(
  () => ({
    teenModeEnabled: false,
    teenModeStep: 'intro',
    teenModePasswordInput: '',
    teenModePasswordDraft: '',
  }),
  'all',
);

interface AccountSecurityCells {
  accountSecurityLoading: boolean;
  accountSecurityErrorText: string | null;
  /** One more makes the page ask again. */
  accountSecurityReloadKey: number;
}

export const accountSecuritySlice = slice<AccountSecurityCells>(() => ({
  accountSecurityLoading: false,
  accountSecurityErrorText: null,
  accountSecurityReloadKey: 0,
}));
