import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';

interface PromptWindowProps {
  /** For screen readers. */
  label: string;
  visible: boolean;
  /** The back key, or Escape in a browser. A press beside the card does nothing. */
  onRequestClose: () => void;
  children: ReactNode;
}

/** The dimmed window of a question that has to be answered. */
export function PromptWindow({ label, visible, onRequestClose, children }: PromptWindowProps) {
  return (
    <ModalOverlay
      label={label}
      visible={visible}
      fadesContent
      backdropColor="rgba(0,0,0,0.5)"
      onBackdropPress={onRequestClose}
    >
      {/* Covers the backdrop, so that it takes no presses. */}
      <View style={styles.window}>{children}</View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
});
