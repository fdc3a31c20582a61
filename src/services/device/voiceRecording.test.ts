/*
 * Records through a mocked recorder and reads the resulting WAV file back byte by byte. The
 * running recording is module state that outlives a test, so each test has to end with none
 * running.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startVoiceRecording, stopVoiceRecording } from './voiceRecording';

const { start, stop, isGranted, request } = vi.hoisted(() => ({
  start: vi.fn(),
  stop: vi.fn(),
  isGranted: vi.fn(),
  request: vi.fn(),
}));
vi.mock('../../platform/recorder/recorder', () => ({ recorder: { start, stop } }));
vi.mock('../../platform/permissions/permissions', () => ({ permissions: { isGranted, request } }));

beforeEach(() => {
  vi.resetAllMocks();
  isGranted.mockResolvedValue(true);
});

test('a recording becomes one WAV file', async () => {
  // Delivers a last piece while the recorder is stopping; it must still land in the file. `hear`
  // is read only when stop runs, after it has been assigned.
  stop.mockImplementation(async () => hear(new Uint8Array(1600).fill(2)));
  let hear = (_: Uint8Array) => {};
  start.mockImplementation(async (onSamples) => {
    hear = onSamples;
  });

  // Two starts at once share one run, and the later one finds a recording running, so the recorder
  // starts once.
  await Promise.all([startVoiceRecording(), startVoiceRecording()]);
  hear(new Uint8Array(70_000).fill(1));
  await startVoiceRecording();
  expect(start).toHaveBeenCalledTimes(1);

  const file = await stopVoiceRecording();
  expect(file).toMatchObject({ name: 'nabrosca-recording.wav', type: 'audio/wav' });
  const [prefix, content = ''] = file.uri.split(',');
  expect(prefix).toBe('data:audio/wav;base64');
  const wav = Buffer.from(content, 'base64');
  // 70,000 bytes and the late 1,600 make 71,600 after the 44 of the header.
  expect(wav.length).toBe(44 + 71_600);
  expect(wav.toString('latin1', 0, 4) + wav.toString('latin1', 8, 16)).toBe('RIFFWAVEfmt ');
  // The RIFF size leaves out the file's first 8 bytes: 44 - 8 + 71,600 = 71,636. The byte rate is
  // 16,000 samples of 2 bytes.
  expect([wav.readUInt32LE(4), wav.readUInt32LE(24), wav.readUInt32LE(28)]).toEqual([71_636, 16_000, 32_000]);
  expect([20, 22, 32, 34].map((at) => wav.readUInt16LE(at))).toEqual([1, 1, 2, 16]);
  expect(wav.toString('latin1', 36, 40)).toBe('data');
  expect(wav.readUInt32LE(40)).toBe(71_600);
  // The first piece ends at 44 + 70,000 - 1 = 70,043, and the second follows without a gap.
  expect([wav[44], wav[70_043], wav[70_044]]).toEqual([1, 1, 2]);
});

test('refusals and recordings without sound', async () => {
  await expect(stopVoiceRecording()).rejects.toThrow('录音尚未开始');

  isGranted.mockResolvedValueOnce(false);
  request.mockResolvedValue(false);
  await expect(startVoiceRecording()).rejects.toThrow('未获得麦克风权限，请在系统设置中开启后重试');
  expect(start).not.toHaveBeenCalled();

  start.mockRejectedValueOnce(new Error('麦克风暂时无法使用，请稍后重试'));
  await expect(startVoiceRecording()).rejects.toThrow('麦克风暂时无法使用');
  // A failed start leaves no recording behind, so stopping fails as if none had been tried.
  await expect(stopVoiceRecording()).rejects.toThrow('录音尚未开始');

  // This start succeeds but delivers no samples, so it is the building of the file that fails.
  await startVoiceRecording();
  await expect(stopVoiceRecording()).rejects.toThrow('未录制到有效音频');
});
