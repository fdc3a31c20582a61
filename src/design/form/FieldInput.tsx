import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';

/** The typing part of every text field, without a box of its own. What is typed stays as typed. */
export function FieldInput({ style, ...input }: TextInputProps & { ref?: Ref<TextInput> }) {
  const styles = useStyles(createStyles);
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={appPalette.hint}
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
      color: appPalette.inkWarm,
      // No ring around the field in a browser: the caret shows the place.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  });
