import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls `report` once when the delay has passed since the screen appeared, however often it is redrawn with a new
 * function meanwhile. The result reports at once and drops the delay.
 */
export function useReportAfter(delayMs: number, report: (() => void) | undefined): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reportLatest = useEffectEvent(() => report?.());
  const awaited = report !== undefined;

  useEffect(() => {
    if (!awaited) return;
    timer.current = setTimeout(() => reportLatest(), delayMs);
    return () => clearTimeout(timer.current);
  }, [awaited, delayMs]);

  return () => {
    clearTimeout(timer.current);
    report?.();
  };
}
