/*
 * Opens addresses in a new tab and rejects each request for the settings.
 */
import type { Links } from './types';

export const links: Links = {
  async open(address) {
    window.open(address, '_blank', 'noopener,noreferrer');
  },
  openSettings: () => Promise.reject(new Error('A page may not open the settings of its browser')),
};
