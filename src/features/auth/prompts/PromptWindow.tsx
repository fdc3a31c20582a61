import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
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
      contentStyle={styles.window}
      onRequestClose={onRequestClose}
    >
      {children}
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({ window: { paddingHorizontal: 24 } });
