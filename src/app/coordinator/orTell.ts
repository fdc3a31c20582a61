import type { App } from './app';
import { resolveErrorText } from './errorText';

/** Runs a step. When it fails, the person hears of it, unless the session ended meanwhile. */
export async function orTell({ begin, toast }: App, fallback: string, step: () => Promise<unknown>) {
  const alive = begin();
  try {
    await step();
  } catch (error) {
    if (alive()) toast(resolveErrorText(error, fallback), 'error');
  }
}
