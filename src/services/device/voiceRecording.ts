import { log } from '../../platform/log/log';
import { recorder } from '../../platform/recorder/recorder';
import { singleFlight } from '../singleFlight';
import { requestAndroidPermission } from './requestAndroidPermission';
import type { UploadFile } from './uploadFile';
import { createWavDataUri } from './wav';

const FILE_NAME = 'nabrosca-recording.wav';

/** The running recording's pieces, in order. */
let recording: Uint8Array[] | null = null;

function resolveRecorder() {
  if (!recorder) throw new Error('录音模块未正确加载，请重新构建安装应用');
  return recorder;
}

const beginRecording = singleFlight(async () => {
  await requestAndroidPermission(
    'microphone',
    '为了便于您通过语音输入与 AI 沟通，需要获取您的麦克风访问权限',
    '未获得麦克风权限，请在系统设置中开启后重试',
  );
  const chunks: Uint8Array[] = [];
  await resolveRecorder().start((bytes) => chunks.push(bytes));
  recording = chunks;
});

/** Does nothing while a recording runs. Fails with a message for the person. */
export async function startVoiceRecording(): Promise<void> {
  if (!recording) await beginRecording();
}

/** Ends the recording as a WAV file. */
export async function stopVoiceRecording(): Promise<UploadFile> {
  const chunks = recording;
  if (!chunks) throw new Error('录音尚未开始');
  recording = null;
  try {
    await resolveRecorder().stop();
  } catch (error) {
    // What was heard until now still makes a file.
    log.warn('ai-voice', 'native stop trigger failed', { error });
  }
  log.info('ai-voice', 'audio chunks collected', { chunkCount: chunks.length });
  return { uri: createWavDataUri(chunks), name: FILE_NAME, type: 'audio/wav' };
}
