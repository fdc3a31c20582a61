import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { announced } from './announced';

interface NoticeProps {
  /** Nothing is drawn while it is empty. */
  text: string;
  /** Its `top` or `bottom` in the parent. */
  style: StyleProp<ViewStyle>;
  pillStyle?: StyleProp<TextStyle>;
}

/** The message of `useNotice`, as a dark pill that lets touches through. Draw it last in its parent. */
export function Notice({ text, style, pillStyle }: NoticeProps) {
  const styles = useStyles(createStyles);
  if (!text) return null;
  return (
    <View role="alert" {...announced} style={[styles.line, style]}>
      <Text style={[styles.pill, pillStyle]}>{text}</Text>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    line: { position: 'absolute', left: s(64), right: s(64), alignItems: 'center', pointerEvents: 'none' },
    pill: {
      paddingVertical: s(18),
      paddingHorizontal: s(24),
      overflow: 'hidden',
      borderRadius: s(24),
      fontSize: s(26),
      lineHeight: s(36),
      textAlign: 'center',
      color: appPalette.white,
      backgroundColor: 'rgba(0,0,0,0.68)',
    },
  });
