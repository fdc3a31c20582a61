import { StyleSheet, type TextInputProps } from 'react-native';
import { GrowingInput } from '../../../../design/form/GrowingInput';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { chatPalette } from '../chatPalette';
import { useChatScale, useChatStyles } from '../useChatStyles';

/** Where a question or a prompt is typed. It grows up to `maxHeight` design units. */
export function ChatField({ maxHeight, ...input }: TextInputProps & { maxHeight: number }) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  return (
    <GrowingInput
      {...input}
      placeholderTextColor={chatPalette.quiet}
      style={[styles.input, { maxHeight: s(maxHeight) }]}
    />
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    input: {
      minHeight: s(64),
      paddingVertical: (s(64) - s(40)) / 2,
      fontSize: s(28),
      lineHeight: s(40),
      color: appPalette.ink,
    },
  });
