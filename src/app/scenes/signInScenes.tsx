/*
 * Connects the sign-in, registration, password-reset, phone-binding, scan and face screens to the
 * cells and flows. Two hooks carry what they share: one the consent line with its tick, the other
 * the fields of a form with a phone number and a code. Each scene spreads the groups its screen
 * needs and adds its own submit and return steps. All input lives in the cells, so a scene that is
 * mounted again shows what they still hold.
 */
import { useMemo } from 'react';
import { AuthBindPhoneScreen } from '../../features/auth/sign-in/AuthBindPhoneScreen';
import { AuthFaceLoginScreen } from '../../features/auth/sign-in/AuthFaceLoginScreen';
import { AuthLoginScreen } from '../../features/auth/sign-in/AuthLoginScreen';
import { AuthRegisterScreen } from '../../features/auth/sign-in/AuthRegisterScreen';
import { AuthResetPasswordScreen } from '../../features/auth/sign-in/AuthResetPasswordScreen';
import { AuthScanLoginScreen } from '../../features/auth/sign-in/AuthScanLoginScreen';
import { useCells } from '../coordinator/cells';
import { countdownLabel } from '../coordinator/countdowns';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as accountForms from '../flows/accountForms';
import { consentLine, toggleAgreement } from '../flows/agreement';
import * as passwordSignIn from '../flows/passwordSignIn';
import { editPhone } from '../flows/quickSignIn';
import type { AccountFormName } from '../state/accountForms';

/**
 * Builds the consent props for one opening text. The tick is a single cell, so ticking it on one
 * screen ticks it on the others, whatever their opening says.
 */
function useAgreement(opening: string) {
  const app = useApp();
  const agreementChecked = useCells((state) => state.agreementChecked);
  const agreementSegments = useMemo(() => consentLine(app, opening), [app, opening]);
  return { agreementSegments, agreementChecked, onAgreementToggle: () => toggleAgreement(app) };
}

/** What the forms with a number and a code have in common. */
function useAccountForm(name: AccountFormName, countdown: number) {
  // The form's name is also the name of its cell, so one hook serves registerForm, resetForm and
  // bindForm. The countdown is handed in because each one has a cell of its own outside the form.
  const form = useCells((state) => state[name]);
  const { editField, toggleSecure, sendFormCode } = useFlow(accountForms);
  return {
    phoneAndCode: {
      phoneValue: form.phone,
      phoneErrorText: form.errors.phone,
      codeValue: form.code,
      codeErrorText: form.errors.code,
      codeCountdownLabel: countdownLabel(countdown),
      codeSending: form.codeSending,
      submitting: form.submitting,
      // The handlers pass the form's name along, so an edit lands in the form on show and leaves
      // the other two alone.
      onPhoneChange: (text: string) => editField(name, 'phone', text),
      onCodeChange: (text: string) => editField(name, 'code', text),
      onCodePress: () => sendFormCode(name),
    },
    passwords: {
      passwordErrorText: form.errors.password,
      passwordSecure: form.passwordSecure,
      confirmPasswordValue: form.confirmPassword,
      confirmPasswordErrorText: form.errors.confirmPassword,
      confirmPasswordSecure: form.confirmPasswordSecure,
      // Each eye toggles its own flag, so the password can be readable while its confirmation
      // stays hidden. The password's value is returned outside this group because the screens name
      // that prop differently: passwordValue for registration, newPasswordValue for the reset.
      onPasswordChange: (text: string) => editField(name, 'password', text),
      onPasswordEyePress: () => toggleSecure(name, 'passwordSecure'),
      onConfirmPasswordChange: (text: string) => editField(name, 'confirmPassword', text),
      onConfirmEyePress: () => toggleSecure(name, 'confirmPasswordSecure'),
    },
    password: form.password,
  };
}

/**
 * Serves both sign-in modes, by password and by code; the mode is a cell that the screen receives
 * with the values of both.
 */
