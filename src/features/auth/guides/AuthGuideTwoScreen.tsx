/*
 * Shows a guide page with three fixed looks and, below them, four badges that move from scattered,
 * tilted places into a straight row. A single `progress` from useTwoStepButton moves the badges
 * together, and its `press` handles the picture button at the bottom. During the movement the
 * button and the skip control are disabled. Once the hook reports `arranged`, a gesture picture
 * appears at the button's corner.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { GuideHeader } from './GuideHeader';
import { type BoxLayout, MovingBox } from './MovingBox';
import type { SkipProps } from './SkipControl';
import { useTwoStepButton } from './useTwoStepButton';

/**
 * Taken from the assets themselves, so a picture added there becomes a valid key here and can be
 * replaced through `iconSources`.
 */
type PictureKey = keyof typeof authAssets.guideTwo;

const pictures: Record<PictureKey, ImageSource> = authAssets.guideTwo;

interface AuthGuideTwoScreenProps extends SkipProps {
  title?: string;
  subtitle?: string;
  /**
   * These are spread over the built-in pictures, so a key set to undefined removes the default
   * where a key left out keeps it.
   */
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onNextPress: () => void;
}

/** Three looks over a handful of badges, which the first press puts in a row. */
export function AuthGuideTwoScreen({
  title = '让衣物变得有条不紊，让时尚走进生活',
  subtitle = 'Vombrelle时尚大模型让你出门不再纠结',
  iconSources,
  onNextPress,
  ...skip
}: AuthGuideTwoScreenProps) {
  // Fitted by height in a browser too, where a low window would push the button out of sight.
  const screen = useScreenScale({ scaleMode: 'auto' });
  const styles = useStyles(createStyles, screen);
  // MovingBox needs `from` and `to` to stay the same objects between renders, hence a factory
  // given to useStyles and no inline layouts.
  const badges = useStyles(createBadges, screen);
  const icons = { ...pictures, ...iconSources };
  const { progress, animating, arranged, press } = useTwoStepButton(650, onNextPress);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <GuideHeader {...skip} blocked={animating} />

      <View style={styles.looks}>
        <Look source={icons.lookLeft} style={styles.leftLook} />
        <Look source={icons.lookRight} style={styles.rightLook} />
        <Look source={icons.lookCenter} style={styles.centreLook} />
      </View>
      <View style={styles.badges}>
        {badges.map(({ key, from, to }) => (
          <MovingBox key={key} progress={progress} from={from} to={to} style={styles.badge}>
            <FigmaImage source={icons[key]} resizeMode="contain" style={styles.icon} />
          </MovingBox>
        ))}
      </View>

      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <PressArea label="立即体验" series="guides" disabled={animating} style={styles.start} onPress={press}>
        <FigmaImage source={icons.buttonStart} resizeMode="contain" style={styles.startPicture} />
        {arranged && <FigmaImage source={icons.tapGesture} resizeMode="contain" style={styles.hint} />}
      </PressArea>
    </ScrollView>
  );
}

/**
 * A white-framed picture. The caller's style comes last in the array and supplies the place, size
 * and tilt that the shared `look` style leaves open.
 */
function Look({ source, style }: { source: ImageSource; style: object }) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.look, style]}>
      <FigmaImage source={source} resizeMode="cover" style={styles.picture} />
    </View>
  );
}

/**
 * `place` scales the lengths but leaves `rotate` alone, as it is in degrees. Size and radius are
 * the same at both ends, so a badge shifts and turns without growing.
 */
const createBadges = ({ s }: ScreenScale) => {
  const place = (left: number, top: number, rotate: number): BoxLayout => ({
    left: s(left),
    top: s(top),
    rotate,
    width: s(118),
    height: s(118),
    borderRadius: s(34),
  });
  // In the final row the badges stand upright at the same top, with lefts of 0, 184, 368 and 552.
  // Each step of 184 is a badge of 118 and a gap of 66, and the last badge ends at 552 + 118 =
  // 670, within the row's 690. The array order is not the order on screen: iconSearch comes last
  // here but ends third from the left. `as const` keeps the keys literal so that they can index
  // the pictures.
  return [
    { key: 'iconCustomize', from: place(18, 54, -12), to: place(0, 16, 0) },
    { key: 'iconProfile', from: place(164, 0, 4), to: place(184, 16, 0) },
    { key: 'iconStorage', from: place(534, 36, 9), to: place(552, 16, 0) },
    { key: 'iconSearch', from: place(360, 72, -6), to: place(368, 16, 0) },
  ] as const;
};

const createStyles = ({ s, width, insets }: ScreenScale) => {
  // Worked out ahead because the centre look needs it as well as the container. At the full 724
  // design units its left is (724 - 288) / 2 = 218, which leaves 218 on the right too. Before
  // tilting, the left look ends at -18 + 274 = 256 and so reaches 38 under the centre one, which
  // covers both neighbours because it is rendered last.
  const looksWidth = Math.min(width - s(12), s(724));
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.baseLight },
    content: { flexGrow: 1, alignItems: 'center' },
    looks: { width: looksWidth, height: s(700), marginTop: s(64) },
    look: {
      position: 'absolute',
      overflow: 'hidden',
      borderWidth: s(3),
      borderColor: appPalette.white,
      borderRadius: s(34),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    picture: { width: '100%', height: '100%' },
    leftLook: { left: s(-18), top: s(88), width: s(274), height: s(384), transform: [{ rotate: '-9deg' }] },
    rightLook: { right: s(-18), top: s(84), width: s(272), height: s(384), transform: [{ rotate: '9deg' }] },
    centreLook: { left: Math.round((looksWidth - s(288)) / 2), top: s(54), width: s(288), height: s(360) },
    badges: { width: Math.min(width - s(60), s(690)), height: s(168), marginTop: s(28) },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    icon: { width: s(86), height: s(86) },
    texts: { width: '100%', marginTop: s(108), paddingHorizontal: s(36) },
    title: {
      fontSize: s(38),
      lineHeight: s(54),
      fontWeight: '700',
      color: appPalette.inkPlum,
      textAlign: 'center',
    },
    subtitle: {
      marginTop: s(16),
      fontSize: s(28),
      lineHeight: s(42),
      color: appPalette.mutedWarm,
      textAlign: 'center',
    },
    start: { marginTop: s(42), marginBottom: insets.bottom + s(28) },
    startPicture: { width: s(430), height: s(108) },
    hint: { position: 'absolute', right: s(-18), bottom: s(-8), width: s(72), height: s(72) },
  });
};
