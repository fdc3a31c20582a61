import { useLayoutEffect, useRef } from 'react';

/** The value of the latest drawing, for a listener that is made once and outlives it. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