export function LoginScene() {
  const app = useApp();
  // The account field is phoneValue, the cell that quick sign-in also uses, so a number typed
  // there is already filled in here. Its edits therefore go through that flow's editPhone. The
  // keys are the screen's prop names, because the whole object is spread into it.
  const form = useCells((state) => ({
    mode: state.passwordLoginMode,
    accountValue: state.phoneValue,
    accountErrorText: state.phoneErrorText,
    passwordValue: state.passwordLoginPassword,
    passwordErrorText: state.passwordLoginPasswordErrorText,
    passwordSecure: state.passwordLoginSecure,
    codeValue: state.passwordLoginCode,
    codeErrorText: state.passwordLoginCodeErrorText,
    codeCountdownLabel: countdownLabel(state.passwordLoginCountdown),
    codeSending: state.passwordLoginCodeSending,
    loginLoading: state.loginLoading,
  }));
  const steps = useFlow(passwordSignIn);
  const { openResetPassword } = useFlow(accountForms);
  return (
    <AuthLoginScreen
      {...form}
      {...useAgreement('我已阅读并同意')}
      onAccountChange={(text) => editPhone(app, text)}
      onPasswordChange={steps.editPassword}
      onPasswordEyePress={steps.togglePasswordSecure}
      onCodeChange={steps.editSignInCode}
      onCodePress={steps.sendSignInCode}
      onSwitchModePress={steps.switchSignInMode}
      onLoginPress={steps.signInWithPassword}
      onSubmitCodePress={steps.signInWithLoginCode}
      onForgotPasswordPress={openResetPassword}
    />
  );
}

/**
 * Registration needs everything: number, code, both passwords and the consent.
 */
export function RegisterScene() {
  const countdown = useCells((state) => state.registerCountdown);
  const { phoneAndCode, passwords, password } = useAccountForm('registerForm', countdown);
  const { submitRegistration, returnToSignIn } = useFlow(accountForms);
  return (
    <AuthRegisterScreen
      {...phoneAndCode}
      {...passwords}
      {...useAgreement('我已阅读并同意')}
      passwordValue={password}
      onRegisterPress={submitRegistration}
      onReturnPress={returnToSignIn}
    />
  );
}

/**
 * Takes the same groups as registration but no consent line, and its back button uses the same
 * step as registration's return.
 */
export function ResetPasswordScene() {
  const countdown = useCells((state) => state.resetCountdown);
  const { phoneAndCode, passwords, password } = useAccountForm('resetForm', countdown);
  const { submitResetPassword, returnToSignIn } = useFlow(accountForms);
  return (
    <AuthResetPasswordScreen
      {...phoneAndCode}
      {...passwords}
      newPasswordValue={password}
      onSubmitPress={submitResetPassword}
      onBackPress={returnToSignIn}
    />
  );
}

/**
 * Only the number and the code are taken; the password group is built too but not passed on. Going
 * back runs leaveBindPhone, not the returnToSignIn of the other forms.
 */
export function BindPhoneScene() {
  const countdown = useCells((state) => state.bindCountdown);
  const { phoneAndCode } = useAccountForm('bindForm', countdown);
  const { submitBindPhone, leaveBindPhone } = useFlow(accountForms);
  return (
    <AuthBindPhoneScreen {...phoneAndCode} onConfirmPress={submitBindPhone} onBackPress={leaveBindPhone} />
  );
}

/**
 * The way back is the only step this scene supplies.
 */
export function ScanLoginScene() {
  const { returnToSignIn } = useFlow(accountForms);
  return <AuthScanLoginScreen onBackPress={returnToSignIn} />;
}

/**
 * Uses the shared tick with another opening, so consent given on the login page already shows as
 * ticked here.
 */
export function FaceLoginScene() {
  const { returnToSignIn, startFaceLogin } = useFlow(accountForms);
  return (
    <AuthFaceLoginScreen
      {...useAgreement('登录即同意')}
      onBackPress={returnToSignIn}
      onStartPress={startFaceLogin}
    />
  );
}
