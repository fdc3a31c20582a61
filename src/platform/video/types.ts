import type { ComponentType } from 'react';

export interface VideoProps {
  uri: string;
  /** False starts the video by itself. */
  paused: boolean;
  muted: boolean;
  repeat: boolean;
  controls: boolean;
  resizeMode: 'contain' | 'cover' | 'stretch';
}

/** Fills its parent with one video, which starts over whenever a prop changes. */
export type Video = ComponentType<VideoProps>;
