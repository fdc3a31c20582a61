const KINDS = ['closets', 'garments', 'outfits', 'tryons'] as const;

/** What lists are made of. */
export type ListKind = (typeof KINDS)[number];

/**
 * Which lists a call that isn't a GET may change; the first row that fits counts. Closets count their garments,
 * and outfits go with the garments they are made of.
 */
const CHANGES: [path: RegExp, kinds: ListKind[], method?: string][] = [
  [/^\/wardrobe_new\/garments\/(page|favorites|count)\b/, []],
  [/^\/wardrobe_new\/garments(\/|$)/, ['garments', 'closets', 'outfits'], 'DELETE'],
  [/^\/wardrobe_new\/garments(\/|$)/, ['garments', 'closets']],
  [/^\/wardrobe_new\/imports\/.*\/confirm$/, ['garments', 'closets']],
  [/^\/wardrobe_new\/space\b/, ['garments', 'closets', 'outfits'], 'DELETE'],
  [/^\/wardrobe_new\/space\b/, ['closets']],
  [/^\/calendar_new\/outfits\/(upload|location)\b/, []],
  [/^\/calendar_new\/outfits\b/, ['outfits']],
  [/^\/ai\/tryon\/tasks\b/, ['tryons']],
];

/** Writes that follow each other within so many milliseconds are told as one. */
const BATCH_MS = 150;

const counts = new Map<ListKind, number>();
const listeners = new Set<() => void>();
let batch: ReturnType<typeof setTimeout> | undefined;

/** Grows with each write. A list that was read at another count is out of date. */
export const writeCount = (kind: ListKind): number => counts.get(kind) ?? 0;

/** For lists on screen: tells when a count has grown. Returns the stop. */
export function onWrite(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The request pipeline reports every call that has ended. A failed one counts: only its answer may be lost. */
export function noteCall(method: string, path: string) {
  if (method === 'GET') return;
  const [, kinds = []] = CHANGES.find(([form, , only = method]) => only === method && form.test(path)) ?? [];
  if (kinds.length > 0) outdate(kinds);
}

/** Nobody tells what another device has written: it may be anything. */
export const noteForeignWrites = () => outdate(KINDS);

function outdate(kinds: readonly ListKind[]) {
  for (const kind of kinds) counts.set(kind, writeCount(kind) + 1);
  clearTimeout(batch);
  batch = setTimeout(() => {
    for (const listener of listeners) listener();
  }, BATCH_MS);
}
