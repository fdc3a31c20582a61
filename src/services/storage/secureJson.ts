import { secureStore } from '../../platform/secure-store/secureStore';
import { singleFlight } from '../singleFlight';

/** Writes and removals run one after another, so that storage ends up as memory stands. */
let lastChange: Promise<void> = Promise.resolve();

function enqueue(change: () => Promise<void>): Promise<void> {
  const done = lastChange.then(change);
  lastChange = done.catch(() => {});
  return done;
}

/**
 * A JSON value in secure storage, which is read once. From then on memory is the truth: it changes at once,
 * storage follows, and a failed write fails only its own caller.
 */
export interface SecureJson<T> {
  /** What memory holds; null before the first load. */
  current(): T | null;
  load(): Promise<T | null>;
  set(value: T): Promise<void>;
  clear(): Promise<void>;
}

export function secureJson<T>(service: string, username: string): SecureJson<T> {
  let value: T | null = null;
  let known = false;

  function remember(next: T | null) {
    value = next;
    known = true;
  }

  const read = singleFlight(async () => {
    const entry = await secureStore.read(service);
    // A write or a clear that came meanwhile is newer.
    if (!known) remember(entry && parse<T>(entry.password));
  });

  return {
    current: () => value,
    async load() {
      if (!known) await read();
      return value;
    },
    set(next) {
      remember(next);
      const password = JSON.stringify(next);
      return enqueue(() => secureStore.write(service, { username, password }));
    },
    clear() {
      remember(null);
      return enqueue(() => secureStore.remove(service));
    },
  };
}

/** An unreadable entry counts as none. */
function parse<T>(text: string): T | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
