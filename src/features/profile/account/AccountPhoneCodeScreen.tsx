import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { FieldInput } from '../../../design/form/FieldInput';
import { useFocusAfter } from '../../../design/form/useFocusAfter';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PhoneStepPage } from './PhoneStepPage';

const FOCUS_DELAY_MS = 300;

interface AccountPhoneCodeScreenProps {
  /** Where the code was sent. */
  phoneMasked: string;
  codeValue: string;
  /** The button's text while neither a request nor the countdown runs. */
  buttonLabel: string;
  countdown: number;
  codeSending: boolean;
  checking: boolean;
  onCodeChange: (text: string) => void;
  onResendPress: () => void;
  onBackPress: () => void;
}

/** Takes the code of the old number, or of the new one. There is no submit: the sixth digit is. */
export function AccountPhoneCodeScreen({
  phoneMasked,
  codeValue,
  checking,
  onCodeChange,
  onResendPress,
  ...page
}: AccountPhoneCodeScreenProps) {
  const styles = useStyles(createStyles);
  const input = useFocusAfter(FOCUS_DELAY_MS);
  return (
    <PhoneStepPage {...page} title="安全验证" heading="需要原手机号验证" onButtonPress={onResendPress}>
      {/* No maximum length: a pasted "123 456" has to arrive whole to keep its six digits. */}
      <FieldInput
        ref={input}
        accessibilityLabel="验证码"
        placeholder="输入验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={codeValue}
        onChangeText={onCodeChange}
      />
      {checking && <ActivityIndicator accessibilityLabel="正在验证" size="small" color={appPalette.amber} />}
      <Text style={styles.sentHint}>{`已发送${phoneMasked}`}</Text>
    </PhoneStepPage>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    sentHint: { marginLeft: s(16), fontSize: s(26), lineHeight: s(36), color: appPalette.ink, opacity: 0.5 },
  });
