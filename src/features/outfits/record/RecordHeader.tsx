/*
 * Draws the record screen's header: a back button, two tabs and the day in the first row, a filter
 * button and a closet button in the second. It holds no state of its own. What is shown comes in
 * as props, and each press goes out through one of the callbacks, so the parent has to change
 * activeTab, closetName or closetMenuOpen for the header to look different.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * These strings are the displayed text, the React keys and the values handed to onTabPress, all at
 * once. Because of "as const", RecordTab is the union of exactly these two, so rewording a label
 * also changes the type that callers compare against.
 */
const TABS = ['单品', '搭配'] as const;
export type RecordTab = (typeof TABS)[number];

interface RecordHeaderProps {
  /** "YYYY-MM-DD" */
  day: string;
  activeTab: RecordTab;
  closetName: string;
  /**
   * Only reported to assistive technology, as aria-expanded on the closet button. The menu itself
   * isn't drawn here.
   */
  closetMenuOpen: boolean;
  onBackPress: () => void;
  onTabPress: (tab: RecordTab) => void;
  onFilterPress: () => void;
  onClosetPress: () => void;
}

function formatDisplayDate(day: string) {
  // Number drops the leading zeros: "2025-03-07" gives 3 and 7, shown as "3月7日". The string is
  // split and never becomes a Date, so no time zone can move it to a neighbouring day.
  const [, month, date] = day.split('-').map(Number);
  return `${month}月${date}日`;
}

/** The two rows above the record screen's lists. */
export function RecordHeader({ day, activeTab, closetName, closetMenuOpen, ...actions }: RecordHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <PressArea label="返回" margin={12} style={styles.back} onPress={actions.onBackPress}>
          <FigmaImage source={sharedAssets.communityOutfitBack} style={styles.backIcon} />
        </PressArea>
        <View role="tablist" style={styles.segments}>
          {TABS.map((tab) => (
            <PressArea
              key={tab}
              role="tab"
              aria-selected={tab === activeTab}
              style={[styles.segment, tab === activeTab && styles.activeSegment]}
              onPress={() => actions.onTabPress(tab)}
            >
              <Text style={[styles.text, tab !== activeTab && styles.quiet]}>{tab}</Text>
            </PressArea>
          ))}
        </View>
        <Text role="heading" style={styles.text}>
          {formatDisplayDate(day)}
        </Text>
      </View>
      <View style={styles.tools}>
        <PressArea style={styles.tool} onPress={actions.onFilterPress}>
          <FigmaImage source={communityAssets.communityLookbookFilterIcon} style={styles.filterIcon} />
          <Text style={styles.toolText}>筛选</Text>
        </PressArea>
        <PressArea
          aria-expanded={closetMenuOpen}
          style={[styles.tool, styles.closet]}
          onPress={actions.onClosetPress}
        >
          <Text numberOfLines={1} style={styles.toolText}>
            {closetName}
          </Text>
          <FigmaImage source={communityAssets.communityLookbookChipChevron} style={styles.chevron} />
        </PressArea>
      </View>
    </View>
  );
}

/**
 * The tabs are positioned absolutely, so their width doesn't push the back button or the date,
 * which sit at the row's two ends. Starting at 50%, they are pulled back by half their width. With
 * two characters of 28 a tab is about 56 + 2 × 32 = 120 wide, and the pair with its padding 2 ×
 * 120 + 2 × 5 = 250, hence 125. Longer labels, or a third tab, need another number. In the second
 * row the closet button and its text may shrink, so a long name is cut to one line while the
 * filter button keeps its width.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: { gap: s(20), paddingTop: insets.top + s(24), paddingHorizontal: s(32) },
    titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: s(88) },
    back: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36), color: appPalette.ink },
    segments: {
      position: 'absolute',
      left: '50%',
      flexDirection: 'row',
      marginLeft: -s(125),
      padding: s(5),
      borderRadius: s(41),
      backgroundColor: appPalette.hairline,
    },
    segment: { height: s(58), justifyContent: 'center', paddingHorizontal: s(32), borderRadius: s(41) },
    activeSegment: { backgroundColor: appPalette.white },
    text: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    quiet: { color: appPalette.mutedWarm },
    tools: { flexDirection: 'row', gap: s(12) },
    tool: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(10),
      height: s(62),
      paddingHorizontal: s(20),
      borderRadius: s(15),
      backgroundColor: appPalette.white,
    },
    closet: { flexShrink: 1 },
    toolText: { flexShrink: 1, fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    filterIcon: { width: s(28), height: s(28), color: appPalette.ink },
    chevron: { width: s(20), height: s(12), color: appPalette.ink },
  });
