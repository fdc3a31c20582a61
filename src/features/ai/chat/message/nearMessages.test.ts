/*
 * Checks which messages are drawn for a stretch measured from the list's end, as their heights
 * become known.
 */
import { expect, test } from 'vitest';
import { findNearMessages } from './nearMessages';

const END = Number.POSITIVE_INFINITY;
/** Twenty messages, of which those from `first` on are known to be 100 high. */
const measuredFrom = (first: number) =>
  Array.from({ length: 20 }, (_, index) => (index < first ? undefined : 100));

// For 450 to 950, four messages make 400 and lie too near the end, so `last` is 15; the tenth
// brings 1000, past 950, so `first` is 10.
test.each([
  [
    'draws one more where the known ones end',
    16,
    { first: 16, last: END },
    [-500, 1000],
    { first: 15, last: END },
  ],
  ['waits for that to be measured', 16, { first: 15, last: END }, [-500, 1000], { first: 15, last: END }],
  ['drops what is far at both ends', 0, { first: 0, last: END }, [450, 950], { first: 10, last: 15 }],
  ['reaches the very first', 1, { first: 1, last: 5 }, [1550, 2500], { first: 0, last: 4 }],
  ['comes back to the end', 0, { first: 0, last: 4 }, [-500, 250], { first: 17, last: END }],
] as const)('%s', (_name, known, drawn, [from, to], near) => {
  expect(findNearMessages(drawn, { count: 20, heights: measuredFrom(known), from, to })).toEqual(near);
});
