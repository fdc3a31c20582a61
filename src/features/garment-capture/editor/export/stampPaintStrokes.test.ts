/*
 * Runs the export of paint strokes against fake images that only track their size, what is drawn
 * on them and whether they were disposed. The strokes come from the real painter and history, so
 * the dabs have the form the editor produces. A first run has to succeed and fills the call
 * records; a second one, with a failing draw, shows which images are still undisposed.
 */
import { expect, it, vi } from 'vitest';
import type { Size } from '../../../../design/geometry/containFrame';
import type { LoadedImage, Pixels } from '../../../../services/device/sourceImage';
import { createEditorHistory } from '../history';
import { startPaintStroke } from '../paint/painter';
import { stampPaintStrokes } from './stampPaintStrokes';

/**
 * vi.mock is lifted above the imports, so the functions its factory hands out have to be hoisted
 * as well.
 */
const { createImage, createImageFromPixels } = vi.hoisted(() => ({
  createImage: vi.fn(),
  createImageFromPixels: vi.fn(),
}));
vi.mock('../../../../services/device/sourceImage', () => ({ createImage, createImageFromPixels }));

/**
 * Images made and not yet disposed. Copies are counted too, since they are built by the same
 * function.
 */
const inMemory = new Set<object>();

function fakeImage(width: number, height: number) {
  const image = {
    width,
    height,
    copy: async (...size: [number, number]) => fakeImage(...size),
    rotate: async () => {},
    resize: async (...size: [number, number]) => {
      [image.width, image.height] = size;
    },
    draw: vi.fn(async (_stamps: { image: Size; left: number; top: number }[]) => {}),
    dispose: () => inMemory.delete(image),
  };
  inMemory.add(image);
  return image;
}

it('puts each stroke together small, enlarges it once, and leaves nothing in memory after a failure', async () => {
  createImageFromPixels.mockImplementation(async ({ width, height }: Pixels) => fakeImage(width, height));
  const layers: ReturnType<typeof fakeImage>[] = [];
  createImage.mockImplementation(async ({ width, height }: Size) => {
    layers.push(fakeImage(width, height));
    return layers.at(-1);
  });
  const history = createEditorHistory();
  const window = { width: 300, height: 330 };
  for (const paintColorKey of ['paint-red', 'paint-blue', 'paint-red']) {
    history.commitDraftChange({ paintColorKey });
    startPaintStroke(
      history,
      { window, frame: { left: 0, top: 0, ...window } },
      { x: 30, y: 30 },
    )({ x: 270, y: 300 });
  }
  const { paintStrokes } = history.draft();
  const picture = fakeImage(2000, 2600);
  const stamp = () => stampPaintStrokes(picture as unknown as LoadedImage, paintStrokes);

  await stamp();
  // Red, blue, red gives three runs but two brushes: the last run takes the pixels of the first.
  expect(createImageFromPixels).toHaveBeenCalledTimes(2);
  expect(layers).toHaveLength(3);
  for (const { draw } of layers) {
    // A call holds one argument, itself an array of stamps, hence two levels to flatten.
    const stamps = draw.mock.calls.flat(2);
    expect(stamps).toHaveLength(paintStrokes.length / 3);
    expect(Math.max(...stamps.map(({ image }) => image.height))).toBeLessThanOrEqual(256);
  }
  const drawn = picture.draw.mock.calls.flat(2);
  expect(drawn.map(({ image }) => image)).toEqual(layers);
  for (const { image, left, top } of drawn) {
    // The stroke goes from (30, 30) to (270, 300). Its midpoint (150, 165) is the middle of the
    // frame, so a layer belongs around (1000, 1300), give or take some rounding.
    expect(Math.abs(left + image.width / 2 - 1000)).toBeLessThan(5);
    expect(Math.abs(top + image.height / 2 - 1300)).toBeLessThan(5);
  }

  picture.draw.mockRejectedValue(new Error('out of memory'));
  await expect(stamp()).rejects.toThrow();
  // The picture is the caller's, so it alone must survive the failure.
  expect([...inMemory]).toEqual([picture]);
});
