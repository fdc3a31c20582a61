import { requestTimeoutMs } from '../config';
import { HttpError } from './errors';

/** One try at reaching the network. `ownSignal` ends it in the place of the time-out. Fails with an `HttpError`. */
export async function attempt<T>(
  send: (signal: AbortSignal) => Promise<T>,
  ownSignal?: AbortSignal,
): Promise<T> {
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), requestTimeoutMs());
  const signal = ownSignal ?? timeout.signal;
  try {
    return await send(signal);
  } catch (error) {
    throw signal.aborted ? new HttpError('请求超时') : toHttpError(error);
  } finally {
    clearTimeout(timer);
  }
}

/** `fetch` reports a broken connection as a TypeError, with English words that differ between systems. */
function toHttpError(error: unknown): HttpError {
  if (error instanceof HttpError) return error;
  const ownWords = error instanceof Error && !(error instanceof TypeError) ? error.message : '';
  return new HttpError(ownWords || '网络请求失败', { cause: error });
}
