/*
 * Shows one recommended outfit as a fixed collage over a calendar button and a try-on button.
 * Pictures are matched to the collage's slots by position, and a slot without one falls back to a
 * stock asset. The card, the calendar button and the try-on button report through a single
 * `onPress`, which tells them apart by `CardPart`; what follows from a press is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CalendarGlyph } from '../glyphs';
import { TryOnPill } from '../TryOnPill';

export interface RecommendCard {
  key: string;
  /**
   * Fills the first slot, the garment. When undefined, that slot shows `detailMain`.
   */
  image: ImageSource | undefined;
  /**
   * Fill the slots after the garment, in the order of `COLLAGE`: trousers, shoes, hat, glasses,
   * bag. From the sixth item on they have no slot and aren't drawn.
   */
  previewItems?: readonly ImageSource[];
}

/** What of a card was pressed. */
export type CardPart = 'card' | 'calendar' | 'try-on';

interface OutfitCardProps {
  card: RecommendCard;
  /** For screen readers. */
  label: string;
  onPress: (part: CardPart) => void;
}

const { detailMain, topItem1, topItem2, topItem3, topItem4, topItem5 } = wardrobeClothesAssets;

/** In design units. A slot that the card has no picture for shows its own. */
const COLLAGE = [
  { slot: 'garment', fallback: detailMain, left: 48, top: 17, width: 98, height: 147 },
  { slot: 'trousers', fallback: topItem1, left: 58, top: 131, width: 78, height: 120 },
  { slot: 'shoes', fallback: topItem2, left: 67, top: 245, width: 64, height: 44 },
  { slot: 'hat', fallback: topItem3, left: 166, top: 42, width: 121, height: 67 },
  { slot: 'glasses', fallback: topItem4, left: 189, top: 135, width: 93, height: 36 },
  { slot: 'bag', fallback: topItem5, left: 197, top: 196, width: 90, height: 80 },
];

/** An outfit as a collage of six pictures, with its two buttons. */
export function OutfitCard({ card, label, onPress }: OutfitCardProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // `card.image` keeps index 0 even when undefined, so the previews never move up into the
  // garment's slot. With no image and previews [a, b], the list is [undefined, a, b]: stock
  // garment, a as trousers, b as shoes, and stock pictures for the other three.
  const pictures = [card.image, ...(card.previewItems ?? [])];
  return (
    <PressArea
      role="group"
      label={label}
      style={styles.card}
      pressedStyle={styles.pressed}
      onPress={() => onPress('card')}
    >
      <View style={styles.collage}>
        {COLLAGE.map(({ slot, fallback, left, top, width, height }, index) => (
          <FigmaImage
            key={slot}
            source={pictures[index] ?? fallback}
            resizeMode="contain"
            style={{ position: 'absolute', left: s(left), top: s(top), width: s(width), height: s(height) }}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <PressArea label="穿搭日历" margin={8} style={styles.calendar} onPress={() => onPress('calendar')}>
          <FigmaImage source={CalendarGlyph} style={styles.calendarGlyph} />
        </PressArea>
        <TryOnPill fontSize={s(22)} onPress={() => onPress('try-on')} />
      </View>
    </PressArea>
  );
}

/**
 * Two cards share a row that is `layoutWidth - s(64)` wide, with s(24) between them. At one point
 * per unit and a layout width of 750, a card is (750 - 64 - 24) / 2 = 331. Rounding down keeps the
 * pair within the row; rounding up could push the second card onto the next line.
 */
const createStyles = ({ s, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: Math.floor((layoutWidth - s(64) - s(24)) / 2),
      paddingTop: s(23),
      paddingBottom: s(18),
      paddingHorizontal: s(24),
      borderRadius: s(20),
      backgroundColor: appPalette.white,
    },
    pressed: { transform: [{ scale: 0.985 }] },
    collage: { height: s(286) },
    buttons: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: s(14),
    },
    calendar: {
      width: s(48),
      height: s(48),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(24),
      backgroundColor: appPalette.pageGrey,
    },
    calendarGlyph: { width: s(20), height: s(20) },
  });
