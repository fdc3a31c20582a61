import { Platform, StyleSheet, type TextInputProps, type TextStyle } from 'react-native';
import { FieldInput } from '../../../../design/form/FieldInput';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useChatScale, useChatStyles } from '../useChatStyles';

/** A field of several lines that grows with its text, up to `maxHeight` design units, and then scrolls. */
export function GrowingInput({ maxHeight, ...input }: TextInputProps & { maxHeight: number }) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  return <FieldInput multiline {...input} style={[styles.input, { maxHeight: s(maxHeight) }]} />;
}

/** The phone's field grows by itself; a browser's has to be told. */
const fitsItsText = Platform.OS === 'web' ? ({ fieldSizing: 'content' } as TextStyle) : undefined;

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    input: {
      height: 'auto',
      minHeight: s(64),
      paddingVertical: (s(64) - s(40)) / 2,
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '400',
      textAlignVertical: 'center',
      color: appPalette.ink,
      ...fitsItsText,
    },
  });
