import { memo, type ReactNode, useContext, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  type ViewStyle,
} from 'react-native';
import { backKey } from '../../platform/back-key/backKey';
import { nativeDriver } from '../motion/nativeDriver';
import { Backdrop } from '../touch/Backdrop';
import { ModalWindow } from './ModalWindow';
import { SceneVisible } from './SceneVisible';

interface ModalOverlayProps {
  /** What a screen reader calls the dialog, in Chinese: its title, where it has one. */
  label: string;
  visible: boolean;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  /** A sheet: it stands at the foot of the screen, not in the middle. */
  atFoot?: boolean;
  /** Any other place for the card. */
  contentStyle?: StyleProp<ViewStyle>;
  /** The card fades with the backdrop. Otherwise it is there at once, and gone at once. */
  fadesContent?: boolean;
  /** How long the card stays after `visible` has ended, in milliseconds. */
  closingTime?: number;
  /** A press beside the card. Without it such a press does nothing. */
  onBackdropPress?: () => void;
  /** The back key, or Escape in a browser. By default it counts as a press beside the card. */
  onRequestClose?: () => void;
  children: ReactNode;
}

/** The window under every dialog and bottom sheet. */
export function ModalOverlay({ visible, closingTime = 150, ...overlay }: ModalOverlayProps) {
  const sceneVisible = useContext(SceneVisible);
  const { shown, opacity } = useBackdropFade(visible, closingTime);
  if (!shown || !sceneVisible) return null;
  return <OpenOverlay {...overlay} visible={visible} opacity={opacity} />;
}

function OpenOverlay({
  label,
  visible,
  opacity,
  backdropColor = 'rgba(0,0,0,0.2)',
  style,
  atFoot = false,
  contentStyle,
  fadesContent = false,
  onBackdropPress,
  onRequestClose = onBackdropPress,
  children,
}: ModalOverlayProps & { opacity: Animated.Value }) {
  return (
    // While it fades, the key belongs to what lies below.
    <ModalWindow label={label} closing={!visible} onRequestClose={visible ? onRequestClose : backKey.press}>
      {/* A browser moves the focus to the first place that takes it: not to a field, which opens the keyboard. */}
      <KeyboardAvoidingView tabIndex={0} behavior="padding" style={[styles.layer, style]}>
        {visible && onBackdropPress && <Backdrop onPress={onBackdropPress} />}
        <Animated.View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity }]}
        />
        <Animated.View
          pointerEvents={visible ? 'box-none' : 'none'}
          style={[
            styles.content,
            atFoot && styles.foot,
            contentStyle,
            fadesContent && [ownLayer, { opacity }],
          ]}
        >
          <HeldWhileClosing visible={visible}>{children}</HeldWhileClosing>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

/** The card keeps its last look while the backdrop fades, though its data may be gone already. */
const HeldWhileClosing = memo(
  ({ children }: { visible: boolean; children: ReactNode }) => children,
  (_shown, next) => !next.visible,
);

function useBackdropFade(visible: boolean, closingTime: number) {
  const [shown, setShown] = useState(visible);
  const opacity = useAnimatedValue(visible ? 1 : 0);
  if (visible && !shown) setShown(true);

  useEffect(() => {
    if (!shown) return;
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: visible ? 180 : closingTime,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished) setShown(visible);
    });
    return () => fade.stop();
  }, [visible, closingTime, shown, opacity]);

  return { shown, opacity };
}

/**
 * To smooth text for an LCD, Chromium paints what fades onto a copy of what lies beneath it in the same layer.
 * A translucent backdrop would be there twice, as a dark rectangle around the card.
 */
const ownLayer = Platform.OS === 'web' && ({ willChange: 'opacity' } as ViewStyle);

const styles = StyleSheet.create({
  layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  content: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  foot: { justifyContent: 'flex-end' },
});
