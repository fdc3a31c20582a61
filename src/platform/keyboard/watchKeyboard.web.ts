import type { WatchKeyboard } from './types';

/** A browser keeps the field in sight by itself, and tells nothing of its keyboard. */
export const watchKeyboard: WatchKeyboard = () => () => {};
