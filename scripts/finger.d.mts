/*
 * Types for the touch gestures that scripts send to a page: `line` and `pointOf` work out points,
 * which `drag` and `tapTwice` then touch.
 */
import type { Locator, Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

export function drag(
  page: Page,
  points: Point[],
  options?: { rests?: boolean; holdMs?: number; halfway?: () => Promise<void> },
): Promise<void>;
export function line(from: Point, to: Point, steps?: number): Point[];
export function pointOf(target: Locator, across?: number, down?: number): Promise<Point>;
export function pauseBetweenTaps(anyPage: Page): void;
export function tapTwice(page: Page, point: Point, between?: () => Promise<void>): Promise<void>;
