import { useCallback, useEffect, useState } from 'react';

/** A screen's own short message. Each new one replaces the shown one and gets the whole time. */
export function useNotice<Text extends string>(durationMs = 1800) {
  const [shown, setShown] = useState<{ text: Text }>();
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(undefined), durationMs);
    return () => clearTimeout(timer);
  }, [shown, durationMs]);
  const showNotice = useCallback((text: Text) => setShown({ text }), []);
  const notice: Text | '' = shown?.text ?? '';
  return { notice, showNotice };
}
