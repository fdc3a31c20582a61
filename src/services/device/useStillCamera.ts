import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { isAppInFront, watchAppState } from '../../platform/app-state/watchAppState';
import { CameraView, isCameraSupported, useCameraAccess } from '../../platform/camera/camera';
import type { CameraHandle, CameraPhase, Point } from '../../platform/camera/types';
import { files } from '../../platform/files/files';
import { resolveErrorText } from '../errorText';
import { normalizeCapturedFile } from './imageFile';
import { CAMERA_REFUSED, requestCameraPermission } from './requestAndroidPermission';
import type { UploadFile } from './uploadFile';

const FOCUS_MARK_MS = 700;

/** Why there is no picture yet. */
export const CAMERA_NOTICES = {
  locked: '正在请求相机权限...',
  preparing: '正在准备相机...',
  starting: '相机准备中...',
};

interface StillCameraOptions {
  /** Names a photo whose file has no name. */
  prefix: string;
  onCapture: (file: UploadFile) => void;
  /** A photo or a focus that failed, in words for the person. */
  onFailure?: (message: string) => void;
}

/**
 * All of a camera screen but its looks. It asks for the permission once, when the screen opens; until then the
 * status is `locked`. From `preparing` on, the screen draws `<camera.View {...camera.viewProps} style={…} />`.
 */
export function useStillCamera({ prefix, onCapture, onFailure }: StillCameraOptions) {
  const hasAccess = useCameraAccess();
  const isActive = useSyncExternalStore(watchAppState, isAppInFront);
  const [phase, setPhase] = useState<CameraPhase>('preparing');
  const [supportsFocus, setSupportsFocus] = useState(false);
  const [errorText, setErrorText] = useState('');
  const [focusPoint, setFocusPoint] = useState<Point | null>(null);
  const [isCapturing, setCapturing] = useState(false);
  const camera = useRef<CameraHandle>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const focusTaps = useRef(0);
  const isOpen = useRef(true);
  // A second press can come before `isCapturing` is drawn.
  const isBusy = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    if (isCameraSupported)
      requestCameraPermission().catch((error) => setErrorText(resolveErrorText(error, CAMERA_REFUSED)));
    return () => {
      isOpen.current = false;
      clearTimeout(focusTimer.current);
    };
  }, []);

  const handlePhase = useCallback((next: CameraPhase, canFocus: boolean) => {
    setPhase(next);
    setSupportsFocus(canFocus);
    if (next === 'ready') setErrorText('');
    if (next === 'refused') setErrorText(CAMERA_REFUSED);
  }, []);
  const handleError = useCallback(
    (error: unknown) => setErrorText(resolveErrorText(error, '相机启动失败')),
    [],
  );

  const fail = (error: unknown, fallback: string) => {
    if (!isOpen.current) return;
    const message = resolveErrorText(error, fallback);
    setErrorText(message);
    onFailure?.(message);
  };

  const capture = async () => {
    if (!camera.current || isBusy.current) return;
    if (phase !== 'ready') return setErrorText('相机还在准备中，请稍候再试');
    isBusy.current = true;
    setCapturing(true);
    setErrorText('');
    try {
      const photo = await camera.current.capture();
      if (isOpen.current) onCapture(normalizeCapturedFile(photo.uri, photo.size, prefix));
      // Whoever has left the screen meanwhile doesn't want the photo any more.
      else files.release(photo.uri);
    } catch (error) {
      fail(error, '拍照失败，请稍后重试');
    } finally {
      isBusy.current = false;
      setCapturing(false);
    }
  };

  const focus = async (point: Point) => {
    if (phase !== 'ready' || !supportsFocus) return;
    clearTimeout(focusTimer.current);
    setFocusPoint(point);
    const tap = ++focusTaps.current;
    try {
      await camera.current?.focus(point);
    } catch (error) {
      // A later tap cancels this focus, and so does leaving the app. Neither is a failure.
      if (tap !== focusTaps.current) return;
      if (isAppInFront()) fail(error, '点击对焦失败');
    }
    clearTimeout(focusTimer.current);
    focusTimer.current = setTimeout(() => setFocusPoint(null), FOCUS_MARK_MS);
  };

  return {
    status: resolveStatus(hasAccess, phase),
    supportsFocus,
    errorText,
    focusPoint,
    isCapturing,
    capture,
    focus,
    View: CameraView,
    viewProps: { ref: camera, isActive, onPhase: handlePhase, onError: handleError },
  };
}

export type CameraStatus = 'locked' | Exclude<CameraPhase, 'refused'>;

function resolveStatus(hasAccess: boolean, phase: CameraPhase): CameraStatus {
  if (!isCameraSupported) return 'absent';
  return !hasAccess || phase === 'refused' ? 'locked' : phase;
}
