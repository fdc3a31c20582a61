import type { Size } from '../../../../design/geometry/containFrame';
import { createImageFromPixels, type LoadedImage } from '../../../../services/device/sourceImage';
import type { PaintStroke } from '../draft';
import { dabShape } from '../paint/brush';
import { createBrushPixelData } from './brushPixels';

/** A larger stamp is worked out at this size and enlarged by the system: the phone's script engine is slow. */
const LARGEST_DRAWN_SIDE = 256;

/** A dab is nearly round, so its tilt can be rounded to this many degrees and few stamps serve them all. */
const TILT_STEP = 5;

const brushOf = ({ color, width, height, hardness, opacity }: PaintStroke) =>
  [color, width, height, hardness, opacity].join();

/** Draws the dabs into the picture, in their order. The pixels of each brush are worked out once. */
export async function stampPaintStrokes(image: LoadedImage, dabs: readonly PaintStroke[]) {
  const brushes = new Map<string, LoadedImage>();
  try {
    for (const run of runsOfOneBrush(dabs)) {
      const [first] = run;
      const shape = dabShape(first, image);
      const size = { width: wholePixels(shape.width), height: wholePixels(shape.height) };
      let brush = brushes.get(brushOf(first));
      if (!brush) {
        const factor = Math.min(1, LARGEST_DRAWN_SIDE / Math.max(size.width, size.height));
        const [width, height] = [wholePixels(size.width * factor), wholePixels(size.height * factor)];
        brush = await createImageFromPixels(createBrushPixelData(width, height, first.color, shape.layers));
        brushes.set(brushOf(first), brush);
      }
      await stampRun(image, run, brush, size);
    }
  } finally {
    for (const brush of brushes.values()) brush.dispose();
  }
}

const wholePixels = (length: number) => Math.max(2, Math.round(length));

/** Dabs that follow each other with the same colour, size and hardness. */
function runsOfOneBrush(dabs: readonly PaintStroke[]) {
  const runs: [PaintStroke, ...PaintStroke[]][] = [];
  for (const dab of dabs) {
    const run = runs.at(-1);
    if (run && brushOf(run[0]) === brushOf(dab)) run.push(dab);
    else runs.push([dab]);
  }
  return runs;
}

/** The full-size stamps take megabytes each, so they live for one run only. */
async function stampRun(image: LoadedImage, run: PaintStroke[], brush: LoadedImage, size: Size) {
  const tilted = new Map<number, LoadedImage>();
  try {
    const stamps = [];
    for (const { x, y, rotation } of run) {
      const tilt = Math.round(rotation / TILT_STEP) * TILT_STEP;
      let stamp = tilted.get(tilt);
      if (!stamp) {
        stamp = await brush.copy(size.width, size.height);
        tilted.set(tilt, stamp);
        if (tilt !== 0) await stamp.rotate(tilt);
      }
      stamps.push({
        image: stamp,
        left: image.width * x - stamp.width / 2,
        top: image.height * y - stamp.height / 2,
      });
    }
    await image.draw(stamps);
  } finally {
    for (const stamp of tilted.values()) stamp.dispose();
  }
}
