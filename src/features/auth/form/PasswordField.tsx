/*
 * Wraps AuthInputField as a password input with an eye at its right end. It holds no state: the
 * text is hidden or shown by the caller, who changes `secure` when onEyePress reports a press.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { AuthInputField } from './AuthInputField';

interface PasswordFieldProps {
  /** In design units. */
  height: number;
  /**
   * Passed on as it is, whereas `height` goes through `s` here first.
   */
  eyeSize: number;
  eyeIcon: ImageSource;
  background?: ImageSource;
  placeholder: string;
  value?: string;
  /**
   * While true the eye's label offers to show the password, the change a press asks for.
   */
  secure: boolean;
  errorText?: string | null;
  style?: StyleProp<ViewStyle>;
  onChangeText?: (text: string) => void;
  onEyePress?: () => void;
}

export function PasswordField({
  height,
  eyeSize,
  eyeIcon,
  secure,
  onEyePress,
  ...field
}: PasswordFieldProps) {
  const { s } = useScreenScale();
  return (
    <AuthInputField
      {...field}
      width={s(630)}
      height={s(height)}
      secureTextEntry={secure}
      rightIcon={eyeIcon}
      rightIconWidth={eyeSize}
      rightIconHeight={eyeSize}
      rightIconLabel={secure ? '显示密码' : '隐藏密码'}
      onRightPress={onEyePress}
    />
  );
}
