import { parseHexColor } from '../../../../design/color/parseHexColor';
import { clamp } from '../../../../design/geometry/clamp';
import type { Pixels } from '../../../../services/device/sourceImage';
import type { DabLayer } from '../paint/brush';

/** An upright dab: its capsules stacked, each with a smooth edge. */
export function createBrushPixelData(
  width: number,
  height: number,
  color: string,
  layers: readonly DabLayer[],
): Pixels {
  const { r, g, b } = parseHexColor(color);
  const data = new Uint8ClampedArray(width * height * 4);
  const radius = Math.min(width, height) / 2;
  for (let row = 0, at = 0; row < height; row++) {
    const y = Math.abs(row + 0.5 - height / 2);
    for (let column = 0; column < width; column++, at += 4) {
      const x = Math.abs(column + 0.5 - width / 2);
      let showsThrough = 1;
      for (const { size, opacity } of layers) {
        // A capsule is all that lies within its radius of the line between the centres of its ends.
        const dx = Math.max(x - (width / 2 - radius) * size, 0);
        const dy = Math.max(y - (height / 2 - radius) * size, 0);
        showsThrough *= 1 - opacity * clamp(radius * size - Math.sqrt(dx * dx + dy * dy) + 0.5, 0, 1);
      }
      data[at] = r;
      data[at + 1] = g;
      data[at + 2] = b;
      data[at + 3] = 255 * (1 - showsThrough);
    }
  }
  return { width, height, data };
}
