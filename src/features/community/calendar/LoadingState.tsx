import { ActivityIndicator, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface LoadingStateProps {
  label: string;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** A spinner above its words. */
export function LoadingState({ label, size = 'large', style }: LoadingStateProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.state, style]}>
      <ActivityIndicator accessibilityLabel={label} size={size} color={appPalette.violet} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    state: { alignItems: 'center', justifyContent: 'center', gap: s(18), paddingVertical: s(40) },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedWarm },
  });
