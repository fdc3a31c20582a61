/*
 * Turns one message into what the list shows for it. A question that parses as a creator request
 * gets its own card; other text is split into segments, drawn in order, with attached pictures and
 * then videos after them. An answer under way that has nothing to show yet is replaced by the
 * waiting card, which stands outside the bubble. Nothing is stored here: the choice is made afresh
 * on each render.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { linearGradient } from '../../../../design/gradient/linearGradient';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import type { AiMessage } from '../aiMessage';
import { chatPalette } from '../chatPalette';
import { parseCreatorQuestion } from '../creator/creatorQuestion';
import { useChatStyles } from '../useChatStyles';
import { CreatorUserMessage } from './CreatorUserMessage';
import { MessageMarkdownText } from './MessageMarkdownText';
import { MessageRemoteImage } from './MessageRemoteImage';
import { MessageRemoteVideo } from './MessageRemoteVideo';
import { drawsPicture, parseMessageContent } from './messageSegments';
import { OutfitGeneratingCard } from './OutfitGeneratingCard';

interface MessageRowProps {
  message: AiMessage;
  /** It is the answer that is under way. */
  growing: boolean;
  /**
   * Reached only through the waiting card; once the answer has something to show, this row offers
   * no way to stop it.
   */
  onStopGeneration: () => void;
}

/** A question at the right, or an answer at the left. */
export function MessageRow({ message, growing, onStopGeneration }: MessageRowProps) {
  const styles = useChatStyles(createStyles);
  const { text, variant, images = [], videos = [] } = message;
  const isUser = variant === 'user';
  // `variant` doubles as the name of a style, so a new variant needs a style of the same name
  // below.
  const inBubble = (content: ReactNode) => (
    <View role="article" style={[styles.bubble, styles[variant]]}>
      {content}
    </View>
  );

  // Only questions are tried, so an answer that happens to look like a creator request is still
  // drawn as text.
  const payload = isUser ? parseCreatorQuestion(text) : undefined;
  if (payload) return inBubble(<CreatorUserMessage payload={payload} />);

  const segments = parseMessageContent(text, growing);
  // An attached picture that the text already shows is not drawn a second time. Addresses must
  // match exactly for that.
  const pictures = images.filter(({ url }) => !drawsPicture(segments, url));
  // Counting segments would not do, as there is at least one even for an empty message. Text made
  // of spaces or line breaks counts as nothing, and so does an answer that so far is only a
  // held-back address.
  const hasContent =
    pictures.length + videos.length > 0 ||
    segments.some((segment) => segment.type === 'image' || segment.text.trim());
  if (growing && !hasContent) return <OutfitGeneratingCard onStop={onStopGeneration} />;

  return inBubble(
    <>
      {segments.map((segment) =>
        segment.type === 'image' ? (
          <MessageRemoteImage key={segment.key} url={segment.url} alt={segment.alt} />
        ) : (
          <MessageMarkdownText key={segment.key} text={segment.text} isUser={isUser} />
        ),
      )}
      {pictures.map(({ key, url, alt }) => (
        <MessageRemoteImage key={key} url={url} alt={alt} />
      ))}
      {videos.map(({ key, url, title }) => (
        <MessageRemoteVideo key={key} url={url} title={title} />
      ))}
    </>,
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    bubble: {
      paddingVertical: s(18),
      paddingHorizontal: s(24),
      boxShadow: `0px ${s(4)}px ${s(14)}px ${chatPalette.shadow}`,
    },
    user: {
      alignSelf: 'flex-end',
      maxWidth: '80%',
      borderRadius: s(24),
      borderTopRightRadius: s(4),
      ...linearGradient('bottom right', [chatPalette.lightViolet, appPalette.violet]),
    },
    assistant: {
      alignSelf: 'flex-start',
      maxWidth: '92%',
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: appPalette.white,
      borderRadius: s(28),
      borderTopLeftRadius: s(8),
      backgroundColor: 'rgba(255,255,255,0.88)',
    },
  });
