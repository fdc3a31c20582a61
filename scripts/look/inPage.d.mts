/**
 * Sets `window.look`, whose `app()` searches React's tree for the coordinator.
 */
export function installHandles(): void;
