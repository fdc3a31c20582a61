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
    // After a pause in the background a refusal can arrive together with the time-out: it counts.
    if (error instanceof HttpError) throw error;
    // The system's words for a broken connection are English and differ between systems.
    throw signal.aborted ? new HttpError('请求超时') : new HttpError('网络请求失败', { cause: error });
  } finally {
    clearTimeout(timer);
  }
}
