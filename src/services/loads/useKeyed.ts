/*
 * Holds one made value in state and replaces it during the render that brings another `key`.
 */
import { useState } from 'react';

/** Made once for each `key`. */
export function useKeyed<Made>(key: string, make: () => Made): Made {
  const [held, setHeld] = useState(() => ({ key, made: make() }));
  if (held.key === key) return held.made;
  const made = make();
  setHeld({ key, made });
  return made;
}
