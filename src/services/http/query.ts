/** "?a=1&b=2" without the pairs that hold nothing, or the empty text when none is left. */
export function buildQuery(pairs: Record<string, string | number | boolean | null | undefined>): string {
  const query = Object.entries(pairs)
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query && `?${query}`;
}
