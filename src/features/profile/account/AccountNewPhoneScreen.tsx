/*
 * Asks for the new phone number, as one field inside the shared PhoneStepPage. The caller holds
 * the value and the error; the page's button and the keyboard's submit key both lead to
 * onButtonPress.
 */
import { FieldInput } from '../../../design/form/FieldInput';
import { PhoneStepPage } from './PhoneStepPage';

interface AccountNewPhoneScreenProps {
  phoneValue: string;
  phoneErrorText: string | null;
  codeSending: boolean;
  onPhoneChange: (text: string) => void;
  onButtonPress: () => void;
  onBackPress: () => void;
}

/**
 * What isn't named here, codeSending and the two press handlers, goes on to PhoneStepPage under
 * the same name.
 */
export function AccountNewPhoneScreen({
  phoneValue,
  phoneErrorText,
  onPhoneChange,
  ...page
}: AccountNewPhoneScreenProps) {
  return (
    <PhoneStepPage
      {...page}
      title="更改手机号"
      heading="输入您要更改的手机号"
      buttonLabel="获取验证码"
      errorText={phoneErrorText}
    >
      {/* No maximum length: it would cut a pasted "+86 138 0000 1234" into another number. */}
      <FieldInput
        accessibilityLabel="新手机号"
        placeholder="输入手机号"
        keyboardType="phone-pad"
        autoComplete="tel"
        value={phoneValue}
        onChangeText={onPhoneChange}
        onSubmitEditing={() => page.onButtonPress()}
      />
    </PhoneStepPage>
  );
}
