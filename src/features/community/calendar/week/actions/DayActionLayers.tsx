import { memo } from 'react';
import { useStore } from 'zustand';
import { ClothesConfirmModal } from '../../../../../widgets/dialogs/ClothesConfirmModal';
import type { WeekLogDay } from '../weekDays';
import type { createDayActions } from './dayActions';
import { OutfitActionMenu } from './OutfitActionMenu';
import { ReplaceOutfitSheet } from './ReplaceOutfitSheet';
import { ShareSheet } from './ShareSheet';

interface DayActionLayersProps {
  actions: ReturnType<typeof createDayActions>;
  days: readonly WeekLogDay[];
  /** The place whose weather is shown, if any. */
  cityName: string | undefined;
}

/** The menu of a day, and the dialog and sheets that it leads to. */
export const DayActionLayers = memo(function DayActionLayers({
  actions,
  days,
  cityName,
}: DayActionLayersProps) {
  const { opened, deleting, replacing } = useStore(actions.store);
  // The same outfit as it is now, so that the menu's star follows a favourite that is still being saved.
  const day =
    days.find(({ date, outfit }) => date === opened?.day.date && outfit?.id === opened.day.outfit?.id) ??
    opened?.day;
  return (
    <>
      {opened?.layer === 'menu' && day && (
        <OutfitActionMenu
          isFavorite={day.outfit?.favoriteStatus === 1}
          onActionPress={(action) => actions.handleDayAction(action, day)}
        />
      )}
      <ShareSheet day={opened?.layer === 'share' ? day : undefined} onClose={actions.close} />
      <ClothesConfirmModal
        visible={opened?.layer === 'delete'}
        title="删除穿搭"
        message="永久删除该穿搭，此操作无法撤销"
        confirmLabel="删除"
        confirmDisabled={deleting}
        maxWidth={470}
        onCancelPress={actions.close}
        onConfirmPress={actions.confirmDelete}
        onBackdropPress={actions.close}
      />
      <ReplaceOutfitSheet
        day={opened?.layer === 'replace' ? opened.day : undefined}
        submitting={replacing}
        onConfirmPress={(chosen) => actions.confirmReplace(chosen, cityName)}
        onClose={actions.close}
      />
    </>
  );
});
