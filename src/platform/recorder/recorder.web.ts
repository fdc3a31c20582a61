import type { Recorder } from './types';

const SAMPLE_RATE = 16_000;

const REFUSED = '未获得麦克风权限，请在系统设置中开启后重试';
const UNAVAILABLE = '麦克风暂时无法使用，请稍后重试';

function openMicrophone(): Promise<MediaStream> {
  return navigator.mediaDevices.getUserMedia({ audio: { channelCount: 1 } }).catch((cause) => {
    const isRefused = cause instanceof DOMException && cause.name === 'NotAllowedError';
    throw new Error(isRefused ? REFUSED : UNAVAILABLE, { cause });
  });
}

function createRecorder(): Recorder {
  let finish = async () => {};
  return {
    async start(onSamples) {
      const microphone = await openMicrophone();
      const sound = new AudioContext({ sampleRate: SAMPLE_RATE });
      const close = () => {
        for (const track of microphone.getTracks()) track.stop();
        return sound.close();
      };
      try {
        await sound.audioWorklet.addModule(new URL('./samplesWorklet.js', import.meta.url));
        const samples = new AudioWorkletNode(sound, 'samples', { numberOfOutputs: 0 });
        sound.createMediaStreamSource(microphone).connect(samples);
        const ended = new Promise<void>((resolve) => {
          samples.port.onmessage = ({ data }: MessageEvent<Uint8Array | null>) =>
            data ? onSamples(data) : resolve();
        });
        finish = async () => {
          samples.port.postMessage('end');
          await ended;
          await close();
        };
      } catch (cause) {
        await close();
        throw new Error(UNAVAILABLE, { cause });
      }
    },
    stop: () => finish(),
  };
}

/** Pages from an unsafe address have no microphone. */
export const recorder: Recorder | null = globalThis.navigator?.mediaDevices ? createRecorder() : null;
