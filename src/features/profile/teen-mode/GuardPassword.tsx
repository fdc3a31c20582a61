/*
 * Combines password dots, a hidden text field and an on-screen keypad into one password step. The
 * parent owns the value: both input paths end in `handlePasswordChange`, which cleans the text and
 * reports it, and the dots follow when the new value comes back as a prop. `mode` selects the
 * heading and whether the forgotten-password link appears.
 */
import { Pressable, StyleSheet, Text, TextInput } from 'react-native';
import { useFocusAfter } from '../../../design/form/useFocusAfter';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ConsentText } from '../../../widgets/consent/ConsentText';
import { NumberKeyboard } from './NumberKeyboard';
import { PasswordDots } from './PasswordDots';
import { TEEN_MODE_PASSWORD_LENGTH, type TeenModeStep } from './teenModeSteps';

const FOCUS_DELAY_MS = 220;

interface GuardPasswordProps {
  mode: TeenModeStep;
  passwordValue: string;
  onPasswordChange: (digits: string) => void;
  onRealNameVerifyPress: () => void;
}

/** Takes four digits, from its own keys or, through an unseen field, from the system's. */
export function GuardPassword({
  mode,
  passwordValue,
  onPasswordChange,
  onRealNameVerifyPress,
}: GuardPasswordProps) {
  const styles = useStyles(createStyles);
  // This ref serves the hidden field and also the surrounding press area, which focuses the field
  // again when tapped.
  const input = useFocusAfter(FOCUS_DELAY_MS, mode);

  // Removes everything but digits before cutting to length, so "1a2345" becomes "12345" and then
  // "1234". In the opposite order the letter would use up a place and leave "123".
  const handlePasswordChange = (text: string) =>
    onPasswordChange(text.replace(/\D/g, '').slice(0, TEEN_MODE_PASSWORD_LENGTH));
  const handleDigitPress = (digit: string) => {
    // With four digits in place, a fifth press would be cut back to the same value and reported
    // again; this check keeps the parent from getting that repeat.
    if (passwordValue.length < TEEN_MODE_PASSWORD_LENGTH) handlePasswordChange(passwordValue + digit);
  };
  const handleBackspacePress = () => {
    // On an empty value the key does nothing, and the parent isn't called.
    if (passwordValue) handlePasswordChange(passwordValue.slice(0, -1));
  };

  return (
    <>
      <Pressable tabIndex={-1} accessible={false} style={styles.entry} onPress={() => input.current?.focus()}>
        <Text role="heading" style={styles.title}>
          {mode === 'confirmPassword' ? '确定密码' : '输入密码'}
        </Text>
        <PasswordDots value={passwordValue} />
        {mode === 'verifyPassword' && (
          <ConsentText
            segments={[
              { text: '忘记密码，可通过成年人实名认证关闭，' },
              { text: '点击去实人认证', highlight: true, onPress: onRealNameVerifyPress },
            ]}
            highlightColor={appPalette.accent}
            style={styles.hint}
          />
        )}
        <TextInput
          ref={input}
          accessibilityLabel="密码"
          autoComplete="off"
          caretHidden
          secureTextEntry
          keyboardType="number-pad"
          maxLength={TEEN_MODE_PASSWORD_LENGTH}
          style={styles.input}
          value={passwordValue}
          onChangeText={handlePasswordChange}
        />
      </Pressable>
      <NumberKeyboard onDigitPress={handleDigitPress} onBackspacePress={handleBackspacePress} />
    </>
  );
}

/**
 * The field is made invisible by size and opacity instead of being left out, since it must be
 * mounted to take focus. Absolute positioning keeps it out of the column's gaps.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    entry: { flex: 1, alignItems: 'center', gap: s(56), paddingTop: s(100), paddingHorizontal: s(30) },
    title: { fontSize: s(44), lineHeight: s(60), fontWeight: '700', color: appPalette.inkWarm },
    hint: { fontSize: s(24), lineHeight: s(36), textAlign: 'center', color: appPalette.mutedWarm },
    input: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, opacity: 0 },
  });
