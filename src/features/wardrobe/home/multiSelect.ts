import type { GridItem } from './homeProps';

export const uniqueKeys = (keys: readonly string[]) => [...new Set(keys)];

/** The keys that still belong to an item that can be selected. */
export function selectableKeys(keys: readonly string[], items: readonly GridItem[]): string[] {
  const selectable = new Set(items.filter((item) => !item.selectionDisabled).map(({ key }) => key));
  return keys.filter((key) => selectable.has(key));
}
