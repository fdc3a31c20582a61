/*
 * Joins the cells of the quick sign-in to the screen that draws it. Values go down as props, and
 * edits and presses go back to the steps of quickSignIn, so the scene holds no state itself. The
 * same screen serves the number and the code; showCodeInput tells which part is due.
 */
import { AuthQuickLoginScreen } from '../../features/auth/sign-in/AuthQuickLoginScreen';
import { isPhone, maskPhoneNumber } from '../../services/phoneNumber';
import { useCells } from '../coordinator/cells';
import { countdownLabel } from '../coordinator/countdowns';
import { useFlow } from '../coordinator/useFlow';
import * as quickSignIn from './quickSignIn';
import { useAgreement } from './useAgreement';

export function QuickSignInScene() {
  // The phone is read in full here and masked only for display, once isPhone accepts it; until
  // then a request to enter the number takes its place.
  const form = useCells((state) => ({
    phone: state.phoneValue,
    phoneErrorText: state.phoneErrorText,
    codeValue: state.quickLoginCode,
    codeErrorText: state.quickLoginCodeErrorText,
    codeSending: state.quickLoginCodeSending,
    submitting: state.quickLoginSubmitting,
    countdown: state.quickLoginCountdown,
    showCodeInput: state.showCodeInput,
  }));
  const steps = useFlow(quickSignIn);
  return (
    <AuthQuickLoginScreen
      phoneNumber={isPhone(form.phone) ? maskPhoneNumber(form.phone) : '请先输入手机号'}
      phoneErrorText={form.phoneErrorText}
      {...useAgreement()}
      codeValue={form.codeValue}
      codeErrorText={form.codeErrorText}
      codeCountdownLabel={countdownLabel(form.countdown)}
      codeSending={form.codeSending}
      submitting={form.submitting}
      showCodeInput={form.showCodeInput}
      initialPhoneEntryVisible
      showOtherLoginEntry={false}
      showSocialLoginEntries={false}
      onOtherLoginPress={steps.openPasswordSignIn}
      onSocialLoginPress={steps.signInSocially}
      onPhoneChange={steps.editPhone}
      onLoginPress={steps.requestQuickCode}
      onCodeChange={steps.editQuickCode}
      onCodePress={steps.resendQuickCode}
      onSubmitCodePress={steps.submitQuickCode}
    />
  );
}
