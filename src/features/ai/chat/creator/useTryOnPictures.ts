import { useEffect, useMemo } from 'react';
import { resolveTaskPreviewUrl } from '../../../../services/try-on/taskPictures';
import { useTryonTaskList } from '../../../../services/try-on/useTryonTaskList';

/** A try-on's result. */
export interface ReferencePicture {
  /** The id of the try-on task. */
  id: string;
  imageUrl: string;
}

/** This many pictures overfill any window, so that the grid can scroll. */
const ENOUGH_TO_SCROLL = 15;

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

  // No scrolling asks for more while the grid is short, or after a page that has not made it longer.
  const { loadMore } = list;
  useEffect(() => {
    if (pictures.length < ENOUGH_TO_SCROLL || !resolveTaskPreviewUrl(rows.at(-1))) void loadMore();
  }, [rows, pictures, loadMore]);

  return { ...list, pictures };
}
