import { type ReactNode, useEffect } from 'react';
import { Animated, StyleSheet, useAnimatedValue } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { nativeDriver } from '../../../design/motion/nativeDriver';

interface PromptWindowProps {
  visible: boolean;
  /** The back key, or Escape in a browser. A press beside the card does nothing. */
  onRequestClose: () => void;
  children: ReactNode;
}

/** The dimmed window of a question that has to be answered. */
export function PromptWindow({ visible, onRequestClose, children }: PromptWindowProps) {
  const opacity = useAnimatedValue(0);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: visible ? 180 : 150,
      useNativeDriver: nativeDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [visible, opacity]);

  return (
    <ModalOverlay visible={visible} backdropColor="rgba(0,0,0,0.5)" onBackdropPress={onRequestClose}>
      {/* Covers the backdrop, so that it takes no presses. */}
      <Animated.View style={[styles.window, { opacity }]}>{children}</Animated.View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
});
