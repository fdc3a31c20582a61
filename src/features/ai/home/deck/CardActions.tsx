/*
 * Lays a share button, a line of advice and two feedback buttons over a card. All of them are
 * positioned absolutely, in a fragment, so they take their places from the parent that holds them.
 * The current choice comes in as a prop and a press only reports the button's own choice, so the
 * look changes when the parent passes a new value. Between the buttons, presses fall through to
 * the card, which keeps it within reach of touches.
 */
import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';

/**
 * The two values are also the keys of the buttons and what `onFeedback` hands back.
 */
export type Feedback = 'like' | 'dislike';

interface CardActionsProps {
  adviceText: string;
  /**
   * Undefined means no choice yet, and both buttons are then drawn unpressed.
   */
  feedback: Feedback | undefined;
  /**
   * Also called when the pressed button is already the chosen one. Whether that takes the choice
   * back is for the parent to decide.
   */
  onFeedback: (choice: Feedback) => void;
  onSharePress: () => void;
}

/**
 * The order is the order on screen, dislike to the left of like. `as const` keeps each `choice` as
 * its literal, without which it would widen to `string` and no longer fit `Feedback`.
 */
const choices = [
  { choice: 'dislike', label: '不喜欢', icon: aiAssets.homeDislike },
  { choice: 'like', label: '喜欢', icon: aiAssets.homeLike },
] as const;

/** The words and buttons on the front card. */
export function CardActions({ adviceText, feedback, onFeedback, onSharePress }: CardActionsProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <PressArea label="分享" margin={8} style={styles.share} onPress={onSharePress}>
        <FigmaImage source={aiAssets.homeShare} />
      </PressArea>
      <View pointerEvents="box-none" style={styles.row}>
        <View pointerEvents="none" style={styles.words}>
          <Text numberOfLines={2} style={styles.advice}>
            {adviceText}
          </Text>
        </View>
        {choices.map(({ choice, label, icon }) => {
          // True for one button at most. It drives the announced pressed state, the white
          // background and the pink icon together, so they cannot disagree.
          const chosen = choice === feedback;
          return (
            <PressArea
              key={choice}
              label={label}
              aria-pressed={chosen}
              margin={{ top: 8, bottom: 8, left: 3, right: 3 }}
              style={[styles.button, chosen && styles.chosenButton]}
              onPress={() => onFeedback(choice)}
            >
              <FigmaImage
                source={icon}
                resizeMode="contain"
                style={[styles.icon, chosen && styles.chosenIcon]}
              />
            </PressArea>
          );
        })}
      </View>
    </>
  );
}

/**
 * The row hangs from its bottom edge and grows upwards. Counting s(n) as n, one line of advice
 * fits in the 58 of the buttons, while two lines need 68 and lift the row's top from 85 to 95
 * above the card's bottom. The radius of 29 is half the button's 58 and makes it a circle. Both
 * icons take their colour from `tintColor`, so the same picture serves the plain and the chosen
 * state.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    share: { position: 'absolute', top: s(32), right: s(32), width: s(54), height: s(54) },
    row: {
      position: 'absolute',
      left: s(34),
      right: s(28),
      bottom: s(27),
      minHeight: s(58),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(16),
    },
    words: { flex: 1 },
    advice: { fontSize: s(24), lineHeight: s(34), fontWeight: '600', color: appPalette.white },
    button: {
      width: s(58),
      height: s(58),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(29),
      backgroundColor: 'rgba(255,255,255,0.24)',
    },
    chosenButton: { backgroundColor: appPalette.white },
    icon: { width: s(34), height: s(34), tintColor: appPalette.white },
    chosenIcon: { tintColor: '#FF5C8A' },
  });
