import { useEffect, useState } from 'react';
import { useNotice } from '../../../../../design/notice/useNotice';
import { useStableCallback } from '../../../../../design/touch/useStableCallback';
import type { CalendarDay } from '../../../../../services/api/calendar';
import { onOutfitSaved } from '../../../../../services/outfits/outfitSaves';
import { createDayActions } from './dayActions';

/** The day actions of one visit, and their notice. Whoever draws what is open reads their store. */
export function useDayActions(changeWeek: (change: (days: CalendarDay[]) => CalendarDay[]) => void) {
  const changeDays = useStableCallback(changeWeek);
  const { notice, showNotice } = useNotice();
  const [actions] = useState(() => createDayActions({ changeDays, onDeleted: () => showNotice('已删除') }));
  useEffect(() => onOutfitSaved(actions.showSaved), [actions]);
  return { actions, deleteNotice: notice };
}
