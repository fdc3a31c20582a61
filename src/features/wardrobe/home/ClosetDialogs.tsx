import { memo } from 'react';
import { WardrobeActionSheet } from '../closets/WardrobeActionSheet';
import { WardrobeManageSheet } from '../closets/WardrobeManageSheet';
import type { WardrobeListItem } from '../closets/wardrobeListItem';
import { WardrobeConfirmModal } from '../dialogs/WardrobeConfirmModal';

/** At most one of them is open. */
export type ClosetDialog = 'closets' | 'actions' | 'deletion' | null;

export interface ClosetProps {
  wardrobeItems: WardrobeListItem[];
  onWardrobeChange: (key: string) => void;
  /** Add a closet. */
  onAddPress: () => void;
  /** With every closet in its new order. */
  onWardrobeReorder: (items: WardrobeListItem[]) => void;
  onWardrobeEditPress: () => void;
  /** Already confirmed. */
  onWardrobeDeletePress: () => void;
}

interface ClosetDialogsProps extends ClosetProps {
  open: ClosetDialog;
  onOpenChange: (dialog: ClosetDialog) => void;
}

/** The list of closets, what can be done with the current one, and the question before it goes. */
export const ClosetDialogs = memo(function ClosetDialogs({
  open,
  onOpenChange,
  wardrobeItems,
  onWardrobeChange,
  onAddPress,
  onWardrobeReorder,
  onWardrobeEditPress,
  onWardrobeDeletePress,
}: ClosetDialogsProps) {
  const close = () => onOpenChange(null);
  return (
    <>
      <WardrobeManageSheet
        visible={open === 'closets'}
        items={wardrobeItems}
        onItemPress={(key) => {
          close();
          onWardrobeChange(key);
        }}
        onAddPress={() => {
          close();
          onAddPress();
        }}
        onReorder={onWardrobeReorder}
        onBackdropPress={close}
      />
      <WardrobeActionSheet
        visible={open === 'actions'}
        onEditPress={() => {
          close();
          onWardrobeEditPress();
        }}
        onDeletePress={() => onOpenChange('deletion')}
        onBackdropPress={close}
      />
      <WardrobeConfirmModal
        visible={open === 'deletion'}
        title="删除衣橱"
        message="删除后衣橱内所有衣物都将被删除，是否确认删除？"
        confirmLabel="删除衣橱"
        onCancelPress={close}
        onConfirmPress={() => {
          close();
          onWardrobeDeletePress();
        }}
        onBackdropPress={close}
      />
    </>
  );
});
