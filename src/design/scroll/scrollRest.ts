const QUIET_MS = 120;

/**
 * Tells when a row has come to rest at a new offset: nothing has moved it for a moment, and no finger is on it.
 * Browsers have no event for that, and the phone has none after a slow drag.
 */
export function createScrollRest(onRest: (offset: number) => void) {
  let offset = 0;
  let restedAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Android cancels the touch when the drag begins; browsers know only the touch.
  const held = { touch: false, drag: false };

  const stop = () => clearTimeout(timer);
  const wait = () => {
    stop();
    if (held.touch || held.drag) return;
    timer = setTimeout(() => {
      if (Math.abs(offset - restedAt) < 1) return;
      restedAt = offset;
      onRest(offset);
    }, QUIET_MS);
  };
  const hold = (by: keyof typeof held, isHeld: boolean) => () => {
    held[by] = isHeld;
    wait();
  };

  return {
    stop,
    /** Call it with each `scrollTo` of your own: arriving there is then not reported. */
    willRestAt(target: number) {
      offset = target;
      restedAt = target;
    },
    handlers: {
      scrollEventThrottle: 16,
      onScroll({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) {
        offset = nativeEvent.contentOffset.x;
        wait();
      },
      onTouchStart: hold('touch', true),
      onTouchEnd: hold('touch', false),
      onTouchCancel: hold('touch', false),
      onScrollBeginDrag: hold('drag', true),
      onScrollEndDrag: hold('drag', false),
    },
  };
}
