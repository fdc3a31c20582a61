import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/** What every guide page takes about its skip control. */
export interface SkipProps {
  /** Shown while `skipDisabled`. */
  skipCountdown: string;
  skipLabel: string;
  /** The countdown still runs. */
  skipDisabled: boolean;
  onSkipPress: () => void;
}

interface SkipControlProps extends SkipProps {
  /** The page's pictures are on the move. */
  blocked?: boolean;
  /** How far beyond the text it takes presses, in design units. */
  margin: number;
  style?: StyleProp<ViewStyle>;
}

export function SkipControl({
  skipCountdown,
  skipLabel,
  skipDisabled,
  onSkipPress,
  blocked = false,
  margin,
  style,
}: SkipControlProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <PressArea disabled={skipDisabled || blocked} margin={s(margin)} style={style} onPress={onSkipPress}>
      <Text style={styles.label}>
        {skipDisabled && <Text style={styles.countdown}>{skipCountdown}</Text>}
        {skipDisabled && ' '}
        {skipLabel}
      </Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
    countdown: { fontWeight: '700', color: appPalette.accentSoft },
  });
