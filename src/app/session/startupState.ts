import { slice } from '../coordinator/slice';

interface StartupCells {
  /** The start-up picture has had its time, or was skipped. */
  startupFinished: boolean;
  /** What the device remembers of a session. */
  storedSession: 'unread' | 'none' | 'stored';
  /** Whether the service has said who the person is. */
  userAnswer: 'waiting' | 'answered' | 'unreachable';
}

export const startupSlice = slice<StartupCells>(() => ({
  startupFinished: false,
  storedSession: 'none',
  userAnswer: 'waiting',
}));
