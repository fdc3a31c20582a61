/** The service that serves the page. */
export const localOrigin: string = globalThis.location?.origin ?? '';
