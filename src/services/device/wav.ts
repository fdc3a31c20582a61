/*
 * Joins raw sample pieces into one WAV file in memory, behind a 44-byte header, and returns it as
 * a base64 data address. It converts no samples: the pieces must already be 16-bit mono at 16,000
 * Hz, as the header declares.
 */
import { encodeBytesToBase64 } from '../../platform/recorder/base64';

const HEADER_LENGTH = 44;
const SAMPLE_RATE = 16_000;
const CHANNELS = 1;
const BYTES_PER_SAMPLE = 2;

/** A recording as the data address of a WAV file. */
export function createWavDataUri(chunks: Uint8Array[]): string {
  const length = chunks.reduce((sum, chunk) => sum + chunk.length, 0);
  // Also covers a list that holds only empty pieces.
  if (length === 0) throw new Error('未录制到有效音频');

  const file = new Uint8Array(HEADER_LENGTH + length);
  writeHeader(new DataView(file.buffer), length);
  let end = HEADER_LENGTH;
  for (const chunk of chunks) {
    file.set(chunk, end);
    end += chunk.length;
  }
  return `data:audio/wav;base64,${encodeBytesToBase64(file)}`;
}

function writeHeader(header: DataView, length: number) {
  // The writers share this position and move it on, so the order of the calls below is the file's
  // layout.
  let at = 0;
  const writeString = (tag: string) => {
    for (const letter of tag) header.setUint8(at++, letter.charCodeAt(0));
  };
  const writeUint16 = (value: number) => {
    // `true` means little-endian, which RIFF requires; DataView defaults to big-endian.
    header.setUint16(at, value, true);
    at += 2;
  };
  const writeUint32 = (value: number) => {
    header.setUint32(at, value, true);
    at += 4;
  };

  writeString('RIFF');
  writeUint32(HEADER_LENGTH - 8 + length);
  writeString('WAVE');
  writeString('fmt ');
  // The length of the six format fields that follow: 2 + 2 + 4 + 4 + 2 + 2.
  writeUint32(16);
  writeUint16(1); // uncompressed
  writeUint16(CHANNELS);
  writeUint32(SAMPLE_RATE);
  writeUint32(SAMPLE_RATE * CHANNELS * BYTES_PER_SAMPLE);
  writeUint16(CHANNELS * BYTES_PER_SAMPLE);
  writeUint16(BYTES_PER_SAMPLE * 8);
  writeString('data');
  writeUint32(length);
}
