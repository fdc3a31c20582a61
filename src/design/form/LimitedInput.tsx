import type { TextInputProps } from 'react-native';
import { FieldInput } from './FieldInput';

interface LimitedInputProps extends TextInputProps {
  /** In 16-bit units, as `length` counts them. */
  maxLength: number;
}

/**
 * A field that takes only so much text. The system keeps the limit: store what `onChangeText` gives as it comes,
 * though it is longer while pinyin is being typed. Cutting it and writing it back would leave "z" in place of "中".
 */
export function LimitedInput(input: LimitedInputProps) {
  return <FieldInput {...input} />;
}
