import type { CurrentUser } from '../../services/api/account';
import { slice } from '../coordinator/slice';

interface SessionCells {
  /** The check for a new install has ended, well or not. */
  installCheckDone: boolean;
  /** The stored session is being read; meanwhile the splash covers every route but the start-up screen. */
  authBootstrapping: boolean;
  currentUser: CurrentUser | null;
  /** The service is being told of a sign-out. */
  signingOut: boolean;
  /** Until then (ms), messages of an expired session stay away: the person has just signed out. */
  authExpiredMuteUntil: number;
}

export const sessionSlice = slice<SessionCells>(
  () => ({
    installCheckDone: false,
    authBootstrapping: false,
    currentUser: null,
    signingOut: false,
    authExpiredMuteUntil: 0,
  }),
  ['installCheckDone', 'authBootstrapping', 'authExpiredMuteUntil'],
);
