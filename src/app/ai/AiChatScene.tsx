/*
 * Joins the AI chat screen to the cells and to the actions for turns, sessions and voice. The
 * scene itself reads the number of messages, not their texts, and gives the screen ShownMessage,
 * which looks its message up by index. Presses go out to the actions, whose changes to the cells
 * come back through useCells.
 */
import { memo } from 'react';
import { aiAssets } from '../../assets/figma/ai/aiAssets';
import { useBackKey } from '../../design/frame/useBackKey';
import { AiChatScreen } from '../../features/ai/chat/AiChatScreen';
import { MessageRow } from '../../features/ai/chat/message/MessageRow';
import * as teenMode from '../account/openTeenModeGuard';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import * as chatSessions from './chatSessions';
import * as chatTurn from './chatTurn';
import { shownMessages } from './conversations';
import * as ways from './openAiConversation';
import * as voiceInput from './voiceInput';

export function AiChatScene() {
  // An opened history conversation goes before the live one: with historySessionId 'a' and
  // chatSessionId 'b' the key is 'a'. With neither it is an empty string, which stands for a
  // conversation that has no session yet.
  const cells = useCells((state) => ({
    conversationKey: state.historySessionId ?? state.chatSessionId ?? '',
    messageCount: shownMessages(state).length,
    historyItems: state.chatHistory,
    historyStatus: state.chatHistoryStatus,
    nickname: state.currentUser?.nickname,
    introVariant: state.introVariant,
    initialMessage: state.initialMessage,
    inputMode: state.inputMode,
    inputValue: state.inputValue,
    isSending: state.isSending,
    voiceRecording: state.voiceRecording,
    voiceRecognizing: state.voiceRecognizing,
  }));
  const turn = useFlow(chatTurn);
  const sessions = useFlow(chatSessions);
  const voice = useFlow(voiceInput);
  const { openAiHome } = useFlow(ways);
  const { openTeenModeGuardFromAi } = useFlow(teenMode);
  // The back key goes to the history, while the screen's own back button goes to the AI home.
  useBackKey(() => {
    sessions.returnToAiHistory();
    return true;
  });

  return (
    <AiChatScreen
      {...cells}
      Message={ShownMessage}
      sendButtonIcon={aiAssets.chatSendButton}
      teenModeVisible={false}
      onInputChange={turn.changeAiInput}
      onSendMessage={turn.sendAiMessage}
      onInitialMessageConsumed={turn.consumeInitialMessage}
      onStopGeneration={turn.stopAiGeneration}
      onToggleInputMode={voice.toggleAiInputMode}
      onVoicePressIn={voice.startAiVoiceInput}
      onVoicePressOut={voice.releaseAiVoiceInput}
      onVoiceCancel={voice.cancelAiVoiceInput}
      onHistoryPress={sessions.loadAiSessionHistory}
      onHistoryItemPress={sessions.openAiHistorySession}
      onNewChat={sessions.startNewAiChat}
      onTeenModeActivate={openTeenModeGuardFromAi}
      onBack={openAiHome}
    />
  );
}

/** Each message reads its own cell, so that a growing answer redraws nothing but itself. */
const ShownMessage = memo(({ index }: { index: number }) => {
  // Without a running turn the answer key is undefined, which equals no message's key, so a
  // finished message does not count as growing.
  const { message, growing } = useCells((state) => {
    const message = shownMessages(state)[index];
    return { message, growing: message?.key === state.chatTurn?.answerKey };
  });
  const { stopAiGeneration } = useFlow(chatTurn);
  // The index can point past the end when the list gets shorter, for instance when another
  // conversation is opened. The row then draws nothing.
  return message && <MessageRow message={message} growing={growing} onStopGeneration={stopAiGeneration} />;
});
