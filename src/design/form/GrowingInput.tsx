import { Platform, StyleSheet, type TextInputProps, type TextStyle } from 'react-native';
import { FieldInput } from './FieldInput';

/**
 * A field of several lines in a row. It grows with its text up to its style's `maxHeight`, and then scrolls. With
 * `onSubmitEditing` the return key sends and closes the keyboard, and with Shift it begins a new line.
 */
export function GrowingInput({ style, ...input }: TextInputProps) {
  return (
    <FieldInput
      multiline
      {...(input.onSubmitEditing && returnKeySends)}
      {...shiftBeginsLine}
      {...input}
      style={[styles.input, style]}
    />
  );
}

const returnKeySends = { returnKeyType: 'send', submitBehavior: 'blurAndSubmit' } as const;

/** A browser's field would send with Shift too, so it mustn't hear of that. */
const shiftBeginsLine = Platform.OS === 'web' && {
  onKeyDownCapture(event: KeyboardEvent) {
    if (event.key === 'Enter' && event.shiftKey) event.stopPropagation();
  },
};

/** The phone's field grows by itself; a browser's has to be told. */
const fitsItsText = Platform.OS === 'web' ? ({ fieldSizing: 'content' } as TextStyle) : undefined;

const styles = StyleSheet.create({
  input: { height: 'auto', fontWeight: '400', textAlignVertical: 'center', ...fitsItsText },
});
