/*
 * Builds a fanned stack of sample photos: two tilted cards behind, a straight one in front, and a
 * round portrait over its lower edge. The pieces are placed absolutely in an area of fixed design
 * size, so their order in the JSX decides which lies on top. Card draws the white frame, while
 * createStyles supplies the position of the frame and the size and turn of the picture in it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';

interface SampleCardsProps {
  icons: Record<'sideRight' | 'sideLeft' | 'main' | 'avatar', ImageSource>;
}

/** Shows what a good photo looks like while there is none. */
export function SampleCards({ icons }: SampleCardsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.area}>
      <Card source={icons.sideRight} place={styles.right} person={styles.rightPerson} />
      <Card source={icons.sideLeft} place={styles.left} person={styles.leftPerson} />
      <Card source={icons.main} place={styles.front} person={styles.frontPerson} />
      <FigmaImage source={icons.avatar} resizeMode="cover" style={styles.avatar} />
    </View>
  );
}

interface CardProps {
  source: ImageSource;
  place: StyleProp<ViewStyle>;
  /**
   * Laid over the shared person style. The left and right cards also carry a transform here, which
   * turns the picture against its frame.
   */
  person: { width: number; height: number };
}

function Card({ source, place, person }: CardProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.card, place]}>
      <FigmaImage source={source} resizeMode="cover" style={[styles.person, person]} />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  // Frame and picture get opposite angles: the right card turns by 3.04 degrees and its picture by
  // -3.04, which adds up to 0. The photo stays upright in a tilted frame, so change both angles
  // together.
  const turned = (degrees: number) => [{ rotate: `${degrees}deg` }];
  // The front card is 440 wide at left 55, and the avatar 212 wide at left 169. Both have their
  // middle at 275, half of the area's 550.
  const square = (units: number) => ({ width: s(units), height: s(units) });
  return StyleSheet.create({
    area: { alignSelf: 'center', width: s(550), height: s(565), marginTop: s(48) },
    card: {
      position: 'absolute',
      ...square(440),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(44),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    person: { borderRadius: s(38) },
    right: { left: s(94), top: s(30), transform: turned(3.04) },
    rightPerson: { ...square(422), transform: turned(-3.04) },
    left: { left: s(20), top: s(-16), transform: turned(-2.76) },
    leftPerson: { ...square(424), transform: turned(2.76) },
    front: { left: s(55), top: s(12) },
    frontPerson: square(429),
    avatar: {
      position: 'absolute',
      left: s(169),
      top: s(384),
      ...square(212),
      borderWidth: s(6),
      borderColor: appPalette.white,
      borderRadius: s(106),
    },
  });
};
