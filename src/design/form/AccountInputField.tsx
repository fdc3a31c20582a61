import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { FieldBox, type FieldBoxProps } from './FieldBox';

interface AccountInputFieldProps extends FieldBoxProps {
  value?: string;
  placeholder?: string;
  textColor?: string;
  placeholderColor?: string;
}

/** A field that shows a value; it takes no typing. */
export function AccountInputField({
  value,
  placeholder,
  textColor = appPalette.inkWarm,
  placeholderColor = appPalette.hint,
  ...box
}: AccountInputFieldProps) {
  const styles = useStyles(createStyles);
  return (
    <FieldBox {...box}>
      <Text numberOfLines={1} style={[styles.text, { color: value ? textColor : placeholderColor }]}>
        {value || placeholder}
      </Text>
    </FieldBox>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // Higher than the letters: a single line is clipped to it.
    text: { flex: 1, fontSize: s(28), lineHeight: s(38), fontWeight: '500' },
  });
