/*
 * Starts a try-on from a look, a garment or a picked photo, and follows it until a result or a
 * failure. The three entry points turn their choice into a preview and garment addresses and pass
 * these to startTryOn. That opens the page at once, finds a picture of the person and lets
 * followTask submit and poll. Progress goes into the tryonTask cell, and a newer try-on replaces
 * the one before it through the shared run name.
 */
import type { ImageSource } from '../../assets/imageSource';
import { getLatestAvatarProfile, resolveLatestAvatarImage } from '../../services/api/avatar';
import { type AiTryonSubmitRequest, resolveAiTryonResultImage } from '../../services/api/tryon';
import type { UploadFile } from '../../services/device/uploadFile';
import { resolveErrorText } from '../../services/errorText';
import { resolveGarmentImageSource, resolveTryOnImageUrl } from '../../services/garments/garmentFields';
import { parseIdList } from '../../services/outfits/outfitFields';
import { NO_RESULT_PICTURE, resolveTaskFailure, runTryonTask } from '../../services/try-on/runTryonTask';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { garments } from '../garments/garments';
import { aiOutfitLooks } from '../outfits/aiOutfitLooks';
import { isOnTryOnPages } from './tryOnPage';

/** Names the runs of the try-on page: each stops the one before. */
export const TRYON_RUN = 'try-on';

const NO_AVATAR = '未获取到个人数字形象，先展示默认模特预览';
const FAILED = '试穿任务发起失败，请稍后重试';

interface TryOnStart {
  previewImage?: ImageSource | null;
  previewImageUri?: string | null;
  garmentImageUrls: readonly string[];
  /** Said once the service has taken the task. */
  feedbackMessage: string;
}

/** Shows the try-on page with what was chosen, and has the avatar dressed in it. */
export async function startTryOn(app: App, start: TryOnStart) {
  const { cells, showToast } = app;
  const { previewImage = null, previewImageUri = null, garmentImageUrls, feedbackMessage } = start;
  // Begun before the cells are written, so an older try-on is already stopped when its page
  // content is replaced.
  const alive = app.begin(TRYON_RUN);
  cells.set({
    tryOnPreviewImage: previewImage,
    tryOnPreviewImageUri: previewImageUri,
    tryOnGarmentImageUrls: garmentImageUrls,
    tryonTask: null,
  });
  app.navigate('tryOn');

  let avatarFailure: string | undefined;
  // A failure is kept as text instead of thrown, because avatarFaceImageUrl may still hold a
  // usable picture.
  const latestAvatarProfile = await getLatestAvatarProfile().catch((error: unknown) => {
    avatarFailure = resolveErrorText(error, NO_AVATAR);
    return null;
  });
  if (!alive()) return;
  cells.set({ latestAvatarProfile });
  // A picture from a photo confirmed earlier comes first; the profile just loaded is the fallback.
  const faceImageUrl = cells.get().avatarFaceImageUrl || resolveLatestAvatarImage(latestAvatarProfile);
  // Checked only now, so the page has opened and shows the preview even when there is nothing to
  // try on.
  if (garmentImageUrls.length === 0) return showToast('当前衣物缺少可试穿图片');
  if (!faceImageUrl) return showToast(avatarFailure ?? NO_AVATAR);
  // The profile failed to load but a picture was at hand, so the person is told and the try-on
  // still goes ahead.
  if (avatarFailure) showToast(avatarFailure);
  // Copied because the request body takes a mutable list, while the array in the cells must stay
  // untouched and keep its identity for goOnWithNewAvatar.
  await followTask(app, alive, { faceImageUrl, garmentImageUrls: [...garmentImageUrls] }, feedbackMessage);
}

async function followTask(
  { cells, showToast }: App,
  alive: Alive,
  body: AiTryonSubmitRequest,
  started: string,
) {
  // Stands in until the service returns a real task, so that the page has a status to show at
  // once.
  const submitting = { taskId: 'pending', status: 'PENDING', statusText: '试穿任务提交中...' };
  cells.set({ tryonTask: submitting });
  try {
    const task = await runTryonTask(body, {
      timeoutMs: 60_000,
      signal: alive.signal,
      onSubmitted(tryonTask) {
        cells.set({ tryonTask });
        showToast(started);
      },
      onPoll: (tryonTask) => cells.set({ tryonTask }),
    });
    // A stopped run ends without a message, since the page now belongs to another try-on or was
    // left.
    if (!alive()) return;
    const failure = resolveTaskFailure(task, FAILED);
    if (failure) showToast(failure, 'error');
    else if (!resolveAiTryonResultImage(task)) showToast(NO_RESULT_PICTURE);
  } catch (error) {
    if (!alive()) return;
    const statusText = resolveErrorText(error, FAILED);
    // Keeps the fields of the last known task, such as its id, and replaces only status and text.
    // The submitting task serves if the cell is empty.
    cells.set(({ tryonTask }) => ({
      tryonTask: { ...(tryonTask ?? submitting), status: 'FAILED', statusText },
    }));
    showToast(statusText, 'error');
  }
}

/** The pictures of those garments of the current list that have one, each once. */
function resolveGarmentImageUrls({ cells }: App, ids: readonly number[]): string[] {
  // Follows the order of the ids. An id without a garment gives an empty array, which flatMap
  // drops: of ids 3 and 9 with only 3 in the list, one garment remains.
  const chosen = ids.flatMap((id) => garments(cells.get()).find((garment) => garment.id === id) ?? []);
  return [...new Set(chosen.flatMap((garment) => resolveTryOnImageUrl(garment) ?? []))];
}

export async function tryOnAiLook(app: App, key: string) {
  const look = aiOutfitLooks(app.cells.get()).find((candidate) => candidate.key === key);
  if (!look) return app.showToast('当前穿搭暂不可预览');
  const { coverImage, garmentIds = [] } = look;
  // The ids of a look come either as text or as a list; both become a list of numbers here.
  const ids = typeof garmentIds === 'string' ? parseIdList(garmentIds) : garmentIds;
  await startTryOn(app, {
    previewImage: coverImage,
    garmentImageUrls: resolveGarmentImageUrls(app, ids),
    feedbackMessage: '已切换穿搭并发起试穿',
  });
}

export async function tryOnWardrobeGarment(app: App, key: string) {
  // The key is text while garment ids are numbers, so "12" finds garment 12; a key that is no
  // number matches nothing.
  const garment = garments(app.cells.get()).find(({ id }) => id === Number(key));
  if (!garment) return app.showToast('当前单品暂不可预览');
  // Without an address the list below is empty: the page still opens with the garment's picture,
  // and startTryOn then says that it cannot be tried on.
  const url = resolveTryOnImageUrl(garment);
  await startTryOn(app, {
    previewImage: resolveGarmentImageSource(garment),
    previewImageUri: url,
    garmentImageUrls: url ? [url] : [],
    feedbackMessage: '已切换单品并发起试穿',
  });
}

export async function tryOnPickedPhoto(app: App, { uri }: UploadFile) {
  // The picker may have stayed open for longer than the page.
  if (!isOnTryOnPages(app.cells.get())) return;
  await startTryOn(app, { previewImageUri: uri, garmentImageUrls: [uri], feedbackMessage: '已更新试穿素材' });
}
