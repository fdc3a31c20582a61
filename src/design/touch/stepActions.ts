import type { ViewProps } from 'react-native';

const stepOfKey: Record<string, 1 | -1 | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** Moves a slider without a drag: by a screen reader's gestures and by the arrow keys. */
export function stepActions(step: (by: 1 | -1) => void): ViewProps {
  const keys = {
    onKeyDown({ key }: { key: string }) {
      const by = stepOfKey[key];
      if (by) step(by);
    },
  };
  return {
    accessible: true,
    tabIndex: 0,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
    ...keys,
  };
}
