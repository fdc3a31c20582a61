/*
 * Chooses between the introduction and the password entry according to `mode`, under a shared
 * header. It holds no state: the parent owns the step and the typed digits, and moves between
 * steps in answer to the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { GuardIntro } from './GuardIntro';
import { GuardPassword } from './GuardPassword';
import type { TeenModeStep } from './teenModeSteps';

interface TeenModeGuardScreenProps {
  mode: TeenModeStep;
  passwordValue: string;
  onBackPress: () => void;
  onPrimaryPress: () => void;
  onPasswordChange: (digits: string) => void;
  onRealNameVerifyPress: () => void;
}

/** Turns the guardian mode for minors on and off, behind a password of four digits. */
export function TeenModeGuardScreen({
  mode,
  onBackPress,
  onPrimaryPress,
  ...password
}: TeenModeGuardScreenProps) {
  const styles = useStyles(createStyles);
  // Going from one password step to another keeps the same `GuardPassword` mounted and changes its
  // props, so clearing the digits between steps is up to the parent. The `password` rest object
  // carries whatever props aren't named above, so a new prop on this screen would be passed on
  // too.
  return (
    <View style={styles.screen}>
      <ScreenHeader backIcon={profileAssets.settingsBackIcon} onBackPress={onBackPress} />
      {mode === 'intro' || mode === 'enabled' ? (
        <GuardIntro enabled={mode === 'enabled'} onPrimaryPress={onPrimaryPress} />
      ) : (
        <GuardPassword mode={mode} {...password} />
      )}
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { flex: 1, paddingTop: insets.top + s(12), backgroundColor: appPalette.white },
  });
