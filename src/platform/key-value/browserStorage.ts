type Entries = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

function memoryStorage(): Entries {
  const entries = new Map<string, string>();
  return {
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: (key) => void entries.delete(key),
  };
}

const memory = { localStorage: memoryStorage(), sessionStorage: memoryStorage() };

/** Memory stands in where there is no page (tests in Node) and where the visitor blocks storage. */
export function browserStorage(kind: keyof typeof memory): Entries {
  try {
    return globalThis[kind] ?? memory[kind];
  } catch {
    return memory[kind];
  }
}
