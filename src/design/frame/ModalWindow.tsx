import { type ReactNode, useEffect } from 'react';
import { type GestureResponderEvent, Modal, StyleSheet, View } from 'react-native';
import { deferFocus } from '../../platform/focus/deferFocus';
import { screenReader } from '../../platform/screen-reader/screenReader';
import { useWayBack } from '../touch/useLayerFocus';
import { forgetTap, useTapGuard, watchTouches } from '../touch/useTapGuard';
import { useTopLayer } from './TopLayer';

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
  useTapGuard(!closing);
  useWayBack();
  useEffect(deferFocus, []);

  function handleRequestClose() {
    forgetTap();
    onRequestClose?.();
  }

  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      // A phone's window has no name of its own, so it is spoken.
      onShow={() => screenReader.announce(label)}
      onRequestClose={handleRequestClose}
    >
      <View style={styles.content} {...watchTouches} onStartShouldSetResponder={leaveUnclaimed}>
        {children}
      </View>
      {topLayer}
    </Modal>
  );
}

/**
 * `Modal` would claim every touch that no control wants. But Android tells nobody of a finger that lifts after its
 * window has gone: the claim would stay, and cost the next tap.
 */
function leaveUnclaimed(event: GestureResponderEvent) {
  event.stopPropagation();
  return false;
}

const styles = StyleSheet.create({ content: { flex: 1 } });
