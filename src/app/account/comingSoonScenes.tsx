/*
 * Draws account pages whose actions aren't open yet: their code, confirm and start buttons only
 * show a toast. What does work is the way back and, on the face page, the consent line.
 */
import { AccountFaceVerifyScreen } from '../../features/profile/account/AccountFaceVerifyScreen';
import {
  AccountPhoneChangeScreen,
  AccountPhoneVerificationScreen,
} from '../../features/profile/account/staticCodeScreens';
import { useApp } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import { consentLine } from '../sign-in/agreement';

/**
 * A hook, so it is called while drawing; the function it returns is what the buttons call.
 */
function useComingSoon() {
  const { showToast } = useApp();
  return () => showToast('即将开放');
}

export function PhoneChangeScene() {
  const comingSoon = useComingSoon();
  return (
    <AccountPhoneChangeScreen
      onCodePress={comingSoon}
      onConfirmPress={comingSoon}
      onBackPress={useGoBack()}
    />
  );
}

/** Here and on the face's page, the header's button doesn't lead where the back key does. */
export function PhoneVerificationScene() {
  const { navigate } = useApp();
  const comingSoon = useComingSoon();
  return (
    <AccountPhoneVerificationScreen
      onCodePress={comingSoon}
      onConfirmPress={comingSoon}
      onBackPress={() => navigate('accountSecurity')}
    />
  );
}

/**
 * Its header leads to the phone verification page, whose own header leads on to account security.
 */
export function FaceVerifyScene() {
  const app = useApp();
  return (
    <AccountFaceVerifyScreen
      consentSegments={consentLine(app, '登录即同意')}
      onStartPress={useComingSoon()}
      onBackPress={() => app.navigate('accountPhoneVerification')}
    />
  );
}
