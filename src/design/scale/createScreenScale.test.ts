/*
 * Checks how a window's size and insets become a scale, and what follows from that scale:
 * whole-point lengths, the content column and the room kept for the tab bar. The last table checks
 * when a browser window counts as changed. Everything here calls plain functions with literal
 * numbers and renders nothing.
 */
import { describe, expect, test } from 'vitest';
import { calcContentWidth, createScreenScale } from './createScreenScale';
import { calcBottomTabPadding } from './tokens';
import { browserWindowChanged } from './useMeasuredSize';

const insets = (top: number, bottom: number) => ({ top, right: 0, bottom, left: 0 });

describe('the scale of a window', () => {
  // "auto" takes the smaller factor: 734 / 1624 is below 375 / 750. In the last row the insets
  // exceed the height, so 40 - 60 is raised to 1.
  test.each([
    [375, 812, insets(44, 34), 'auto', { scale: 734 / 1624, layoutWidth: 339, layoutHeight: 734 }],
    [375, 812, insets(44, 34), 'width', { scale: 0.5, layoutWidth: 375, layoutHeight: 812 }],
    [360, 800, insets(24, 0), 'auto', { scale: 776 / 1624, layoutWidth: 358, layoutHeight: 776 }],
    [360, 40, insets(30, 30), 'auto', { scale: 1 / 1624, usableHeight: 1 }],
  ] as const)('%i × %i with insets %o, mode %s', (width, height, insets, scaleMode, expected) => {
    expect(createScreenScale({ width, height, insets, scaleMode })).toMatchObject(expected);
  });

  test('rounds halves up, below zero too', () => {
    const { s, layoutWidth, scale } = createScreenScale({ width: 375, height: 812, insets: insets(0, 0) });
    expect([s(17), s(-5)]).toEqual([9, -2]);
    expect(calcContentWidth(layoutWidth, scale)).toBe(345);
  });

  test.each([
    [360, 800, 131],
    [360, 640, 131],
    [673, 841, 203],
  ])('at %i × %i content keeps clear of a tab bar of %i points', (width, height, bar) => {
    const screen = createScreenScale({ width, height, insets: insets(24, 48) });
    // At 360 wide the bar is 29 + 54 + 48 = 131 for both heights, because it scales by width; only
    // `s(40)` follows the screen's own scale.
    expect(calcBottomTabPadding(screen, 40)).toBe(bar + screen.s(40));
  });
});

// The limits themselves still pass: 2 points of width, 120 of height. 744 is 100 lower, 720 is 124
// lower.
test.each([
  [390, 744, false],
  [390, 720, true],
  [392, 844, false],
  [393, 844, true],
  [844, 390, true],
])('a browser window of 390 × 844 that becomes %i × %i is measured again: %s', (width, height, again) => {
  expect(browserWindowChanged({ width: 390, height: 844 }, { width, height })).toBe(again);
});
