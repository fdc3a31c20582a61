import { expect, it, vi } from 'vitest';
import type { LoadedImage, Pixels } from '../../../../services/device/sourceImage';
import { createEditorHistory } from '../history';
import { startPaintStroke } from '../paint/painter';
import { stampPaintStrokes } from './stampPaintStrokes';

const { createImageFromPixels } = vi.hoisted(() => ({ createImageFromPixels: vi.fn() }));
vi.mock('../../../../services/device/sourceImage', () => ({ createImageFromPixels }));

const inMemory = new Set<object>();

function fakeImage(width: number, height: number) {
  const image = {
    width,
    height,
    copy: async (...size: [number, number]) => fakeImage(...size),
    rotate: async () => {},
    draw: vi.fn(),
    dispose: () => inMemory.delete(image),
  };
  inMemory.add(image);
  return image;
}

it('works each brush out once, draws a stroke in one go, and leaves nothing in memory after a failure', async () => {
  createImageFromPixels.mockImplementation(async ({ width, height }: Pixels) => fakeImage(width, height));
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
  expect(createImageFromPixels).toHaveBeenCalledTimes(2);
  const third = paintStrokes.length / 3;
  expect(picture.draw.mock.calls.map(([stamps]) => stamps.length)).toEqual([third, third, third]);

  picture.draw.mockRejectedValue(new Error('out of memory'));
  await expect(stamp()).rejects.toThrow();
  expect([...inMemory]).toEqual([picture]);
});
