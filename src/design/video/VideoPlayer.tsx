import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { VideoProps } from '../../platform/video/types';
import { Video } from '../../platform/video/Video';

interface VideoPlayerProps extends Partial<VideoProps> {
  uri: string;
  /** Size and corners of the player's box, which otherwise fills its parent. */
  style?: StyleProp<ViewStyle>;
}

export function VideoPlayer({
  uri,
  style,
  paused = true,
  muted = false,
  repeat = false,
  controls = true,
  resizeMode = 'cover',
}: VideoPlayerProps) {
  return (
    <View style={[styles.box, style]}>
      <Video {...{ uri, paused, muted, repeat, controls, resizeMode }} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: '#000000' },
});
