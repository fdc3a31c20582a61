import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { ErrorText } from '../../../design/form/ErrorText';
import { FieldBox } from '../../../design/form/FieldBox';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { AccountPage } from './AccountPage';

interface PhoneStepPageProps {
  title: string;
  heading: string;
  errorText?: string | null;
  buttonLabel: string;
  codeSending: boolean;
  /** Seconds until another code may be asked for. Only a page that has one ever disables its button. */
  countdown?: number;
  onButtonPress: () => void;
  onBackPress: () => void;
  /** What stands in the box. */
  children: ReactNode;
}

/** A step of the phone change: a heading, one box, and the button that asks for a code. */
export function PhoneStepPage({
  title,
  heading,
  errorText,
  buttonLabel,
  codeSending,
  countdown,
  onButtonPress,
  onBackPress,
  children,
}: PhoneStepPageProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const disabled = countdown !== undefined && (countdown > 0 || codeSending);
  const label = codeSending ? '发送中...' : buttonLabel;
  return (
    <AccountPage title={title} onBackPress={onBackPress}>
      <View style={styles.column}>
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
        <FieldBox width="100%" height={s(99)}>
          {children}
        </FieldBox>
        <ErrorText text={errorText} style={styles.error} />
        <AccountPrimaryButton
          label={countdown ? `重新获取验证码 (${countdown}s)` : label}
          width="100%"
          height={s(85)}
          disabled={disabled}
          style={[styles.button, disabled && styles.waiting]}
          onPress={onButtonPress}
        />
      </View>
    </AccountPage>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    column: { width: s(670), marginTop: s(70) },
    heading: {
      marginBottom: s(36),
      fontSize: s(36),
      lineHeight: s(50),
      fontWeight: '700',
      color: appPalette.inkWarm,
    },
    error: { marginTop: s(12), marginLeft: s(30), fontSize: s(20), lineHeight: s(28) },
    button: { marginTop: s(40) },
    // Keeps its amber: on the grey of other disabled buttons, half faded, the seconds couldn't be read.
    waiting: { ...linearGradient('right', [appPalette.amber, appPalette.accentSoft]), opacity: 0.5 },
  });
