import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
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
  const moveOff = moveDisabled || selectedCount === 0;
  const deleteOff = deleteDisabled || selectedCount === 0;
  return (
    <View role="toolbar" pointerEvents="box-none" style={styles.bar}>
      <PressArea style={[styles.button, styles.undo]} onPress={onUndoPress}>
        <Text style={styles.undoLabel}>{undoLabel}</Text>
      </PressArea>
      <PressArea
        disabled={moveOff}
        style={[styles.button, styles.move, moveOff && styles.disabled]}
        onPress={onMovePress}
      >
        <FigmaImage source={wardrobeClothesAssets.batchMoveIcon} style={styles.icon} />
        <Text style={styles.label}>{moveLabel}</Text>
      </PressArea>
      <PressArea
        disabled={deleteOff}
        style={[styles.button, styles.delete, deleteOff && styles.disabled]}
        onPress={onDeletePress}
      >
        <FigmaImage source={wardrobeClothesAssets.batchDeleteIcon} style={styles.icon} />
        <Text style={styles.label}>{deleteLabel}</Text>
      </PressArea>
    </View>
  );
}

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
    undoLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: '#3B3632' },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: '#FFFFFF' },
  });
