import { Alert } from 'react-native';
import type { Alerts } from './types';

export const alerts: Alerts = {
  show({ title, message, buttons = [{ label: '知道了' }] }) {
    const cancel = buttons.find((button) => button.cancel);
    Alert.alert(
      title,
      message,
      buttons.map(({ label, cancel, onPress }) => ({
        text: label,
        style: cancel ? 'cancel' : 'default',
        onPress,
      })),
      { cancelable: cancel !== undefined, onDismiss: cancel?.onPress },
    );
  },
};
