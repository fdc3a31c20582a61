import type { WardrobeTag } from '../../services/api/wardrobeTags';

/** The tags from a root down to the one with that id. */
export function findWardrobeTagPathById(tags: readonly WardrobeTag[], id?: number): WardrobeTag[] {
  if (!id) return [];
  for (const tag of tags) {
    if (tag.id === id) return [tag];
    const below = findWardrobeTagPathById(tag.children ?? [], id);
    if (below.length > 0) return [tag, ...below];
  }
  return [];
}

export const resolveWardrobeTagPathLabel = (tags: readonly WardrobeTag[], id?: number): string =>
  findWardrobeTagPathById(tags, id)
    .map(({ name }) => name)
    .join(' / ');

/** What a category picker shows and a garment stores for a tag of either level. */
export interface WardrobeCategorySelection {
  key: string;
  label: string;
  parentKey: string;
  categoryL1TagId?: number;
  categoryL2TagId?: number;
}

export function resolveWardrobeCategorySelection(
  categoryTags: readonly WardrobeTag[],
  id?: number,
): WardrobeCategorySelection {
  const path = findWardrobeTagPathById(categoryTags, id);
  const [root] = path;
  const deepest = path.at(-1);
  if (!root || !deepest) return { key: '', label: '', parentKey: '' };
  return {
    key: String(deepest.id),
    label: path.map(({ name }) => name).join(' / '),
    parentKey: String(path.at(-2)?.id ?? deepest.id),
    categoryL1TagId: root.id,
    categoryL2TagId: deepest === root ? undefined : deepest.id,
  };
}

/** The dictionary's name for a value that may be a name, a code, an id or a place in the list from 1. */
export function resolveIndexedDictLabel(
  entries: readonly WardrobeTag[],
  value?: string | number | null,
): string | undefined {
  const text = String(value ?? '').trim();
  if (!text) return undefined;
  const entry =
    entries.find(({ name, code, id }) => [name, code, String(id)].includes(text)) ??
    entries[Number(text) - 1];
  return entry?.name ?? text;
}

const STATUS_LABELS = new Map([
  ['normal', '正常'],
  ['idle', '闲置'],
  ['discarded', '计划丢弃'],
  ['discard', '计划丢弃'],
]);

export function normalizeWardrobeStatusLabel(name: string, code = ''): string {
  const known = STATUS_LABELS.get(code.trim().toLowerCase());
  if (known) return known;
  if (name.includes('正常')) return '正常';
  if (name.includes('闲置')) return '闲置';
  return name.includes('丢弃') ? '计划丢弃' : name.trim();
}

/** A choice may be kept by a tag's id, its name or its code. */
export const isTagChosen = (keys: readonly string[], { id, name, code }: WardrobeTag): boolean =>
  keys.includes(String(id)) || keys.includes(name) || (!!code && keys.includes(code));
