/*
 * Draws the page that tells the user everything is ready: a picture and a heading in the middle of
 * the step gradient, and one button near the foot. It keeps no state, and a press on the button
 * goes straight to the caller's onStartPress. Texts and pictures have defaults that the caller may
 * replace, and sizes come from createStyles, which useStyles feeds with the scale and insets of
 * the screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { DarkButton } from '../form/DarkButton';
import { stepGround } from './stepLook';

type PictureKey = 'success' | 'buttonIcon';

const pictures: Record<PictureKey, ImageSource> = onboardingAssets.ready;

interface OnboardingReadyScreenProps {
  title?: string;
  /**
   * Goes to the button twice, as its label prop and as the text beside the icon, so the two stay
   * the same.
   */
  buttonLabel?: string;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onStartPress: () => void;
}

export function OnboardingReadyScreen({
  title = '一切就绪！',
  buttonLabel = '开启潮流之旅',
  iconSources,
  onStartPress,
}: OnboardingReadyScreenProps) {
  const styles = useStyles(createStyles);
  // The later spread wins, so a caller can replace one picture and keep the other. Leave a key out
  // rather than passing it as undefined, which would win as well.
  const icons = { ...pictures, ...iconSources };
  return (
    <GradientView colors={stepGround} style={styles.page}>
      <View style={styles.centre}>
        <FigmaImage source={icons.success} resizeMode="contain" style={styles.success} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      <DarkButton label={buttonLabel} style={styles.start} onPress={onStartPress}>
        <FigmaImage source={icons.buttonIcon} resizeMode="contain" style={styles.startIcon} />
        <Text style={styles.startLabel}>{buttonLabel}</Text>
      </DarkButton>
    </GradientView>
  );
}

/**
 * The centre block takes the free height with flex 1 and so pushes the button down to the bottom
 * padding, which is s(80) above the inset.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', paddingTop: insets.top, paddingBottom: insets.bottom + s(80) },
    centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    success: { width: s(157), height: s(157) },
    title: {
      marginTop: s(44),
      fontSize: s(52),
      lineHeight: s(72),
      fontWeight: '700',
      color: appPalette.inkPlum,
    },
    start: { width: s(426), height: s(80), gap: s(14) },
    startIcon: { width: s(32), height: s(32) },
    startLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.white },
  });
