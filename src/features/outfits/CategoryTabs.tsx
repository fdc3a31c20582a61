/*
 * Shows the categories as a row of tabs that scrolls sideways and underlines the active one. The
 * parent owns `activeKey`, so a press moves the underline only when the new key comes back as a
 * prop.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { SideScroller } from '../../design/scroll/SideScroller';
import { PressArea } from '../../design/touch/PressArea';
import type { CategoryTab } from './categoryTab';

interface CategoryTabsProps {
  tabs: readonly CategoryTab[];
  /**
   * If no tab has this key, none is underlined.
   */
  activeKey: string;
  /** The gap between the tabs and the room at both ends. */
  spacing: StyleProp<ViewStyle>;
  /**
   * Called for a press on the active tab as well.
   */
  onTabPress: (key: string) => void;
}

/** A row of garment categories above a thin line. */
export function CategoryTabs({ tabs, activeKey, spacing, onTabPress }: CategoryTabsProps) {
  const styles = useStyles(createStyles);
  return (
    <View role="tablist" style={styles.row}>
      <SideScroller contentContainerStyle={spacing}>
        {tabs.map(({ key, label }) => (
          <PressArea
            key={key}
            role="tab"
            aria-selected={key === activeKey}
            style={styles.tab}
            onPress={() => onTabPress(key)}
          >
            <Text style={[styles.label, key === activeKey && styles.activeLabel]}>{label}</Text>
            {key === activeKey && <View style={styles.underline} />}
          </PressArea>
        ))}
      </SideScroller>
    </View>
  );
}

/**
 * The underline is positioned absolutely, so its coming and going doesn't move the label. Its side
 * offsets repeat the tab's padding of s(10), which makes it as wide as the label; change them
 * together. The active label differs in colour alone, so switching doesn't alter a tab's width.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { alignSelf: 'stretch', borderBottomWidth: 1, borderColor: appPalette.fill },
    tab: { height: s(71), justifyContent: 'center', paddingHorizontal: s(10) },
    label: { fontSize: s(28), lineHeight: s(39), fontWeight: '500', color: 'rgba(15,14,17,0.65)' },
    activeLabel: { color: appPalette.ink },
    underline: {
      position: 'absolute',
      left: s(10),
      right: s(10),
      bottom: 0,
      height: s(4),
      backgroundColor: appPalette.ink,
    },
  });
