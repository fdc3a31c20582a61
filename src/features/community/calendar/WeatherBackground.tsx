import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, useAnimatedValue, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { nativeDriver } from '../../../design/motion/nativeDriver';
import { resolveWeatherBackground } from './weatherLook';

/** The sky behind a calendar page. A new one fades in over the last, which covers the time it takes to load. */
export const WeatherBackground = memo(function WeatherBackground({ code }: { code: string | undefined }) {
  const picture = resolveWeatherBackground(code);
  const [skies, setSkies] = useState([{ picture, turn: 0 }]);
  const top = skies.at(-1);
  if (top && top.picture !== picture) setSkies([top, { picture, turn: top.turn + 1 }]);
  return (
    <View style={styles.ground}>
      {skies.map((sky) => (
        <Sky key={sky.turn} picture={sky.picture} fadesIn={sky.turn > 0} />
      ))}
    </View>
  );
});

function Sky({ picture, fadesIn }: { picture: ImageSource; fadesIn: boolean }) {
  const opacity = useAnimatedValue(fadesIn ? 0 : 1);
  useEffect(() => {
    if (!fadesIn) return;
    const fade = Animated.timing(opacity, { toValue: 1, duration: 240, useNativeDriver: nativeDriver });
    fade.start();
    return () => fade.stop();
  }, [fadesIn, opacity]);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <FigmaImage source={picture} resizeMode="cover" style={pictureFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: '#DCEBF8' },
});
