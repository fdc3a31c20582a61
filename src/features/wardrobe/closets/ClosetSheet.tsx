import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';

/** In design units. */
export const HEADER_HEIGHT = 34;

interface ClosetSheetProps {
  /** For screen readers. */
  label: string;
  visible: boolean;
  /** How far it slides, in points. */
  distance: number;
  style?: StyleProp<ViewStyle>;
  onBackdropPress: () => void;
  children: ReactNode;
}

/** The sheet under the closet list and the closet's actions. */
export function ClosetSheet({ children, ...sheet }: ClosetSheetProps) {
  const styles = useStyles(createStyles);
  return (
    <SlideUpSheet backdropColor="rgba(15, 14, 17, 0.32)" {...sheet}>
      <View style={styles.header}>
        <View style={styles.grabBar} />
      </View>
      {children}
    </SlideUpSheet>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    header: { height: s(HEADER_HEIGHT), alignItems: 'center', justifyContent: 'center' },
    grabBar: { width: s(64), height: s(6), borderRadius: s(3), backgroundColor: '#E0DCD8' },
  });
