import { QueryClient } from '@tanstack/query-core';

type Key = readonly [name: string, ...details: unknown[]];

export interface Loads {
  /**
   * What the service said last time, asked for only when nobody knows: calls at the same time share one
   * request, and the answer is kept until `forget`. A failure is not kept.
   */
  load<Answer>(key: Key, fetch: () => Promise<Answer>): Promise<Answer>;
  /** After a write: the next load asks again, also when an older request is still under way. */
  forget(...keys: Key[]): void;
}

/** Cells hold what screens show; this holds what need not be asked again. */
export function createLoads(): Loads & { clear(): void } {
  const client = new QueryClient({
    defaultOptions: {
      queries: { retry: false, networkMode: 'always', staleTime: Infinity, gcTime: Infinity },
    },
  });
  return {
    load: (queryKey, queryFn) => client.fetchQuery({ queryKey, queryFn }),
    forget(...keys) {
      for (const queryKey of keys) client.removeQueries({ queryKey });
    },
    clear: () => client.clear(),
  };
}
