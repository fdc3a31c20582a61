import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { useTopLayer } from './TopLayer';

interface ModalWindowProps {
  /** What a screen reader calls the window, in Chinese: its title, where it has one. */
  label: string;
  /** The back key, or Escape in a browser, while this window is the topmost. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** A transparent window over the whole app, open for as long as it is drawn. */
export function ModalWindow({ label, onRequestClose, children }: ModalWindowProps) {
  const topLayer = useTopLayer();
  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      {children}
      {topLayer}
    </Modal>
  );
}
