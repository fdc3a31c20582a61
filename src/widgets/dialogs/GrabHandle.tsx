import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';

/** The short bar at the top of a sheet. `style` gives the space around it. */
export function GrabHandle({ style }: { style: StyleProp<ViewStyle> }) {
  const styles = useStyles(createStyles);
  return <View style={[styles.handle, style]} />;
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    handle: {
      alignSelf: 'center',
      width: s(64),
      height: s(6),
      borderRadius: s(3),
      backgroundColor: '#E2DEDA',
    },
  });
