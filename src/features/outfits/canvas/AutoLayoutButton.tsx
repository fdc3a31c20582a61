/*
 * Draws the floating pill that asks for the garments to be laid out automatically; the layout
 * itself is left to the owner through `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * `bottom` is measured from the foot of the parent and applied inline, since the canvas screen
 * changes it as the drawer opens and collapses.
 */
export function AutoLayoutButton({ bottom, onPress }: { bottom: number; onPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <PressArea label="一键排版" style={[styles.button, { bottom }]} onPress={onPress}>
      <View style={styles.icon}>
        <Text style={styles.star}>✦</Text>
        <Text style={styles.plus}>＋</Text>
      </View>
      <Text style={styles.label}>一键排版</Text>
    </PressArea>
  );
}

/**
 * The radius is half of the height, 27 to 54, which keeps the ends round at whatever width the
 * label needs. The negative margin tucks the plus against the star.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      height: s(54),
      paddingHorizontal: s(28),
      borderRadius: s(27),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(4)}px ${s(20)}px rgba(15,14,17,0.12)`,
    },
    icon: { flexDirection: 'row', alignItems: 'flex-start' },
    star: { fontSize: s(28), lineHeight: s(34), color: appPalette.violet },
    plus: { marginLeft: -s(4), fontSize: s(16), lineHeight: s(18), color: appPalette.ink },
    label: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: appPalette.ink },
  });
