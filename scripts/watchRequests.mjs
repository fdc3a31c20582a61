const QUIET_MS = 600;
const PATIENCE_MS = 10_000;

/** Gives a wait that ends when the page has asked for nothing for a moment. */
export function watchRequests(page) {
  let open = 0;
  let changed = 0;
  const count = (change) => () => {
    open += change;
    changed = Date.now();
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));
  return async () => {
    const giveUp = Date.now() + PATIENCE_MS;
    do await page.waitForTimeout(QUIET_MS);
    while ((open > 0 || Date.now() - changed < QUIET_MS / 2) && Date.now() < giveUp);
  };
}
