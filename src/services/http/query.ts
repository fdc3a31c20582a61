export type QueryValue = string | number | boolean | null | undefined;

/** "?a=1&b=2" without the pairs that hold nothing, or the empty text when none is left. */
export function buildQuery(pairs: Record<string, QueryValue>): string {
  const query = Object.entries(pairs)
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query && `?${query}`;
}

/** The list in a reply that is one itself or holds it under one of the keys, tried in their order. */
export function firstList<T>(reply: unknown, keys: readonly string[]): T[] {
  if (Array.isArray(reply)) return reply;
  if (typeof reply !== 'object' || reply === null) return [];
  const fields = new Map<string, unknown>(Object.entries(reply));
  return keys.map((key) => fields.get(key)).find((value): value is T[] => Array.isArray(value)) ?? [];
}
