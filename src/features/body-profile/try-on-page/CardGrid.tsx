import { ScrollView, StyleSheet } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export interface TryOnCard {
  key: string;
  /** Spoken, not shown. */
  title: string;
  image: ImageSource | undefined;
}

interface CardGridProps {
  kind: 'look' | 'garment';
  cards: readonly TryOnCard[];
  onCardPress: (key: string) => void;
  onAddPress: () => void;
}

const stockPictures = { look: wardrobeClothesAssets.bannerRight, garment: wardrobeClothesAssets.topItem1 };

/** The card that adds a photo, then the others, three in a row. A look fills its card; a garment is shown whole. */
export function CardGrid({ kind, cards, onCardPress, onAddPress }: CardGridProps) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.grid, cards.length === 1 && styles.spread]}
    >
      <PressArea label="添加衣物照片" style={[styles.card, styles.add]} onPress={onAddPress}>
        <FigmaImage source={tryonAssets.addCardPlus} style={styles.plus} />
      </PressArea>
      {cards.map(({ key, title, image }) => (
        <PressArea
          key={key}
          label={title}
          style={[styles.card, kind === 'garment' && styles.padded]}
          onPress={() => onCardPress(key)}
        >
          <FigmaImage
            source={image ?? stockPictures[kind]}
            resizeMode={kind === 'look' ? 'cover' : 'contain'}
            style={styles.picture}
          />
          <FigmaImage source={tryonAssets.cardCornerAction} style={styles.corner} />
        </PressArea>
      ))}
    </ScrollView>
  );
}

const createStyles = ({ s, layoutWidth }: ScreenScale) => {
  const side = Math.floor((layoutWidth - s(64) - 2 * s(12)) / 3);
  return StyleSheet.create({
    grid: {
      alignSelf: 'center',
      width: 3 * side + 2 * s(12),
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: s(12),
      paddingBottom: s(10),
    },
    spread: { justifyContent: 'space-between' },
    card: {
      width: side,
      height: side,
      overflow: 'hidden',
      borderRadius: s(20),
      backgroundColor: appPalette.white,
    },
    padded: { padding: s(14) },
    picture: { width: '100%', height: '100%' },
    corner: { position: 'absolute', right: s(8), bottom: s(8), width: s(24), height: s(24) },
    add: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: 'rgba(255,255,255,0.08)',
      backgroundColor: 'rgba(255,255,255,0.1)',
    },
    plus: { width: s(58), height: s(58) },
  });
};
