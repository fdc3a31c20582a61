import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useAnimatedValue } from 'react-native';
import type { ImageSource } from '../../../../assets/imageSource';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { pictureFill } from '../../../../design/image/pictureFill';
import { nativeDriver } from '../../../../design/motion/nativeDriver';

const FADE_MS = 320;

/** When the service's picture comes in place of a built-in one, that one fades away over it once it has loaded. */
export function CardPicture({ image }: { image: ImageSource }) {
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
      {image !== first && <FigmaImage source={image} style={pictureFill} onLoad={reveal} onError={reveal} />}
      {!faded && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
          <FigmaImage source={first} style={pictureFill} />
        </Animated.View>
      )}
    </>
  );
}
