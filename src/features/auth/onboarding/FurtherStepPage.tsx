/*
 * Frames a step in a scrolling page: a skip button at the right, the brand line, a row of four
 * bars and then the children. It holds no state; the press and the disabled flag go straight to
 * the skip button, and the caller decides what skipping does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { BrandLine } from './BrandLine';
import { StepScroll } from './StepScroll';

interface FurtherStepPageProps {
  /**
   * Read out for the row of bars, which is a single image to a screen reader. The bars aren't
   * derived from this text: the fourth of the four is the dark one, whatever the label says.
   */
  progressLabel: string;
  titleStar: ImageSource;
  skipDisabled?: boolean;
  onSkipPress: () => void;
  children: ReactNode;
}

/** A step after the three questions, which may be skipped. */
export function FurtherStepPage({
  progressLabel,
  titleStar,
  skipDisabled,
  onSkipPress,
  children,
}: FurtherStepPageProps) {
  const styles = useStyles(createStyles);
  return (
    <StepScroll>
      <PressArea disabled={skipDisabled} style={styles.skip} onPress={onSkipPress}>
        <Text style={styles.skipLabel}>跳过</Text>
      </PressArea>
      <BrandLine star={titleStar} />
      <View accessible role="img" aria-label={progressLabel} style={styles.progress}>
        <View style={styles.bar} />
        <View style={styles.bar} />
        <View style={styles.bar} />
        <View style={[styles.bar, styles.currentBar]} />
      </View>
      {children}
    </StepScroll>
  );
}

/**
 * `currentBar` has to follow `bar` in the style array, since the later entry wins and only the
 * colour differs.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    skip: { alignSelf: 'flex-end', height: s(64), justifyContent: 'center', paddingLeft: s(40) },
    skipLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
    progress: { flexDirection: 'row', justifyContent: 'center', gap: s(18), marginTop: s(28) },
    bar: { width: s(126), height: s(9), borderRadius: s(5), backgroundColor: '#EBE1D6' },
    currentBar: { backgroundColor: appPalette.inkPlum },
  });
