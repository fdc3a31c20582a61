import { type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, useAnimatedValue } from 'react-native';
import { clamp } from '../../../design/geometry/clamp';
import { autoScrollStep, inDraggedOrder, moveFinger, moveKey, restFinger, slotAt } from './reorder';
import type { WardrobeListItem } from './wardrobeListItem';

interface Drag {
  key: string;
  /** All keys, as they lie now. */
  order: string[];
  dropped: boolean;
}

interface ReorderOptions {
  /** A drag ends without a result when the list closes, or when the dragged closet is gone. */
  visible: boolean;
  items: WardrobeListItem[];
  list: RefObject<ScrollView | null>;
  /** All in points. */
  rowHeight: number;
  listHeight: number;
  contentHeight: number;
  /** Within `edge` of its top and bottom the finger scrolls the list. */
  dragHeight: number;
  edge: number;
  onReorder: (items: WardrobeListItem[]) => void;
}

/** Lets a lifted row follow the finger, while the others make room and the list scrolls at its edges. */
export function useClosetReorder({
  visible,
  items,
  list,
  rowHeight,
  listHeight,
  contentHeight,
  dragHeight,
  edge,
  onReorder,
}: ReorderOptions) {
  const [drag, setDrag] = useState<Drag | null>(null);
  if (drag && !(visible && items.some(({ key }) => key === drag.key))) setDrag(null);

  /** Where the lifted row is, from the top of the list's content. */
  const liftedTop = useAnimatedValue(0);
  /** How far the list is scrolled, where in it the finger is, and how far below the row's top it holds on. */
  const touch = useRef({ offset: 0, finger: restFinger(0), grab: 0, slot: 0 });
  const slots = items.length;
  useEffect(() => {
    // The next time it opens, the list starts at its top.
    if (!visible) touch.current.offset = 0;
  }, [visible]);

  const follow = useCallback(() => {
    const { offset, finger, grab, slot } = touch.current;
    const top = finger.y - grab + offset;
    liftedTop.setValue(top);
    const next = slotAt(top + rowHeight / 2, rowHeight, slots);
    if (next === slot) return;
    touch.current.slot = next;
    setDrag((current) => current && { ...current, order: moveKey(current.order, current.key, next) });
  }, [liftedTop, rowHeight, slots]);

  const dragging = drag !== null;
  useEffect(() => {
    if (!dragging) return;
    let frame = requestAnimationFrame(function scrollAtEdges() {
      const { offset, finger } = touch.current;
      const end = Math.max(contentHeight - listHeight, 0);
      const next = clamp(offset + autoScrollStep(finger, dragHeight, edge), 0, end);
      if (next !== offset) {
        touch.current.offset = next;
        list.current?.scrollTo({ y: next, animated: false });
        follow();
      }
      frame = requestAnimationFrame(scrollAtEdges);
    });
    return () => cancelAnimationFrame(frame);
  }, [dragging, list, listHeight, contentHeight, dragHeight, edge, follow]);

  const shown = drag ? inDraggedOrder(items, drag.order) : items;

  // Only here the last moves are sure to be in the order.
  useLayoutEffect(() => {
    if (!drag?.dropped) return;
    setDrag(null);
    onReorder(shown);
  }, [drag, shown, onReorder]);

  return {
    shown,
    liftedKey: drag?.key,
    liftedTop,
    followScroll(offset: number) {
      // During a drag the list scrolls only as told here, and its reports come late.
      if (!dragging) touch.current.offset = offset;
    },
    /** `grab` is how far below the row's top the finger holds it. */
    lift(key: string, grab: number) {
      const slot = items.findIndex((item) => item.key === key);
      const top = (slot + 1) * rowHeight;
      const { offset } = touch.current;
      touch.current = { offset, finger: restFinger(top - offset + grab), grab, slot };
      liftedTop.setValue(top);
      setDrag({ key, order: items.map((item) => item.key), dropped: false });
    },
    moveBy(distance: number) {
      const { finger } = touch.current;
      touch.current.finger = moveFinger(finger, finger.y + distance);
      follow();
    },
    drop: () => setDrag((current) => current && { ...current, dropped: true }),
    cancel: () => setDrag(null),
    /** Moves a row by one place without a drag. */
    step(key: string, by: 1 | -1) {
      const order = items.map((item) => item.key);
      const slot = order.indexOf(key) + by;
      if (slot < 0 || slot >= order.length) return;
      onReorder(inDraggedOrder(items, moveKey(order, key, slot)));
    },
  };
}
