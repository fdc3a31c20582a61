import { resolveErrorText } from '../../services/errorText';
import type { App } from './app';

/**
 * Runs a step. When it fails, the person hears of it, unless the session ended meanwhile, and nothing comes back.
 */
export async function orTell<Result>(
  { begin, showToast }: App,
  fallback: string,
  step: () => Promise<Result>,
): Promise<Result | undefined> {
  const alive = begin();
  try {
    return await step();
  } catch (error) {
    if (alive()) showToast(resolveErrorText(error, fallback), 'error');
  }
}
