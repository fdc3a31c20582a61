/*
 * Draws the heading of the photo step together with a strip of two progress bars. StepHeading
 * fixes the strip at step 1, while StepBars is exported so that it can be shown alone at either
 * step.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** Over both stages of the photo. */
export function StepHeading() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.heading}>
      <Text style={styles.line}>
        <Text style={styles.number}>01.</Text> 上传1张正面照片
      </Text>
      <StepBars step={1} />
    </View>
  );
}

/**
 * The first bar is violet at both steps, and the second turns from hairline to violet at step 2.
 * The row counts as one image, so a screen reader says "第1步，共2步" instead of meeting two unnamed
 * bars.
 */
export function StepBars({ step }: { step: 1 | 2 }) {
  const styles = useStyles(createStyles);
  return (
    <View accessible role="img" aria-label={`第${step}步，共2步`} style={styles.bars}>
      <View style={styles.bar} />
      <View style={[styles.bar, step === 1 && styles.ahead]} />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    heading: { height: s(124), gap: s(20), paddingTop: s(40) },
    line: {
      fontSize: s(38),
      lineHeight: s(54),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    number: { color: appPalette.violet },
    bars: { flexDirection: 'row', alignSelf: 'center', gap: s(12) },
    bar: { width: s(56), height: s(8), borderRadius: s(4), backgroundColor: appPalette.violet },
    ahead: { backgroundColor: appPalette.hairline },
  });
