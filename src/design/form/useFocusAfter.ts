import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** The ref of a field that takes the focus a moment after it appears, and again for each new `occasion`. */
export function useFocusAfter(delayMs: number, occasion?: string) {
  const input = useRef<TextInput>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new occasion starts the wait anew.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, occasion]);
  return input;
}
