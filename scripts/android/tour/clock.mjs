/** The phone's timers. They run only when time is moved on, so that nobody waits for an animation. */
export function createClock(onError) {
  const timers = new Map();
  let now = 0;
  let lastId = 0;
  let isPaused = false;
  const add = (run, delay, { every, isNative } = {}) => {
    timers.set(++lastId, { run, at: now + (delay || 0), every, isNative });
    return lastId;
  };
  const remove = (id) => void timers.delete(id);

  return {
    now: () => now,
    /** For the native side and React's scheduler, which also work in the background. */
    later: (run, delay) => add(run, delay, { isNative: true }),
    /** While the activity is paused, none of the script's timers fires, not even one of 0 ms: JavaTimerManager.kt. */
    setPaused(paused) {
      isPaused = paused;
    },
    globals: {
      setTimeout: (run, delay, ...args) => add(() => run(...args), delay),
      setInterval: (run, delay) => add(run, delay, { every: Math.max(delay, 1) }),
      requestAnimationFrame: (run) => add(() => run(now), 16),
      clearTimeout: remove,
      clearInterval: remove,
      cancelAnimationFrame: remove,
    },
    /** Runs the next timer that is due by `end`. Without one, the time is `end`. */
    runNext(end) {
      let next;
      for (const entry of timers) {
        const { at, isNative } = entry[1];
        if ((isNative || !isPaused) && at <= end && (!next || at < next[1].at)) next = entry;
      }
      now = next ? Math.max(now, next[1].at) : end;
      if (!next) return false;
      const [id, timer] = next;
      if (timer.every) timer.at = now + timer.every;
      else timers.delete(id);
      try {
        timer.run();
      } catch (error) {
        onError(error);
      }
      return true;
    },
  };
}
