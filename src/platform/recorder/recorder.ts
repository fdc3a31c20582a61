import type { EventSubscription } from 'react-native';
import NativeNabroscaRecorder from '../native/NativeNabroscaRecorder';
import { decodeBase64ToBytes } from './base64';
import type { Recorder } from './types';

function createRecorder(native: NonNullable<typeof NativeNabroscaRecorder>): Recorder {
  let subscription: EventSubscription | undefined;
  return {
    async start(onSamples) {
      subscription = native.onChunk((chunk) => onSamples(decodeBase64ToBytes(chunk)));
      try {
        await native.start();
      } catch (error) {
        subscription.remove();
        throw error;
      }
    },
    async stop() {
      const ended = subscription;
      try {
        await native.stop();
      } finally {
        ended?.remove();
      }
    },
  };
}

/** Null in a build without the app's own module. */
export const recorder: Recorder | null = NativeNabroscaRecorder && createRecorder(NativeNabroscaRecorder);
