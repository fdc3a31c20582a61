import { useState } from 'react';

/**
 * What a sheet shows until "确认": `value`, until the person picks. A load that comes late so changes no pick.
 * Each opening starts from `value` again.
 */
export function usePicks<Value>(value: Value, visible: boolean) {
  const [picked, setPicked] = useState<Value>();
  if (!visible && picked !== undefined) setPicked(undefined);
  return [picked ?? value, setPicked] as const;
}
