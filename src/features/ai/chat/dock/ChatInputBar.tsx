import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import type { ImageSource } from '../../../../assets/imageSource';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { DOUBLE_TAP_MS } from '../../../../design/touch/useTapGuard';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { ChatField } from './ChatField';
import { HoldToSpeak, type HoldToSpeakProps } from './HoldToSpeak';
import { SendButton } from './SendButton';

export interface ChatInputBarProps extends HoldToSpeakProps {
  inputMode: 'text' | 'voice';
  inputValue: string;
  sendButtonIcon: ImageSource | undefined;
  onInputChange: (text: string) => void;
  onSendMessage: (text: string) => void;
  onStopGeneration: () => void;
  onToggleInputMode: () => void;
}

/** Beside a mouse lies a keyboard, which covers nothing: the next question is typed without a click on the field. */
const keepsFocus = Platform.OS === 'web' && matchMedia('(pointer: fine)').matches;
/** Also when it was sent, or stopped, by a click. */
const leavesFocus = keepsFocus && { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** Takes a question, typed or spoken. */
export function ChatInputBar({
  inputMode,
  inputValue,
  sendButtonIcon,
  onInputChange,
  onSendMessage,
  onStopGeneration,
  onToggleInputMode,
  onFocusChange,
  ...voice
}: ChatInputBarProps & { onFocusChange: (focused: boolean) => void }) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  const sentAt = useRef(0);
  const { isSending } = voice;
  const byVoice = inputMode === 'voice';
  const listening = byVoice && (voice.voiceRecording || voice.voiceRecognizing);

  // A field that is taken away doesn't report its blur.
  useEffect(() => {
    if (byVoice) onFocusChange(false);
  }, [byVoice, onFocusChange]);

  function sendOrStop(text: string) {
    const question = text.trim();
    if (isSending) {
      if (Date.now() - sentAt.current > DOUBLE_TAP_MS) onStopGeneration();
    } else if (question) {
      sentAt.current = Date.now();
      onSendMessage(question);
    }
  }

  return (
    <View style={listening ? styles.listeningBar : styles.bar}>
      {!listening && (
        <PressArea
          label={byVoice ? '切换到键盘输入' : '切换到语音输入'}
          margin={s(8)}
          style={styles.mode}
          onPress={onToggleInputMode}
        >
          <FigmaImage
            source={byVoice ? aiAssets.chatHoldExpand : aiAssets.chatVoiceMode}
            style={styles.modeIcon}
          />
        </PressArea>
      )}
      {byVoice ? (
        <HoldToSpeak {...voice} />
      ) : (
        <>
          <ChatField
            aria-label="你的问题"
            placeholder="输入你的问题..."
            value={inputValue}
            readOnly={isSending}
            autoFocus={keepsFocus}
            submitBehavior={keepsFocus ? 'submit' : 'blurAndSubmit'}
            maxHeight={170}
            onChangeText={onInputChange}
            onSubmitEditing={({ nativeEvent }) => {
              // The last word may come with the key, before it is drawn.
              if (!isSending) sendOrStop(nativeEvent.text);
            }}
            onFocus={() => onFocusChange(true)}
            // A click beside the field hides no keyboard, and must leave what is being read where it is.
            onBlur={() => onFocusChange(keepsFocus)}
          />
          <View style={styles.send} {...leavesFocus}>
            <SendButton
              icon={sendButtonIcon}
              arrowSize={28}
              stops={isSending}
              disabled={!inputValue.trim() && !isSending}
              onPress={() => sendOrStop(inputValue)}
            />
          </View>
        </>
      )}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      minHeight: s(82),
      gap: s(8),
      paddingVertical: s(9),
      paddingHorizontal: s(12),
      borderRadius: s(41),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(6)}px ${s(24)}px rgba(93, 58, 236, 0.16)`,
    },
    listeningBar: { flexDirection: 'row', height: s(270) },
    mode: { width: s(64), height: s(64), alignItems: 'center', justifyContent: 'center' },
    modeIcon: { width: s(44), height: s(44) },
    send: { height: s(64), justifyContent: 'center' },
  });
