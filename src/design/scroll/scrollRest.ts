const QUIET_MS = 120;

/**
 * Tells when a list has come to rest: nothing has moved it for a moment, and no finger is on it. Browsers have no
 * event for that, and the phone has none after a slow drag.
 */
export function createScrollEnd(onEnd: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Android cancels the touch when the drag begins; browsers know only the touch.
  const held = { touch: false, drag: false };

  const stop = () => clearTimeout(timer);
  const wait = () => {
    stop();
    if (held.touch || held.drag) return;
    const due = Date.now() + QUIET_MS;
    timer = setTimeout(() => {
      // Whoever is too busy for the timer may not have heard of the latest movement either.
      if (Date.now() - due > QUIET_MS) wait();
      else onEnd();
    }, QUIET_MS);
  };
  const hold = (by: keyof typeof held, isHeld: boolean) => () => {
    held[by] = isHeld;
    wait();
  };

  return {
    stop,
    /** Call it with each movement. */
    wait,
    handlers: {
      scrollEventThrottle: 16,
      onTouchStart: hold('touch', true),
      onTouchEnd: hold('touch', false),
      onTouchCancel: hold('touch', false),
      onScrollBeginDrag: hold('drag', true),
      onScrollEndDrag: hold('drag', false),
    },
  };
}

/** Tells when a row has come to rest at a new offset. */
export function createScrollRest(onRest: (offset: number) => void) {
  let offset = 0;
  let restedAt = 0;
  const end = createScrollEnd(() => {
    if (Math.abs(offset - restedAt) < 1) return;
    restedAt = offset;
    onRest(offset);
  });

  return {
    stop: end.stop,
    /** Call it with each `scrollTo` of your own: arriving there is then not reported. */
    willRestAt(target: number) {
      offset = target;
      restedAt = target;
    },
    handlers: {
      ...end.handlers,
      onScroll({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) {
        offset = nativeEvent.contentOffset.x;
        end.wait();
      },
    },
  };
}
