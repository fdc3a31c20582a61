import { keyValueStore } from '../../platform/key-value/keyValueStore';

const KEY = 'ai_lead_location_deny_count';

/** How many attempts in a row got no position. What can't be read counts as 0. */
export const readLocationDenyCount = async () => Number(await keyValueStore.read(KEY).catch(() => 0)) || 0;

export const writeLocationDenyCount = (count: number) =>
  keyValueStore.write(KEY, String(count)).catch(() => undefined);
