import { StyleSheet } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { DropMenu, MenuBackdrop } from './DropMenu';
import { detailColors } from './detailColors';
import { DeleteMenuGlyph } from './glyphs';

export type MenuActionKey = 'similar' | 'location' | 'favorite' | 'delete';

interface ActionMenuProps {
  favorite: boolean;
  onActionPress: (key: MenuActionKey) => void;
  onDismiss: () => void;
}

const { detailSimilarIcon, detailLocationIcon, detailStarFilled, detailStarOutline } = wardrobeClothesAssets;

/** What the header's more button opens. */
export function ActionMenu({ favorite, onActionPress, onDismiss }: ActionMenuProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const action = (key: MenuActionKey, label: string, icon: ImageSource, color: string = appPalette.ink) => ({
    key,
    label,
    color,
    icon: <FigmaImage source={icon} style={styles.icon} />,
  });
  const actions = [
    action('similar', '类似衣服', detailSimilarIcon),
    action('location', '在哪里', detailLocationIcon),
    favorite
      ? action('favorite', '取消收藏', detailStarFilled)
      : action('favorite', '添加到收藏', detailStarOutline),
    action('delete', '删除衣物', DeleteMenuGlyph, detailColors.danger),
  ];
  return (
    <>
      <MenuBackdrop onPress={onDismiss} />
      <DropMenu
        label="更多操作"
        rows={actions}
        rowHeight={s(84)}
        style={styles.menu}
        onRowPress={onActionPress}
      />
    </>
  );
}

const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    menu: {
      top: insets.top + s(108),
      right: Math.round((width - layoutWidth) / 2) + s(22),
      width: s(300),
      borderRadius: s(34),
    },
    icon: { width: s(28), height: s(28) },
  });
