/*
 * Draws the head of a sheet: two tabs in the middle and a close button at the right. The active
 * tab is owned by the parent; a press only reports the tab's key, and the bold label and underline
 * follow once `activeTab` changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AvatarTab } from './photoModes';

/**
 * `as const` keeps each `tab` as a literal type instead of `string`, which is what lets it be
 * passed to `onTabPress` as an `AvatarTab`. A key missing from that union would fail to compile
 * there.
 */
const TABS = [
  { tab: 'preset', label: '预设模特' },
  { tab: 'my-photo', label: '我的照片' },
] as const;

interface SheetTabsProps {
  activeTab: AvatarTab;
  onTabPress: (tab: AvatarTab) => void;
  onClose: () => void;
}

/**
 * The underline exists only under the active tab, so it is mounted and removed as the tab changes,
 * not recoloured.
 */
export function SheetTabs({ activeTab, onTabPress, onClose }: SheetTabsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.head}>
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ tab, label }) => (
          <PressArea
            key={tab}
            role="tab"
            aria-selected={tab === activeTab}
            margin={8}
            style={styles.tab}
            onPress={() => onTabPress(tab)}
          >
            <Text style={[styles.label, tab === activeTab && styles.activeLabel]}>{label}</Text>
            {tab === activeTab && <View style={styles.underline} />}
          </PressArea>
        ))}
      </View>
      <PressArea label="关闭" margin={8} style={styles.close} onPress={onClose}>
        <FigmaImage source={tryonAssets.close} style={styles.closeIcon} />
      </PressArea>
    </View>
  );
}

/**
 * An active tab needs 10 + 30 + 12 + 3 + 18 = 73 design units for padding, label, gap and
 * underline. That fits in the row's `minHeight` of 74, so moving the underline does not change the
 * head's height. `close` is positioned absolutely and takes no room in the layout, so the tabs
 * stay centred over the full width.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    head: { borderBottomWidth: 1, borderBottomColor: appPalette.fill },
    tabs: { minHeight: s(74), flexDirection: 'row', justifyContent: 'center', gap: s(126) },
    tab: { minWidth: s(124), alignItems: 'center', gap: s(12), paddingTop: s(10), paddingBottom: s(18) },
    label: { fontSize: s(16), lineHeight: s(30), color: 'rgba(15,14,17,0.7)' },
    activeLabel: { fontWeight: '500', color: appPalette.ink },
    underline: { width: s(92), height: s(3), backgroundColor: appPalette.ink },
    close: {
      position: 'absolute',
      top: s(6),
      right: s(42),
      width: s(48),
      height: s(48),
      alignItems: 'center',
      justifyContent: 'center',
    },
    closeIcon: { width: s(26), height: s(26) },
  });
