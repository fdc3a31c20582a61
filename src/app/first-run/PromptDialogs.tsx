/*
 * Keeps the three first-run prompts mounted and shows each by its own flag in the app's cells. The
 * buttons only call flows; these change the flags, and the dialogs follow from there.
 */
import { NotificationPermissionModal } from '../../features/auth/prompts/NotificationPermissionModal';
import { WarmTipModal } from '../../features/auth/prompts/WarmTipModal';
import { WifiPermissionModal } from '../../features/auth/prompts/WifiPermissionModal';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import * as documents from './documents';
import * as prompts from './firstRunPrompts';

export function PromptDialogs() {
  const visible = useCells((state) => ({
    wifi: state.wifiModalVisible,
    warmTip: state.warmTipModalVisible,
    notification: state.notificationModalVisible,
  }));
  // Tells the consent dialog that its turn may come while startup still shows and no session is
  // stored. Once the dialog is visible, expected turns false again.
  const startsSignedOut = useCells(
    (state) => state.currentScreen === 'authStartup' && state.storedSession === 'none',
  );
  const { openPromptDocument } = useFlow(documents);
  // Either button of the wifi and the notification prompt runs the same flow, which stores only
  // that the question was put. The consent alone tells yes from no.
  const { answerWifiPrompt, agreeWarmTip, disagreeWarmTip, answerNotificationPrompt } = useFlow(prompts);
  return (
    <>
      <WifiPermissionModal
        visible={visible.wifi}
        onAllowPress={answerWifiPrompt}
        onDisallowPress={answerWifiPrompt}
      />
      <WarmTipModal
        visible={visible.warmTip}
        expected={startsSignedOut && !visible.warmTip}
        onAgreePress={agreeWarmTip}
        onDisagreePress={disagreeWarmTip}
        onPrivacyPolicyPress={() => openPromptDocument('privacyPolicy')}
        onUserAgreementPress={() => openPromptDocument('userAgreement')}
      />
      <NotificationPermissionModal
        visible={visible.notification}
        onAllowPress={answerNotificationPrompt}
        onDisallowPress={answerNotificationPrompt}
      />
    </>
  );
}
