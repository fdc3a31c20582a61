import { type ComponentType, useState } from 'react';
import { Platform, type TextInputProps } from 'react-native';
import { FieldInput } from './FieldInput';
import { takeText } from './takeText';

interface LimitedInputProps extends TextInputProps {
  value: string;
  /** In 16-bit units, as `length` counts them. */
  maxLength: number;
  onChangeText: (text: string) => void;
}

/**
 * A field that takes only so much text. Pinyin is longer than the word it becomes, and must stay in the field until
 * then. A browser sees to that itself: store what `onChangeText` gives as it comes, though it may be too long.
 */
export const LimitedInput: ComponentType<LimitedInputProps> =
  Platform.OS === 'web' ? FieldInput : AndroidInput;

/** Android's own limit would cut the pinyin, and leave its letters beside the word. */
function AndroidInput({ value, maxLength, onChangeText, onBlur, ...input }: LimitedInputProps) {
  const [typed, setTyped] = useState(value);
  return (
    <FieldInput
      {...input}
      // Another value than the typed text gave comes from elsewhere, and replaces it.
      value={takeText(typed, maxLength) === value ? typed : value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText(takeText(text, maxLength));
      }}
      onBlur={(event) => {
        setTyped(value);
        onBlur?.(event);
      }}
    />
  );
}
