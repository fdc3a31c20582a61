/** Adds a key to a selection, or takes it out. */
export const toggleKey = <Key>(keys: readonly Key[], key: Key): Key[] =>
  keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key];
