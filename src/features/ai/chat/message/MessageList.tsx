import { type ComponentType, memo, startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStableCallback } from '../../../../design/touch/useStableCallback';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { findNearMessages } from './nearMessages';

/** So many are drawn at first. */
const FIRST_MESSAGES = 4;
/** How far beyond the window messages are drawn, in window heights. */
const REACH = 2;

interface MessageListProps {
  count: number;
  /** Draws the message at a position. It follows its message by itself, so a growing answer redraws no list. */
  Message: ComponentType<{ index: number }>;
  /** How much of the list's end the dock covers, in points. */
  dockSpace: number;
  inputFocused: boolean;
  keyboardVisible: boolean;
}

/**
 * The list is scrolled from its end, and draws only what is near the window: a long conversation opens at once, and
 * older messages come in without moving what is being read.
 */
export const MessageList = memo(
  ({ count, Message, dockSpace, inputFocused, keyboardVisible }: MessageListProps) => {
    const { height } = useChatScale();
    const styles = useChatStyles(createStyles);
    const list = useRef<ScrollView>(null);
    const offset = useRef(0);
    const [heights] = useState<(number | undefined)[]>([]);
    const [near, setNear] = useState({
      first: Math.max(count - FIRST_MESSAGES, 0),
      last: Number.POSITIVE_INFINITY,
    });
    const typing = inputFocused || keyboardVisible;

    const scrollToLatest = useCallback(() => {
      if (offset.current > 0) list.current?.scrollTo({ y: 0 });
    }, []);
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new message and a higher dock are reasons to scroll
    useEffect(() => {
      if (typing && !keyboardVisible) return;
      // The keyboard takes its time to come up.
      const timers = (typing ? [60, 280] : [100]).map((delay) => setTimeout(scrollToLatest, delay));
      return () => timers.forEach(clearTimeout);
    }, [count, dockSpace, typing, keyboardVisible, scrollToLatest]);

    function drawNear({ mayDrop }: { mayDrop: boolean }) {
      const stretch = { from: offset.current - REACH * height, to: offset.current + (1 + REACH) * height };
      const next = findNearMessages(near, { count, heights, ...stretch });
      const changes =
        next.first < near.first ||
        next.last > near.last ||
        (mayDrop && (next.first > near.first || next.last < near.last));
      if (changes) startTransition(() => setNear(next));
    }
    const noteHeight = useStableCallback((index: number, measured: number) => {
      const hasGrown = measured > (heights[index] ?? measured);
      heights[index] = measured;
      if (hasGrown && index === count - 1 && !typing) scrollToLatest();
      drawNear({ mayDrop: false });
    });

    // The latest is always drawn, so that its growth is seen.
    const latest = count - 1;
    const last = Math.min(near.last, latest - 1);
    const skipped = heights.slice(last + 1, latest).reduce<number>((sum, one) => sum + (one ?? 0), 0);
    const row = (index: number) => <Row key={index} index={index} Message={Message} onHeight={noteHeight} />;
    return (
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={32}
        // Android would scroll to where a tapped video lay if the list weren't turned round.
        scrollsChildToFocus={false}
        style={fromItsEnd.list}
        contentContainerStyle={[styles.content, fromItsEnd.content, { paddingBottom: dockSpace }]}
        onScroll={({ nativeEvent }) => {
          offset.current = Math.abs(nativeEvent.contentOffset.y);
          drawNear({ mayDrop: true });
        }}
      >
        {[
          ...Array.from({ length: last + 1 - near.first }, (_, step) => row(near.first + step)),
          <View key="skipped" style={{ height: skipped }} />,
          row(latest),
        ]}
      </ScrollView>
    );
  },
);

interface RowProps extends Pick<MessageListProps, 'Message'> {
  index: number;
  onHeight: (index: number, height: number) => void;
}

const Row = memo(({ index, Message, onHeight }: RowProps) => {
  const styles = useChatStyles(createStyles);
  return (
    <View style={styles.row} onLayout={({ nativeEvent }) => onHeight(index, nativeEvent.layout.height)}>
      <Message index={index} />
    </View>
  );
});

/** A browser can count from the end by itself. On the phone the list is turned round, and its content back again. */
const fromItsEnd: Record<'list' | 'content', ViewStyle> =
  Platform.OS === 'web'
    ? { list: { flexDirection: 'column-reverse', overflowAnchor: 'none' } as ViewStyle, content: {} }
    : { list: { transform: [{ scale: -1 }] }, content: { transform: [{ scale: -1 }] } };

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingTop: s(20), paddingHorizontal: s(24) },
    row: { paddingVertical: s(8) },
  });
