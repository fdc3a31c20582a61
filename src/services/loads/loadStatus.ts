/**
 * The stages of a read; a failed one may keep its earlier value.
 */
export type LoadStatus = 'idle' | 'loading' | 'loaded' | 'failed';
