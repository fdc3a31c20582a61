/*
 * Shows a guide page whose five look cards and five icon badges travel from a loose heap to an
 * ordered layout. One `progress` value from useTwoStepButton drives all ten MovingBoxes, so they
 * move in step. The same hook gets onNextPress and supplies the button's press handler. While it
 * reports `animating`, both the button and the skip control are disabled, which keeps a press from
 * cutting into the movement.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { DarkButton } from '../form/DarkButton';
import { GuideHeader } from './GuideHeader';
import {
  getInitialCardLayouts,
  getInitialIconLayouts,
  getTargetCardLayouts,
  getTargetIconLayouts,
  type IconKey,
  type LookKey,
} from './guideOneLayouts';
import { MovingBox } from './MovingBox';
import type { SkipProps } from './SkipControl';
import { useTwoStepButton } from './useTwoStepButton';

type PictureKey = 'background' | LookKey | IconKey | 'arrowRight';

/**
 * The annotation makes the compiler demand a picture in the assets for each key used on this page.
 */
const pictures: Record<PictureKey, ImageSource> = authAssets.guide;
/** In drawing order. */
const lookKeys: LookKey[] = ['look1', 'look2', 'look3', 'look4', 'look5'];
/**
 * Badges are drawn after the looks and so lie above them where they overlap.
 */
const iconKeys: IconKey[] = ['icon1', 'icon2', 'icon3', 'icon4', 'icon5'];

interface AuthGuideOneScreenProps extends SkipProps {
  title?: string;
  subtitle?: string;
  /**
   * Replaces single pictures. Leave a key out to keep the built-in one: a key that is present with
   * the value undefined still overwrites it in the spread.
   */
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onNextPress: () => void;
}

/** A heap of looks, which the first press puts in order. */
export function AuthGuideOneScreen({
  title = '智能定位 一键锁定衣物',
  subtitle = '快速精准锁定目标衣物，让找衣服这件事变得更轻松、更省时间',
  iconSources,
  onNextPress,
  ...skip
}: AuthGuideOneScreenProps) {
  // Fitted by height in a browser too, where a low window would push the button out of sight.
  const screen = useScreenScale({ scaleMode: 'auto' });
  // Takes the same `screen` as the box layouts below, so the collage and the boxes inside it share
  // one scale.
  const styles = useStyles(createStyles, screen);
  // Built by a factory through useStyles and not in the render body, because MovingBox creates its
  // interpolations anew whenever it gets a different `from` or `to` object.
  const ways = useStyles(createWays, screen);
  const icons = { ...pictures, ...iconSources };
  // `press` must stay the button's handler: calling onNextPress directly from the button would
  // leave the page without its first step, the movement.
  const { progress, animating, press } = useTwoStepButton(700, onNextPress);
  return (
    <View style={styles.page}>
      <View style={styles.tint} />
      <FigmaImage source={icons.background} resizeMode="cover" style={pictureFill} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <GuideHeader {...skip} blocked={animating} />

        <View style={styles.collage}>
          <View style={styles.largeShape} />
          <View style={styles.smallShape} />
          {ways.looks.map(({ key, from, to }) => (
            <MovingBox key={key} progress={progress} from={from} to={to} style={styles.card}>
              <FigmaImage source={icons[key]} resizeMode="cover" style={styles.look} />
            </MovingBox>
          ))}
          {ways.icons.map(({ key, from, to }) => (
            <MovingBox key={key} progress={progress} from={from} to={to} style={styles.badge}>
              <FigmaImage source={icons[key]} resizeMode="contain" style={styles.icon} />
            </MovingBox>
          ))}
        </View>

        <View style={styles.texts}>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
        <DarkButton label="下一步" series="guides" disabled={animating} style={styles.next} onPress={press}>
          <View style={styles.nextCircle}>
            <FigmaImage source={icons.arrowRight} resizeMode="contain" style={styles.nextIcon} />
          </View>
        </DarkButton>
      </ScrollView>
    </View>
  );
}

/**
 * Pairs the start and the end of each box under its key. The keys also serve as React keys and
 * pick the picture, so a new box needs an entry in the key list, in both layouts and in the
 * pictures.
 */
const createWays = ({ s }: ScreenScale) => {
  const [cards, listedCards] = [getInitialCardLayouts(s), getTargetCardLayouts(s)];
  const [icons, listedIcons] = [getInitialIconLayouts(s), getTargetIconLayouts(s)];
  return {
    looks: lookKeys.map((key) => ({ key, from: cards[key], to: listedCards[key] })),
    icons: iconKeys.map((key) => ({ key, from: icons[key], to: listedIcons[key] })),
  };
};

/**
 * The collage keeps a margin on narrow screens and stops growing on wide ones. If `s` halves its
 * input, a width of 350 gives min(350 - 18, 342) = 332, and a width of 375 gives min(357, 342) =
 * 342. The two shapes are circles because each radius is half the side, 392 / 2 = 196 and 248 / 2
 * = 124. `card` and `badge` set no size, position or radius, since MovingBox adds those after
 * them; `overflow` on the card clips its picture to the radius as it changes.
 */
const createStyles = ({ s, width, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.baseLight },
    tint: { ...StyleSheet.absoluteFill, opacity: 0.18, backgroundColor: appPalette.amberLight },
    content: { flexGrow: 1, alignItems: 'center' },
    collage: { width: Math.min(width - s(36), s(684)), height: s(990), marginTop: s(18) },
    largeShape: {
      position: 'absolute',
      left: s(152),
      top: s(182),
      width: s(392),
      height: s(392),
      borderRadius: s(196),
      backgroundColor: 'rgba(255, 255, 255, 0.6)',
    },
    smallShape: {
      position: 'absolute',
      left: s(26),
      top: s(490),
      width: s(248),
      height: s(248),
      borderRadius: s(124),
      opacity: 0.54,
      backgroundColor: '#E9E0FF',
    },
    card: {
      overflow: 'hidden',
      borderWidth: s(3),
      borderColor: appPalette.white,
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    look: { width: '100%', height: '100%' },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    icon: { width: s(56), height: s(56) },
    texts: { width: '100%', marginTop: s(18), paddingHorizontal: s(44) },
    title: {
      fontSize: s(44),
      lineHeight: s(60),
      fontWeight: '700',
      color: appPalette.inkPlum,
      textAlign: 'center',
    },
    subtitle: {
      marginTop: s(16),
      fontSize: s(23),
      lineHeight: s(38),
      color: appPalette.mutedWarm,
      textAlign: 'center',
    },
    next: { width: s(438), height: s(110), marginTop: s(34), marginBottom: insets.bottom + s(34) },
    nextCircle: {
      width: s(68),
      height: s(68),
      borderRadius: s(34),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: appPalette.white,
    },
    nextIcon: { width: s(26), height: s(26) },
  });
