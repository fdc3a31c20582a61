/*
 * Tracks whether a tab is in selection mode and which keys are selected, each held by the owner or
 * kept here. `pressItem` and `longPressItem` turn touches into new key lists, and all changes go
 * through `select` or `clear`, so that an empty list also ends the mode. An effect then brings the
 * keys back in line when the items change.
 */
import { useEffect } from 'react';
import { toggleKey } from '../../../widgets/garment-grid/toggleKey';
import { useStableCallback } from '../../../widgets/garment-grid/useStableCallback';
import type { GridItem, SelectionProps } from './homeProps';
import { selectableKeys, uniqueKeys } from './multiSelect';
import { useControlled } from './useControlled';

/**
 * One shared array, so clearing an already empty list kept here sets the same value and React sees
 * no change.
 */
const nothing: string[] = [];

/** Which of a tab's items are selected. It ends by itself with the last of them. */
export function useMultiSelect(items: GridItem[], selection: SelectionProps) {
  const { multiSelectEnabled = true } = selection;
  const [selecting, changeMode] = useControlled(
    selection.multiSelectMode,
    false,
    selection.onMultiSelectModeChange,
  );
  const [selectedKeys, changeKeys] = useControlled(
    selection.multiSelectSelectedKeys,
    nothing,
    selection.onMultiSelectSelectedKeysChange,
  );
  const canSelect = multiSelectEnabled && items.length > 0;

  const clear = useStableCallback(() => {
    changeMode(false);
    changeKeys(nothing);
  });
  const select = useStableCallback((keys: string[]) => {
    if (keys.length === 0) return clear();
    if (!selecting) changeMode(true);
    changeKeys(uniqueKeys(keys));
  });

  // Items leave when they are moved, deleted or filtered out.
  useEffect(() => {
    // Clears only if something is left to clear; otherwise the effect would keep triggering
    // itself.
    if (!canSelect) {
      if (selecting || selectedKeys.length > 0) clear();
      return;
    }
    const left = selectableKeys(selectedKeys, items);
    // Keys are only ever dropped, so comparing lengths is enough: ["a", "b"] without item "b"
    // leaves ["a"], and 1 < 2 selects that.
    if (left.length < selectedKeys.length) select(left);
  }, [canSelect, items, selecting, selectedKeys, clear, select]);

  const pressItem = useStableCallback((key: string) => {
    const item = items.find((other) => other.key === key);
    if (selecting && canSelect && !item?.selectionDisabled) select(toggleKey(selectedKeys, key));
    else item?.onPress?.();
  });
  const longPressItem = useStableCallback((key: string) => {
    const item = items.find((other) => other.key === key);
    item?.onLongPress?.();
    selection.onMultiSelectItemLongPress?.(key);
    if (!canSelect || item?.selectionDisabled) return;
    // The first long press adds its key to any already held; `select` removes duplicates.
    select(selecting ? toggleKey(selectedKeys, key) : [...selectedKeys, key]);
  });

  return { selecting, selectedKeys, clear, pressItem, longPressItem };
}
