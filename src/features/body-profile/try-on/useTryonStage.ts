/*
 * Holds the state of the stage and takes a choice through to a result. A garment is toggled in the
 * selection, while an outfit goes into confirmItems first; submitSelectedTryonTask then builds the
 * request, runs generateTryon and copies each task it reports into the state. The pill text is
 * worked out on each render: a running try-on goes before a message, and a message before the
 * state of the avatar.
 */
import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import { getLatestAvatarProfile, resolveLatestAvatarImage } from '../../../services/api/avatar';
import type { AiTryonTask } from '../../../services/api/tryon';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { generateTryon } from './generateTryon';
import { describeAvatar, formatProgress } from './stageStatus';
import {
  buildSubmitRequest,
  findGarmentProblem,
  findOutfitProblem,
  type TryonSelectionItem,
} from './tryonMaterials';

/** All of the stage but its looks: what is chosen, the avatar, and the try-on that runs or has ended. */
export function useTryonStage(initialTask: AiTryonTask | null, initialItem: TryonSelectionItem | undefined) {
  const [panelCollapsed, setPanelCollapsed] = useState(!initialItem);
  const [selectedGarments, setSelectedGarments] = useState(initialItem ? [initialItem] : []);
  /** What the question before a try-on is about, while it is asked. */
  const [confirmItems, setConfirmItems] = useState<TryonSelectionItem[]>();
  const [currentTask, setCurrentTask] = useState(initialTask);
  /** While a try-on runs. Its task is null until the service has taken it. */
  const [generating, setGenerating] = useState<{ task: AiTryonTask | null }>();
  const [stageMessage, setStageMessage] = useState<string>();
  const avatar = useLatestLoad('avatar', getLatestAvatarProfile);
  // After a failed load this is null, which makes buildSubmitRequest refuse for want of a face
  // picture.
  const avatarImageUrl = avatar.status === 'failed' ? null : resolveLatestAvatarImage(avatar.value);

  // A ref and not state, because the guard in submitSelectedTryonTask must see a new run at once,
  // before the next render.
  const run = useRef<AbortController>(undefined);
  useEffect(() => () => run.current?.abort(), []);

  const handleGarmentSelect = useStableCallback((item: TryonSelectionItem) => {
    // If the filter took something out, the garment was already chosen and the tap removes it.
    // This comes before the check, so a full selection of five can still be reduced.
    const others = selectedGarments.filter(({ id }) => id !== item.id);
    if (others.length < selectedGarments.length) return setSelectedGarments(others);
    const problem = findGarmentProblem(item, others);
    setStageMessage(problem);
    if (!problem) setSelectedGarments([...others, item]);
  });

  const handleOutfitSelect = useStableCallback((item: TryonSelectionItem) => {
    const problem = findOutfitProblem(item);
    setStageMessage(problem);
    if (!problem) setConfirmItems([item]);
  });

  async function submitSelectedTryonTask(items: readonly TryonSelectionItem[]) {
    // A second tap can come before the overlay is drawn.
    if (run.current) return;
    setConfirmItems(undefined);
    const request = buildSubmitRequest(items, avatarImageUrl);
    if ('problem' in request) return setStageMessage(request.problem);

    // Set only once the request is valid, so a refused one doesn't block the next try.
    run.current = new AbortController();
    setPanelCollapsed(true);
    setGenerating({ task: null });
    const problem = await generateTryon(request.body, run.current.signal, (task) => {
      setGenerating({ task });
      setCurrentTask(task);
    });
    // Reached after a failure too, since generateTryon returns its errors as text.
    run.current = undefined;
    setGenerating(undefined);
    setStageMessage(problem);
    // After a failure the selection stays, ready to be sent again.
    if (!problem) setSelectedGarments([]);
  }

  return {
    panelCollapsed,
    selectedGarments,
    confirmItems,
    currentTask,
    generating,
    avatarImageUrl,
    statusPillText: generating
      ? formatProgress(generating.task) || generating.task?.statusText || '试穿生成中...'
      : stageMessage || describeAvatar(avatar.status, avatar.value),
    openPanel: () => setPanelCollapsed(false),
    closePanel: () => setPanelCollapsed(true),
    closeConfirm: () => setConfirmItems(undefined),
    reloadAvatar: avatar.reload,
    handleGarmentSelect,
    handleOutfitSelect,
    submitSelectedTryonTask,
  };
}
