/*
 * Joins the list of try-on tasks with a selection of records to delete. `selection` holds both the
 * mode and its content: null means manage mode is off, an array, even an empty one, that it is on.
 * What is deleted and shown as chosen is `selectedIds`, the part of the selection whose rows are
 * still listed.
 */
import { useState } from 'react';
import { useNotice } from '../../../design/notice/useNotice';
import { resolveErrorText } from '../../../services/errorText';
import { toggleKey } from '../../../services/lists/toggleKey';
import { useTryonTaskList } from '../../../services/try-on/useTryonTaskList';

const NOTICE_MS = 1600;

/** The try-on records, and choosing some of them to delete. */
export function useTryonRecords(paused: boolean) {
  const { deleting, deleteTryonTasks, ...tasks } = useTryonTaskList({ paused });
  /** Null outside manage mode. */
  const [selection, setSelection] = useState<string[] | null>(null);
  const [deleteErrorText, setDeleteErrorText] = useState('');
  const { notice, showNotice } = useNotice(NOTICE_MS);
  // A record whose deletion seemed to fail may be gone all the same.
  const selectedIds = selection?.filter((id) => tasks.rows.some(({ taskId }) => taskId === id)) ?? [];

  // Without an outcome the selection stays as it is. If nothing failed, manage mode ends with a
  // notice; if 2 of 5 failed, those 2 stay selected for another try.
  async function deleteSelected() {
    setDeleteErrorText('');
    const outcome = await deleteTryonTasks(selectedIds);
    if (!outcome) return;
    if (outcome.failed.length === 0) {
      setSelection(null);
      return showNotice('删除成功');
    }
    // Null stays null here: if manage mode was left while the deletion ran, a failure doesn't
    // switch it on again.
    setSelection((selected) => selected && outcome.failed);
    setDeleteErrorText(resolveErrorText(outcome.errors[0], '删除失败，请稍后重试'));
  }

  return {
    tasks: {
      ...tasks,
      // Stands after the spread to replace the list's own `reload`. The error text has to be
      // cleared first, because `historyList` shows it in place of the cards for as long as it is
      // set.
      reload() {
        setDeleteErrorText('');
        setSelection((selected) => selected && []);
        return tasks.reload();
      },
    },
    managing: selection !== null,
    selectedIds,
    deleting,
    deleteErrorText,
    notice,
    deleteSelected,
    stopManaging: () => setSelection(null),
    toggleManaging() {
      // The selection is locked during a deletion, whose outcome is about to replace it.
      if (!deleting) setSelection(selection ? null : []);
    },
    toggle(taskId: string) {
      if (!deleting) setSelection((selected) => selected && toggleKey(selected, taskId));
    },
  };
}
