/*
 * Shows a picture from an address, scaled whole into a frame whose height follows the picture's
 * shape. `usePictureAspect` supplies the shape; until it is known a fixed height holds the place.
 * A failure there, or one while the image loads, leads to the same text box.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { usePictureAspect } from '../../../../services/device/usePictureAspect';
import { chatPalette } from '../chatPalette';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { attachmentFrame } from './attachmentFrame';

/** In design units. */
const MESSAGE_IMAGE_MAX_HEIGHT = 680;
/**
 * The frame's 420 less its padding of 12 on both sides. It has to follow if either changes, or the
 * height worked out from it no longer fits the picture.
 */
const PICTURE_WIDTH = 396;
const FIRST_HEIGHT = 504;

/** A picture in a frame that takes its shape, or a box that says that it can't be shown. */
export const MessageRemoteImage = memo(({ url, alt }: { url: string; alt?: string }) => {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  const { status, aspect } = usePictureAspect(url);
  const [brokenUrl, setBrokenUrl] = useState<string>();

  // The broken address is remembered rather than a flag, so a new `url` gets its own try without
  // any reset.
  if (status === 'failed' || brokenUrl === url) {
    return (
      <View style={[styles.frame, styles.fallback]}>
        <Text style={styles.fallbackText}>{alt || '图片暂时无法显示'}</Text>
      </View>
    );
  }
  // Aspect is width over height. At 1.5 the height is 396 / 1.5 + 24 = 288; at 0.5 the 792 is
  // capped to 680, which gives 704.
  const height = aspect ? Math.min(MESSAGE_IMAGE_MAX_HEIGHT, PICTURE_WIDTH / aspect) + 24 : FIRST_HEIGHT;
  return (
    <View role="img" accessible aria-label={alt || '图片'} style={styles.frame}>
      <FigmaImage
        source={{ uri: url }}
        resizeMode="contain"
        style={[styles.picture, { height: s(height) }]}
        onError={() => setBrokenUrl(url)}
      />
      {!!alt && <Text style={styles.caption}>{alt}</Text>}
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    frame: attachmentFrame(s, 420),
    picture: { width: '100%', borderRadius: s(18) },
    caption: {
      marginTop: s(8),
      fontSize: s(20),
      lineHeight: s(30),
      textAlign: 'center',
      color: chatPalette.quiet,
    },
    fallback: { minHeight: s(160), justifyContent: 'center' },
    fallbackText: { fontSize: s(24), lineHeight: s(36), textAlign: 'center', color: chatPalette.quiet },
  });
