import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** The typing part of every sign-in field: what is typed stays as typed. */
export function FieldInput({ style, ...input }: TextInputProps) {
  const styles = useStyles(createStyles);
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor="#999999"
      underlineColorAndroid="transparent"
      {...input}
      style={[styles.input, style]}
    />
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    input: {
      flex: 1,
      minWidth: 0,
      height: '100%',
      padding: 0,
      fontSize: s(28),
      fontWeight: '500',
      color: '#3B3632',
      // No ring around the field in a browser: the caret shows the place.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  });
