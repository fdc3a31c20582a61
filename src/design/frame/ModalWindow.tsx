import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Modal, StyleSheet, View } from 'react-native';
import { deferFocus } from '../../platform/focus/deferFocus';
import { useClosingTapGuard, useTopLayer } from './TopLayer';

interface ModalWindowProps {
  /** What a screen reader calls the window, in Chinese: its title, where it has one. */
  label: string;
  /** It has been closed, and is only drawn until it has faded. */
  closing?: boolean;
  /** The back key, or Escape in a browser, while this window is the topmost. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** A transparent window over the whole app, open for as long as it is drawn. */
export function ModalWindow({ label, closing = false, onRequestClose, children }: ModalWindowProps) {
  const topLayer = useTopLayer();
  const noteTouch = useClosingTapGuard(closing);
  useEffect(deferFocus, []);
  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      // A phone's window has no name of its own, so it is spoken.
      onShow={() => AccessibilityInfo.announceForAccessibility(label)}
      onRequestClose={onRequestClose}
    >
      <View style={styles.content} onStartShouldSetResponderCapture={noteTouch}>
        {children}
      </View>
      {topLayer}
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
