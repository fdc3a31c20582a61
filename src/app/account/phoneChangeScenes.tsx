/*
 * Joins the pages of a phone number change to the shared cells and to the actions of phoneChange.
 * A scene picks from the cells what its screen shows and hands typing and presses to the actions,
 * so the progress of a change is held by the cells and not by a mounted page. The pages for the
 * old and the new number's code use one screen and differ in the cells, actions and button label
 * they give it.
 */
import { AccountNewPhoneScreen } from '../../features/profile/account/AccountNewPhoneScreen';
import { AccountPhoneCodeScreen } from '../../features/profile/account/AccountPhoneCodeScreen';
import { AccountPhoneScreen } from '../../features/profile/account/AccountPhoneScreen';
import { AccountPhoneVerifyScreen } from '../../features/profile/account/AccountPhoneVerifyScreen';
import { maskPhoneNumber } from '../../services/phoneNumber';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import { boundPhoneLabel, maskedBoundPhone } from './boundPhone';
import * as phoneChange from './phoneChange';

export function BoundPhoneScene() {
  return (
    <AccountPhoneScreen
      phoneMasked={useCells(boundPhoneLabel)}
      onChangePress={useFlow(phoneChange).openOldPhoneVerify}
      onBackPress={useGoBack()}
    />
  );
}

/** Its button leads to the bound number, though the back key leads to account security. */
export function OldPhoneVerifyScene() {
  const page = useCells((state) => ({
    phoneMasked: maskedBoundPhone(state),
    codeSending: state.phoneChangeOldCodeSending,
  }));
  const { sendOldPhoneCode, returnToAccountPhone } = useFlow(phoneChange);
  return (
    <AccountPhoneVerifyScreen {...page} onButtonPress={sendOldPhoneCode} onBackPress={returnToAccountPhone} />
  );
}

export function OldPhoneCodeScene() {
  // The checking cell alone makes this page busy, because a right code for the bound number leads
  // on without saving anything. The new number's page has a second wait.
  const page = useCells((state) => ({
    phoneMasked: maskedBoundPhone(state),
    codeValue: state.phoneChangeOldCode,
    countdown: state.phoneChangeOldCountdown,
    codeSending: state.phoneChangeOldCodeSending,
    checking: state.phoneChangeChecking,
  }));
  // A resend is the same action as the first sending on the page before, so both work on the same
  // sending flag.
  const { enterOldPhoneCode, sendOldPhoneCode } = useFlow(phoneChange);
  return (
    <AccountPhoneCodeScreen
      {...page}
      buttonLabel="获取验证码"
      onCodeChange={enterOldPhoneCode}
      onResendPress={sendOldPhoneCode}
      onBackPress={useGoBack()}
    />
  );
}

export function NewPhoneScene() {
  const page = useCells((state) => ({
    phoneValue: state.phoneChangeNewPhone,
    phoneErrorText: state.phoneChangeNewPhoneErrorText,
    codeSending: state.phoneChangeNewCodeSending,
  }));
  // Going back is an action of the flow here, where the two code pages use the plain useGoBack.
  const { editNewPhone, sendNewPhoneCode, returnToOldPhoneCode } = useFlow(phoneChange);
  return (
    <AccountNewPhoneScreen
      {...page}
      onPhoneChange={editNewPhone}
      onButtonPress={sendNewPhoneCode}
      onBackPress={returnToOldPhoneCode}
    />
  );
}

export function NewPhoneCodeScene() {
  // The number is masked from what was typed, since the new number is not the bound one yet.
  // Checking and saving count as one wait: with the first flag alone, the page would look idle
  // again while the number is being saved.
  const page = useCells((state) => ({
    phoneMasked: maskPhoneNumber(state.phoneChangeNewPhone),
    codeValue: state.phoneChangeNewCode,
    countdown: state.phoneChangeNewCountdown,
    codeSending: state.phoneChangeNewCodeSending,
    checking: state.phoneChangeChecking || state.phoneChangeSaving,
  }));
  const { enterNewPhoneCode, sendNewPhoneCode } = useFlow(phoneChange);
  return (
    <AccountPhoneCodeScreen
      {...page}
      buttonLabel="重新获取验证码"
      onCodeChange={enterNewPhoneCode}
      onResendPress={sendNewPhoneCode}
      onBackPress={useGoBack()}
    />
  );
}
