/*
 * Takes a question in a field that grows and hands it to the parent, or opens the chat with none.
 * The typed text is the only state here, and it picks the button: a send picture if there are
 * words, a labelled pill if not. Both buttons and the keyboard's submit key go through `submit`,
 * so trimming and clearing happen in one place. While the keyboard is up, a backdrop behind the
 * box closes it on a press.
 */
import { memo, useState } from 'react';
import { Animated, Keyboard, StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { GrowingInput } from '../../../design/form/GrowingInput';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Backdrop } from '../../../design/touch/Backdrop';
import { PressArea } from '../../../design/touch/PressArea';
import { AssistantFigure } from './AssistantFigure';
import { cardWidth } from './cardWidth';
import { InputBoxShape } from './InputBoxShape';
import { useKeyboardLift } from './useKeyboardLift';

/** Opens the chat, with the question if one was typed. The text lives here, so that typing redraws nothing else. */
export const AskBox = memo(function AskBox({ onSubmit }: { onSubmit: (question?: string) => void }) {
  const styles = useStyles(createStyles);
  const [text, setText] = useState('');
  // `lifted` and `onLayout` must go to the same view: the hook gets the box's layout and gives
  // back the style that moves it.
  const { lifted, isKeyboardVisible, onLayout } = useKeyboardLift();

  // Takes the text as an argument instead of reading the state, because the submit key brings its
  // own text, which may be newer than the state.
  const submit = (typed: string) => {
    // Spaces and line breaks at the ends are dropped, so "  red coat " is sent as "red coat" and "
    // " counts as blank.
    const question = typed.trim();
    // Blank input calls back with no argument, not with an empty string, and leaves the field as
    // it is.
    if (!question) return onSubmit();
    // Empties the field for the next question. `question` already holds the text, so clearing
    // first loses nothing.
    setText('');
    onSubmit(question);
  };

  return (
    <>
      {isKeyboardVisible && <Backdrop label="收起键盘" onPress={Keyboard.dismiss} />}
      <Animated.View style={[styles.box, lifted]} onLayout={onLayout}>
        <InputBoxShape />
        <GrowingInput
          aria-label="告诉AI你想怎么穿"
          placeholder="不满意？告诉AI你想怎么穿~"
          placeholderTextColor={appPalette.mutedWarm}
          value={text}
          style={styles.input}
          onChangeText={setText}
          // The last word may come with the key, before it is drawn.
          onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
        />
        <AssistantFigure />
        <View pointerEvents="box-none" style={styles.action}>
          {text.trim() ? (
            <PressArea label="发送消息" margin={8} onPress={() => submit(text)}>
              <FigmaImage source={aiAssets.homeSendButton} style={styles.send} />
            </PressArea>
          ) : (
            <PressArea label="进入 AI 对话" margin={8} style={styles.pillEdge} onPress={() => submit(text)}>
              <View style={styles.pill}>
                <FigmaImage source={aiAssets.homeInputSpark} style={styles.spark} />
                <Text style={styles.pillLabel}>聊一聊</Text>
              </View>
            </PressArea>
          )}
        </View>
      </Animated.View>
    </>
  );
});

/**
 * Counting s(n) as n, one line needs 40 + 16 for the field and 48 for the box's padding, 104 in
 * all, so `minHeight` sets the height at 112. Two lines make it 144. The field stops at 220, room
 * for five lines, and the box then at 268. The negative margin of `action` cancels the box's
 * vertical padding, so that the button's column spans the full height. The pill's coloured rim is
 * `pillEdge` showing through its padding of 2, which is why the inner radius is 32 and the outer
 * 34.
 */
const createStyles = (screen: ScreenScale) => {
  const { s } = screen;
  return StyleSheet.create({
    box: {
      width: cardWidth(screen),
      minHeight: s(112),
      marginTop: s(36),
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: s(24),
      paddingLeft: s(34),
      borderRadius: s(20),
      boxShadow: `0px ${s(10)}px ${s(30)}px rgba(109,75,249,0.14)`,
    },
    input: {
      // Without a position, a browser paints the box's frame over the field.
      position: 'relative',
      maxHeight: s(220),
      marginLeft: s(70),
      paddingVertical: s(8),
      fontSize: s(28),
      lineHeight: s(40),
      color: appPalette.inkPlum,
    },
    // In the row, so that the field ends before the button however large the system's font makes that.
    action: {
      minWidth: s(112),
      alignSelf: 'stretch',
      alignItems: 'flex-end',
      justifyContent: 'center',
      marginVertical: -s(24),
      paddingLeft: s(8),
      paddingRight: s(22),
    },
    send: { width: s(68), height: s(68) },
    pillEdge: {
      height: s(68),
      padding: s(2),
      borderRadius: s(34),
      ...linearGradient('bottom right', ['#FFB877', '#E9A0DA', appPalette.violet]),
    },
    pill: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(6),
      paddingLeft: s(18),
      paddingRight: s(22),
      borderRadius: s(32),
      ...linearGradient('bottom right', [appPalette.white, '#F3EEFF']),
    },
    spark: { width: s(28), height: s(28) },
    pillLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '700', color: appPalette.violet },
  });
};
