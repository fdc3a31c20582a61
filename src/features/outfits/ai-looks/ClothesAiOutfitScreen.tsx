/*
 * Shows the looks around one garment as a sideways carousel, one look to a page, with a button
 * below it that leads to the full list. The owner holds the selection: its key is turned into a
 * page index for `usePageRow`, and a page change goes back to the owner as a look. The carousel
 * sits inside a vertical scroller, so a tall card and the button stay reachable on a short window.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { usePageRow } from '../../../design/scroll/usePageRow';
import { PressArea } from '../../../design/touch/PressArea';
import type { AiOutfitRecommendation } from '../../../widgets/ai-looks/looks';
import { AiOutfitRecommendationCard, type LookActions } from './AiOutfitRecommendationCard';
import { AiOutfitTopPanel, type AiOutfitTopPanelProps } from './AiOutfitTopPanel';

/**
 * Whatever isn't named in the component's parameters lands in `actions` and is spread onto each
 * card.
 */
interface ClothesAiOutfitScreenProps extends AiOutfitTopPanelProps, LookActions {
  recommendations: readonly AiOutfitRecommendation[];
  /** The look whose page shows; the first one when no look has this key. */
  activeRecommendationKey: string;
  /**
   * Gets the whole look, though the selection comes back in as a key. The owner should store
   * `look.key`, or the row and the selection drift apart.
   */
  onActiveRecommendationChange: (look: AiOutfitRecommendation) => void;
  /**
   * The button that calls this is drawn even when there are no looks.
   */
  onViewAllPress: () => void;
}

/** The looks around one garment, a page each. */
export function ClothesAiOutfitScreen({
  garmentImage,
  recommendations,
  activeRecommendationKey,
  onBackPress,
  onActiveRecommendationChange,
  onViewAllPress,
  ...actions
}: ClothesAiOutfitScreenProps) {
  const { s, scale, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // Used for the scroller and for each slot alike. `pagingEnabled` stops at multiples of the
  // scroller's own width, so slots of another width would come to rest off centre.
  const pageWidth = calcContentWidth(layoutWidth, scale);
  // `findIndex` gives -1 for an unknown key or an empty list, and `Math.max` turns that into page
  // 0.
  const activePage = Math.max(
    recommendations.findIndex(({ key }) => key === activeRecommendationKey),
    0,
  );
  const row = usePageRow({
    pageWidth,
    pageCount: recommendations.length,
    activePage,
    onPageChange(page) {
      // The index may have no look behind it, for instance when the list is empty, so the owner is
      // told only of looks that exist.
      const look = recommendations[page];
      if (look) onActiveRecommendationChange(look);
    },
  });

  return (
    <View style={styles.page}>
      <AiOutfitTopPanel garmentImage={garmentImage} onBackPress={onBackPress} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <ScrollView
          {...row}
          horizontal
          pagingEnabled
          bounces={false}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          style={[styles.carousel, { width: pageWidth }]}
        >
          {recommendations.map((look) => (
            <View key={look.key} style={[styles.slot, { width: pageWidth }]}>
              <AiOutfitRecommendationCard {...actions} recommendation={look} width={pageWidth - s(48)} />
            </View>
          ))}
        </ScrollView>
        <PressArea style={styles.viewAll} onPress={onViewAllPress}>
          <Text style={styles.viewAllLabel}>查看全部搭配</Text>
        </PressArea>
      </ScrollView>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.pageGrey },
    body: { alignItems: 'center', paddingBottom: insets.bottom + s(132) },
    carousel: { flexGrow: 0 },
    slot: { alignItems: 'center', paddingTop: s(32), paddingBottom: s(30) },
    viewAll: {
      minWidth: s(222),
      height: s(72),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(28),
      borderRadius: s(36),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(6)}px ${s(18)}px rgba(15,14,17,0.06)`,
    },
    viewAllLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.ink },
  });
