import { StyleSheet, type TextInputProps } from 'react-native';
import { ErrorText } from '../../../design/form/ErrorText';
import { FieldBox, type FieldBoxProps } from '../../../design/form/FieldBox';
import { FieldInput } from '../../../design/form/FieldInput';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

type TypingProps = Pick<
  TextInputProps,
  | 'value'
  | 'placeholder'
  | 'editable'
  | 'keyboardType'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'secureTextEntry'
  | 'onChangeText'
  | 'onSubmitEditing'
>;

interface AuthInputFieldProps extends FieldBoxProps, TypingProps {
  textColor?: string;
  placeholderColor?: string;
  errorText?: string | null;
}

/** The text field of the sign-in forms, its error text inside the box. */
export function AuthInputField({
  value,
  placeholder,
  editable,
  keyboardType,
  autoComplete,
  autoCapitalize = 'none',
  secureTextEntry,
  onChangeText,
  onSubmitEditing,
  textColor = appPalette.inkWarm,
  placeholderColor = appPalette.hint,
  errorText,
  ...box
}: AuthInputFieldProps) {
  const styles = useStyles(createStyles);
  return (
    <FieldBox {...box} role="group" below={<ErrorText text={errorText} style={styles.error} />}>
      <FieldInput
        value={value}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        editable={editable}
        keyboardType={keyboardType}
        autoComplete={autoComplete}
        autoCapitalize={autoCapitalize}
        secureTextEntry={secureTextEntry}
        style={{ color: textColor }}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmitEditing}
      />
    </FieldBox>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    error: { marginBottom: s(10), fontSize: s(22), lineHeight: s(28) },
  });
