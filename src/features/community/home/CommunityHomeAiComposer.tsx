/*
 * Lets the user type a question and send it, by the keyboard's send key or by the button. Both
 * ways meet in `send`, which trims the text and passes it to `onPress` only when something is
 * left. The placeholder and the button's label come from the same hero content that the card
 * around it shows.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FieldInput } from '../../../design/form/FieldInput';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { defaultCommunityHomeHero } from './homeContent';

export function CommunityHomeAiComposer({ onPress }: { onPress: (question: string) => void }) {
  const styles = useStyles(createStyles);
  const { inputPlaceholder, buttonLabel } = defaultCommunityHomeHero;
  const [typed, setTyped] = useState('');
  // Spaces alone count as empty, so the button stays dimmed and disabled until there is a visible
  // character.
  const isEmpty = !typed.trim();
  // Checks for emptiness again because the send key works whatever the state of the button. It
  // takes the text as an argument because the submit event may be ahead of `typed`. For example, '
  // hi ' goes out as 'hi', and '   ' goes nowhere.
  const send = (text: string) => {
    const question = text.trim();
    if (question) onPress(question);
  };
  return (
    <View style={styles.composer}>
      <FieldInput
        aria-label={inputPlaceholder}
        value={typed}
        placeholder={inputPlaceholder}
        placeholderTextColor="rgba(255,255,255,0.5)"
        returnKeyType="send"
        submitBehavior="submit"
        style={styles.input}
        onChangeText={setTyped}
        // The last word may come with the key, before it is drawn.
        onSubmitEditing={({ nativeEvent }) => send(nativeEvent.text)}
      />
      <PressArea
        disabled={isEmpty}
        style={[styles.button, isEmpty && styles.dimmed]}
        onPress={() => send(typed)}
      >
        <FigmaImage source={communityAssets.communityHomeAiSpark} style={styles.spark} />
        <Text style={styles.label}>{buttonLabel}</Text>
      </PressArea>
    </View>
  );
}

/**
 * The right padding centres the button's inset: (88 − 68) / 2 = 10, the same space as above and
 * below it. Each radius is half its height, 44 of 88 and 34 of 68, which makes the ends round.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    composer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(16),
      height: s(88),
      marginTop: s(28),
      paddingLeft: s(30),
      paddingRight: s(10),
      borderRadius: s(44),
      backgroundColor: 'rgba(255,255,255,0.12)',
    },
    input: { fontSize: s(26), fontWeight: '400', color: appPalette.white },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      height: s(68),
      paddingHorizontal: s(26),
      borderRadius: s(34),
      backgroundColor: appPalette.white,
    },
    dimmed: { opacity: 0.55 },
    spark: { width: s(28), height: s(28), tintColor: appPalette.accentSoft },
    label: { fontSize: s(26), lineHeight: s(36), fontWeight: '600', color: appPalette.ink },
  });
