import { useRef, useState } from 'react';
import { type AiTryonTask, deleteAiTryonTask, listAiTryonTasks } from '../api/tryon';
import { unlessGone } from '../http/errors';
import { currentSession } from '../http/tokenStore';
import { writeEach } from '../lists/writeEach';
import { usePagedList } from '../loads/usePagedList';

/** The person's try-ons, ten at a time. */
export function useTryonTaskList({ paused }: { paused?: boolean } = {}) {
  const [deleting, setDeleting] = useState(false);
  // A second press can come before `deleting` is drawn.
  const busy = useRef(false);
  const { remove, ...list } = usePagedList('try-ons', {
    pageSize: 10,
    read: listAiTryonTasks,
    idOf: (task: AiTryonTask) => task.taskId,
    follows: 'tryons',
    paused,
  });

  /**
   * Tries each, and takes the deleted ones out of the list: keep only the `failed` selected. Never fails, and
   * ends with nothing while another deletion runs, or when the session ended meanwhile.
   */
  async function deleteTryonTasks(taskIds: readonly string[]) {
    if (busy.current) return undefined;
    busy.current = true;
    setDeleting(true);
    const session = currentSession();
    const outcome = await writeEach(taskIds, (id) => unlessGone(deleteAiTryonTask(id)));
    if (currentSession() !== session) return undefined;
    void remove(outcome.done);
    busy.current = false;
    setDeleting(false);
    return outcome;
  }

  return { ...list, deleting, deleteTryonTasks };
}
