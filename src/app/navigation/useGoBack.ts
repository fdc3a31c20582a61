import { createContext, useContext } from 'react';

/** The host hands it down: a scene that read the route table itself would close a circle of imports. */
export const GoBack = createContext<(() => void) | null>(null);

/** A screen's back button leads where the back key does. */
export function useGoBack(): () => void {
  const goBack = useContext(GoBack);
  if (!goBack) throw new Error('useGoBack needs the scene host above it');
  return goBack;
}
