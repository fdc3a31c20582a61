import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export const leaveBindPhone = ({ cells }: App): BackTarget => {
  cells.set(({ bindForm }) => ({ bindForm: { ...bindForm, errors: {} } }));
  return 'authQuickLogin';
};

/** Back from the code to the number, and from there out of the app. */
export function leaveQuickSignIn({ cells }: App): BackTarget {
  if (!cells.get().showCodeInput) return 'system';
  cells.set({
    quickLoginCode: '',
    quickLoginCodeErrorText: null,
    quickLoginCountdown: 0,
    showCodeInput: false,
  });
  return 'stay';
}
