// Android's reader of paths throws on whatever it doesn't expect, also on some valid short forms. So paths, point
// lists and transforms are read here and written anew, with one blank between numbers.

const NUMBER = /^[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?/i;
const ARC_FLAG = /^[01]/;
const SEPARATOR = /^[\s,]*/;
/** Far beyond any icon's canvas. */
const LARGEST = 1e7;

/** Nothing if the text holds anything else. The fourth and fifth number of an arc are single digits. */
export function readNumbers(text: string, areArcs = false): number[] | undefined {
  const numbers: number[] = [];
  let rest = text.replace(SEPARATOR, '');
  while (rest) {
    const isFlag = areArcs && [3, 4].includes(numbers.length % 7);
    const digits = (isFlag ? ARC_FLAG : NUMBER).exec(rest)?.[0];
    if (!digits || Math.abs(Number(digits)) > LARGEST) return undefined;
    numbers.push(Number(digits));
    rest = rest.slice(digits.length).replace(SEPARATOR, '');
  }
  return numbers;
}

/** How many numbers one step of each path command takes. */
const STEP_LENGTHS: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

interface PathCommand {
  letter: string;
  steps: number[][];
}

/** Throws when the path is broken. */
function readPath(text: string): PathCommand[] {
  if (!/^m/i.test(text)) throw new Error('A path must begin with a move');
  return text.split(/(?=[mlhvcsqtaz])/i).map((part) => {
    const letter = part.charAt(0);
    const size = STEP_LENGTHS[letter.toLowerCase()] ?? 0;
    const numbers = readNumbers(part.slice(1), letter.toLowerCase() === 'a');
    const isWhole = numbers && (size ? numbers.length > 0 && numbers.length % size === 0 : !numbers.length);
    if (!isWhole) throw new Error(`Broken path command ${letter}`);
    const steps = Array.from({ length: size && numbers.length / size }, (_, step) =>
      numbers.slice(step * size, (step + 1) * size),
    );
    return { letter, steps };
  });
}

/** Throws when the path is broken. */
export const cleanPath = (text: string) =>
  readPath(text)
    .map(({ letter, steps }) => letter + steps.flat().join(' '))
    .join('');

/** The corners of a polygon. Throws when they are broken. */
export function cleanPoints(text: string): string {
  const numbers = readNumbers(text);
  if (!numbers?.length || numbers.length % 2) throw new Error('Broken list of points');
  return numbers.join(' ');
}

const TRANSFORM_LENGTHS = new Map([
  ['matrix', [6]],
  ['translate', [1, 2]],
  ['scale', [1, 2]],
  ['rotate', [1, 3]],
  ['skewX', [1]],
  ['skewY', [1]],
]);

export function cleanTransform(text: string): string | undefined {
  const steps = text.split(')').filter((step) => step.trim());
  const cleaned = steps.map((step) => {
    const [name = '', values = ''] = step.replace(SEPARATOR, '').split('(');
    const numbers = readNumbers(values) ?? [];
    return (
      TRANSFORM_LENGTHS.get(name.trim())?.includes(numbers.length) && `${name.trim()}(${numbers.join(' ')})`
    );
  });
  return cleaned.length > 0 && cleaned.every(Boolean) ? cleaned.join(' ') : undefined;
}

/** Whether a path has both a width and a height. */
export function pathHasArea(text: string): boolean {
  let pen = { x: 0, y: 0 };
  let start = pen;
  const points: (typeof pen)[] = [];
  for (const { letter, steps } of readPath(text)) {
    const kind = letter.toLowerCase();
    if (kind === 'z') pen = start;
    for (const [index, step] of steps.entries()) {
      const from = pen;
      const origin = letter === kind ? from : { x: 0, y: 0 };
      const pairs = kind === 'a' ? step.slice(5) : step;
      const isMove = kind === 'm' && index === 0;
      for (let at = 0; at < pairs.length; at += 2) {
        const [first = 0, second = 0] = pairs.slice(at);
        if (kind === 'h') pen = { x: origin.x + first, y: from.y };
        else if (kind === 'v') pen = { x: from.x, y: origin.y + first };
        else pen = { x: origin.x + first, y: origin.y + second };
        if (!isMove) points.push(from, pen);
      }
      if (isMove) start = pen;
      const bulges = kind === 'a' && step[0] && step[1] && (pen.x !== from.x || pen.y !== from.y);
      if (bulges) return true;
    }
  }
  const [anchor = pen] = points;
  const spreads = (axis: 'x' | 'y') => points.some((point) => Math.abs(point[axis] - anchor[axis]) > 0.001);
  return spreads('x') && spreads('y');
}
