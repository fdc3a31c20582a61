/** False once what started the run no longer matters: the session ended, or a newer run of its kind began. */
export interface Alive {
  (): boolean;
  /** Aborted at that moment. Streams, polls and the microphone take it, and really stop. */
  readonly signal: AbortSignal;
}

export interface Runs {
  /** Starts a run of the session; with a key, it stops the older run of that key. Ask after each wait. */
  begin(key?: string): Alive;
  /** Stops the run of that key. */
  stop(key: string): void;
  /** Runs a submit, unless one of the same key is still running: a second press does nothing. */
  submit(key: string, run: (alive: Alive) => Promise<void>): Promise<void>;
  /** Stops every run. */
  endSession(): void;
}

const aliveUntil = ({ signal }: AbortController): Alive => Object.assign(() => !signal.aborted, { signal });

export function createRuns(): Runs {
  let session = new AbortController();
  const latest = new Map<string, AbortController>();
  let submitting = new Set<string>();

  const stop = (key: string) => {
    const run = latest.get(key);
    latest.delete(key);
    run?.abort();
  };

  const begin = (key?: string): Alive => {
    if (key === undefined) return aliveUntil(session);
    stop(key);
    const run = new AbortController();
    latest.set(key, run);
    return aliveUntil(run);
  };

  return {
    begin,
    stop,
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
      const ended = [session, ...latest.values()];
      session = new AbortController();
      latest.clear();
      submitting = new Set();
      for (const run of ended) run.abort();
    },
  };
}
