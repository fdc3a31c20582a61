import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type * as types from './types';

const FILE_QUALITY = 0.98;

/** Pages from an unsafe address have no camera. */
export const isCameraSupported = Boolean(globalThis.navigator?.mediaDevices);

/** The browser asks when the preview starts. */
export const useCameraAccess: types.UseCameraAccess = () => true;

async function capture(video: HTMLVideoElement | null): Promise<types.CameraPhoto> {
  if (!video) throw new Error('The preview is gone');
  const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight);
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const file = await canvas.convertToBlob({ type: 'image/jpeg', quality: FILE_QUALITY });
  return { uri: URL.createObjectURL(file), size: file.size };
}

export const CameraView: types.CameraView = ({ ref, style, isActive, onPhase, onError }) => {
  const preview = useRef<HTMLVideoElement>(null);

  useImperativeHandle(ref, () => ({
    focus: async () => {},
    capture: () => capture(preview.current),
  }));

  useEffect(() => {
    if (!isActive) return;
    let stream: MediaStream | undefined;
    let isGone = false;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };

    const start = async () => {
      onPhase('preparing', false);
      try {
        stream = await navigator.mediaDevices.getUserMedia({
          video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1440 } },
        });
        if (isGone || !preview.current) return stop();
        onPhase('starting', false);
        preview.current.srcObject = stream;
        await preview.current.play();
        onPhase('ready', false);
      } catch (error) {
        if (isGone) return;
        const name = error instanceof DOMException ? error.name : '';
        if (name === 'NotFoundError') onPhase('absent', false);
        else if (name === 'NotAllowedError') onPhase('refused', false);
        else onError(error);
      }
    };
    void start();
    return () => {
      isGone = true;
      stop();
    };
  }, [isActive, onPhase, onError]);

  return (
    <View style={style}>
      <video ref={preview} muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
};
