/*
 * Fills the password reset form from the account cells and ties its fields and buttons to the
 * steps of accountPassword. Typing goes through a step into a cell and comes back as a value, so
 * the scene holds no state of its own. Leaving the page empties these cells by way of the page
 * guard.
 */
import { AuthResetPasswordScreen } from '../../features/auth/sign-in/AuthResetPasswordScreen';
import { useCells } from '../coordinator/cells';
import { countdownLabel } from '../coordinator/countdowns';
import { useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import * as accountPassword from './accountPassword';
import { maskedBoundPhone } from './boundPhone';

/** The form of the forgotten password, for someone who is signed in: the number is their own. */
export function AccountPasswordScene() {
  // The masked number is for showing only: sending and submitting read the full one from
  // currentUser.
  const form = useCells((state) => ({
    phoneValue: maskedBoundPhone(state),
    codeValue: state.accountPasswordCode,
    codeErrorText: state.accountPasswordCodeErrorText,
    codeSending: state.accountPasswordCodeSending,
    codeCountdownLabel: countdownLabel(state.accountPasswordCountdown),
    newPasswordValue: state.accountNewPassword,
    passwordErrorText: state.accountPasswordErrorText,
    passwordSecure: state.accountPasswordSecure,
    confirmPasswordValue: state.accountConfirmPassword,
    confirmPasswordErrorText: state.accountConfirmPasswordErrorText,
    confirmPasswordSecure: state.accountConfirmPasswordSecure,
    submitting: state.accountPasswordSubmitting,
  }));
  const steps = useFlow(accountPassword);
  // Without a phone handler or a phone error the number stays as it is, since it belongs to the
  // account.
  return (
    <AuthResetPasswordScreen
      {...form}
      title="设置密码"
      heading="设置密码"
      subheading="设置成功后需要重新登录，请设置不少于 6 位的新密码"
      phonePlaceholder="当前手机号"
      buttonLabel="确认设置"
      phoneErrorText={undefined}
      onPhoneChange={undefined}
      onCodeChange={steps.editPasswordCode}
      onCodePress={steps.sendPasswordCode}
      onPasswordChange={steps.editNewPassword}
      onPasswordEyePress={() => steps.toggleSecure('accountPasswordSecure')}
      onConfirmPasswordChange={steps.editConfirmPassword}
      onConfirmEyePress={() => steps.toggleSecure('accountConfirmPasswordSecure')}
      onSubmitPress={steps.submitSetPassword}
      onBackPress={useGoBack()}
    />
  );
}
