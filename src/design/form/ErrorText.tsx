import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { announced } from '../notice/announced';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';

interface ErrorTextProps {
  text: string | null | undefined;
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field, if anything is. */
export function ErrorText({ text, style }: ErrorTextProps) {
  const styles = useStyles(createStyles);
  if (!text) return null;
  return (
    <Text role="alert" {...announced} style={[styles.text, style]}>
      {text}
    </Text>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    text: { fontSize: s(24), lineHeight: s(32), color: '#D95B4A' },
  });
