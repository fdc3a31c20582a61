import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CollectionSection } from './CollectionSection';
import type { FavoriteProps } from './homeProps';

/** The favourite garments and outfits, a strip of each. */
export const HomeFavorites = memo(function HomeFavorites({
  favoriteSingleItems = [],
  favoriteOutfitItems = [],
  favoriteEmptySingleText = '暂无单品～',
  favoriteEmptyOutfitText = '暂无搭配～',
  favoriteViewAllLabel,
  favoriteNoMoreText,
  onFavoriteSingleExpand,
  onFavoriteOutfitExpand,
}: FavoriteProps) {
  const styles = useStyles(createStyles);
  const labels = { viewAllLabel: favoriteViewAllLabel, noMoreLabel: favoriteNoMoreText };
  return (
    <View style={styles.panels}>
      <View style={styles.panel}>
        <CollectionSection
          {...labels}
          title="单品"
          items={favoriteSingleItems}
          emptyText={favoriteEmptySingleText}
          onExpandPress={onFavoriteSingleExpand}
        />
      </View>
      <View style={styles.panel}>
        <CollectionSection
          {...labels}
          title="搭配"
          items={favoriteOutfitItems}
          emptyText={favoriteEmptyOutfitText}
          onExpandPress={onFavoriteOutfitExpand}
        />
      </View>
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    panels: { gap: s(24), marginTop: s(12), paddingHorizontal: s(18) },
    panel: {
      minHeight: s(220),
      paddingTop: s(24),
      borderWidth: 1,
      borderColor: '#F0EAE4',
      borderRadius: s(24),
      backgroundColor: appPalette.white,
    },
  });
