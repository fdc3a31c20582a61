import { Pressable, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { useGuardedPress } from '../../../design/touch/useTapGuard';
import { Wordmark } from '../Wordmark';
import { useReportAfter } from './useReportAfter';

const SHOWN_MS = 1000;

type PictureKey = 'background' | 'headingBadge' | 'headingShadow' | 'subheadingBadge' | 'brandLogo';

const pictures: Record<PictureKey, ImageSource> = {
  background: authAssets.splash.backgroundNew,
  headingBadge: authAssets.splash.headingBadge,
  headingShadow: authAssets.splash.headingShadow,
  subheadingBadge: authAssets.splash.subheadingBadge,
  brandLogo: authAssets.splash.brandLogo,
};

interface AuthSplashScreenProps {
  headingPrefix?: string;
  headingMain?: string;
  /** Two lines. */
  subheadingLines?: readonly string[];
  brandSubtitle?: string;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  /** By itself after a second, and at each press anywhere. */
  onPress: (() => void) | undefined;
}

/** The brand's greeting. */
export function AuthSplashScreen({
  headingPrefix = '你好呀，',
  headingMain = '欢迎来到Vombrelle!',
  subheadingLines = ['让智能走进时尚', '让潮流不再有瓶颈'],
  brandSubtitle = '欢迎来到智能衣橱',
  iconSources,
  onPress,
}: AuthSplashScreenProps) {
  const styles = useStyles(createStyles);
  const icons = { ...pictures, ...iconSources };
  const goOn = useReportAfter(SHOWN_MS, onPress);
  const handlePress = useGuardedPress(goOn);

  return (
    <Pressable disabled={!onPress} focusable={false} style={styles.screen} onPress={handlePress}>
      <GradientView
        colors={[appPalette.baseLight, appPalette.baseWarm, '#FFEEDC']}
        style={StyleSheet.absoluteFill}
      />
      <FigmaImage source={icons.background} resizeMode="cover" style={styles.background} />

      <View style={styles.greeting}>
        <FigmaImage source={icons.headingBadge} resizeMode="contain" style={styles.headingBadge} />
        <Text style={styles.heading}>{headingPrefix}</Text>
      </View>
      <Text style={[styles.heading, styles.headingMain]}>{headingMain}</Text>
      <FigmaImage source={icons.headingShadow} resizeMode="stretch" style={styles.headingShadow} />

      <View style={styles.subheading}>
        <View style={styles.subheadingRow}>
          <FigmaImage source={icons.subheadingBadge} resizeMode="contain" style={styles.subheadingBadge} />
          <Text style={styles.subheadingText}>{subheadingLines[0]}</Text>
        </View>
        <Text style={[styles.subheadingText, styles.subheadingSecond]}>{subheadingLines[1]}</Text>
      </View>

      <View style={styles.brand}>
        <FigmaImage source={icons.brandLogo} resizeMode="contain" style={styles.brandLogo} />
        <View>
          <Wordmark height={44} />
          <Text style={styles.brandSubtitle}>{brandSubtitle}</Text>
        </View>
      </View>
    </Pressable>
  );
}

const createStyles = ({ s, width, insets }: ScreenScale) => {
  const greetingTop = insets.top + s(530);
  return StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden' },
    background: { ...pictureFill, opacity: 0.96 },
    greeting: { position: 'absolute', top: greetingTop, left: s(80), right: s(80), flexDirection: 'row' },
    headingBadge: { width: s(46), height: s(46), marginTop: s(10), marginRight: s(16) },
    heading: { fontSize: s(56), lineHeight: s(68), fontWeight: '700', color: appPalette.inkWarm },
    headingMain: { position: 'absolute', top: greetingTop + s(74), left: s(80) },
    headingShadow: {
      position: 'absolute',
      top: greetingTop + s(182),
      left: s(80),
      width: s(292),
      height: s(30),
      opacity: 0.96,
    },
    subheading: { position: 'absolute', top: greetingTop + s(250), left: s(80), right: s(80) },
    subheadingRow: { flexDirection: 'row' },
    subheadingBadge: { width: s(36), height: s(36), marginTop: s(6), marginRight: s(18), opacity: 0.85 },
    subheadingText: { fontSize: s(34), lineHeight: s(48), fontWeight: '500', color: appPalette.mutedWarm },
    subheadingSecond: { marginTop: s(10) },
    brand: {
      position: 'absolute',
      bottom: insets.bottom + s(146),
      left: Math.round((width - s(332)) / 2),
      width: s(332),
      flexDirection: 'row',
      alignItems: 'center',
    },
    brandLogo: { width: s(72), height: s(72), marginRight: s(18), borderRadius: s(16) },
    brandSubtitle: {
      marginTop: s(6),
      fontSize: s(26),
      lineHeight: s(32),
      fontWeight: '500',
      color: appPalette.mutedWarm,
    },
  });
};
