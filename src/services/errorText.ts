import { log } from '../platform/log/log';
import { HttpError } from './http/errors';

/** What to tell the person: the error's words when they were written for people, else the action's own sentence. */
export function resolveErrorText(error: unknown, fallback: string): string {
  if (error instanceof HttpError || isWorded(error)) return error.message || fallback;
  log.warn('app', 'unexpected failure', { error });
  return fallback;
}

const ENGINE_ERRORS = [TypeError, RangeError, ReferenceError, SyntaxError];

/** The app words its failures in Chinese. Libraries don't, and the engine at most quotes a Chinese value. */
const isWorded = (error: unknown): error is Error =>
  error instanceof Error &&
  /[\u4e00-\u9fff]/.test(error.message) &&
  !ENGINE_ERRORS.some((kind) => error instanceof kind);
