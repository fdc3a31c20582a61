import { StyleSheet } from 'react-native';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { ErrorText } from '../../../design/form/ErrorText';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { AuthInputField } from '../form/AuthInputField';
import { EntryBlock } from './EntryBlock';

interface PhoneEntryProps {
  phone: string;
  placeholder: string;
  errorText: string | null;
  codeSending: boolean;
  onPhoneChange: (text: string) => void;
  onCodeRequest: () => void;
}

export function PhoneEntry({
  phone,
  placeholder,
  errorText,
  codeSending,
  onPhoneChange,
  onCodeRequest,
}: PhoneEntryProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const disabled = codeSending || phone.length !== 11;
  return (
    <EntryBlock title="请输入手机号" subtitle="未注册号码将自动创建账号">
      {/* Locked while a code is on its way, so that the next page can't name another number. */}
      <AuthInputField
        width="100%"
        height={s(98)}
        value={phone}
        placeholder={placeholder}
        editable={!codeSending}
        keyboardType="phone-pad"
        autoComplete="tel"
        onChangeText={onPhoneChange}
        onSubmitEditing={disabled ? undefined : onCodeRequest}
      />
      <ErrorText text={errorText} style={styles.error} />
      <AccountPrimaryButton
        label={codeSending ? '发送中...' : '获取验证码'}
        width="100%"
        height={s(98)}
        disabled={disabled}
        style={styles.button}
        onPress={onCodeRequest}
      />
    </EntryBlock>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    error: { marginTop: s(16) },
    button: { marginTop: s(60) },
  });
