/*
 * Draws a new password and its repetition as two AuthInputFields of the same look. Text, error and
 * hidden state belong to the caller and come in separately for each field, so one can be readable
 * while the other stays hidden. The two are not compared here; a mismatch shows up when the caller
 * passes an error text. They sit in a fragment, so the parent's own gap spaces them.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { AuthInputField } from './AuthInputField';

/** What every form with a new password and its repetition shows and reports. */
export interface PasswordProps {
  passwordErrorText: string | null | undefined;
  passwordSecure: boolean;
  confirmPasswordPlaceholder?: string;
  confirmPasswordValue: string;
  confirmPasswordErrorText: string | null | undefined;
  confirmPasswordSecure: boolean;
  onPasswordChange: (text: string) => void;
  onPasswordEyePress: () => void;
  onConfirmPasswordChange: (text: string) => void;
  onConfirmEyePress: () => void;
}

interface PasswordFieldsProps extends PasswordProps {
  placeholder: string;
  value: string;
  /** In design units. */
  height: number;
  eyeSize: number;
  eyeIcon: ImageSource;
  background?: ImageSource;
  style?: StyleProp<ViewStyle>;
  /**
   * Left out, it takes the value of `style`. Passing null does not bring that default in and
   * leaves the second field without a style of its own.
   */
  confirmStyle?: StyleProp<ViewStyle>;
}

export function PasswordFields({
  placeholder,
  value,
  passwordErrorText,
  passwordSecure,
  confirmPasswordPlaceholder,
  confirmPasswordValue,
  confirmPasswordErrorText,
  confirmPasswordSecure,
  height,
  eyeSize,
  eyeIcon,
  background,
  style,
  confirmStyle = style,
  onPasswordChange,
  onPasswordEyePress,
  onConfirmPasswordChange,
  onConfirmEyePress,
}: PasswordFieldsProps) {
  const { s } = useScreenScale();
  // Shared by both fields so that they cannot drift apart. Width and height are scaled here, the
  // eye's size is handed on unscaled.
  const look = {
    width: s(630),
    height: s(height),
    background,
    rightIcon: eyeIcon,
    rightIconWidth: eyeSize,
    rightIconHeight: eyeSize,
  };
  // Names what a press would do, not the present state: a hidden password gives '显示密码'.
  const eyeLabel = (secure: boolean) => (secure ? '显示密码' : '隐藏密码');
  return (
    <>
      <AuthInputField
        {...look}
        placeholder={placeholder}
        value={value}
        errorText={passwordErrorText}
        secureTextEntry={passwordSecure}
        rightIconLabel={eyeLabel(passwordSecure)}
        style={style}
        onChangeText={onPasswordChange}
        onRightPress={onPasswordEyePress}
      />
      <AuthInputField
        {...look}
        placeholder={confirmPasswordPlaceholder}
        value={confirmPasswordValue}
        errorText={confirmPasswordErrorText}
        secureTextEntry={confirmPasswordSecure}
        rightIconLabel={eyeLabel(confirmPasswordSecure)}
        style={confirmStyle}
        onChangeText={onConfirmPasswordChange}
        onRightPress={onConfirmEyePress}
      />
    </>
  );
}
