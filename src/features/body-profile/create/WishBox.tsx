/*
 * Lets the user type a wish for the avatar in a box with a gradient edge. The text lives in the
 * flow's store, so it outlasts this component, while the focus is local and only decides where the
 * box sits. Typing goes through flow.setExpectation and comes back through the store subscription.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { LimitedInput } from '../../../design/form/LimitedInput';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { useKeyboardOffset } from '../../../design/keyboard/useKeyboardOffset';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { type AvatarCreation, EXPECTATION_MAX_LENGTH } from './avatarCreation';

/**
 * In design units, so it is scaled before it is added to the keyboard's height.
 */
const EXPECTATION_KEYBOARD_GAP = 44;

/** Rests above the footer, and rides on the keyboard while it is typed in. */
export function WishBox({ flow }: { flow: AvatarCreation }) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  const text = useStore(flow.store, (state) => state.expectationText);
  const [focused, setFocused] = useState(false);
  // The height is used directly as a position, without animation.
  const { keyboardHeight } = useKeyboardOffset({ animationEnabled: false });
  const rest = insets.bottom + s(192);
  // The larger value wins, so a low keyboard never pulls the box beneath its resting place. At a
  // scale of 1 with an inset of 34 the rest is 226: a keyboard of 300 lifts the box to 344, one of
  // 100 leaves it at 226.
  const bottom = focused ? Math.max(rest, keyboardHeight + s(EXPECTATION_KEYBOARD_GAP)) : rest;

  return (
    <GradientView
      colors={['#8FD3FF', appPalette.violet, '#FF9ED2']}
      to="bottom right"
      style={[styles.frame, { bottom }]}
    >
      <View style={styles.box}>
        <LimitedInput
          aria-label="对数字形象的期望"
          multiline
          value={text}
          maxLength={EXPECTATION_MAX_LENGTH}
          placeholder="你对你的数字形象有什么期望？请告诉我"
          style={styles.input}
          onChangeText={flow.setExpectation}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
        <View pointerEvents="none" style={styles.corner}>
          <Text style={styles.counter}>
            {`${Math.min(text.length, EXPECTATION_MAX_LENGTH)}/${EXPECTATION_MAX_LENGTH}`}
          </Text>
        </View>
      </View>
      <View pointerEvents="none" style={styles.robot}>
        <FigmaImage source={aiAssets.homeVoiceAvatar} resizeMode="contain" style={styles.figure} />
      </View>
    </GradientView>
  );
}

/**
 * The frame's padding of 3 lets the gradient show as a border, and the inner radius of 25 is the
 * outer 28 less that padding, which keeps the edge even around the corners. The counter and the
 * robot lie over the box and ignore touches, so a tap there can still reach the input.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    frame: {
      position: 'absolute',
      left: s(32),
      right: s(32),
      height: s(144),
      padding: s(3),
      borderRadius: s(28),
    },
    box: {
      flex: 1,
      paddingTop: s(26),
      paddingBottom: s(12),
      paddingHorizontal: s(28),
      borderRadius: s(25),
      backgroundColor: appPalette.white,
    },
    input: { fontSize: s(26), fontWeight: '400', textAlignVertical: 'top', color: appPalette.ink },
    corner: { position: 'absolute', right: s(24), bottom: s(12) },
    counter: { fontSize: s(22), lineHeight: s(30), color: appPalette.mutedCool },
    robot: { position: 'absolute', left: s(8), top: -s(62), transform: [{ rotate: '-2.85deg' }] },
    figure: { width: s(74), height: s(88) },
  });
