/*
 * Shows the title and the explaining line of a step, one below the other.
 */
import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface StepHeadingProps {
  title: string;
  subtitle: string;
}

export function StepHeading({ title, subtitle }: StepHeadingProps) {
  const styles = useStyles(createStyles);
  // A fragment adds no box of its own, so both texts become direct children of the parent's
  // column. In StepPage that is the scroll content, and the top margins set the distance to the
  // progress track.
  return (
    <>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    title: {
      marginTop: s(56),
      fontSize: s(48),
      lineHeight: s(64),
      fontWeight: '700',
      color: appPalette.inkPlum,
    },
    subtitle: { marginTop: s(14), fontSize: s(25), lineHeight: s(40), color: appPalette.mutedWarm },
  });
