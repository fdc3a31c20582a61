import { watchAppState } from '../../platform/app-state/watchAppState';
import { noteForeignWrites } from './writes';

const LONG_MS = 10 * 60_000;

/** After a long absence every list counts as changed: another device may have written to it. */
export function startNotingAbsences(): () => void {
  let leftAt: number | undefined;
  return watchAppState((isInFront) => {
    if (!isInFront) leftAt ??= Date.now();
    else if (leftAt !== undefined) {
      if (Date.now() - leftAt > LONG_MS) noteForeignWrites();
      leftAt = undefined;
    }
  });
}
