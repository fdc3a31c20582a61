import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useAnimatedValue } from 'react-native';
import type { ImageSource } from '../../../../assets/imageSource';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { pictureFill } from '../../../../design/image/pictureFill';
import { nativeDriver } from '../../../../design/motion/nativeDriver';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';

/** Of a whole card, in units of the canvas. Low windows and long questions leave less room. */
export const CARD_HEIGHT = 1088;

const FADE_MS = 320;

/** When the service's picture comes in place of a built-in one, that one fades away over it once it has loaded. */
export function CardPicture({ image }: { image: ImageSource }) {
  const styles = useStyles(createStyles);
  const [first] = useState(() => image);
  const [isReplaced, setReplaced] = useState(false);
  const [faded, setFaded] = useState(false);
  const opacity = useAnimatedValue(1);
  const reveal = () => setReplaced(true);

  useEffect(() => {
    if (!isReplaced) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: nativeDriver });
    fade.start(({ finished }) => setFaded(finished));
    return () => fade.stop();
  }, [isReplaced, opacity]);

  return (
    <>
      {image !== first && (
        <FigmaImage source={image} style={styles.picture} onLoad={reveal} onError={reveal} />
      )}
      {!faded && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
          <FigmaImage source={first} style={styles.picture} />
        </Animated.View>
      )}
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // As tall as a whole card, so that a lower one cuts off the feet and not the head.
    picture: { ...pictureFill, bottom: undefined, height: s(CARD_HEIGHT) },
  });
