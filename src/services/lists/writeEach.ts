import { currentSession, ensureSession } from '../http/tokenStore';
import { inTurns } from './inTurns';

const SIDE_BY_SIDE = 6;

/** Writes for each item, a few at a time. One failure doesn't keep the others from being tried. */
export async function writeEach<Item>(
  items: readonly Item[],
  write: (item: Item) => Promise<unknown>,
): Promise<{ done: Item[]; failed: Item[]; errors: unknown[] }> {
  const done: Item[] = [];
  const failed: Item[] = [];
  const errors: unknown[] = [];
  const session = currentSession();
  await inTurns(items, SIDE_BY_SIDE, async (item) => {
    try {
      // What still waits its turn must not go out in the next account's name.
      ensureSession(session);
      await write(item);
      done.push(item);
    } catch (error) {
      failed.push(item);
      errors.push(error);
    }
  });
  return { done, failed, errors };
}
