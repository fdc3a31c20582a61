import type { Size } from '../../../../design/geometry/containFrame';
import {
  createImage,
  createImageFromPixels,
  type LoadedImage,
  type Stamp,
} from '../../../../services/device/sourceImage';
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

async function stampRun(image: LoadedImage, run: PaintStroke[], brush: LoadedImage, size: Size) {
  const scale = { x: size.width / brush.width, y: size.height / brush.height };
  const isEnlarged = Math.max(size.width, size.height) > LARGEST_DRAWN_SIDE;
  // The phone leaves steps at the edges of what it turns. They would be enlarged too, unless it turns a finer stamp.
  const fineness = isEnlarged ? 2 : 1;
  const tilted = new Map<number, LoadedImage>();
  try {
    const stamps: Stamp[] = [];
    for (const { x, y, rotation } of run) {
      const tilt = Math.round(rotation / TILT_STEP) * TILT_STEP;
      let stamp = tilted.get(tilt);
      if (!stamp) {
        stamp = await brush.copy(brush.width * fineness, brush.height * fineness);
        tilted.set(tilt, stamp);
        if (tilt !== 0) await stamp.rotate(tilt);
        await stamp.resize(wholePixels(stamp.width / fineness), wholePixels(stamp.height / fineness));
      }
      stamps.push({
        image: stamp,
        left: Math.round((image.width * x) / scale.x - stamp.width / 2),
        top: Math.round((image.height * y) / scale.y - stamp.height / 2),
      });
    }
    await (isEnlarged ? drawEnlarged(image, stamps, scale) : image.draw(stamps));
  } finally {
    for (const stamp of tilted.values()) stamp.dispose();
  }
}

/** Puts the stamps together before they are enlarged: at the picture's own size each would cost the phone megabytes. */
async function drawEnlarged(image: LoadedImage, stamps: readonly Stamp[], scale: { x: number; y: number }) {
  const { left, top, ...size } = boxAround(stamps);
  const layer = await createImage(size);
  try {
    await layer.draw(stamps.map((stamp) => ({ ...stamp, left: stamp.left - left, top: stamp.top - top })));
    await layer.resize(wholePixels(size.width * scale.x), wholePixels(size.height * scale.y));
    await image.draw([{ image: layer, left: left * scale.x, top: top * scale.y }]);
  } finally {
    layer.dispose();
  }
}

function boxAround(stamps: readonly Stamp[]) {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const stamp of stamps) {
    left = Math.min(left, stamp.left);
    top = Math.min(top, stamp.top);
    right = Math.max(right, stamp.left + stamp.image.width);
    bottom = Math.max(bottom, stamp.top + stamp.image.height);
  }
  return { left, top, width: right - left, height: bottom - top };
}
