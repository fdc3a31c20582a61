/*
 * Connects the sign-in screens to the cells and to the steps that change them. Each scene picks
 * its values from the state, takes its handlers from useFlow, and hands both to a screen as props.
 * The register, reset and bind scenes share useAccountForm, which reads one named form, while the
 * login scene reads the separate cells of the password sign-in. No scene keeps state of its own.
 */
import { AuthBindPhoneScreen } from '../../features/auth/sign-in/AuthBindPhoneScreen';
import { AuthFaceLoginScreen } from '../../features/auth/sign-in/AuthFaceLoginScreen';
import { AuthLoginScreen } from '../../features/auth/sign-in/AuthLoginScreen';
import { AuthRegisterScreen } from '../../features/auth/sign-in/AuthRegisterScreen';
import { AuthResetPasswordScreen } from '../../features/auth/sign-in/AuthResetPasswordScreen';
import { AuthScanLoginScreen } from '../../features/auth/sign-in/AuthScanLoginScreen';
import { useCells } from '../coordinator/cells';
import { countdownLabel } from '../coordinator/countdowns';
import { useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import * as accountForms from './accountForms';
import { type AccountFormName, formCountdowns } from './accountFormsState';
import * as passwordSignIn from './passwordSignIn';
import * as quickSignIn from './quickSignIn';
import { useAgreement } from './useAgreement';

/** What the forms with a number and a code have in common. */
function useAccountForm(name: AccountFormName) {
  // The name picks the form's cell, and the same name goes back with each edit, so one hook serves
  // several forms without mixing their values.
  const form = useCells((state) => state[name]);
  // The countdown is a cell apart from the form; formCountdowns says which one belongs to this
  // name.
  const countdown = useCells((state) => state[formCountdowns[name]]);
  const { editField, toggleSecure, sendFormCode } = useFlow(accountForms);
  // Split into groups so that a scene spreads only what its screen takes: binding a phone needs
  // the first group alone. The password value stays outside because the screens name that prop
  // differently.
  return {
    phoneAndCode: {
      phoneValue: form.phone,
      phoneErrorText: form.errors.phone,
      codeValue: form.code,
      codeErrorText: form.errors.code,
      codeCountdownLabel: countdownLabel(countdown),
      codeSending: form.codeSending,
      submitting: form.submitting,
      onPhoneChange: (text: string) => editField(name, 'phone', text),
      onCodeChange: (text: string) => editField(name, 'code', text),
      // Wrapped so that the step receives the form's name and not whatever the button passes on.
      onCodePress: () => sendFormCode(name),
    },
    passwords: {
      passwordErrorText: form.errors.password,
      passwordSecure: form.passwordSecure,
      confirmPasswordValue: form.confirmPassword,
      confirmPasswordErrorText: form.errors.confirmPassword,
      confirmPasswordSecure: form.confirmPasswordSecure,
      onPasswordChange: (text: string) => editField(name, 'password', text),
      onPasswordEyePress: () => toggleSecure(name, 'passwordSecure'),
      onConfirmPasswordChange: (text: string) => editField(name, 'confirmPassword', text),
      onConfirmEyePress: () => toggleSecure(name, 'confirmPasswordSecure'),
    },
    password: form.password,
  };
}

/**
 * The account field is the shared phoneValue, edited through the step of the quick sign-in. A
 * number typed there is therefore already filled in here, and the other way round.
 */
export function LoginScene() {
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
  // One set of steps covers both modes: the screen gets a submit for the password and another for
  // the code, and the mode cell tells it which mode is on.
  const steps = useFlow(passwordSignIn);
  const { openResetPassword } = useFlow(accountForms);
  return (
    <AuthLoginScreen
      {...form}
      {...useAgreement()}
      onAccountChange={useFlow(quickSignIn).editPhone}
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
 * Needs all of the shared props and the agreement line, since an account is created here.
 */
export function RegisterScene() {
  const { phoneAndCode, passwords, password } = useAccountForm('registerForm');
  const { submitRegistration } = useFlow(accountForms);
  return (
    <AuthRegisterScreen
      {...phoneAndCode}
      {...passwords}
      {...useAgreement()}
      passwordValue={password}
      onRegisterPress={submitRegistration}
      onReturnPress={useGoBack()}
    />
  );
}

/**
 * Works on its own resetForm, so nothing typed for a registration turns up here. The shared
 * password value is passed as newPasswordValue, and there is no agreement line.
 */
export function ResetPasswordScene() {
  const { phoneAndCode, passwords, password } = useAccountForm('resetForm');
  const { submitResetPassword } = useFlow(accountForms);
  return (
    <AuthResetPasswordScreen
      {...phoneAndCode}
      {...passwords}
      newPasswordValue={password}
      onSubmitPress={submitResetPassword}
      onBackPress={useGoBack()}
    />
  );
}

/**
 * Leaves the password group unused, because only a number and its code are asked for.
 */
export function BindPhoneScene() {
  const { phoneAndCode } = useAccountForm('bindForm');
  const { submitBindPhone } = useFlow(accountForms);
  return <AuthBindPhoneScreen {...phoneAndCode} onConfirmPress={submitBindPhone} onBackPress={useGoBack()} />;
}

export const ScanLoginScene = () => <AuthScanLoginScreen onBackPress={useGoBack()} />;

/**
 * Shows the same tick as the other screens with different opening words; ticking it here also
 * counts there.
 */
export function FaceLoginScene() {
  return (
    <AuthFaceLoginScreen
      {...useAgreement('登录即同意')}
      onBackPress={useGoBack()}
      onStartPress={useFlow(accountForms).startFaceLogin}
    />
  );
}
