import { StyleSheet, View } from 'react-native';
import { startupPicture } from '../../../assets/figma/auth/startupPicture';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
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

/** The first thing seen: one picture, with an invisible spot at the top right that ends it early. */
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
      <FigmaImage source={backgroundSource} resizeMode="cover" style={pictureFill} />
      <PressArea
        label={skipLabel}
        margin={s(16)}
        disabled={!onFinish}
        style={styles.skip}
        onPress={finishNow}
      />
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: appPalette.baseWarm },
    skip: {
      position: 'absolute',
      top: insets.top + s(40),
      right: s(24),
      width: s(132),
      height: s(84),
      borderRadius: s(42),
    },
  });
