import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { FieldInput } from '../../../design/form/FieldInput';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import { type DetailFieldItem, editableText, isChange } from './fieldRules';

interface InlineInputProps {
  item: DetailFieldItem;
  style: StyleProp<TextStyle>;
  onClose: () => void;
  onCommit: (text: string) => void;
}

const PRICE_KEYBOARD = Platform.OS === 'ios' ? 'decimal-pad' : 'numeric';

/**
 * A row's input. It holds the typed text itself, so that no reply can touch it, and commits it as it goes: once,
 * whether the return key, another control or leaving the page ended the edit.
 */
export function InlineInput({ item, style, onClose, onCommit }: InlineInputProps) {
  const [typed, setTyped] = useState<string>();
  // The last key and the end of the edit may come before the same drawing.
  const lastTyped = useRef(typed);

  const finish = useStableCallback(() => {
    const text = lastTyped.current;
    if (text !== undefined && isChange(item.value, text)) onCommit(text);
  });
  useLayoutEffect(() => finish, [finish]);

  const type = (text: string) => {
    lastTyped.current = text;
    setTyped(text);
  };

  return (
    <FieldInput
      // A phone gives no focus to a locked field: a new one takes it once the former change is answered.
      key={String(item.committing)}
      autoFocus
      aria-label={item.label}
      value={typed ?? editableText(item.value)}
      placeholder={`输入${item.label}`}
      readOnly={item.committing}
      keyboardType={item.key === 'price' ? PRICE_KEYBOARD : 'default'}
      returnKeyType="done"
      style={style}
      onChangeText={type}
      onSubmitEditing={onClose}
      onBlur={onClose}
    />
  );
}
