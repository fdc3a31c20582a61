/*
 * Greets the user with a tall picture and a two-line heading on a full-page background, above a
 * single button that starts the questions. The screen has no state of its own and hands the press
 * to onStartPress. The caller's texts and pictures take the place of the defaults, and
 * createStyles turns design sizes and screen insets into the layout.
 */
import { StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { FigmaImageBackground } from '../../../design/image/FigmaImageBackground';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { DarkButton } from '../form/DarkButton';

type PictureKey = 'background' | 'hero';

const pictures: Record<PictureKey, ImageSource> = onboardingAssets.welcome;

interface OnboardingWelcomeScreenProps {
  title?: string;
  /**
   * The second line of the heading, in the same style as the title. Both stand in one View with
   * the heading role, as they form one sentence.
   */
  subtitle?: string;
  buttonLabel?: string;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onStartPress: () => void;
}

/** Opens the questions that a new person is asked. */
export function OnboardingWelcomeScreen({
  title = '准备好数字化你的风格',
  subtitle = '了吗？',
  buttonLabel = '我准备好了',
  iconSources,
  onStartPress,
}: OnboardingWelcomeScreenProps) {
  const styles = useStyles(createStyles);
  // Defaults first, then the caller's pictures, so a partial set changes just the keys it names.
  const icons = { ...pictures, ...iconSources };
  return (
    <FigmaImageBackground source={icons.background} resizeMode="cover" style={styles.page}>
      <View style={styles.column}>
        <View style={styles.centre}>
          <FigmaImage source={icons.hero} resizeMode="contain" style={styles.hero} />
          <View role="heading">
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.title}>{subtitle}</Text>
          </View>
        </View>
        <DarkButton label={buttonLabel} onPress={onStartPress} />
      </View>
    </FigmaImageBackground>
  );
}

/**
 * The button keeps its height while the centre block takes the rest. When that is less than the
 * hero's s(916) plus the texts, the hero's box shrinks in height, and "contain" then scales the
 * picture down inside it instead of cropping it.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.baseWarm },
    column: {
      flex: 1,
      paddingTop: insets.top + s(40),
      paddingBottom: insets.bottom + s(60),
      paddingHorizontal: s(60),
    },
    centre: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: s(48) },
    // Gives way on short screens.
    hero: { flexShrink: 1, width: s(420), height: s(916), marginBottom: s(36) },
    title: {
      fontSize: s(52),
      lineHeight: s(72),
      fontWeight: '700',
      color: appPalette.inkPlum,
      textAlign: 'center',
    },
  });
