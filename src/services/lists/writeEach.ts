import { currentSession, ensureSession } from '../http/tokenStore';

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
  const waiting = items.values();
  const work = async () => {
    for (const item of waiting) {
      try {
        // What still waits its turn must not go out in the next account's name.
        ensureSession(session);
        await write(item);
        done.push(item);
      } catch (error) {
        failed.push(item);
        errors.push(error);
      }
    }
  };
  await Promise.all(Array.from({ length: SIDE_BY_SIDE }, work));
  return { done, failed, errors };
}
