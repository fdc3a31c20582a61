const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const FILL = '='.charCodeAt(0);

/** A call takes only so many arguments. */
const SLICE = 32_768;

/** Characters outside the alphabet, such as line breaks, count as absent. */
export function decodeBase64ToBytes(text: string): Uint8Array {
  const [digits = ''] = text.replace(/[^A-Za-z\d+/=]/g, '').split('=');
  const bytes = new Uint8Array((digits.length * 3) >> 2);
  let pending = 0;
  let bits = 0;
  let end = 0;
  for (const digit of digits) {
    pending = (pending << 6) | DIGITS.indexOf(digit);
    bits += 6;
    if (bits < 8) continue;
    bits -= 8;
    bytes[end++] = pending >> bits;
    pending &= (1 << bits) - 1;
  }
  return bytes;
}

export function encodeBytesToBase64(bytes: Uint8Array): string {
  const codes = new Uint8Array(Math.ceil(bytes.length / 3) * 4).fill(FILL);
  for (let from = 0, to = 0; from < bytes.length; from += 3, to += 4) {
    const group = ((bytes[from] ?? 0) << 16) | ((bytes[from + 1] ?? 0) << 8) | (bytes[from + 2] ?? 0);
    const count = Math.min(bytes.length - from, 3) + 1;
    for (let i = 0; i < count; i++) codes[to + i] = DIGITS.charCodeAt((group >> (18 - 6 * i)) & 63);
  }
  let text = '';
  for (let at = 0; at < codes.length; at += SLICE) {
    text += String.fromCharCode(...codes.subarray(at, at + SLICE));
  }
  return text;
}
