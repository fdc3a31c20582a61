/*
 * Lists every recommended look as a compact card in a wrapping two-column grid, which scrolls
 * under a fixed top panel. The screen holds no state: looks come in as props, and the card actions
 * are gathered by the rest parameter and spread onto each card.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { AiOutfitRecommendation } from '../../../widgets/ai-looks/looks';
import { AiOutfitRecommendationCard, type LookActions } from './AiOutfitRecommendationCard';
import { AiOutfitTopPanel, type AiOutfitTopPanelProps } from './AiOutfitTopPanel';

interface ClothesAiOutfitListScreenProps extends AiOutfitTopPanelProps, LookActions {
  /**
   * Drawn in array order, and each `key` must be unique. With an odd number the last card stands
   * alone at the left.
   */
  recommendations: readonly AiOutfitRecommendation[];
}

/** All looks around one garment, two to a row. */
export function ClothesAiOutfitListScreen({
  garmentImage,
  recommendations,
  onBackPress,
  ...actions
}: ClothesAiOutfitListScreenProps) {
  const { s, scale, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // Rounded down because a row even slightly too wide would wrap to one card. With a content width
  // of 311 and a gap of 10, each card gets 150; the spare 1 goes into the gap through
  // `space-between`.
  const cardWidth = Math.floor((calcContentWidth(layoutWidth, scale) - s(20)) / 2);
  return (
    <View style={styles.page}>
      <AiOutfitTopPanel garmentImage={garmentImage} onBackPress={onBackPress} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.grid}>
          {recommendations.map((look) => (
            <AiOutfitRecommendationCard
              key={look.key}
              {...actions}
              recommendation={look}
              width={cardWidth}
              compact
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const createStyles = ({ s, insets, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.pageGrey },
    grid: {
      alignSelf: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: s(20),
      width: layoutWidth,
      paddingTop: s(32),
      paddingBottom: insets.bottom + s(72),
      paddingHorizontal: s(32),
    },
  });
