import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface EntryBlockProps {
  title: string;
  subtitle: ReactNode;
  children: ReactNode;
}

/** What the phone and the code entry have in common. */
export function EntryBlock({ title, subtitle, children }: EntryBlockProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <View style={styles.above} />
      <View style={styles.block}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        {children}
      </View>
    </>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    // Gives way where the keyboard leaves little room.
    above: { flexShrink: 1, height: insets.top + s(300), minHeight: insets.top + s(32) },
    block: { marginHorizontal: s(60) },
    title: { fontSize: s(52), lineHeight: s(68), fontWeight: '700', color: appPalette.inkWarm },
    subtitle: {
      marginTop: s(16),
      marginBottom: s(106),
      fontSize: s(28),
      lineHeight: s(40),
      color: appPalette.mutedWarm,
    },
  });
