import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { dragSurface } from '../../../design/touch/dragSurface';
import { usePanGesture } from '../../../design/touch/usePanGesture';
import { garmentPicture } from '../../../widgets/outfit-picker/thumbnail';
import type { CanvasLayout } from './canvasLayout';
import type { Point } from './canvasSpace';
import { hasCentreIn, itemFrame, moveFrame, type OutfitCanvasItem } from './itemFrame';

export interface CanvasItemActions {
  /** With its new top left corner, in the canvas's own space. */
  onItemDragEnd: (key: string, offset: Point) => void;
  /** It was dropped on the delete zone. */
  onItemRemove: (key: string) => void;
}

interface DraggableCanvasItemProps extends CanvasItemActions {
  item: OutfitCanvasItem;
  layout: CanvasLayout;
  onDragActiveChange: (active: boolean) => void;
}

/** A finger that moves no further than this has only tapped. */
const TAP_TRAVEL = 2;
export const LIFTED_LEVEL = 99;

/** A garment that follows the finger. Its owner hears of a drag only when it starts and ends. */
export const DraggableCanvasItem = memo(function DraggableCanvasItem({
  item,
  layout: { card, factor, deleteZone },
  onDragActiveChange,
  onItemDragEnd,
  onItemRemove,
}: DraggableCanvasItemProps) {
  const styles = useStyles(createStyles);
  const [travel, setTravel] = useState<{ dx: number; dy: number }>();
  const hasMoved = useRef(false);
  const resting = itemFrame(item, factor);

  const pan = usePanGesture({
    onStart(start) {
      hasMoved.current = false;
      setTravel(start);
      onDragActiveChange(true);
    },
    onMove(move) {
      hasMoved.current ||= Math.max(Math.abs(move.dx), Math.abs(move.dy)) > TAP_TRAVEL;
      setTravel(move);
    },
    onEnd({ dx, dy }, released) {
      const dropped = moveFrame(resting, dx, dy, card);
      setTravel(undefined);
      onDragActiveChange(false);
      // A garment may lie on the delete zone by itself: a tap must not remove it.
      if (released && hasMoved.current && hasCentreIn(dropped, deleteZone)) onItemRemove(item.key);
      else onItemDragEnd(item.key, { x: dropped.left / factor.x, y: dropped.top / factor.y });
    },
  });

  const shown = travel ? moveFrame(resting, travel.dx, travel.dy, card) : resting;
  const transform = [
    { translateX: shown.left - resting.left },
    { translateY: shown.top - resting.top },
    { rotate: `${item.rotation}deg` },
    { scale: travel ? 1.04 : 1 },
  ];
  return (
    <View
      {...pan}
      accessible
      role="img"
      aria-label={item.label}
      style={[styles.item, dragSurface, resting, { transform, zIndex: travel ? LIFTED_LEVEL : item.zIndex }]}
    >
      <FigmaImage source={garmentPicture(item.uri)} resizeMode="contain" style={styles.picture} />
      {travel && <View style={styles.lifted} />}
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    item: { position: 'absolute' },
    picture: { width: '100%', height: '100%' },
    lifted: {
      ...StyleSheet.absoluteFill,
      borderWidth: 1,
      borderColor: 'rgba(154,149,145,0.5)',
      borderRadius: s(12),
      boxShadow: `0px ${s(8)}px ${s(18)}px rgba(0,0,0,0.14)`,
      pointerEvents: 'none',
    },
  });
