import { useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useKeyboardOffset } from '../../../design/keyboard/useKeyboardOffset';
import { useScreenScale } from '../../../design/scale/useScreenScale';

/** A box stays put until the keyboard reaches it, then rises with it up to the status bar. Its parent fills the window. */
export function useKeyboardLift() {
  const { s, height, insets } = useScreenScale();
  const [box, setBox] = useState({ y: 0, height: 0 });
  const { keyboardOffset, isKeyboardVisible } = useKeyboardOffset({
    minSpacing: Math.max(12, s(18)),
    maxSpacing: Math.max(20, s(34)),
    baseSpacingRatio: 0.012,
  });

  const below = height - box.y - box.height;
  const above = Math.max(1, box.y - insets.top - s(12));
  const lifted = useMemo(() => {
    const translateY = keyboardOffset.interpolate({
      inputRange: [below, below + above],
      outputRange: [0, -above],
      extrapolate: 'clamp',
    });
    return { transform: [{ translateY }] };
  }, [keyboardOffset, below, above]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setBox(nativeEvent.layout);
  return { lifted, isKeyboardVisible, onLayout };
}
