import { useEffect, useState } from 'react';
import { useLatest } from '../../platform/react/useLatest';
import { createScrollRest } from './scrollRest';

/**
 * Reports the offset at which a horizontal list comes to rest:
 *
 *     const rest = useScrollRest((x) => onSelect(Math.round(x / interval)));
 *     <ScrollView horizontal {...rest.handlers}>
 */
export function useScrollRest(onRest: (offset: number) => void) {
  const latest = useLatest(onRest);
  const [rest] = useState(() => createScrollRest((offset) => latest.current(offset)));
  useEffect(() => rest.stop, [rest]);
  return rest;
}
