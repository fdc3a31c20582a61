export interface Turn {
  mirrored: boolean;
  /** Clockwise, after mirroring. */
  degrees: number;
}

const UPRIGHT: Turn = { mirrored: false, degrees: 0 };

/** What brings a picture of each EXIF orientation upright, from 1. */
const TURNS: Turn[] = [
  UPRIGHT,
  { mirrored: true, degrees: 0 },
  { mirrored: false, degrees: 180 },
  { mirrored: true, degrees: 180 },
  { mirrored: true, degrees: 270 },
  { mirrored: false, degrees: 90 },
  { mirrored: true, degrees: 90 },
  { mirrored: false, degrees: 270 },
];

const APP1 = 0xffe1;
const START_OF_SCAN = 0xffda;
const EXIF = 0x45786966;
const LITTLE_ENDIAN = 0x4949;
const ORIENTATION = 0x0112;

export const isJpeg = (head: DataView): boolean => head.byteLength > 2 && head.getUint16(0) === 0xffd8;

/** From the first bytes of a picture's file. Phones store photos as the sensor lay and note the turn here. */
export function readTurn(head: DataView): Turn {
  try {
    const exif = isJpeg(head) ? findExif(head) : undefined;
    return (exif !== undefined && TURNS[readOrientation(head, exif) - 1]) || UPRIGHT;
  } catch (error) {
    // The segments point outside the file, or outside what was read of it.
    if (error instanceof RangeError) return UPRIGHT;
    throw error;
  }
}

/** Where the EXIF block's own offsets count from. */
function findExif(head: DataView): number | undefined {
  for (let at = 2; at < head.byteLength; at += 2 + head.getUint16(at + 2)) {
    const marker = head.getUint16(at);
    if (marker === START_OF_SCAN) return undefined;
    if (marker === APP1 && head.getUint32(at + 4) === EXIF) return at + 10;
  }
  return undefined;
}

function readOrientation(head: DataView, exif: number): number {
  const littleEndian = head.getUint16(exif) === LITTLE_ENDIAN;
  const directory = exif + head.getUint32(exif + 4, littleEndian);
  const entries = head.getUint16(directory, littleEndian);
  for (let entry = 0; entry < entries; entry++) {
    const at = directory + 2 + entry * 12;
    if (head.getUint16(at, littleEndian) === ORIENTATION) return head.getUint16(at + 8, littleEndian);
  }
  return 1;
}
