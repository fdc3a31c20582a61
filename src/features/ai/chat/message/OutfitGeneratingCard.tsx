/*
 * Shows that an answer is being prepared, with a moving bar and a button that calls `onStop`. The
 * movement is a fixed loop that starts when the card appears and ends when it goes; it measures no
 * real progress. One animated value drives both the fill and the marker, so the two can't drift
 * apart.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, Text, useAnimatedValue, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { centred } from '../../../../design/geometry/centred';
import { linearGradient } from '../../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { announced } from '../../../../design/notice/announced';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { chatPalette } from '../chatPalette';
import { useChatScale, useChatStyles } from '../useChatStyles';

/** Stands in for an answer that has not begun. */
export function OutfitGeneratingCard({ onStop }: { onStop: () => void }) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  // Runs between 0 and 1. The marker's shift shares it with the fill's width, so both are moved
  // from JavaScript, although a transform alone could use the native driver.
  const progress = useAnimatedValue(0);

  useEffect(() => {
    // A width can't be moved by the native driver.
    const moveTo = (toValue: number, duration: number, easing: (share: number) => number) =>
      Animated.timing(progress, { toValue, duration, easing, useNativeDriver: false });
    // One round takes 2600 + 800 = 3400 ms: slowly forward, then quickly back. Since it ends at 0,
    // where the next round begins, the bar doesn't jump when the loop restarts.
    const loop = Animated.loop(
      Animated.sequence([
        moveTo(1, 2600, Easing.inOut(Easing.cubic)),
        moveTo(0, 800, Easing.out(Easing.cubic)),
      ]),
    );
    loop.start();
    // The card goes as soon as the answer has content; without this the loop would run on after
    // it.
    return () => loop.stop();
  }, [progress]);

  // Maps the progress to a length in design units and scales it here, since animated values can't
  // come from the style sheet. Halfway, the fill is 280 wide and the marker is shifted by 290. At
  // the end both reach 330, so the marker, 40 wide, stays within the bar's 415.
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [s(from), s(to)] });
  return (
    <View style={styles.card}>
      <View role="status" {...announced} style={styles.titleRow}>
        <Text aria-hidden style={styles.spark}>
          ✦
        </Text>
        <Text style={styles.title}>AI 助理正在处理，稍等片刻</Text>
      </View>
      <View style={styles.progressRow}>
        <View style={styles.bar}>
          <View style={styles.track} />
          <Animated.View style={[styles.fill, { width: between(230, 330) }]} />
          <Animated.View style={[styles.marker, { transform: [{ translateX: between(250, 330) }] }]}>
            <FigmaImage source={aiAssets.chatGeneratingOutfit} style={styles.markerIcon} />
          </Animated.View>
        </View>
        <PressArea margin={s(24)} style={styles.stop} onPress={onStop}>
          <View style={styles.stopRing}>
            <View style={styles.stopSquare} />
          </View>
          <Text style={styles.stopLabel}>终止</Text>
        </PressArea>
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  // Track and fill share this, so they have the same height and round ends. Being absolute, they
  // lie over each other instead of stacking; the fill comes later in the bar and therefore covers
  // the track, and the marker covers both.
  const line = { position: 'absolute', height: s(19), borderRadius: s(10) } as const;
  return StyleSheet.create({
    card: {
      width: s(686),
      maxWidth: '100%',
      minHeight: s(164),
      padding: s(24),
      borderRadius: s(24),
      borderTopLeftRadius: 0,
      backgroundColor: 'rgba(255,255,255,0.82)',
    },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: s(12) },
    spark: { fontSize: s(28), lineHeight: s(36), color: appPalette.violet },
    title: { fontSize: s(25), lineHeight: s(36), color: appPalette.charcoal },
    progressRow: { flexDirection: 'row', justifyContent: 'space-between', marginTop: s(46) },
    bar: { width: s(415), height: s(40), justifyContent: 'center' },
    track: { ...line, width: '100%', backgroundColor: appPalette.hairline },
    fill: { ...line, ...linearGradient('right', ['#BFB0FF', chatPalette.deepViolet]) },
    marker: {
      ...centred,
      width: s(40),
      height: s(40),
      borderRadius: s(20),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(2)}px ${s(10)}px rgba(93, 58, 236, 0.4)`,
    },
    markerIcon: { width: s(24), height: s(24) },
    stop: { ...centred, flexDirection: 'row', gap: s(10), minWidth: s(112), height: s(40) },
    stopRing: {
      ...centred,
      width: s(32),
      height: s(32),
      borderWidth: s(3),
      borderColor: chatPalette.quiet,
      borderRadius: s(16),
    },
    stopSquare: { width: s(13), height: s(13), borderRadius: s(3), backgroundColor: chatPalette.quiet },
    stopLabel: { fontSize: s(25), lineHeight: s(36), color: chatPalette.quiet },
  });
};
