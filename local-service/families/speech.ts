/*
 * Answers uploaded recordings with a fixed question and turns text into a tune of short notes. The
 * notes are computed once as the module loads, and hum strings copies of them together behind a
 * WAV header. Nothing is kept between requests.
 */
import { Readable } from 'node:stream';
import { need, text, upload } from '../core/fields';
import { refuse } from '../core/refusal';
import type { Family } from '../core/service';

const HEADER_BYTES = 44;
const SAMPLES_PER_SECOND = 16_000;
const SAMPLES_PER_CHARACTER = 2_400;

/** Speech to text and back. */
export const speech: Family = {
  name: 'speech',
  prefix: '/aigc/audio',
  routes(api) {
    // Whatever was said, it understands the same question. In silence it hears none.
    api.post('/stt', async ({ body }) => {
      const { audioFile } = need(body, { audioFile: upload });
      if (!/^RIFF.{4}WAVE/s.test(audioFile.toString('latin1', 0, 12))) refuse(415, '仅支持 WAV 格式的录音');
      // Silence is stored as zeros, so a single other byte after the header counts as speech.
      const heard = audioFile.subarray(HEADER_BYTES).some(Boolean);
      return { text: heard ? '今天适合穿什么？' : '' };
    });

    api.post('/tts-stream', async ({ body }, reply) => {
      const words = text(body)?.trim() || refuse(400, '请输入要朗读的文字');
      reply.type('audio/wav');
      return Readable.from(hum(words));
    });
  },
};

/** Twelve soft notes, worked out once. */
const notes = Array.from({ length: 12 }, (_, step) =>
  Int16Array.from({ length: SAMPLES_PER_CHARACTER }, (_, index) => {
    const loudness = Math.sin((Math.PI * index) / SAMPLES_PER_CHARACTER);
    return 6000 * loudness * Math.sin((2 * Math.PI * (220 + step * 12) * index) / SAMPLES_PER_SECOND);
  }),
);

/** A WAV recording with a note for each character. */
function hum(words: string): Buffer {
  // Spreading goes by code point, so an emoji made of two surrogates still gives one note.
  const tune = [...words].flatMap((character) => notes[(character.codePointAt(0) ?? 0) % notes.length] ?? []);
  const samples = new Int16Array(tune.length * SAMPLES_PER_CHARACTER);
  for (const [place, note] of tune.entries()) samples.set(note, place * SAMPLES_PER_CHARACTER);
  const tag = (name: string) => Buffer.from(name).readInt32LE();
  // Eleven 32-bit integers make up the 44 bytes. Three characters give 7,200 samples or 14,400
  // bytes, so the RIFF size is 14,436. 0x1_0001 packs format 1 with one channel, 0x10_0002 packs
  // two bytes a frame with 16 bits a sample.
  const header = [
    ...[tag('RIFF'), 36 + samples.byteLength, tag('WAVE')],
    // Uncompressed, one channel of 16 bits.
    ...[tag('fmt '), 16, 0x1_0001, SAMPLES_PER_SECOND, SAMPLES_PER_SECOND * 2, 0x10_0002],
    ...[tag('data'), samples.byteLength],
  ];
  return Buffer.concat([Buffer.from(Int32Array.from(header).buffer), Buffer.from(samples.buffer)]);
}
