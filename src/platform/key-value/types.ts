/**
 * Stores strings by key; `read` gives null for a key without a value.
 */
export interface KeyValueStore {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
}
