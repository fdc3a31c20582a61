import { useLayoutEffect, useRef } from 'react';
import type * as types from './types';

/** A canvas keeps its pixels. Of elements, a browser would paint all the earlier ones again at every move. */
export const DabLayer: types.DabLayer = ({ items, width, height, toDab }) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const drawn = useRef<{ items: typeof items; toDab: typeof toDab; width: number; height: number }>(
    undefined,
  );

  useLayoutEffect(() => {
    const context = canvas.current?.getContext('2d');
    if (!context) return;
    const before = drawn.current;
    drawn.current = { items, toDab, width, height };
    const hasOnlyGrown =
      before?.toDab === toDab &&
      before.width === width &&
      before.height === height &&
      before.items.at(-1) === items[before.items.length - 1];
    if (!hasOnlyGrown) clear(context, width, height);
    for (const item of items.slice(hasOnlyGrown ? before.items.length : 0)) draw(context, toDab(item));
  }, [items, toDab, width, height]);

  return <canvas ref={canvas} style={{ position: 'absolute', width, height }} />;
};

/** Setting a canvas's size also empties it. */
function clear(context: CanvasRenderingContext2D, width: number, height: number) {
  context.canvas.width = Math.round(width * devicePixelRatio);
  context.canvas.height = Math.round(height * devicePixelRatio);
  context.scale(context.canvas.width / width, context.canvas.height / height);
}

function draw(context: CanvasRenderingContext2D, { x, y, rotation, capsules }: types.Dab) {
  context.save();
  context.translate(x, y);
  context.rotate((rotation * Math.PI) / 180);
  for (const { width, height, color } of capsules) {
    context.fillStyle = color;
    context.beginPath();
    context.roundRect(-width / 2, -height / 2, width, height, Math.min(width, height) / 2);
    context.fill();
  }
  context.restore();
}
