import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import { useTapGuard } from '../../../design/touch/useTapGuard';

export interface SelectionProps {
  multiSelectSelectedKeys: string[];
  multiSelectMoveDisabled: boolean;
  onMultiSelectUndoPress: () => void;
  onMultiSelectMovePress: (keys: string[]) => void;
  onMultiSelectDeletePress: (keys: string[]) => void;
}

/** What can be done with the selected items. It stands above the tab bar, whose raised middle would take its presses. */
export function ClothesBatchActionBar({
  multiSelectSelectedKeys: keys,
  multiSelectMoveDisabled,
  onMultiSelectUndoPress,
  onMultiSelectMovePress,
  onMultiSelectDeletePress,
}: SelectionProps) {
  const styles = useStyles(createStyles);
  useTapGuard();
  // A further selected item redraws no button.
  const handleMove = useStableCallback(() => onMultiSelectMovePress(keys));
  const handleDelete = useStableCallback(() => onMultiSelectDeletePress(keys));
  const nothing = keys.length === 0;
  return (
    <View role="toolbar" pointerEvents="box-none" style={styles.bar}>
      <Action look="undo" label="撤销" onPress={onMultiSelectUndoPress} />
      <Action
        look="move"
        label="移动到"
        icon={wardrobeClothesAssets.batchMoveIcon}
        disabled={multiSelectMoveDisabled || nothing}
        onPress={handleMove}
      />
      <Action
        look="delete"
        label="删除"
        icon={wardrobeClothesAssets.batchDeleteIcon}
        disabled={nothing}
        onPress={handleDelete}
      />
    </View>
  );
}

interface ActionProps {
  look: 'undo' | 'move' | 'delete';
  label: string;
  icon?: ImageSource;
  disabled?: boolean;
  onPress: () => void;
}

const Action = memo(function Action({ look, label, icon, disabled = false, onPress }: ActionProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      disabled={disabled}
      style={[styles.button, styles[look], disabled && styles.disabled]}
      onPress={onPress}
    >
      {icon !== undefined && <FigmaImage source={icon} style={styles.icon} />}
      <Text style={[styles.label, look === 'undo' && styles.undoLabel]}>{label}</Text>
    </PressArea>
  );
});

const createStyles = (screen: ScreenScale) => {
  const { s, width, layoutWidth } = screen;
  return StyleSheet.create({
    bar: {
      position: 'absolute',
      left: (width - layoutWidth) / 2,
      width: layoutWidth,
      bottom: calcBottomTabPadding(screen, 40) + s(18),
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: s(12),
      paddingHorizontal: s(32),
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(6),
      height: s(68),
      paddingHorizontal: s(40),
      borderRadius: s(34),
    },
    undo: { minWidth: s(140), backgroundColor: '#EFEDEA' },
    move: { minWidth: s(225), backgroundColor: '#1A181D' },
    delete: { minWidth: s(174), backgroundColor: appPalette.danger },
    disabled: { opacity: 0.48 },
    icon: { width: s(32), height: s(32) },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.white },
    undoLabel: { color: appPalette.inkWarm },
  });
};
