/** False once what started the run no longer matters: the session ended, or a newer run of its kind began. */
export type Alive = () => boolean;

export interface Runs {
  /** Starts a run of the session; with a key, it silences the older run of that key. Ask after each wait. */
  begin(key?: string): Alive;
  /** Runs a submit, unless one of the same key is still running: a second press does nothing. */
  submit(key: string, run: (alive: Alive) => Promise<void>): Promise<void>;
  /** Silences every run. */
  endSession(): void;
}

export function createRuns(): Runs {
  let session = 0;
  let latest = new Map<string, number>();
  let submitting = new Set<string>();

  const begin = (key?: string): Alive => {
    const mine = session;
    if (key === undefined) return () => mine === session;
    const run = (latest.get(key) ?? 0) + 1;
    latest.set(key, run);
    return () => mine === session && latest.get(key) === run;
  };

  return {
    begin,
    async submit(key, run) {
      const running = submitting;
      if (running.has(key)) return;
      running.add(key);
      try {
        await run(begin());
      } finally {
        running.delete(key);
      }
    },
    endSession() {
      session += 1;
      latest = new Map();
      submitting = new Set();
    },
  };
}
