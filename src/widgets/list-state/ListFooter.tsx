import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface ListFooterProps {
  moreStatus: 'idle' | 'loading' | 'failed';
  onRetryPress: () => void;
}

/** Under a list that goes on at its end: says that more is coming, or offers to ask again. */
export function ListFooter({ moreStatus, onRetryPress }: ListFooterProps) {
  const styles = useStyles(createStyles);
  if (moreStatus === 'idle') return null;
  return moreStatus === 'loading' ? (
    <View style={styles.footer}>
      <ActivityIndicator accessibilityLabel="加载中" color={appPalette.hintWarm} />
    </View>
  ) : (
    <PressArea style={styles.footer} onPress={onRetryPress}>
      <Text style={styles.text}>加载失败，点击重试</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    footer: { height: s(96), alignItems: 'center', justifyContent: 'center' },
    text: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
  });
