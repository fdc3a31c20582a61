/*
 * Joins the cards, the finger and the person's likes into one deck. The loaded carousel, or the
 * built-in cards while it has nothing to show, sets the count for useDeckGesture, whose index then
 * decides which cards layersAround has drawn and in which order. The layers share one offset, so a
 * drag moves the front card and fades its neighbours without a new render here.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { dragSurface } from '../../../../design/touch/dragSurface';
import { useLatestLoad } from '../../../../services/loads/useLatestLoad';
import { cardWidth } from '../cardWidth';
import { CardActions, type Feedback } from './CardActions';
import { CARD_HEIGHT } from './CardPicture';
import { DeckLayer, type LayerRole } from './DeckLayer';
import { BUILT_IN_CARDS, loadCarouselCards } from './deckCards';
import { wrapIndex } from './swipeRules';
import { useDeckGesture } from './useDeckGesture';

interface OutfitDeckProps {
  /** For cards without a line of their own. */
  adviceText: string;
  /**
   * OutfitDeck is memoized, so a caller that passes a new function at each render makes the whole
   * deck render again.
   */
  showNotice: (text: string) => void;
}

/** Outfits to swipe through, round and round. Likes stay on this screen. */
export const OutfitDeck = memo(function OutfitDeck({ adviceText, showNotice }: OutfitDeckProps) {
  const styles = useStyles(createStyles);
  const width = cardWidth(useScreenScale());
  const { value: carousel, status } = useLatestLoad('carousel', loadCarouselCards);
  // An empty carousel counts like a missing one, so the count is never 0 and wrapIndex never
  // divides by it.
  const cards = carousel?.length ? carousel : BUILT_IN_CARDS;
  const { index, offset, touched, panHandlers } = useDeckGesture(cards.length, width);
  // Kept here by card key and not in CardActions, which unmounts as soon as its card leaves the
  // front.
  const [feedback, setFeedback] = useState<Record<string, Feedback | undefined>>({});
  // Both neighbours lie ready, unseen, so that a drag uncovers a whole picture. Those that are about to be
  // replaced are spared, unless a finger asks for them.
  const hasNeighbours = status !== 'loading' || touched;

  // Pressing the same choice twice takes it back, and pressing the other one replaces it.
  const handleFeedback = (key: string, choice: Feedback) =>
    setFeedback((given) => ({ ...given, [key]: given[key] === choice ? undefined : choice }));

  // The handlers sit on the outer view, which outlives the layers that come and go during a swipe.
  return (
    <View role="group" aria-label="今日穿搭" style={[styles.deck, dragSurface]} {...panHandlers}>
      <View style={[styles.plate, styles.backPlate]} />
      <View style={[styles.plate, styles.frontPlate]} />
      {layersAround(index, hasNeighbours ? cards.length : 1).map(([place, role]) => {
        // The layer's key is the place and not the card's own key, so a loaded card takes over the
        // mounted layer of the built-in one and CardPicture can fade between the two.
        const card = cards[place];
        return (
          card && (
            <DeckLayer key={place} role={role} image={card.image} offset={offset} width={width}>
              {role === 'front' && (
                <CardActions
                  adviceText={card.remark || adviceText}
                  feedback={feedback[card.key]}
                  onFeedback={(choice) => handleFeedback(card.key, choice)}
                  onSharePress={() => showNotice('即将开放')}
                />
              )}
            </DeckLayer>
          )
        );
      })}
    </View>
  );
});

/** The cards to draw, from back to front. */
function layersAround(index: number, count: number): [place: number, role: LayerRole][] {
  // Of four cards with the first in front, next is 1 and previous wraps from -1 to 3.
  const next = wrapIndex(index + 1, count);
  const previous = wrapIndex(index - 1, count);
  const front: [number, LayerRole] = [index, 'front'];
  if (count < 2) return [front];
  // Later siblings are painted on top, so the front card comes last. With two cards both
  // neighbours are the same place, which must appear once or its key would be doubled.
  return next === previous ? [[next, 'other'], front] : [[previous, 'previous'], [next, 'next'], front];
}

const createStyles = (screen: ScreenScale) => {
  const { s } = screen;
  return StyleSheet.create({
    deck: { flex: 1, width: cardWidth(screen), maxHeight: s(CARD_HEIGHT) },
    plate: {
      position: 'absolute',
      borderTopLeftRadius: s(22),
      borderTopRightRadius: s(22),
      borderWidth: 1,
      borderBottomWidth: 0,
      borderColor: 'rgba(255,255,255,0.7)',
      pointerEvents: 'none',
    },
    backPlate: {
      top: -s(56),
      left: s(75),
      right: s(75),
      height: s(76),
      backgroundColor: 'rgba(255,255,255,0.24)',
    },
    frontPlate: {
      top: -s(28),
      left: s(42),
      right: s(42),
      height: s(68),
      backgroundColor: 'rgba(255,255,255,0.5)',
    },
  });
};
