const START_MS = 50;
const FOCUS_MS = 800;

/**
 * The camera's session and its focus. A session runs until it is told to stop, also in the background
 * (CustomLifecycle.kt). A focus that is under way fails when another begins or the session stops.
 */
export function createCamera(later) {
  const listeners = { started: new Set(), error: new Set() };
  const listen = (event) => (listener) => {
    listeners[event].add(listener);
    return { remove: () => listeners[event].delete(listener) };
  };
  const tell = (event, ...details) => {
    for (const listener of listeners[event]) listener(...details);
  };
  let isRunning = false;
  let rejectFocus;
  const failFocus = (reason) => rejectFocus?.(new Error(reason));

  return {
    isRunning: () => isRunning,
    /** The system takes the camera away, and says why in its own words. */
    fail: (reason) => tell('error', new Error(reason)),
    failFocus,
    session: {
      addOnStartedListener: listen('started'),
      addOnErrorListener: listen('error'),
      async start() {
        isRunning = true;
        later(() => isRunning && tell('started'), START_MS);
      },
      async stop() {
        isRunning = false;
        failFocus('OperationCanceledException: Camera is not active.');
      },
    },
    controller: {
      focusTo: () =>
        new Promise((resolve, reject) => {
          failFocus('OperationCanceledException: Cancelled by another startFocusAndMetering()');
          rejectFocus = reject;
          later(resolve, FOCUS_MS);
        }),
    },
  };
}
