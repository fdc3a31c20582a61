/*
 * Shows a small figure that moves gently at the ask box's upper left corner and lets presses
 * through to what lies below. The context tells whether the scene is visible, and a change of it
 * swaps the picture. It takes no props, so with `memo` typing in the box does not redraw it.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { SceneVisible } from '../../../design/frame/SceneVisible';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { IdleMotion } from '../../../design/motion/IdleMotion';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** The robot on the ask box's corner. */
export const AssistantFigure = memo(function AssistantFigure() {
  const styles = useStyles(createStyles);
  // Android goes on playing an animated picture that nobody sees.
  const source = useContext(SceneVisible) ? aiAssets.homeVoiceAvatar : aiAssets.homeInputAvatar;
  return (
    <View pointerEvents="none" style={styles.holder}>
      <IdleMotion>
        <FigmaImage source={source} resizeMode="contain" style={styles.figure} />
      </IdleMotion>
    </View>
  );
});

/**
 * The holder's tilt and the figure's opposite tilt cancel out: the picture stands upright, while
 * the motion between them runs on tilted axes. Change both angles together. Counting s(n) as n,
 * the holder ends at 10 + 88 = 98 from the left, just before the ask box's field at 34 + 70 = 104.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    holder: {
      position: 'absolute',
      left: s(10),
      top: -s(34),
      width: s(88),
      height: s(80),
      alignItems: 'center',
      justifyContent: 'center',
      transform: [{ rotate: '-2.85deg' }],
    },
    figure: { width: s(94), height: s(86), transform: [{ rotate: '2.85deg' }] },
  });
