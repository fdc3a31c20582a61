import type { App } from './app';
import { resolveErrorText } from './errorText';

/**
 * Runs a step. When it fails, the person hears of it, unless the session ended meanwhile, and nothing comes back.
 */
export async function orTell<Result>(
  { begin, toast }: App,
  fallback: string,
  step: () => Promise<Result>,
): Promise<Result | undefined> {
  const alive = begin();
  try {
    return await step();
  } catch (error) {
    if (alive()) toast(resolveErrorText(error, fallback), 'error');
  }
}
