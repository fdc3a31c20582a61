import { type ComponentType, memo, useCallback, useEffect, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useChatStyles } from '../useChatStyles';

interface MessageListProps {
  count: number;
  /** Draws the message at a position. It follows its message by itself, so a growing answer redraws no list. */
  Message: ComponentType<{ index: number }>;
  /** How much of the list's end the dock covers, in points. */
  dockSpace: number;
  inputFocused: boolean;
  keyboardVisible: boolean;
}

/** The list is upside down: a long conversation opens at its end without drawing all that came before. */
export const MessageList = memo(
  ({ count, Message, dockSpace, inputFocused, keyboardVisible }: MessageListProps) => {
    const styles = useChatStyles(createStyles);
    const list = useRef<FlatList<number>>(null);
    const latestFirst = useMemo(() => Array.from({ length: count }, (_, step) => count - 1 - step), [count]);
    const typing = inputFocused || keyboardVisible;
    const scrollToLatest = useCallback(() => list.current?.scrollToOffset({ offset: 0 }), []);

    // biome-ignore lint/correctness/useExhaustiveDependencies: a new message and a higher dock are reasons to scroll
    useEffect(() => {
      if (typing && !keyboardVisible) return;
      // The keyboard takes its time to come up.
      const timers = (typing ? [60, 280] : [100]).map((delay) => setTimeout(scrollToLatest, delay));
      return () => timers.forEach(clearTimeout);
    }, [count, dockSpace, typing, keyboardVisible, scrollToLatest]);

    const renderItem = useCallback(
      ({ item }: { item: number }) => (
        // Only the latest message's growth counts: the list also grows while it is scrolled back.
        <View style={styles.row} onLayout={item === count - 1 && !typing ? scrollToLatest : undefined}>
          <Message index={item} />
        </View>
      ),
      [Message, count, typing, scrollToLatest, styles],
    );

    return (
      <FlatList
        ref={list}
        inverted
        data={latestFirst}
        keyExtractor={String}
        renderItem={renderItem}
        initialNumToRender={8}
        maxToRenderPerBatch={2}
        windowSize={7}
        removeClippedSubviews={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: dockSpace }]}
      />
    );
  },
);

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // Top and bottom are swapped here: a short conversation starts under the header.
    content: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: s(20), paddingHorizontal: s(24) },
    row: { paddingVertical: s(8) },
  });
