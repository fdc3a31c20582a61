/*
 * Turns teen mode on and off by password. Digits come in through enterTeenModePassword, which acts
 * once the entry is full, and the step in the cells decides whether they are a first entry, its
 * repetition or the password that ends the mode.
 */
import { TEEN_MODE_PASSWORD_LENGTH } from '../../features/profile/teen-mode/teenModeSteps';
import type { App } from '../coordinator/app';
import { noTeenModeEntries } from './state';

export function startTeenModePassword({ cells }: App) {
  cells.set(({ teenModeEnabled }) => ({
    ...noTeenModeEntries,
    teenModeStep: teenModeEnabled ? 'verifyPassword' : 'setPassword',
  }));
}

export function enterTeenModePassword(app: App, digits: string) {
  const { cells } = app;
  cells.set({ teenModePasswordInput: digits });
  // A shorter entry is stored for display and decides nothing.
  if (digits.length !== TEEN_MODE_PASSWORD_LENGTH) return;
  const { teenModeStep, teenModePasswordDraft, teenModePassword } = cells.get();
  switch (teenModeStep) {
    case 'setPassword':
      return cells.set({
        teenModeStep: 'confirmPassword',
        teenModePasswordDraft: digits,
        teenModePasswordInput: '',
      });
    // A mismatch keeps the draft and the step, so the user repeats the second entry without
    // starting over.
    case 'confirmPassword':
      return digits === teenModePasswordDraft
        ? turnOn(app, digits)
        : refuse(app, '两次输入密码不一致，请重新输入');
    case 'verifyPassword':
      return digits === teenModePassword ? turnOff(app) : refuse(app, '密码错误，请重新输入');
  }
}

function turnOn({ cells, showToast }: App, teenModePassword: string) {
  cells.set({ ...noTeenModeEntries, teenModeEnabled: true, teenModePassword, teenModeStep: 'enabled' });
  showToast('已开启未成年人模式', 'success');
}

function turnOff({ cells, showToast }: App) {
  cells.set({ ...noTeenModeEntries, teenModeEnabled: false, teenModePassword: '', teenModeStep: 'intro' });
  showToast('已关闭未成年人模式', 'success');
}

/**
 * Clearing the input lets the next digit begin a new entry.
 */
function refuse({ cells, showToast }: App, reason: string) {
  cells.set({ teenModePasswordInput: '' });
  showToast(reason, 'error');
}
