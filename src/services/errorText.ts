/** What to tell the person: the error's own words when it has any, else the sentence of the action that failed. */
export const resolveErrorText = (error: unknown, fallback: string): string =>
  (error instanceof Error && error.message) || fallback;
