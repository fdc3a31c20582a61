import { StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface MetricTitleProps {
  label: string;
  note?: string;
  /** The icon at the right, and what a screen reader calls it. */
  reset?: { label: string; onPress: () => void };
}

export function MetricTitle({ label, note, reset }: MetricTitleProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.label}>
        {label}
        <Text style={styles.note}>{note}</Text>
      </Text>
      {reset && (
        <PressArea label={reset.label} margin={6} style={styles.reset} onPress={reset.onPress}>
          <FigmaImage source={profileExtraAssets.dnaResult.metricResetIcon} style={styles.resetIcon} />
        </PressArea>
      )}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { height: s(56), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.ink },
    note: { fontSize: s(24), fontWeight: '400', color: appPalette.mutedCool },
    reset: { width: s(56), height: s(56), alignItems: 'flex-end', justifyContent: 'center' },
    resetIcon: { width: s(32), height: s(32), tintColor: appPalette.mutedCool },
  });
