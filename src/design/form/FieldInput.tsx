import { type Ref, useLayoutEffect, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';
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
      keyboardType={useKeyboardType(input)}
      style={[styles.input, style]}
    />
  );
}

/**
 * A field that shows its password has to tell Android that it still is one, or a Chinese keyboard makes words of it.
 * That takes a drawing of its own, as the change of `secureTextEntry` would undo part of it, and another one with the
 * usual type, which makes the field one for text again.
 */
function useKeyboardType({ secureTextEntry, keyboardType }: TextInputProps) {
  const isShownPassword = Platform.OS === 'android' && secureTextEntry === false;
  const [isTelling, setIsTelling] = useState(false);
  useLayoutEffect(() => setIsTelling(isShownPassword), [isShownPassword]);
  useLayoutEffect(() => {
    if (isTelling) setIsTelling(false);
  }, [isTelling]);
  return isTelling && isShownPassword ? 'visible-password' : keyboardType;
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
