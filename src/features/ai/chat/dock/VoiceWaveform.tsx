import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '../../../../design/motion/nativeDriver';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { chatPalette } from '../chatPalette';
import { useChatScale, useChatStyles } from '../useChatStyles';

/** In design units. */
const VOICE_WAVE_BAR_HEIGHTS = [
  12, 10, 14, 12, 12, 14, 12, 12, 14, 12, 10, 14, 12, 10, 12, 14, 12, 12, 12, 10, 12, 14, 12, 10, 12, 14, 12,
  12, 12, 12, 12, 10, 12, 12, 12, 10, 12, 14, 12, 12, 10, 12, 14, 12,
];
/** Every twelfth bar moves alike. */
const PHASES = 12;
const RESTING = 0.72;
const TALLEST = 1.55;

/** A row of bars that pulse while `active`. */
export const VoiceWaveform = memo(({ active }: { active: boolean }) => {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  const [stretches] = useState(() => Array.from({ length: PHASES }, () => new Animated.Value(RESTING)));

  useEffect(() => {
    if (!active) return;
    const move = { duration: 360, easing: Easing.inOut(Easing.quad), useNativeDriver: nativeDriver };
    const loops = stretches.map((stretch, phase) =>
      Animated.loop(
        Animated.sequence([
          Animated.timing(stretch, { ...move, toValue: TALLEST, delay: phase * 28 }),
          Animated.timing(stretch, { ...move, toValue: RESTING }),
        ]),
      ),
    );
    for (const loop of loops) loop.start();
    return () => {
      for (const loop of loops) loop.stop();
      for (const stretch of stretches) stretch.setValue(RESTING);
    };
  }, [active, stretches]);

  return (
    <View style={styles.row}>
      {VOICE_WAVE_BAR_HEIGHTS.map((height, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
          key={index}
          style={[
            styles.bar,
            { height: s(height), transform: [{ scaleY: stretches[index % PHASES] ?? RESTING }] },
          ]}
        />
      ))}
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: s(48) },
    bar: {
      width: s(4),
      marginHorizontal: s(2),
      borderRadius: s(11),
      backgroundColor: chatPalette.deepViolet,
    },
  });
