/*
 * Binds the quick sign-in screen to the shared sign-in cells. Typing and presses go to the
 * quickSignIn flow, which receives no values from here, and the screen shows what the cells then
 * hold. The number and the consent tick live in cells without a quick-login prefix, and the
 * password sign-in scene reads the same ones.
 */
import { useMemo } from 'react';
import { AuthQuickLoginScreen } from '../../features/auth/sign-in/AuthQuickLoginScreen';
import { isPhone, maskPhoneNumber } from '../../services/phoneNumber';
import { useCells } from '../coordinator/cells';
import { countdownLabel } from '../coordinator/countdowns';
import { useApp, useFlow } from '../coordinator/useFlow';
import { consentLine, toggleAgreement } from '../flows/agreement';
import * as quickSignIn from '../flows/quickSignIn';

export function QuickSignInScene() {
  const app = useApp();
  const form = useCells((state) => ({
    phone: state.phoneValue,
    phoneErrorText: state.phoneErrorText,
    agreementChecked: state.agreementChecked,
    codeValue: state.quickLoginCode,
    codeErrorText: state.quickLoginCodeErrorText,
    codeSending: state.quickLoginCodeSending,
    submitting: state.quickLoginSubmitting,
    countdown: state.quickLoginCountdown,
    showCodeInput: state.showCodeInput,
  }));
  const steps = useFlow(quickSignIn);
  // Memoised so the segments keep their identity while the countdown and typing render this scene
  // again.
  const agreementSegments = useMemo(() => consentLine(app, '我已阅读并同意'), [app]);
  // The number is masked only once it passes isPhone; until then a prompt to enter one stands in
  // its place, so a half-typed number is not shown here.
  return (
    <AuthQuickLoginScreen
      phoneNumber={isPhone(form.phone) ? maskPhoneNumber(form.phone) : '请先输入手机号'}
      phoneErrorText={form.phoneErrorText}
      agreementSegments={agreementSegments}
      agreementChecked={form.agreementChecked}
      codeValue={form.codeValue}
      codeErrorText={form.codeErrorText}
      codeCountdownLabel={countdownLabel(form.countdown)}
      codeSending={form.codeSending}
      submitting={form.submitting}
      showCodeInput={form.showCodeInput}
      initialPhoneEntryVisible
      showOtherLoginEntry={false}
      showSocialLoginEntries={false}
      onAgreementToggle={() => toggleAgreement(app)}
      onPhoneChange={steps.editPhone}
      onLoginPress={steps.requestQuickCode}
      onCodeChange={steps.editQuickCode}
      onCodePress={steps.resendQuickCode}
      onSubmitCodePress={steps.submitQuickCode}
    />
  );
}
