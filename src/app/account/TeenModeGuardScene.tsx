/*
 * Shows teen mode at the step that stands in teenModeStep and passes each change of the password
 * to the teen mode steps. The step lives in a cell, so openTeenModeGuard can choose it before the
 * page is drawn.
 */
import { TeenModeGuardScreen } from '../../features/profile/teen-mode/TeenModeGuardScreen';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import * as teenMode from './teenMode';

export function TeenModeGuardScene() {
  const guard = useCells((state) => ({
    mode: state.teenModeStep,
    passwordValue: state.teenModePasswordInput,
  }));
  const { showToast } = useApp();
  const { startTeenModePassword, enterTeenModePassword } = useFlow(teenMode);
  return (
    <TeenModeGuardScreen
      {...guard}
      onBackPress={useGoBack()}
      onPrimaryPress={startTeenModePassword}
      onPasswordChange={enterTeenModePassword}
      onRealNameVerifyPress={() => showToast('成年人实名认证功能接入中...')}
    />
  );
}
