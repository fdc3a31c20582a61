import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, ScrollView, StyleSheet, useAnimatedValue, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { AddCover, ClosetCover, ClosetRow, ROW_HEIGHT } from './ClosetRow';
import { ClosetSheet, HEADER_HEIGHT } from './ClosetSheet';
import { DragHandle, HANDLE_SIZE } from './DragHandle';
import { useClosetReorder } from './useClosetReorder';
import type { WardrobeListItem } from './wardrobeListItem';

/** In design units. The last row in sight is cut off, which says that there are more. */
const SHEET_HEIGHT = 720;
/** The part of the list in which a finger drags. Below it may lie the phone's navigation bar. */
const DRAG_HEIGHT = 600;

interface WardrobeManageSheetProps {
  visible: boolean;
  items: WardrobeListItem[];
  onItemPress: (key: string) => void;
  onAddPress: () => void;
  onBackdropPress: () => void;
  /** A drag has ended. Gives every closet in its new order. */
  onReorder: (items: WardrobeListItem[]) => void;
}

/** The list of closets: switches between them, adds one, and puts them in another order. */
export function WardrobeManageSheet({
  visible,
  items,
  onItemPress,
  onAddPress,
  onBackdropPress,
  onReorder,
}: WardrobeManageSheetProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  const list = useRef<ScrollView>(null);
  const rowHeight = s(ROW_HEIGHT);
  const contentHeight = (items.length + 1) * rowHeight + s(32) + insets.bottom;
  const { shown, liftedKey, liftedTop, followScroll, lift, moveBy, drop, cancel, step } = useClosetReorder({
    visible,
    items,
    list,
    rowHeight,
    contentHeight,
    listHeight: s(SHEET_HEIGHT) - s(HEADER_HEIGHT),
    dragHeight: s(DRAG_HEIGHT),
    edge: s(80),
    onReorder,
  });

  return (
    <ClosetSheet
      label="我的衣橱"
      visible={visible}
      distance={s(SHEET_HEIGHT)}
      style={styles.sheet}
      onBackdropPress={onBackdropPress}
    >
      <ScrollView
        ref={list}
        scrollEnabled={liftedKey === undefined}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ height: contentHeight }}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent.contentOffset.y)}
      >
        <View style={styles.firstSlot}>
          <ClosetRow label="添加云衣橱" cover={<AddCover />} onPress={onAddPress} />
        </View>
        {items.map((item) => (
          <Slot
            key={item.key}
            top={(shown.indexOf(item) + 1) * rowHeight}
            liftedTop={item.key === liftedKey ? liftedTop : undefined}
          >
            <ClosetRow
              label={item.label}
              count={item.count}
              cover={<ClosetCover coverUrl={item.coverUrl} coverImages={item.coverImages} />}
              onPress={() => onItemPress(item.key)}
            >
              <DragHandle
                label={`长按拖动，调整${item.label}的顺序`}
                onLift={(y) => lift(item.key, (rowHeight - s(HANDLE_SIZE)) / 2 + y)}
                onMove={moveBy}
                onDrop={drop}
                onCancel={cancel}
                onStep={(by) => step(item.key, by)}
              />
            </ClosetRow>
          </Slot>
        ))}
      </ScrollView>
    </ClosetSheet>
  );
}

interface SlotProps {
  top: number;
  /** The top edge of the row that is being dragged. */
  liftedTop?: Animated.Value;
  children: ReactNode;
}

/** A row at its place in the list. It slides there when the order changes, unless a finger holds it. */
function Slot({ top, liftedTop, children }: SlotProps) {
  const styles = useStyles(createStyles);
  const y = useAnimatedValue(top);
  const place = useRef<number | undefined>(top);
  useEffect(() => {
    if (liftedTop) {
      place.current = undefined;
      const listener = liftedTop.addListener(({ value }) => y.setValue(value));
      return () => liftedTop.removeListener(listener);
    }
    if (place.current === top) return;
    place.current = top;
    const slide = Animated.timing(y, { toValue: top, duration: 160, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [top, liftedTop, y]);
  return (
    <Animated.View style={[styles.slot, liftedTop && styles.lifted, { transform: [{ translateY: y }] }]}>
      {children}
    </Animated.View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    sheet: { height: s(SHEET_HEIGHT) },
    firstSlot: { marginHorizontal: s(24) },
    slot: { position: 'absolute', left: s(24), right: s(24), top: 0 },
    lifted: {
      zIndex: 1,
      borderRadius: s(12),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(6)}px ${s(12)}px rgba(15,14,17,0.2)`,
    },
  });
