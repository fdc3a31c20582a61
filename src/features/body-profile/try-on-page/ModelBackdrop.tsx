import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface ModelBackdropProps {
  /** A person or a garment: shown whole, since a crop would cost a standing figure its head. */
  uri: string | null | undefined;
  /** Fills the room when there is no address. */
  fallback: ImageSource;
}

/** The large picture of the try-on page. It spans the window, and reaches down to the sheet. */
export function ModelBackdrop({ uri, fallback }: ModelBackdropProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.room}>
      <FigmaImage
        steady
        source={uri ? { uri } : fallback}
        resizeMode={uri ? 'contain' : 'cover'}
        style={uri ? styles.whole : styles.filling}
      />
    </View>
  );
}

const createStyles = ({ s, width, height, insets }: ScreenScale) => {
  const room = height - insets.bottom - s(433);
  return StyleSheet.create({
    room: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: room,
      overflow: 'hidden',
      backgroundColor: appPalette.white,
    },
    // As tall as the figure's picture is at this width, so that a low or wide window cuts off the feet and not the head.
    filling: { ...pictureFill, bottom: undefined, height: Math.max(room, Math.ceil((width * 1305) / 840)) },
    whole: {
      position: 'absolute',
      top: insets.top + s(22),
      width: '100%',
      height: room - insets.top - s(74),
    },
  });
};
