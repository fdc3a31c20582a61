import { log } from '../platform/log/log';
import { HttpError } from './http/errors';

const ENGINE_ERRORS = [TypeError, RangeError, ReferenceError, SyntaxError];
const CHINESE = /[\u4e00-\u9fff]/;

/** What to tell the person: the error's words when they were written for people, else the action's own sentence. */
export function resolveErrorText(error: unknown, fallback: string): string {
  if (error instanceof HttpError) return error.message || fallback;
  if (ENGINE_ERRORS.some((kind) => error instanceof kind)) {
    log.warn('app', 'programming error', { error });
    return fallback;
  }
  // The app words its failures in Chinese; the system and libraries don't.
  if (error instanceof Error && CHINESE.test(error.message)) return error.message;
  log.info('app', 'failure told in other words', { error });
  return fallback;
}
