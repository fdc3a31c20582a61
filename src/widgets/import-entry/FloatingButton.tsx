import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface FloatingButtonProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** The round dark button that opens the upload entry, and stands in the same place to close it. */
export function FloatingButton({ label, onPress, children }: FloatingButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea label={label} style={styles.glow} onPress={onPress}>
      <View style={styles.disc}>{children}</View>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  const round = (size: number) =>
    ({
      width: s(size),
      height: s(size),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(size / 2),
    }) as const;
  return StyleSheet.create({
    glow: { ...round(96), backgroundColor: 'rgba(109,75,249,0.28)' },
    disc: { ...round(80), backgroundColor: '#1A181D' },
  });
};
