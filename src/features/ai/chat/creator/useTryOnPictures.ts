import { useEffect, useMemo } from 'react';
import { resolveTaskPreviewUrl } from '../../../../services/try-on/taskPictures';
import { useTryonTaskList } from '../../../../services/try-on/useTryonTaskList';

/** A try-on's result. */
export interface ReferencePicture {
  /** The task's. */
  id: string;
  imageUrl: string;
}

/** The try-ons that have a result. */
export function useTryOnPictures() {
  const { rows, ...list } = useTryonTaskList();
  const pictures = useMemo(
    () =>
      rows.flatMap((task): ReferencePicture[] => {
        const imageUrl = resolveTaskPreviewUrl(task);
        return imageUrl ? [{ id: task.taskId, imageUrl }] : [];
      }),
    [rows],
  );

  // A page without a picture leaves the grid as long as it was, so its end would not be reached again.
  const { loadMore } = list;
  useEffect(() => {
    if (!resolveTaskPreviewUrl(rows.at(-1))) void loadMore();
  }, [rows, loadMore]);

  return { ...list, pictures };
}
