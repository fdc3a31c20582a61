type Key = readonly [name: string, ...details: (string | number)[]];

export interface Loads {
  /**
   * What the service said last time, asked for only when nobody knows: calls at the same time share one
   * request, and the answer is kept until `forget`. A failure is not kept.
   */
  load<Answer>(key: Key, fetch: () => Promise<Answer>): Promise<Answer>;
  /**
   * The next load asks again, also when an older request is still under way. Whoever waits for
   * that one still gets its answer. A name alone stands for all its details.
   */
  forget(...keys: Key[]): void;
}

/** Cells hold what screens show; this holds what need not be asked again. */
export function createLoads(): Loads & { clear(): void } {
  const known = new Map<string, { key: Key; answer: Promise<unknown> }>();

  return {
    load<Answer>(key: Key, fetch: () => Promise<Answer>) {
      const name = JSON.stringify(key);
      const former = known.get(name);
      if (former) return former.answer as Promise<Answer>;
      const answer = fetch();
      const entry = { key, answer };
      known.set(name, entry);
      answer.catch(() => {
        if (known.get(name) === entry) known.delete(name);
      });
      return answer;
    },
    forget(...keys) {
      for (const [name, { key }] of known) {
        if (keys.some((start) => start.every((part, index) => part === key[index]))) known.delete(name);
      }
    },
    clear: () => known.clear(),
  };
}
