/*
 * Drives `createScrollRest` through its handlers under fake timers, so the quiet time of 120 ms
 * passes at once. Each test plays touches and scrolls on a fresh row, then compares the offsets it
 * reported.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createScrollRest } from './scrollRest';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function row() {
  const rests: number[] = [];
  const { handlers, willRestAt } = createScrollRest((offset) => rests.push(offset));
  const scroll = (x: number, thenWait: number) => {
    handlers.onScroll({ nativeEvent: { contentOffset: { x } } });
    vi.advanceTimersByTime(thenWait);
  };
  return { rests, scroll, willRestAt, ...handlers };
}

test('a row rests only after the finger has left it and it has stopped', () => {
  const { rests, scroll, onTouchStart, onTouchCancel, onScrollBeginDrag, onScrollEndDrag } = row();
  onTouchStart();
  scroll(10, 500);
  onScrollBeginDrag();
  onTouchCancel();
  // The cancelled touch leaves the drag still held, so 90 starts no timer, even with 500 ms to
  // spare.
  scroll(90, 500);
  onScrollEndDrag();
  // 100 ms is short of the 120, and the next movement starts the wait anew.
  scroll(200, 100);
  scroll(300, 500);
  expect(rests).toEqual([300]);
});

test('neither a jump nor a tap is a rest, but the way back from a jump is', () => {
  const { rests, scroll, willRestAt, onTouchStart, onTouchEnd } = row();
  willRestAt(600);
  scroll(599.6, 500);
  onTouchStart();
  onTouchEnd();
  vi.advanceTimersByTime(500);
  scroll(0, 500);
  expect(rests).toEqual([0]);
});

test('a device that is too busy to tell of the scrolling is not taken for a row at rest', () => {
  const { rests, scroll } = row();
  scroll(100, 0);
  // The clock moves on but the timer stays pending. It then fires 400 ms past its due time, more
  // than the 120 allowed, and waits again instead of reporting 100.
  vi.setSystemTime(Date.now() + 400);
  vi.advanceTimersByTime(120);
  scroll(300, 500);
  expect(rests).toEqual([300]);
});
