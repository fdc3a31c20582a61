import sharp from 'sharp';
import { fromPixels, type Pixels } from '../../core/pictures';

const GRID = 33;

interface Point {
  terms: number[];
  colour: number[];
}

/** Light changes slowly across a ground: a colour is the sum of these terms, each with a weight of its own. */
const termsAt = (x: number, y: number) => [1, x, y, x * x, x * y, y * y];

/** What the ground of a photo looks like all over, going by its rim. */
export async function groundOf(photo: Pixels): Promise<Buffer> {
  const grid = await fromPixels(photo).resize(GRID, GRID, { fit: 'fill' }).removeAlpha().raw().toBuffer();
  const points = Array.from({ length: GRID * GRID }, (_, index) => {
    const x = (index % GRID) / (GRID - 1) - 0.5;
    const y = Math.floor(index / GRID) / (GRID - 1) - 0.5;
    return {
      terms: termsAt(x, y),
      colour: [...grid.subarray(index * 3, index * 3 + 3)],
      isRim: Math.max(Math.abs(x), Math.abs(y)) === 0.5,
    };
  });

  // A garment may reach the rim, but seldom more than one corner of it.
  const corners = [0, GRID - 1, GRID * (GRID - 1), GRID * GRID - 1].map(
    (index) => points[index]?.colour ?? [],
  );
  const usual = [0, 1, 2].map((channel) => middle(corners.map((colour) => colour[channel] ?? 0)));
  let rim: Point[] = points.filter(({ isRim, colour }) => isRim && distance(colour, usual) < 60);
  for (let round = 0; round < 2; round++) {
    const weights = fit(rim);
    const errors = rim.map(({ terms, colour }) => distance(colour, mix(weights, terms)));
    const limit = 4 + 2.5 * middle(errors);
    rim = rim.filter((_, index) => (errors[index] ?? 0) <= limit);
  }
  const weights = fit(rim);
  const colours = Uint8ClampedArray.from(points.flatMap(({ terms }) => mix(weights, terms)));
  return sharp(colours, { raw: { width: GRID, height: GRID, channels: 3 } })
    .resize(photo.width, photo.height, { fit: 'fill' })
    .ensureAlpha()
    .raw()
    .toBuffer();
}

export const middle = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

const distance = (one: number[], other: number[]) =>
  Math.hypot(...one.map((value, index) => value - (other[index] ?? 0)));

/** The colour that the weights give a point. */
const mix = (weights: number[][], terms: number[]) =>
  weights.map((channel) => channel.reduce((sum, weight, term) => sum + weight * (terms[term] ?? 0), 0));

/** The weights that come nearest to the colours of all points, a list for each channel. */
function fit(points: Point[]): number[][] {
  // Least squares: an equation for each term, with the three channels as its last columns.
  const equations = termsAt(0, 0).map((_, term) => {
    const sums = new Array<number>(9).fill(0);
    for (const { terms, colour } of points) {
      for (const [column, value] of [...terms, ...colour].entries()) {
        sums[column] = (sums[column] ?? 0) + value * (terms[term] ?? 0);
      }
    }
    return sums;
  });
  for (const [term, equation] of equations.entries()) {
    const pivot = equation[term] || 1;
    const solved = equation.map((value) => value / pivot);
    for (const [row, other] of equations.entries()) {
      const share = other[term] ?? 0;
      equations[row] =
        row === term ? solved : other.map((value, column) => value - share * (solved[column] ?? 0));
    }
  }
  return [6, 7, 8].map((channel) => equations.map((equation) => equation[channel] ?? 0));
}
