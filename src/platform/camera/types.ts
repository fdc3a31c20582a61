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
  /** At a point of the view. Only a camera that supports it does so. Fails when the next one begins first. */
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
  /** False gives the camera back to the system, until it is true again. */
  isActive: boolean;
  onPhase: (phase: CameraPhase, supportsFocus: boolean) => void;
  /** The system's own error, which is not worded for people. */
  onError: (error: unknown) => void;
}

/** The back camera's live preview, which fills its box. It runs for as long as it is mounted and active. */
export type CameraView = ComponentType<CameraViewProps>;

/** Whether the person lets the app use the camera; also follows a change in the system's settings. */
export type UseCameraAccess = () => boolean;
