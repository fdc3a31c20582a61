/*
 * Draws a creator request inside the question's bubble: its picture, then a line of video options,
 * then the prompt, leaving out what is empty. Only a video payload carries a `type` key, and that
 * key decides whether the options line appears.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import type { PictureCreatorPayload, VideoCreatorPayload } from '../creator/creatorQuestion';
import { useChatStyles } from '../useChatStyles';
import { MessageRemoteImage } from './MessageRemoteImage';

/** A request for a picture or a video, as the person made it. */
export function CreatorUserMessage({ payload }: { payload: PictureCreatorPayload | VideoCreatorPayload }) {
  const styles = useChatStyles(createStyles);
  // Either can be empty. The `!!` below turns an empty string into false, so that no bare text
  // lands in a `View`.
  const { mainImageUrl, prompt } = payload;
  return (
    <View style={styles.card}>
      {!!mainImageUrl && <MessageRemoteImage url={mainImageUrl} />}
      {'type' in payload && <Text style={styles.options}>{describeVideo(payload)}</Text>}
      {!!prompt && <Text style={styles.prompt}>{prompt}</Text>}
    </View>
  );
}

/**
 * Ratio "9:16" and duration "5s" without a scene give "生成视频 · 比例 9:16 · 时长 5s"; the scene brings
 * its own separator.
 */
const describeVideo = ({ ratio, duration, scene }: VideoCreatorPayload) =>
  `生成视频 · 比例 ${ratio} · 时长 ${duration}${scene ? ` · 场景 ${scene}` : ''}`;

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { width: s(420), maxWidth: '100%' },
    options: { marginTop: s(8), fontSize: s(21), lineHeight: s(32), color: 'rgba(255,255,255,0.78)' },
    prompt: { marginTop: s(12), fontSize: s(24), lineHeight: s(36), color: appPalette.white },
  });
