import { useEffect, useMemo, useRef } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { dragSurface } from '../../../design/touch/dragSurface';
import { stepActions } from '../../../design/touch/stepActions';
import { TREMBLE } from './reorder';

interface DragHandleProps {
  label: string;
  /** The finger has rested on the handle, so many points below its top. */
  onLift: (y: number) => void;
  /** By so many points, down or up. */
  onMove: (distance: number) => void;
  onDrop: () => void;
  /** The system took the touch away. */
  onCancel: () => void;
  /** One place down or up, for those who can't drag. */
  onStep: (by: 1 | -1) => void;
}

/** In design units. The picture alone would be hard to hit. */
export const HANDLE_SIZE = 96;
const PICTURE_BOX = 48;

const LONG_PRESS = 200;

export function DragHandle({ label, ...actions }: DragHandleProps) {
  const styles = useStyles(createStyles);
  const latest = useRef(actions);
  useEffect(() => {
    latest.current = actions;
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const touch = useMemo(() => {
    let lifted = false;
    let grab = 0;
    let moved = 0;
    const lift = () => {
      lifted = true;
      latest.current.onLift(grab + moved);
    };
    const end = (report: 'onDrop' | 'onCancel') => {
      clearTimeout(timer.current);
      if (lifted) latest.current[report]();
      lifted = false;
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Until the row is lifted a swipe may scroll the list.
      onShouldBlockNativeResponder: () => false,
      onPanResponderTerminationRequest: () => !lifted,
      onPanResponderGrant: ({ nativeEvent: { locationY } }) => {
        grab = locationY;
        moved = 0;
        timer.current = setTimeout(lift, LONG_PRESS);
      },
      onPanResponderMove: ({ nativeEvent }, { dy }) => {
        if (!lifted && Math.abs(dy) > TREMBLE) {
          // A finger that moves on before the time is up wants to scroll. A mouse has its wheel for that.
          clearTimeout(timer.current);
          if ('type' in nativeEvent && nativeEvent.type === 'mousemove') lift();
        }
        if (lifted) latest.current.onMove(dy - moved);
        moved = dy;
      },
      onPanResponderRelease: () => end('onDrop'),
      onPanResponderTerminate: () => end('onCancel'),
    });
  }, []);

  return (
    <View
      role="button"
      aria-label={label}
      style={[styles.handle, dragSurface]}
      {...touch.panHandlers}
      {...stepActions((by) => actions.onStep(by === 1 ? -1 : 1))}
    >
      <View pointerEvents="none">
        <FigmaImage source={wardrobeClothesAssets.clothesHomeScrollIcon} style={styles.icon} />
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    handle: {
      width: s(HANDLE_SIZE),
      height: s(HANDLE_SIZE),
      marginHorizontal: s(PICTURE_BOX - HANDLE_SIZE) / 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    icon: { width: s(36), height: s(36) },
  });
