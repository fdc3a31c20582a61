import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { PressArea } from '../../../design/touch/PressArea';
import { chatPalette } from './chatPalette';
import { useChatStyles } from './useChatStyles';

interface ListStateProps {
  text: string;
  loading?: boolean;
  /** Makes the whole box a button that says "点击重试". */
  onRetry?: () => void;
  dark?: boolean;
  /** A line under a list, not a box in its place. */
  small?: boolean;
}

/** Says that a list is loading, has failed, is empty or at its end. */
export function ListState({ text, loading, onRetry, dark, small }: ListStateProps) {
  const styles = useChatStyles(createStyles);
  const accent = dark ? appPalette.white : appPalette.violet;
  const box = [styles.box, !small && styles.large];
  const words = <Text style={[styles.text, dark && styles.lightText]}>{text}</Text>;
  if (onRetry) {
    return (
      <PressArea style={box} onPress={onRetry}>
        {words}
        <Text style={[styles.text, styles.retry, { color: accent }]}>点击重试</Text>
      </PressArea>
    );
  }
  return (
    <View style={box}>
      {loading && <ActivityIndicator accessibilityLabel="加载中" color={accent} />}
      {words}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    box: { alignItems: 'center', justifyContent: 'center', gap: s(16), padding: s(32) },
    large: { minHeight: s(360) },
    text: { fontSize: s(25), lineHeight: s(38), textAlign: 'center', color: chatPalette.quiet },
    lightText: { color: 'rgba(255,255,255,0.64)' },
    retry: { fontWeight: '600' },
  });
