import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { useKeyboardOffset } from '../../../design/keyboard/useKeyboardOffset';
import { Notice } from '../../../design/notice/Notice';
import { useNotice } from '../../../design/notice/useNotice';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { Backdrop } from '../../../design/touch/Backdrop';
import { AiTeenModeModal } from '../guardian/AiTeenModeModal';
import { ChatHeader } from './ChatHeader';
import { chatPalette } from './chatPalette';
import { Creators } from './creator/Creators';
import type { CreatorKind } from './creator/creatorQuestion';
import { ActionChips } from './dock/ActionChips';
import { ChatInputBar, type ChatInputBarProps } from './dock/ChatInputBar';
import { type ChatHistoryProps, HistoryDrawer } from './history/HistoryDrawer';
import { ChatIntro } from './intro/ChatIntro';
import { MessageList } from './message/MessageList';
import { useChatScale, useChatStyles } from './useChatStyles';

export interface AiChatScreenProps extends ChatInputBarProps, ChatHistoryProps {
  /** Another conversation starts at its own end. */
  conversationKey: string;
  messageCount: number;
  /** Draws the message at a position, and follows it while it grows. */
  Message: ComponentType<{ index: number }>;
  introVariant: 'guide' | 'simple';
  nickname: string | undefined;
  /** A question to send as soon as no answer is under way. */
  initialMessage: string | null;
  /** Without it, the guardian notice shows until it is dismissed. */
  teenModeVisible: boolean | undefined;
  onInitialMessageConsumed: () => void;
  onTeenModeActivate: () => void;
  onBack: () => void;
}

/** The conversation with the stylist. */
export function AiChatScreen({
  conversationKey,
  messageCount,
  Message,
  introVariant,
  nickname,
  initialMessage,
  teenModeVisible,
  historyItems,
  historyStatus,
  onInitialMessageConsumed,
  onTeenModeActivate,
  onBack,
  onHistoryPress,
  onHistoryItemPress,
  onNewChat,
  ...input
}: AiChatScreenProps) {
  const { isSending, sendButtonIcon, onSendMessage, onStopGeneration } = input;
  const { s, insets } = useChatScale();
  const styles = useChatStyles(createStyles);
  const { notice, showNotice } = useNotice(1600);
  const [opened, setOpened] = useState<CreatorKind | 'history'>();
  const [localTeenModeVisible, setLocalTeenModeVisible] = useState(true);
  const [inputFocused, setInputFocused] = useState(false);
  const [dockHeight, setDockHeight] = useState(s(184));
  const { keyboardInset, isKeyboardVisible } = useKeyboardOffset({
    minSpacing: Math.max(4, s(6)),
    maxSpacing: Math.max(8, s(12)),
    baseSpacingRatio: 0.004,
  });

  const consumedInitialMessage = useRef('');
  useEffect(() => {
    const question = initialMessage?.trim();
    if (!question || isSending || question === consumedInitialMessage.current) return;
    consumedInitialMessage.current = question;
    onInitialMessageConsumed();
    onSendMessage(question);
  }, [initialMessage, isSending, onInitialMessageConsumed, onSendMessage]);

  const close = useCallback(() => setOpened(undefined), []);
  const open = useCallback((part: CreatorKind | 'history') => {
    Keyboard.dismiss();
    setOpened(part);
  }, []);
  const openHistoryDrawer = useCallback(() => {
    open('history');
    onHistoryPress();
  }, [open, onHistoryPress]);
  const dismissTeenModeNotice = () => setLocalTeenModeVisible(false);

  const dockBottom = isKeyboardVisible ? keyboardInset : s(24) + insets.bottom;
  const dockSpace = dockBottom + dockHeight + s(36);
  return (
    <View style={styles.screen}>
      <ChatHeader onBack={onBack} onHistoryPress={openHistoryDrawer} />
      <View style={styles.body}>
        {messageCount > 0 ? (
          <MessageList
            key={conversationKey}
            count={messageCount}
            keyboardVisible={isKeyboardVisible}
            // At a desk the field keeps the focus, and takes no text while an answer is under way.
            inputFocused={inputFocused && !isSending}
            {...{ Message, dockSpace }}
          />
        ) : (
          <ChatIntro
            variant={introVariant}
            onShowHint={showNotice}
            {...{ nickname, isSending, dockSpace, onSendMessage }}
          />
        )}
        {isKeyboardVisible && <Backdrop label="收起键盘" onPress={Keyboard.dismiss} />}
      </View>
      <View style={[styles.fade, { height: dockBottom + dockHeight }]} />
      <View
        style={[styles.dock, { bottom: dockBottom }]}
        onLayout={({ nativeEvent }) => setDockHeight(nativeEvent.layout.height)}
      >
        {!input.voiceRecording && !input.voiceRecognizing && <ActionChips onPress={open} />}
        <ChatInputBar {...input} onFocusChange={setInputFocused} />
      </View>
      <Notice text={notice} style={styles.hint} />
      <Creators
        shown={opened === 'history' ? undefined : opened}
        keyboardVisible={isKeyboardVisible}
        onClose={close}
        {...{ isSending, sendButtonIcon, onSendMessage, onStopGeneration }}
      />
      <HistoryDrawer
        visible={opened === 'history'}
        onClose={close}
        {...{ historyItems, historyStatus, onHistoryPress, onHistoryItemPress, onNewChat }}
      />
      <AiTeenModeModal
        visible={teenModeVisible ?? localTeenModeVisible}
        onLinkPress={onTeenModeActivate}
        onPrimaryPress={dismissTeenModeNotice}
        onClose={dismissTeenModeNotice}
      />
    </View>
  );
}

const createStyles = ({ s, insets, layoutWidth, scale }: ScreenScale) => {
  const { pageTop, pageMiddle, pageBottom } = chatPalette;
  return StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden', ...linearGradient('bottom', [pageTop, pageMiddle, pageBottom]) },
    body: { flex: 1 },
    // Messages that are scrolled under the dock fade away.
    fade: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      pointerEvents: 'none',
      ...linearGradient('bottom', [`${pageBottom}00`, `${pageBottom} 40%`]),
    },
    dock: {
      position: 'absolute',
      alignSelf: 'center',
      width: calcContentWidth(layoutWidth, scale),
      pointerEvents: 'box-none',
    },
    hint: { top: insets.top + s(124) },
  });
};
