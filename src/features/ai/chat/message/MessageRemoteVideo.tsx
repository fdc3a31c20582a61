/*
 * Shows a video under its title, in the same kind of frame as a picture but wider. The player has
 * a fixed height and fits the video inside it, so its shape never moves the messages around it. A
 * missing or empty title is replaced by a general one.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { VideoPlayer } from '../../../../design/video/VideoPlayer';
import { chatPalette } from '../chatPalette';
import { useChatStyles } from '../useChatStyles';
import { attachmentFrame } from './attachmentFrame';

/**
 * Memoised on two strings: while the answer's text grows, an unchanged video is not rendered
 * again.
 */
export const MessageRemoteVideo = memo(({ url, title }: { url: string; title?: string }) => {
  const styles = useChatStyles(createStyles);
  return (
    <View style={styles.frame}>
      <Text style={styles.title}>{title || '视频生成结果'}</Text>
      <VideoPlayer uri={url} resizeMode="contain" style={styles.player} />
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    frame: attachmentFrame(s, 520),
    title: {
      marginHorizontal: s(8),
      marginBottom: s(12),
      fontSize: s(22),
      lineHeight: s(36),
      fontWeight: '700',
      color: chatPalette.indigo,
    },
    player: { height: s(360), borderRadius: s(18) },
  });
