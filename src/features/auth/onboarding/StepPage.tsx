/*
 * Arranges the parts that a question page is made of: back arrow and progress text, brand line,
 * progress track, heading, the answers as children, and the footer. StepScroll provides the ground
 * and the scrolling, and StepHeading the two texts. The page has no state; progress, pictures and
 * the footer come from the step that uses it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { BrandLine } from './BrandLine';
import { StepHeading } from './StepHeading';
import { StepScroll } from './StepScroll';

interface StepPageProps {
  title: string;
  subtitle: string;
  progressLabel: string;
  /** How much of the way is done, from 0 to 1. */
  progress: number;
  /**
   * The header's back arrow uses the same picture that a step can hand to its StepFooter.
   */
  icons: { back: ImageSource; titleStar: ImageSource };
  footer: ReactNode;
  onBackPress: () => void;
  children: ReactNode;
}

/** One of the three questions: header, heading, the answers, and the way on at the foot. */
export function StepPage({
  title,
  subtitle,
  progressLabel,
  progress,
  icons,
  footer,
  onBackPress,
  children,
}: StepPageProps) {
  const styles = useStyles(createStyles);
  // The fill's width is progress as a percentage of the track, so 0.66 gives about 66%. The value
  // is not clamped here, so it has to arrive within its range.
  return (
    <StepScroll>
      <View style={styles.header}>
        <PressArea label="返回" style={styles.back} onPress={onBackPress}>
          <FigmaImage source={icons.back} resizeMode="contain" style={styles.backIcon} />
        </PressArea>
        <Text style={styles.progressLabel}>{progressLabel}</Text>
      </View>
      <BrandLine star={icons.titleStar} />
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${progress * 100}%` }]} />
      </View>
      <StepHeading title={title} subtitle={subtitle} />
      {children}
      <View style={styles.footer}>{footer}</View>
    </StepScroll>
  );
}

/**
 * The footer grows into the height that the answers leave free and sets its content at the bottom.
 * On a full page its minimum of s(190) still keeps s(110) clear above a button row of s(80).
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    header: {
      height: s(64),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    back: { width: s(64), height: s(64), justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36) },
    progressLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.mutedWarm },
    track: { height: s(3), marginTop: s(24), borderRadius: s(2), backgroundColor: '#EBE1D6' },
    fill: { height: '100%', borderRadius: s(2), backgroundColor: appPalette.inkPlum },
    footer: { flexGrow: 1, minHeight: s(190), justifyContent: 'flex-end' },
  });
