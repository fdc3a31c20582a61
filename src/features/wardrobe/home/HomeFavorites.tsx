import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CollectionSection } from './CollectionSection';
import type { GridItem } from './homeTabs';

export interface FavoriteProps {
  favoriteSingleItems: GridItem[];
  favoritesFailed: boolean;
  onItemPress: (key: string) => void;
  onFavoriteSingleExpand: () => void;
}

/** The favourite garments and outfits, a strip of each. */
export const HomeFavorites = memo(function HomeFavorites({
  favoriteSingleItems,
  favoritesFailed,
  onItemPress,
  onFavoriteSingleExpand,
}: FavoriteProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.panels}>
      <View style={styles.panel}>
        <CollectionSection
          title="单品"
          items={favoriteSingleItems}
          emptyText={favoritesFailed ? '加载失败，请稍后重试' : '暂无收藏单品～'}
          onItemPress={onItemPress}
          onExpandPress={onFavoriteSingleExpand}
        />
      </View>
      <View style={styles.panel}>
        <CollectionSection
          title="搭配"
          items={[]}
          emptyText="暂无收藏搭配～"
          onItemPress={onItemPress}
          onExpandPress={undefined}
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
