import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Point {
  x: number;
  y: number;
}

export interface CameraPhoto {
  /** An upright JPEG file. */
  uri: string;
  /** In bytes. */
  size: number;
}

export interface CameraHandle {
  /** At a point of the view. Only a camera that supports it does so. */
  focus(point: Point): Promise<void>;
  /** Without the shutter's sound. */
  capture(): Promise<CameraPhoto>;
}

/**
 * - `absent`: this device has no camera that the app could show.
 * - `refused`: the person doesn't let the page use it. A phone is asked before the preview is shown.
 * - `preparing`: the system is still looking for it.
 * - `starting`: the preview has no picture yet.
 */
export type CameraPhase = 'absent' | 'refused' | 'preparing' | 'starting' | 'ready';

export interface CameraViewProps {
  ref: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  onPhase: (phase: CameraPhase, supportsFocus: boolean) => void;
  /** `message` is empty when the camera gives none. */
  onError: (message: string) => void;
}

/** The back camera's live preview, which fills its box. It runs for as long as it is mounted. */
export type CameraView = ComponentType<CameraViewProps>;

/** Whether the person lets the app use the camera; also follows a change in the system's settings. */
export type UseCameraAccess = () => boolean;
