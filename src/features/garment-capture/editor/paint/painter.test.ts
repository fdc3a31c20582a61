/*
 * Paints with the real history on a picture narrower than its window and looks at the dabs in the
 * draft. The moves stay on one horizontal line, so x alone tells where the dabs went.
 */
import { expect, it } from 'vitest';
import { createEditorHistory } from '../history';
import { startPaintStroke } from './painter';

/** A tall picture in the middle of the window. */
const surface = {
  window: { width: 300, height: 330 },
  frame: { left: 75, top: 15, width: 150, height: 300 },
};

function paint(startX: number, ...movesX: number[]) {
  const history = createEditorHistory();
  const move = startPaintStroke(history, surface, { x: startX, y: 165 });
  for (const x of movesX) move({ x, y: 165 });
  return history.draft().paintStrokes;
}

/**
 * Back from fractions to window points: 0.1 becomes 75 + 15 = 90.
 */
const placesOf = (dabs: ReturnType<typeof paint>) => dabs.map(({ x }) => Math.round(75 + x * 150));

it('a dab is kept in fractions of the picture, not of the window', () => {
  expect(paint(90)).toEqual([
    {
      id: 'paint-stroke-1',
      color: '#262626',
      x: 0.1,
      y: 0.5,
      width: expect.closeTo(0.34),
      height: expect.closeTo(0.187),
      hardness: 4,
      opacity: expect.closeTo(0.57),
      rotation: 8,
    },
  ]);
});

// In the last case, 24 lies left of the picture, at about -0.34 of its width: a dab's place may
// fall outside 0 to 1.
it.each([
  ['a fast move is filled in', [100, 120], [100, 105, 110, 115, 120]],
  ['slow moves add up', [100, 104, 108, 112, 116, 120], [100, 104, 108, 112, 116]],
  ['a finger outside the window paints at its edge', [-40, -50], [24, 24, 24]],
])('%s', (_name, [start = 0, ...moves], places) => {
  const dabs = paint(start, ...moves);
  expect(placesOf(dabs)).toEqual(places);
  // Ids must differ even where dabs share a place.
  expect(new Set(dabs.map(({ id }) => id)).size).toBe(places.length);
});
