/*
 * Draws the step of the phone change that comes before any code is typed: PhoneStepPage is the
 * frame, and the number stands in its box as plain text.
 */
import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PhoneStepPage } from './PhoneStepPage';

interface AccountPhoneVerifyScreenProps {
  phoneMasked: string;
  /**
   * Changes only the button's label, to "发送中...". As no countdown is passed on, PhoneStepPage
   * leaves the button enabled, and onButtonPress can be called again during a request.
   */
  codeSending: boolean;
  onButtonPress: () => void;
  onBackPress: () => void;
}

/** Offers to send a code to the bound number. */
export function AccountPhoneVerifyScreen({ phoneMasked, ...page }: AccountPhoneVerifyScreenProps) {
  const styles = useStyles(createStyles);
  return (
    <PhoneStepPage {...page} title="安全验证" heading="需要原手机号验证" buttonLabel="获取验证码">
      <Text style={styles.phone}>{phoneMasked}</Text>
    </PhoneStepPage>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    phone: { fontSize: s(28), lineHeight: s(38), fontWeight: '500', color: appPalette.inkWarm },
  });
