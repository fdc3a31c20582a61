import { useEffect, useEffectEvent, useState } from 'react';

export const CODE_LENGTH = 6;

/**
 * Tells when a typed code is to be sent by itself: each complete code once, whatever is redrawn meanwhile, and
 * again only after a digit was taken away.
 */
export function createAutoSubmit() {
  let sent: string | undefined;
  return (code: string, ready: boolean): boolean => {
    if (code.length < CODE_LENGTH) sent = undefined;
    if (!ready || code.length !== CODE_LENGTH || code === sent) return false;
    sent = code;
    return true;
  };
}

export function useAutoSubmit(code: string, ready: boolean, send: (() => void) | undefined) {
  const [isDue] = useState(createAutoSubmit);
  const sendLatest = useEffectEvent(() => send?.());
  useEffect(() => {
    if (isDue(code, ready)) sendLatest();
  }, [isDue, code, ready]);
}
