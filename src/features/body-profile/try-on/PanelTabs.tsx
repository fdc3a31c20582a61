/*
 * Draws a row of tabs from a record of labels and marks the active one with brighter, bolder text
 * and an underline. It holds no state of its own: a tap hands the key to onTabPress, and the mark
 * moves only when the caller passes a new activeKey.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface PanelTabsProps<Key extends string> {
  /**
   * The tabs stand in the order of the record's own keys. Keys that read as whole numbers would
   * come first, in ascending order, wherever they were written.
   */
  labels: Record<Key, string>;
  activeKey: Key;
  style?: StyleProp<ViewStyle>;
  onTabPress: (key: Key) => void;
}

/** The tabs of a dark panel, above a thin line. */
export function PanelTabs<Key extends string>({ labels, activeKey, style, onTabPress }: PanelTabsProps<Key>) {
  const styles = useStyles(createStyles);
  return (
    <View role="tablist" style={[styles.panelTabsRow, style]}>
      {(Object.keys(labels) as Key[]).map((key) => (
        <PressArea
          key={key}
          role="tab"
          aria-selected={key === activeKey}
          margin={8}
          style={styles.tab}
          onPress={() => onTabPress(key)}
        >
          <Text style={[styles.label, key === activeKey && styles.activeLabel]}>{labels[key]}</Text>
          {key === activeKey && <View style={styles.underline} />}
        </PressArea>
      ))}
    </View>
  );
}

/**
 * The underline is out of the flow, so it adds no height to the active tab; alignItems on the tab
 * still centres it.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    panelTabsRow: {
      height: s(72),
      flexDirection: 'row',
      justifyContent: 'center',
      gap: s(127),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: 'rgba(255,255,255,0.4)',
    },
    tab: { alignItems: 'center', justifyContent: 'center' },
    label: { fontSize: s(28), lineHeight: s(40), color: 'rgba(255,255,255,0.7)' },
    activeLabel: { fontWeight: '600', color: appPalette.white },
    underline: {
      position: 'absolute',
      bottom: 0,
      width: s(72),
      height: s(3),
      backgroundColor: appPalette.white,
    },
  });
