/** The page's address in the browser build. The phone has none: reads are empty and writes do nothing. */
export interface RouteHash {
  read(): string;
  replace(hash: string): void;
  push(hash: string): void;
  onChange(run: (hash: string) => void): () => void;
}

/** Small preferences that only the browser build keeps; a storage that fails counts as absent. */
export interface WebPreferences {
  get(key: string): string | null;
  set(key: string, value: string | null): void;
}
