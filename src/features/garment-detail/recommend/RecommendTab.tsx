/*
 * Lets the person switch between groups of recommended outfits and shows the active group's cards,
 * or a notice when that group has none. The active mode is looked up from `activeKey`, which the
 * parent owns, so a press on a mode shows its cards once the parent passes the key back. Presses
 * on a card travel up with the card's key and the part that was pressed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { RecommendEmptyGlyph } from '../glyphs';
import { type CardPart, OutfitCard, type RecommendCard } from './OutfitCard';

export type RecommendModeKey = 'wardrobe' | 'ai';

export interface RecommendMode {
  key: RecommendModeKey;
  label: string;
  /**
   * Their keys must be unique within the mode: they serve as React keys and are what `onCardPress`
   * hands back.
   */
  cards: readonly RecommendCard[];
  /**
   * Shown, like the description, just when `cards` is empty.
   */
  emptyTitle: string;
  emptyDescription: string;
}

interface RecommendTabProps {
  modes: readonly RecommendMode[];
  activeKey: RecommendModeKey;
  onModePress: (key: RecommendModeKey) => void;
  /**
   * `key` is the card's and not the mode's; the parent knows the mode from the `activeKey` it
   * passed.
   */
  onCardPress: (key: string, part: CardPart) => void;
}

/** Outfits to go with the garment: the person's own, or the stylist's. */
export function RecommendTab({ modes, activeKey, onModePress, onCardPress }: RecommendTabProps) {
  const styles = useStyles(createStyles);
  // Undefined if no mode has this key. The tab then shows neither cards nor the empty notice,
  // because `undefined === 0` is false; the mode buttons remain, none of them highlighted.
  const active = modes.find(({ key }) => key === activeKey);
  return (
    <View style={styles.tab}>
      <View style={styles.modes}>
        {modes.map(({ key, label }) => (
          <PressArea
            key={key}
            aria-pressed={key === activeKey}
            margin={{ top: 8, bottom: 8 }}
            style={[styles.mode, key === activeKey && styles.activeMode]}
            onPress={() => onModePress(key)}
          >
            <Text style={[styles.modeLabel, key === activeKey && styles.activeLabel]}>{label}</Text>
          </PressArea>
        ))}
      </View>
      <View style={styles.cards}>
        {active?.cards.map((card, index) => (
          <OutfitCard
            key={card.key}
            card={card}
            label={`${active.label} ${index + 1}`}
            onPress={(part) => onCardPress(card.key, part)}
          />
        ))}
      </View>
      {active?.cards.length === 0 && (
        <View style={styles.empty}>
          <View style={styles.emptyHeading}>
            <FigmaImage source={RecommendEmptyGlyph} style={styles.emptyGlyph} />
            <Text style={styles.emptyText}>{active.emptyTitle}</Text>
          </View>
          <Text style={[styles.emptyText, styles.emptyDescription]}>{active.emptyDescription}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * `cards` sets just a `rowGap`; the space between two cards in a row comes from `space-between`
 * and from the width that `OutfitCard` computes. A lone last card stands at the left. The tab's
 * `minHeight` keeps it from collapsing when there is little or nothing to show.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    tab: { minHeight: s(560), paddingTop: s(24) },
    modes: { flexDirection: 'row', gap: s(16), marginBottom: s(24) },
    mode: {
      minWidth: s(154),
      height: s(52),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(16),
      borderRadius: s(26),
    },
    activeMode: { backgroundColor: appPalette.hairline },
    modeLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.hintLight },
    activeLabel: { fontWeight: '600', color: appPalette.ink },
    cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: s(22) },
    empty: {
      minHeight: s(300),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      paddingBottom: s(44),
    },
    emptyHeading: { flexDirection: 'row', alignItems: 'center', gap: s(12) },
    emptyGlyph: { width: s(40), height: s(26) },
    emptyText: { fontSize: s(20), lineHeight: s(30), color: appPalette.mutedWarm },
    emptyDescription: { paddingHorizontal: s(40), textAlign: 'center', color: appPalette.hintWarm },
  });
