/** The phone's timers. They run only when time is moved on, so that nobody waits for an animation. */
export function createClock(onError) {
  const timers = new Map();
  let now = 0;
  let lastId = 0;
  const add = (run, delay, every) => {
    timers.set(++lastId, { run, at: now + (delay || 0), every });
    return lastId;
  };
  const remove = (id) => void timers.delete(id);

  return {
    now: () => now,
    globals: {
      setTimeout: (run, delay, ...args) => add(() => run(...args), delay),
      setInterval: (run, delay) => add(run, delay, Math.max(delay, 1)),
      requestAnimationFrame: (run) => add(() => run(now), 16),
      clearTimeout: remove,
      clearInterval: remove,
      cancelAnimationFrame: remove,
    },
    /** Runs the next timer that is due by `end`. Without one, the time is `end`. */
    runNext(end) {
      let next;
      for (const entry of timers) if (entry[1].at <= end && (!next || entry[1].at < next[1].at)) next = entry;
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
