import { StyleSheet, Text } from 'react-native';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { ErrorText } from '../../../design/form/ErrorText';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { codeButtonText } from '../form/codeButtonText';
import { CodeBoxes } from './CodeBoxes';
import { EntryBlock } from './EntryBlock';
import { CODE_LENGTH, useAutoSubmit } from './useAutoSubmit';

interface CodeEntryProps {
  phoneNumber: string;
  code: string;
  countdownLabel?: string;
  errorText: string | null;
  codeSending: boolean;
  submitting: boolean;
  agreementChecked: boolean;
  onCodeChange: (text: string) => void;
  onResendPress: () => void;
  onSubmitPress: () => void;
}

export function CodeEntry({
  phoneNumber,
  code,
  countdownLabel,
  errorText,
  codeSending,
  submitting,
  agreementChecked,
  onCodeChange,
  onResendPress,
  onSubmitPress,
}: CodeEntryProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const resendDisabled = !agreementChecked || Boolean(countdownLabel) || codeSending;
  useAutoSubmit(code, agreementChecked && !submitting, onSubmitPress);

  return (
    <EntryBlock
      title="请输入验证码"
      subtitle={
        <>
          短信验证码已发送至 <Text style={styles.phoneNumber}>{phoneNumber}</Text>
        </>
      }
    >
      <CodeBoxes code={code} onChangeText={onCodeChange} />
      <ErrorText text={errorText} style={styles.error} />
      <AccountPrimaryButton
        label="登录"
        width="100%"
        height={s(98)}
        disabled={!agreementChecked || submitting || code.length !== CODE_LENGTH}
        style={styles.button}
        onPress={onSubmitPress}
      />
      <PressArea disabled={resendDisabled} margin={s(12)} style={styles.resend} onPress={onResendPress}>
        <Text style={[styles.resendLabel, resendDisabled && styles.resendWaiting]}>
          {countdownLabel
            ? `${countdownLabel}后  重新发送`
            : codeButtonText(codeSending, undefined, '重新发送')}
        </Text>
      </PressArea>
    </EntryBlock>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    phoneNumber: { fontWeight: '500', color: appPalette.amber },
    error: { marginTop: s(16) },
    button: { marginTop: s(60) },
    resend: { alignSelf: 'center', marginTop: s(32) },
    resendLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.amber },
    resendWaiting: { color: appPalette.mutedCool },
  });
