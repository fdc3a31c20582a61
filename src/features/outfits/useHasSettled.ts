import { useEffect, useState } from 'react';
import { DOUBLE_TAP_MS } from '../../design/frame/useTapGuard';

/**
 * False for a screen's first moment. The canvas and the form have their buttons in the same corners, so the second
 * tap of a double tap would save an outfit unseen, or throw its arrangement away.
 */
export function useHasSettled(): boolean {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return settled;
}
