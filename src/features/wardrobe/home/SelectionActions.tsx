/*
 * Draws what the wardrobe home offers for a selection of garments: the bar of batch actions and
 * the dialogs for moving and deleting. Nothing is moved or deleted here; presses go to the owner's
 * callbacks, and the owner opens, fills and closes the dialogs through props. Each part is
 * memoized and takes its group's values as single props, so a new group object with equal values
 * causes no redraw.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { ClothesConfirmModal } from '../../../widgets/dialogs/ClothesConfirmModal';
import { useStableCallback } from '../../../widgets/garment-grid/useStableCallback';
import { ClothesMoveModal } from '../dialogs/ClothesMoveModal';
import { ClothesBatchActionBar } from './ClothesBatchActionBar';
import type { DeletionProps, MoveProps, SelectionProps } from './homeProps';

type BarProps = Omit<SelectionProps, 'multiSelectMode'> & {
  /**
   * The keys actually in force, whether the owner or the screen holds them. The count and the move
   * and delete callbacks all use this list.
   */
  selectedKeys: string[];
  /** Ends the selection. */
  onClear: () => void;
};

/** Stands above the tab bar, whose raised middle would otherwise take its presses. */
export const SelectionBar = memo(function SelectionBar({
  selectedKeys,
  multiSelectUndoLabel,
  multiSelectMoveLabel,
  multiSelectDeleteLabel,
  multiSelectMoveDisabled,
  multiSelectDeleteDisabled,
  onClear,
  onMultiSelectUndoPress,
  onMultiSelectMovePress,
  onMultiSelectDeletePress,
}: BarProps) {
  const styles = useStyles(createStyles);
  // The selection ends before the owner hears of it, so whatever the owner's handler sets comes
  // last.
  const handleUndo = useStableCallback(() => {
    onClear();
    onMultiSelectUndoPress?.();
  });
  // Moving and deleting pass the keys on but don't clear them, so the selection is still there if
  // the owner's dialog is cancelled.
  const handleMove = useStableCallback(() => onMultiSelectMovePress?.(selectedKeys));
  const handleDelete = useStableCallback(() => onMultiSelectDeletePress?.(selectedKeys));
  // With "box-none" the wrapper takes no presses itself, so garments beside the bar can still be
  // reached.
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <ClothesBatchActionBar
        selectedCount={selectedKeys.length}
        undoLabel={multiSelectUndoLabel}
        moveLabel={multiSelectMoveLabel}
        deleteLabel={multiSelectDeleteLabel}
        moveDisabled={multiSelectMoveDisabled}
        deleteDisabled={multiSelectDeleteDisabled}
        onUndoPress={handleUndo}
        onMovePress={handleMove}
        onDeletePress={handleDelete}
      />
    </View>
  );
});

/**
 * Stays closed while `moveModalVisible` is undefined. Being busy and being disabled are passed on
 * separately; `moveModalSubmitting` does not set `confirmDisabled` here.
 */
export const MoveDialog = memo((props: MoveProps) => (
  <ClothesMoveModal
    visible={props.moveModalVisible ?? false}
    title={props.moveModalTitle}
    message={props.moveModalMessage}
    options={props.moveModalOptions}
    selectedKey={props.moveModalSelectedKey}
    cancelLabel={props.moveModalCancelLabel}
    confirmLabel={props.moveModalConfirmLabel}
    confirmBusyLabel={props.moveModalConfirmBusyLabel}
    confirmDisabled={props.moveModalConfirmDisabled}
    confirmBusy={props.moveModalSubmitting}
    onSelect={props.onMoveModalSelect}
    onCancelPress={props.onMoveModalCancelPress}
    onConfirmPress={props.onMoveModalConfirmPress}
    onBackdropPress={props.onMoveModalBackdropPress ?? props.onMoveModalCancelPress}
  />
));

/**
 * The default message says that outfits using the garment are deleted too, so an owner whose
 * deletion works differently has to pass its own text.
 */
export const DeletionDialog = memo((props: DeletionProps) => (
  <ClothesConfirmModal
    visible={props.batchDeleteModalVisible ?? false}
    title={props.batchDeleteModalTitle ?? '删除衣物'}
    message={props.batchDeleteModalMessage ?? '删除后，和该衣物相关的搭配也将同步删除'}
    cancelLabel={props.batchDeleteModalCancelLabel}
    confirmLabel={props.batchDeleteModalConfirmLabel}
    onCancelPress={props.onBatchDeleteModalCancelPress}
    onConfirmPress={props.onBatchDeleteModalConfirmPress}
    onBackdropPress={props.onBatchDeleteModalBackdropPress ?? props.onBatchDeleteModalCancelPress}
  />
));

/**
 * Centres the bar on the layout column: with a width of 800 and a `layoutWidth` of 600, `left` is
 * 100 and 100 remains at the right.
 */
const createStyles = (screen: ScreenScale) => {
  const { s, width, layoutWidth } = screen;
  return StyleSheet.create({
    place: {
      position: 'absolute',
      left: (width - layoutWidth) / 2,
      width: layoutWidth,
      bottom: calcBottomTabPadding(screen, 40) + s(18),
    },
  });
};
