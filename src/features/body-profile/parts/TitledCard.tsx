import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** The white card of a dialog. */
export function TitledCard({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: s(590),
      gap: s(28),
      padding: s(44),
      borderRadius: s(36),
      backgroundColor: appPalette.white,
    },
    title: {
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
  });
