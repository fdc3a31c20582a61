import { memo } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useChatStyles } from '../useChatStyles';
import { GuideIntro } from './GuideIntro';
import { SimpleIntro } from './SimpleIntro';

interface ChatIntroProps {
  variant: 'guide' | 'simple';
  nickname: string | undefined;
  isSending: boolean;
  /** How much of its end the dock covers, in points. */
  dockSpace: number;
  onSendMessage: (text: string) => void;
  onShowHint: (text: string) => void;
}

/** What a conversation without messages shows. */
export const ChatIntro = memo(({ variant, nickname, isSending, dockSpace, ...on }: ChatIntroProps) => {
  const styles = useChatStyles(createStyles);
  function sendSuggestion(question: string) {
    Keyboard.dismiss();
    on.onSendMessage(question);
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: dockSpace }]}
    >
      {variant === 'guide' ? (
        <GuideIntro
          disabled={isSending}
          onSuggestionPress={sendSuggestion}
          onRefreshPress={() => on.onShowHint('即将开放')}
        />
      ) : (
        <SimpleIntro nickname={nickname} />
      )}
    </ScrollView>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: s(30) } });
