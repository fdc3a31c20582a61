import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextInputProps, View } from 'react-native';
import { ErrorText } from '../../../design/form/ErrorText';
import { FieldInput } from '../../../design/form/FieldInput';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface FieldCardProps extends TextInputProps {
  label: string;
  errorText: string | null;
  /** A control at the card's right end. */
  children?: ReactNode;
}

/** A field of the password sign-in: a card over the background picture, its error text below it. */
export function FieldCard({ label, errorText, children, ...input }: FieldCardProps) {
  const styles = useStyles(createStyles);
  return (
    <View>
      <View style={styles.card}>
        <Text style={styles.label}>{label}</Text>
        <View style={styles.divider} />
        <FieldInput {...input} />
        {children}
      </View>
      <ErrorText text={errorText} style={styles.error} />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      height: s(98),
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: s(30),
      borderRadius: s(28),
      backgroundColor: 'rgba(255,255,255,0.92)',
    },
    label: {
      minWidth: s(72),
      fontSize: s(28),
      lineHeight: s(38),
      fontWeight: '700',
      color: appPalette.inkWarm,
    },
    divider: { width: s(2), height: s(28), marginHorizontal: s(20), backgroundColor: '#E8E0D8' },
    error: { marginTop: s(10), marginLeft: s(30) },
  });
