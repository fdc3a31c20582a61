import { StyleSheet, Text, View } from 'react-native';
import { startupPicture } from '../../../assets/figma/auth/startupPicture';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { useReportAfter } from './useReportAfter';

interface AuthStartupScreenProps {
  durationMs?: number;
  backgroundSource?: ImageSource;
  skipLabel?: string;
  /** After `durationMs`, or at a press on the skip spot. */
  onFinish: () => void;
}

/** The first thing seen: one picture, with a spot at the top right that ends it early. */
export function AuthStartupScreen({
  durationMs = 1500,
  backgroundSource = startupPicture,
  skipLabel = '跳过',
  onFinish,
}: AuthStartupScreenProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const finishNow = useReportAfter(durationMs, onFinish);

  return (
    <View style={styles.screen}>
      <FigmaImage source={backgroundSource} resizeMode="cover" style={styles.picture} />
      <PressArea label={skipLabel} margin={s(16)} style={styles.skip} onPress={finishNow}>
        <Text numberOfLines={1} style={styles.skipLabel}>
          {skipLabel}
        </Text>
      </PressArea>
    </View>
  );
}

const createStyles = ({ s, width, height, insets }: ScreenScale) => {
  // A low phone loses the picture's top, not the name at its foot. A tablet would lose too much, and sees the middle.
  const wholeHeight = (width * 1624) / 750;
  const pictureHeight = wholeHeight < height * 1.25 ? Math.max(wholeHeight, height) : height;
  return StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden', backgroundColor: appPalette.baseWarm },
    picture: { position: 'absolute', bottom: 0, width: '100%', height: pictureHeight, minHeight: '100%' },
    skip: {
      position: 'absolute',
      top: insets.top + s(40),
      right: s(24),
      width: s(132),
      height: s(84),
      alignItems: 'center',
      justifyContent: 'center',
    },
    skipLabel: {
      width: s(110),
      textAlign: 'center',
      paddingVertical: s(10),
      borderRadius: s(28),
      fontSize: s(26),
      lineHeight: s(36),
      color: appPalette.white,
      backgroundColor: 'rgba(42, 36, 49, 0.34)',
    },
  });
};
