import { useState } from 'react';

/** A value that the owner may hold; without one it is kept here. Every change is reported. */
export function useControlled<Value>(
  given: Value | undefined,
  start: Value,
  onChange?: (value: Value) => void,
): [Value, (value: Value) => void] {
  const [own, setOwn] = useState(start);
  const change = (value: Value) => {
    if (given === undefined) setOwn(value);
    onChange?.(value);
  };
  return [given ?? own, change];
}
