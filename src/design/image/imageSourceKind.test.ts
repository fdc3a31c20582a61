/*
 * Pins down which kind each form of picture source is taken for, and how a drawing's colour
 * variables give way to a tint.
 */
import { expect, test } from 'vitest';
import { imageSourceKind, tintable } from './imageSourceKind';

// Text wins over an address when a source has both. The bare number is neither function nor
// object, so it ends as a bitmap.
test.each([
  ['a built-in drawing', () => null, 'drawing'],
  ['drawing text', { xml: '<svg/>' }, 'xml'],
  ['text and an address', { xml: '<svg/>', svgUri: '/leaf.svg' }, 'xml'],
  ["a drawing's address", { svgUri: '/leaf.svg' }, 'svgUri'],
  ['a remote bitmap', { uri: '/coat.png' }, 'bitmap'],
  ['a bitmap of the phone build', 7, 'bitmap'],
  ['nothing', undefined, 'bitmap'],
] as const)('%s is drawn as %s', (_name, source, kind) => {
  expect(imageSourceKind(source).kind).toBe(kind);
});

test('a tint replaces colour variables together with their fallbacks', () => {
  const xml = '<path fill="var(--fill-0, #0F0E11)" stroke="var(--stroke-0)" opacity=".5"/>';
  expect(tintable(xml)).toBe('<path fill="currentColor" stroke="currentColor" opacity=".5"/>');
});
