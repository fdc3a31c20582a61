import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface ClothesBatchActionBarProps {
  selectedCount: number;
  undoLabel?: string;
  moveLabel?: string;
  deleteLabel?: string;
  moveDisabled?: boolean;
  deleteDisabled?: boolean;
  onUndoPress?: () => void;
  onMovePress?: () => void;
  onDeletePress?: () => void;
}

/** What can be done with the selected items. */
export function ClothesBatchActionBar({
  selectedCount,
  undoLabel = '撤销',
  moveLabel = '移动到',
  deleteLabel = '删除',
  moveDisabled = false,
  deleteDisabled = false,
  onUndoPress,
  onMovePress,
  onDeletePress,
}: ClothesBatchActionBarProps) {
  const styles = useStyles(createStyles);
  const nothing = selectedCount === 0;
  return (
    <View role="toolbar" pointerEvents="box-none" style={styles.bar}>
      <Action look="undo" label={undoLabel} onPress={onUndoPress} />
      <Action
        look="move"
        label={moveLabel}
        icon={wardrobeClothesAssets.batchMoveIcon}
        disabled={moveDisabled || nothing}
        onPress={onMovePress}
      />
      <Action
        look="delete"
        label={deleteLabel}
        icon={wardrobeClothesAssets.batchDeleteIcon}
        disabled={deleteDisabled || nothing}
        onPress={onDeletePress}
      />
    </View>
  );
}

interface ActionProps {
  look: 'undo' | 'move' | 'delete';
  label: string;
  icon?: ImageSource;
  disabled?: boolean;
  onPress?: () => void;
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

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', justifyContent: 'space-between', gap: s(12), paddingHorizontal: s(32) },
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
    delete: { minWidth: s(174), backgroundColor: '#E5484D' },
    disabled: { opacity: 0.48 },
    icon: { width: s(32), height: s(32) },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.white },
    undoLabel: { color: appPalette.inkWarm },
  });
