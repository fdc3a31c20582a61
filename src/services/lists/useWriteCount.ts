import { useSyncExternalStore } from 'react';
import { type ListKind, onWrite, writeCount } from './writes';

/** Changes after each write to that kind of list, whoever made it. A hook that reads the list depends on it. */
export const useWriteCount = (kind: ListKind | undefined): number =>
  useSyncExternalStore(onWrite, () => (kind ? writeCount(kind) : 0));
