export interface TaskPollOptions<Reply> {
  /** Between a reply and the next request. */
  intervalMs?: number;
  timeoutMs?: number;
  /** Gets every reply, the last one included. */
  onPoll?: (reply: Reply) => void;
  /** Ends the waits. A request under way is still answered. */
  signal?: AbortSignal;
}

interface PolledTask<Reply> {
  read: () => Promise<Reply>;
  isFinished: (reply: Reply) => boolean;
  timeoutMs: number;
  timeoutMessage: string;
}

/**
 * Reads the task until it has finished, well or badly. A failed request ends the poll.
 *
 * It gives up only on an unfinished answer that was asked for after the limit. While the person is in another app,
 * the clock goes on but waits and answers are held back: the task may have finished long ago.
 */
export async function pollTask<Reply>(
  task: PolledTask<Reply>,
  { intervalMs = 2000, timeoutMs = task.timeoutMs, onPoll, signal }: TaskPollOptions<Reply> = {},
): Promise<Reply> {
  const start = Date.now();
  while (true) {
    const askedAt = Date.now();
    const reply = await task.read();
    onPoll?.(reply);
    if (task.isFinished(reply)) return reply;
    if (askedAt - start >= timeoutMs && !signal?.aborted) throw new Error(task.timeoutMessage);
    await sleep(intervalMs, signal);
  }
}

export function sleep(ms: number, signal?: AbortSignal): Promise<void> {
  return new Promise((resolve, reject) => {
    const cancel = () => {
      clearTimeout(timer);
      reject(new Error('轮询已取消'));
    };
    const timer = setTimeout(() => {
      signal?.removeEventListener('abort', cancel);
      resolve();
    }, ms);
    if (signal?.aborted) cancel();
    else signal?.addEventListener('abort', cancel, { once: true });
  });
}

/** The service writes statuses in either case. */
export const isStatusIn = (statuses: ReadonlySet<string>, status: string | null | undefined): boolean =>
  statuses.has((status ?? '').toUpperCase());
