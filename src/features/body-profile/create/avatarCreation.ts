/*
 * Carries a photo through picking, upload, saving the body profile, creating an avatar task and
 * polling it to its end. Progress is written to a Zustand store that views subscribe to, and
 * messages and exits go out through the events. The asynchronous work shares one abort controller:
 * each operation takes its signal at the start and looks at it after waiting, so late answers
 * cannot touch a flow that was reset. The avatar can only be confirmed once there is a photo
 * address.
 */
import { createStore } from 'zustand/vanilla';
import { takeText } from '../../../design/form/takeText';
import {
  type AvatarCreateRequest,
  type AvatarTask,
  createAvatarProfile,
  pollAvatarTask,
  uploadAvatarPhoto,
} from '../../../services/api/avatar';
import { sleep } from '../../../services/api/pollTask';
import { isAiTryonTaskSuccessful } from '../../../services/api/tryon';
import {
  CAMERA_CANCELLED,
  LIBRARY_CANCELLED,
  pickSingleImageFromCamera,
  pickSingleImageFromLibrary,
} from '../../../services/device/imagePicker';
import type { UploadFile } from '../../../services/device/uploadFile';
import { ensureImageUploadUnder10MB } from '../../../services/device/uploadGuard';
import { resolveErrorText } from '../../../services/errorText';
import type { BodyProfile } from '../metrics/bodyProfile';
import type { BodyValues } from '../metrics/bodyValues';
import { GENERATING } from './avatarTaskTexts';

export const EXPECTATION_MAX_LENGTH = 20;
/** The pressed button shows its spinner before the system's picker covers it. */
const PHOTO_PICK_DELAY_MS = 180;
const UPLOAD_SUCCESS_BADGE_MS = 1000;
const AVATAR_POLL_INTERVAL_MS = 2000;
const AVATAR_POLL_TIMEOUT_MS = 90_000;
const BASE_PROMPT = '在系统提示词基础上，照片底色定为纯白色';

/**
 * "cancelled" is compared with the text of the caught error to recognise a user who backed out;
 * "failed" is the fallback text for other errors.
 */
const PICKERS = {
  camera: { pick: pickSingleImageFromCamera, cancelled: CAMERA_CANCELLED, failed: '拍照失败，请稍后重试' },
  album: {
    pick: pickSingleImageFromLibrary,
    cancelled: LIBRARY_CANCELLED,
    failed: '打开相册失败，请稍后重试',
  },
};
export type PhotoSource = keyof typeof PICKERS;

export interface AvatarCreationState {
  stage: 'upload' | 'review' | 'profile' | 'progress_status';
  /** From the press until the upload of the picked photo has ended. */
  pickingSource?: PhotoSource;
  uploadState: 'idle' | 'uploading' | 'uploaded' | 'failed';
  /**
   * True for one second after an upload, while uploadState stays "uploaded".
   */
  uploadSuccessVisible: boolean;
  /** The picked file, and once it is uploaded the stored photo. */
  faceImageUrl?: string;
  expectationText: string;
  /**
   * Set by nextStage on the profile, and cleared by cancelling or confirming.
   */
  profileConfirmVisible: boolean;
  /** From the confirmation until the task has ended. */
  avatarBusy: boolean;
  avatarTask?: AvatarTask;
  avatarError?: string;
}

export interface AvatarCreationEvents {
  /** Back from the first stage. */
  onBackPress: () => void;
  /** The avatar is made. */
  onExitPress: () => void;
  onRequestFeedback: (text: string, kind: 'success' | 'error') => void;
}

export type AvatarCreation = ReturnType<typeof createAvatarCreation>;

/**
 * setState merges, so the keys to be emptied are listed as undefined; leaving one out would keep
 * its old value. The wish is not listed and survives a new photo. Neither is pickingSource, which
 * the running pick clears itself when it ends.
 */
