export const uniqueKeys = (keys: readonly string[]) => [...new Set(keys)];

/** The keys that still belong to an item that can be selected. */
export function selectableKeys(
  keys: readonly string[],
  items: readonly { key: string; selectionDisabled?: boolean }[],
): string[] {
  return keys.filter((key) => items.some((item) => item.key === key && !item.selectionDisabled));
}
