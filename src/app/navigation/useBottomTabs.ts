/*
 * Gives a tab bar the lit tab and a press handler that needs only the tab.
 */
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import * as tabs from './tabs';

export function useBottomTabs() {
  const activeBottomTab = useCells((state) => state.activeBottomTab);
  return { activeBottomTab, onTabPress: useFlow(tabs).handleTabPress };
}
