/*
 * Draws a pill-shaped button whose soft glows and gradient lettering are vector drawings. Both
 * drawings are built once, when the module loads, and are shown as image sources by each render.
 * The button stacks them: the glows fill it from behind and the words lie in the middle.
 */
import { StyleSheet, View } from 'react-native';
import { Defs, Ellipse, LinearGradient, Path, RadialGradient, Stop, Text as Words } from 'react-native-svg';
import { drawing } from '../../../assets/drawing';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * Used twice, as the spoken name and as the drawn words, since lettering inside a picture isn't
 * read out as text.
 */
const LABEL = '生成换装图片';

/**
 * Fades from 0.7 in the centre to nothing at the rim, so the ellipse shows no edge. The id is what
 * a fill refers to by url(#id), so it has to differ between glows.
 */
const glow = (id: string, color: string) => (
  <RadialGradient id={id}>
    <Stop offset="0" stopColor={color} stopOpacity="0.7" />
    <Stop offset="1" stopColor={color} stopOpacity="0" />
  </RadialGradient>
);

/**
 * The size matches the button's 347 by 93. The ellipses reach past it: the blue one, before its
 * turn, starts at 90 - 130 = -40.
 */
const glows = drawing(
  '347 93',
  <>
    <Defs>
      {glow('generate-blue', '#A9E4FF')}
      {glow('generate-violet', '#CDB8FF')}
    </Defs>
    <Ellipse cx="90" cy="66" rx="130" ry="36" fill="url(#generate-blue)" transform="rotate(12 90 66)" />
    <Ellipse cx="280" cy="36" rx="100" ry="54" fill="url(#generate-violet)" transform="rotate(-16 280 36)" />
  </>,
);

/**
 * A star with four points, each r away from the centre. The curves between them use the centre as
 * their control point, which bends the sides inwards. For sparkle(241, 10, 8) the points are (241,
 * 2), (249, 10), (241, 18) and (233, 10), just inside the drawing's width of 250.
 */
const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

/**
 * With userSpaceOnUse the gradient runs from 0 to 210 in the drawing's own units, whatever width
 * the font gives the text.
 */
const words = drawing(
  '250 44',
  <>
    <Defs>
      <LinearGradient id="generate-words" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="210" y2="0">
        <Stop offset="0" stopColor="#0E9FD8" />
        <Stop offset="1" stopColor={appPalette.violet} />
      </LinearGradient>
    </Defs>
    <Words x="4" y="34" fontSize={33} fontWeight="700" fill="url(#generate-words)">
      {LABEL}
    </Words>
    <Path d={sparkle(224, 26, 14) + sparkle(241, 10, 8)} fill={appPalette.violet} />
  </>,
);

/** Floats over the foot of the panel. */
export function GenerateButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <PressArea label={LABEL} margin={8} style={styles.generateMiniButton} onPress={onPress}>
      <View style={styles.glows}>
        <FigmaImage source={glows} style={pictureFill} />
      </View>
      <FigmaImage source={words} style={styles.words} />
    </PressArea>
  );
}

/**
 * The clipping is on the inner glows view and not on the button, which leaves the button's touch
 * margin uncut. The words are positioned so that, under CSS painting rules, the absolute glows
 * before them don't cover them.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    generateMiniButton: {
      position: 'absolute',
      bottom: insets.bottom + s(46),
      alignSelf: 'center',
      width: s(347),
      height: s(93),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: appPalette.white,
      borderRadius: s(47),
      backgroundColor: 'rgba(255,255,255,0.8)',
      boxShadow: `0px ${s(6)}px ${s(28)}px rgba(40,24,110,0.32)`,
    },
    glows: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: s(47) },
    words: { position: 'relative', width: s(250), height: s(44) },
  });
