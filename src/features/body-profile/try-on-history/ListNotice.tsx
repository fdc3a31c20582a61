import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

const texts = {
  loading: '正在加载...',
  failed: '加载失败，点击重试',
  empty: '暂无试穿历史',
  end: '没有更多了...',
};

/** What the list says in place of cards, or after them. */
export function ListNotice({ kind, onRetry }: { kind: keyof typeof texts; onRetry?: () => void }) {
  const styles = useStyles(createStyles);
  const text = <Text style={styles.text}>{texts[kind]}</Text>;
  if (onRetry) {
    return (
      <PressArea style={styles.row} onPress={onRetry}>
        {text}
      </PressArea>
    );
  }
  return (
    <View style={kind === 'end' ? styles.end : styles.row}>
      {kind === 'loading' && <ActivityIndicator accessibilityLabel="正在加载" color={appPalette.hintLight} />}
      {text}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { minHeight: s(360), alignItems: 'center', justifyContent: 'center', gap: s(14) },
    end: { marginTop: s(230) },
    text: { fontSize: s(22), lineHeight: s(32), textAlign: 'center', color: appPalette.hintLight },
  });
