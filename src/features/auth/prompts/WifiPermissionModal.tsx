/*
 * Puts the question of wireless data use into a SystemPrompt with three choices: the first two
 * both end in onAllowPress, while the last one and a close request end in onDisallowPress.
 */
import { SystemPrompt } from './SystemPrompt';

interface WifiPermissionModalProps {
  visible: boolean;
  onAllowPress: () => void;
  onDisallowPress: () => void;
}

export function WifiPermissionModal({ visible, onAllowPress, onDisallowPress }: WifiPermissionModalProps) {
  return (
    <SystemPrompt
      visible={visible}
      title={'允许"Vombrelle"使用无线数据？'}
      subtitle="关闭无线数据时，部分功能可能无法使用。"
      options={[
        { label: '无线局域网与蜂窝网络', onPress: onAllowPress },
        { label: '仅限无线局域网', onPress: onAllowPress },
        { label: '不允许', onPress: onDisallowPress },
      ]}
      onRequestClose={onDisallowPress}
    />
  );
}
