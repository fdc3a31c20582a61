import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { type BodyProfile, createBodyProfile, workingValues } from './bodyProfile';
import type { BodyValues } from './bodyValues';

/** A page's own body profile. The page isn't redrawn by it: each control listens for its own value. */
export function useBodyProfile(): BodyProfile {
  const [body] = useState(createBodyProfile);
  useEffect(() => {
    body.load();
  }, [body]);
  return body;
}

export const useWorkingValue = <Key extends keyof BodyValues>(body: BodyProfile, key: Key) =>
  useStore(body.store, (state) => workingValues(state)[key]);
