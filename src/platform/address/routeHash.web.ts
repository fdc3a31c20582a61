import type { RouteHash } from './types';

const inPage = typeof window !== 'undefined';

function write(method: 'pushState' | 'replaceState', hash: string) {
  if (!inPage || window.location.protocol === 'file:') return;
  try {
    window.history[method](window.history.state, '', hash);
  } catch {
    window.location.hash = hash;
  }
}

export const routeHash: RouteHash = {
  read: () => (inPage ? window.location.hash : ''),
  replace: (hash) => write('replaceState', hash),
  push: (hash) => write('pushState', hash),
  onChange(run) {
    if (!inPage) return () => {};
    const listener = () => run(window.location.hash);
    window.addEventListener('hashchange', listener);
    return () => window.removeEventListener('hashchange', listener);
  },
};