const NO_PHOTO = {
  stage: 'upload',
  uploadState: 'idle',
  uploadSuccessVisible: false,
  faceImageUrl: undefined,
  avatarBusy: false,
  avatarTask: undefined,
  avatarError: undefined,
} as const;

export const isBusy = ({
  pickingSource,
  avatarBusy,
}: Pick<AvatarCreationState, 'pickingSource' | 'avatarBusy'>) => pickingSource !== undefined || avatarBusy;

function buildCreateRequest(
  faceImageUrl: string,
  { gender, height, weight }: BodyValues,
  expectation: string,
): AvatarCreateRequest {
  // The cut comes before the trim, so leading spaces use up the limit: 18 spaces and "abcde" leave
  // "ab".
  const wish = takeText(expectation, EXPECTATION_MAX_LENGTH).trim();
  return {
    faceImageUrl,
    gender: gender === 'male' ? '男' : '女',
    heightCm: height,
    weightKg: weight,
    userPrompt: wish ? `${BASE_PROMPT}。用户期望：${wish}` : BASE_PROMPT,
  };
}

/** The way from a photo to an avatar, without its looks. */
export function createAvatarCreation(body: BodyProfile, events: AvatarCreationEvents) {
  const store = createStore<AvatarCreationState>(() => ({
    ...NO_PHOTO,
    expectationText: '',
    profileConfirmVisible: false,
  }));
  const { getState, setState } = store;
  /** One for all that is done with a photo: going back to the first stage ends it, as does leaving. */
  let run = new AbortController();
  let uploadSuccessTimer: ReturnType<typeof setTimeout> | undefined;

  // An aborted controller cannot be used again, so a new one is put in place for the next photo.
  // Running work keeps the old signal and sees that it has ended.
  function stop() {
    run.abort();
    run = new AbortController();
    clearTimeout(uploadSuccessTimer);
  }

  async function pickUploadPhoto(source: PhotoSource) {
    if (isBusy(getState())) return;
    // Taken before the first await; read later, "run" could already be the next controller, and
    // the old work would seem alive.
    const { signal } = run;
    const { pick, cancelled, failed } = PICKERS[source];
    setState({ pickingSource: source });
    try {
      await sleep(PHOTO_PICK_DELAY_MS, signal);
      const file = await pick();
      if (!signal.aborted) await uploadPickedPhoto(file, source, signal);
    } catch (error) {
      const text = resolveErrorText(error, failed);
      if (!signal.aborted && text !== cancelled) events.onRequestFeedback(text, 'error');
    }
    // Runs after an abort too, since the buttons would otherwise stay busy for good.
    setState({ pickingSource: undefined });
  }

  async function uploadPickedPhoto(file: UploadFile, source: PhotoSource, signal: AbortSignal) {
    // The timer of an earlier upload would otherwise hide the new badge too soon.
    clearTimeout(uploadSuccessTimer);
    // The local file is shown at once and gives way to the stored address after the upload.
    setState({
      stage: 'review',
      faceImageUrl: file.uri,
      uploadState: 'uploading',
      uploadSuccessVisible: false,
    });
    try {
      const { uri, name, type } = await ensureImageUploadUnder10MB(file, source);
      // Checked after each await, because going back may have emptied the state in the meantime.
      if (signal.aborted) return;
      const faceImageUrl = await uploadAvatarPhoto({ uri, name, type });
      if (signal.aborted) return;
      setState({ faceImageUrl, uploadState: 'uploaded', uploadSuccessVisible: true });
      uploadSuccessTimer = setTimeout(
        () => setState({ uploadSuccessVisible: false }),
        UPLOAD_SUCCESS_BADGE_MS,
      );
    } catch (error) {
      if (signal.aborted) return;
      setState({ uploadState: 'failed' });
      events.onRequestFeedback(resolveErrorText(error, '图片上传失败，请稍后重试'), 'error');
    }
  }

  // From review the profile opens without waiting for its data. From any other stage the edits are
  // fitted first and then put up for confirmation.
  function nextStage() {
    if (getState().stage === 'review') {
      void body.load();
      setState({ stage: 'profile' });
    } else {
      body.fitEdits();
      setState({ profileConfirmVisible: true });
    }
  }

  // Going back from the progress or the profile moves one stage and lets a running task go on.
  // Only the step from review to upload ends it.
  function backStage() {
    const { stage } = getState();
    if (stage === 'upload') events.onBackPress();
    else if (stage === 'review') resetToUpload();
    else setState({ stage: stage === 'profile' ? 'review' : 'profile' });
  }

  function resetToUpload() {
    // Aborted before the state is emptied, so that pending answers find their signal ended.
    stop();
    setState(NO_PHOTO);
  }

  async function confirmAvatarCreation() {
    const { faceImageUrl, expectationText, avatarBusy } = getState();
    if (avatarBusy) return;
    if (!faceImageUrl) return events.onRequestFeedback('请先上传正面照片', 'error');
    const { signal } = run;
    // No await lies between the check of avatarBusy and this line, so a double press cannot start
    // two tasks.
    setState({
      profileConfirmVisible: false,
      avatarBusy: true,
      avatarTask: undefined,
      avatarError: undefined,
    });
    try {
      const values = await body.save(signal);
      if (!values) return;
      const { taskId, status, errorMessage } = await createAvatarProfile(
        buildCreateRequest(faceImageUrl, values, expectationText),
      );
      if (signal.aborted) return;
      // Thrown into the catch below, so it is told like a refused request.
      if (!taskId) throw new Error('数字形象任务创建成功，但未返回任务ID');
      // Gives the progress stage a task at 0% to show before the first poll answers.
      setState({
        avatarTask: {
          taskId,
          status: status ?? 'PENDING',
          errorMessage,
          progress: 0,
          statusText: GENERATING,
        },
      });
      // Handles its own failures without rethrowing, so the catch below does not tell them twice
      // or leave the progress stage.
      await pollAvatarGeneration(taskId, signal);
    } catch (error) {
      if (signal.aborted) return;
      setState({ stage: 'profile' });
      fail(resolveErrorText(error, '数字形象任务创建失败，请稍后重试'));
    }
  }

  // With a wait of 2 seconds and a limit of 90 there is room for about 45 polls. A task that ends
  // badly and a query that fails both end in fail(), with different fallback texts.
  async function pollAvatarGeneration(taskId: string, signal: AbortSignal) {
    try {
      const { status, errorMessage, statusText } = await pollAvatarTask(taskId, {
        intervalMs: AVATAR_POLL_INTERVAL_MS,
        timeoutMs: AVATAR_POLL_TIMEOUT_MS,
        signal,
        onPoll(avatarTask) {
          if (!signal.aborted) setState({ avatarTask });
        },
      });
      if (signal.aborted) return;
      if (!isAiTryonTaskSuccessful(status))
        return fail(errorMessage || statusText || '数字形象生成失败，请稍后重试');
      // The flow is idle again before the owner hears of the success and is asked to leave.
      setState({ avatarBusy: false });
      events.onRequestFeedback('更换成功', 'success');
      events.onExitPress();
    } catch (error) {
      if (!signal.aborted) fail(resolveErrorText(error, '数字形象进度查询失败，请稍后重试'));
    }
  }

  function fail(avatarError: string) {
    setState({ avatarBusy: false, avatarError });
    events.onRequestFeedback(avatarError, 'error');
  }

  return {
    store,
    stop,
    pickUploadPhoto,
    nextStage,
    backStage,
    confirmAvatarCreation,
    cancelProfileInfo: () => setState({ profileConfirmVisible: false }),
    showProgressStatus: () => setState({ stage: 'progress_status' }),
    // Stored as typed; the limit is applied when the request is built.
    setExpectation: (expectationText: string) => setState({ expectationText }),
  };
}
