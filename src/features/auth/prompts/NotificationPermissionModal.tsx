/*
 * Fills SystemPrompt with the question about notifications and its two answers, side by side.
 */
import { SystemPrompt } from './SystemPrompt';

interface NotificationPermissionModalProps {
  visible: boolean;
  onAllowPress: () => void;
  onDisallowPress: () => void;
}

export function NotificationPermissionModal({
  visible,
  onAllowPress,
  onDisallowPress,
}: NotificationPermissionModalProps) {
  // Closing the prompt without an answer counts as a refusal, since onRequestClose gets the same
  // handler as the first option.
  return (
    <SystemPrompt
      visible={visible}
      title={'"Vombrelle"想给你发送通知'}
      subtitle={'通知可能包括提醒、声音和图标标记。\n这些可在"设置"中配置。'}
      options={[
        { label: '不允许', onPress: onDisallowPress },
        { label: '允许', onPress: onAllowPress },
      ]}
      inRow
      onRequestClose={onDisallowPress}
    />
  );
}
