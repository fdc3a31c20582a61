import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Camera,
  type CameraRef,
  useCameraDevice,
  useCameraPermission,
  usePhotoOutput,
} from 'react-native-vision-camera';
import { saveImage } from '../images/saveImage';
import type * as types from './types';

const FILE_QUALITY = 98;

export const useCameraAccess: types.UseCameraAccess = () => useCameraPermission().hasPermission;

export const CameraView: types.CameraView = ({ ref, style, isActive, onPhase, onError }) => {
  const device = useCameraDevice('back');
  const output = usePhotoOutput({
    containerFormat: 'jpeg',
    quality: 0.96,
    qualityPrioritization: 'balanced',
  });
  const [isRunning, setRunning] = useState(false);
  const preview = useRef<CameraRef>(null);

  const supportsFocus = device?.supportsFocusMetering ?? false;
  const runningPhase = isRunning ? 'ready' : 'starting';
  const phase = device ? runningPhase : 'preparing';
  useEffect(() => onPhase(phase, supportsFocus), [onPhase, phase, supportsFocus]);

  useImperativeHandle(
    ref,
    () => ({
      focus: async (point) => {
        await preview.current?.focusTo(point, { responsiveness: 'snappy', autoResetAfter: 5 });
      },
      capture: async () => {
        const photo = await output.capturePhoto({ enableShutterSound: false }, {});
        // The photo's own file would lie as the sensor does.
        const image = await photo.toImageAsync().finally(() => photo.dispose());
        return saveImage(image, 'jpg', FILE_QUALITY).finally(() => image.dispose());
      },
    }),
    [output],
  );

  if (!device) return null;
  return (
    <Camera
      ref={preview}
      style={style}
      device={device}
      outputs={[output]}
      isActive={isActive}
      resizeMode="cover"
      enableNativeTapToFocusGesture={supportsFocus}
      onPreviewStarted={() => setRunning(true)}
      onStarted={() => setRunning(true)}
      onPreviewStopped={() => setRunning(false)}
      onError={(error) => {
        setRunning(false);
        onError(error);
      }}
    />
  );
};
