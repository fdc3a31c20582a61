import type { ReactNode } from 'react';
import { ActivityIndicator, KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface FormScrollProps {
  /** Free after the content, for what floats over the page's foot. In design units. */
  room: number;
  children: ReactNode;
}

/** Ends above the keyboard, so that the field which is typed in stays in sight. */
export function FormScroll({ room, children }: FormScrollProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.scroll}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: insets.bottom + s(room) }}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

interface FormFooterProps {
  label: string;
  disabled: boolean;
  /** A spinner takes the label's place. */
  saving?: boolean;
  onPress: () => void;
}

export function FormFooter({ label, disabled, saving = false, onPress }: FormFooterProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.footer}>
      <PressArea disabled={disabled} style={[styles.button, saving && styles.dimmed]} onPress={onPress}>
        {saving ? (
          <ActivityIndicator accessibilityLabel="正在保存" color={appPalette.white} />
        ) : (
          <Text style={styles.label}>{label}</Text>
        )}
      </PressArea>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    scroll: { flex: 1 },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: insets.bottom + s(165),
      alignItems: 'center',
      paddingTop: s(28),
      backgroundColor: appPalette.white,
    },
    button: {
      width: s(385),
      height: s(95),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(48),
      backgroundColor: appPalette.ink,
    },
    dimmed: { opacity: 0.6 },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.white },
  });
