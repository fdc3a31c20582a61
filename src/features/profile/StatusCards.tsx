/*
 * Offers two cards for content that isn't there: one with a spinner while it loads, one with a
 * message and a retry after a failure. They share the base style, so with texts of similar length
 * one can replace the other with little movement. Which of them is shown, and what a retry does,
 * is up to the caller.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { announced } from '../../design/notice/announced';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface CardProps {
  text: string;
  /**
   * Applied last, so it can override the card's own height, padding or background.
   */
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of what is being loaded. */
export function LoadingCard({ text, style }: CardProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.card, style]}>
      <ActivityIndicator accessibilityLabel="正在加载" size="small" color={appPalette.amber} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/** Says why something isn't there. A press anywhere on it asks again. */
export function ErrorCard({ text, style, onRetryPress }: CardProps & { onRetryPress: () => void }) {
  // The retry line is plain text inside the press area, so it needs no handler of its own.
  const styles = useStyles(createStyles);
  return (
    <PressArea style={[styles.card, styles.failed, style]} onPress={onRetryPress}>
      <Text role="alert" {...announced} style={styles.text}>
        {text}
      </Text>
      <Text style={styles.retry}>重新加载</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { minHeight: s(180), alignItems: 'center', justifyContent: 'center', gap: s(16), padding: s(28) },
    failed: { borderRadius: s(24), backgroundColor: appPalette.baseWarm },
    text: { fontSize: s(26), lineHeight: s(38), textAlign: 'center', color: appPalette.mutedWarm },
    retry: { fontSize: s(28), lineHeight: s(40), fontWeight: '700', color: appPalette.accent },
  });
