/*
 * Draws the stacked rows at the top of the wardrobe home: the kind switch with search, the
 * closet's name or the count of selected garments, the main tabs with the filter, and the
 * secondary tabs with the create entry. No row holds state of its own: values come in through
 * props, presses go out through callbacks, and what is shown changes once the parent passes new
 * values. `KindRow`, `ClosetRow` and `TabRow` are memoized and skip drawing while their props are
 * equal, so a callback made anew by the parent each time would undo that. The rows share one
 * `createStyles`, so a changed size there can move several of them.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { iotAssets } from '../../../assets/figma/iot/iotAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { type WardrobeKind, WardrobeSegment } from '../../../widgets/segment/WardrobeSegment';
import { type PrimaryTabKey, primaryTabLabels } from './homeTabs';

// The rows above the garments. Each is drawn on its own, so that a further selected garment changes only the number.

interface KindRowProps {
  wardrobeKind: WardrobeKind;
  showSearchButton: boolean;
  onWardrobeKindChange: (kind: WardrobeKind) => void;
  onSearchPress: () => void;
}

/**
 * The empty views have the size of the search button. One always stands at the left and another
 * replaces a hidden button, so `space-between` keeps the segment in the middle either way.
 * Pressing the kind that is already shown is dropped here: with "cloud" shown, a press on "cloud"
 * reports nothing and one on "physical" calls `onWardrobeKindChange`.
 */
export const KindRow = memo(function KindRow({
  wardrobeKind,
  showSearchButton,
  onWardrobeKindChange,
  onSearchPress,
}: KindRowProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.kindRow}>
      <View style={styles.iconButton} />
      <WardrobeSegment
        kind={wardrobeKind}
        onPress={(kind) => kind !== wardrobeKind && onWardrobeKindChange(kind)}
      />
      {showSearchButton ? (
        <PressArea label="搜索衣物" margin={s(16)} style={styles.iconButton} onPress={onSearchPress}>
          <FigmaImage source={iotAssets.iconSearch} style={styles.icon} />
        </PressArea>
      ) : (
        <View style={styles.iconButton} />
      )}
    </View>
  );
});

/**
 * Borrows the row and text styles of `ClosetRow`, so either can take the other's place at the same
 * minimum height and margin. The polite live region lets a screen reader announce a new count
 * without cutting off what it is saying.
 */
export function SelectionRow({ selectedCount }: { selectedCount: number }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.closetRow}>
      <Text role="heading" accessibilityLiveRegion="polite" style={styles.closetName}>
        已选 {selectedCount} 件
      </Text>
    </View>
  );
}

interface ClosetRowProps {
  closetName: string;
  /**
   * Puts a progress text in place of the caret, but leaves both press areas enabled.
   */
  isCreatingWardrobe: boolean;
  /**
   * Wins over `isCreatingWardrobe` when both are true: the text then says deleting. It also dims
   * and disables the manage button, while the title can still be pressed.
   */
  isDeletingWardrobe: boolean;
  onTitlePress: () => void;
  onMorePress: () => void;
}

/**
 * The name is held to one line and may shrink, while the caret may not, so a long name is cut
 * short instead of pushing the caret or the manage button out of the row.
 */
export const ClosetRow = memo(function ClosetRow({
  closetName,
  isCreatingWardrobe,
  isDeletingWardrobe,
  onTitlePress,
  onMorePress,
}: ClosetRowProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.closetRow}>
      <PressArea style={styles.closet} onPress={onTitlePress}>
        <Text role="heading" numberOfLines={1} style={styles.closetName}>
          {closetName}
        </Text>
        {isCreatingWardrobe || isDeletingWardrobe ? (
          <Text style={styles.progress}>{isDeletingWardrobe ? '删除中...' : '创建中...'}</Text>
        ) : (
          <FigmaImage source={wardrobeClothesAssets.homeCaret} style={styles.caret} />
        )}
      </PressArea>
      <PressArea
        label="管理衣橱"
        margin={s(16)}
        disabled={isDeletingWardrobe}
        style={[styles.iconButton, isDeletingWardrobe && styles.disabled]}
        onPress={onMorePress}
      >
        <FigmaImage source={wardrobeClothesAssets.detailMore} style={[styles.icon, styles.more]} />
      </PressArea>
    </View>
  );
});

/**
 * `Object.keys` returns plain strings, hence the cast. Its order is the order in which
 * `primaryTabLabels` is written, so that object also decides the order of the tabs on screen:
 * single, outfit, favorite.
 */
const primaryTabKeys = Object.keys(primaryTabLabels) as PrimaryTabKey[];

interface TabRowProps {
  activeKey: PrimaryTabKey;
  showFilterButton: boolean;
  /**
   * Changes the filter button's label and adds the dot. It shows nothing while `showFilterButton`
   * is false, since both belong to the button.
   */
  filterApplied: boolean;
  onPrimaryTabPress: (key: PrimaryTabKey) => void;
  onFilterPress: () => void;
}

/**
 * Unlike `KindRow`, this reports a press on the tab that is already active too, so the parent has
 * to cope with a repeated key. The active label is larger, 32 against 30 before scaling, and the
 * baseline alignment in `tabs` keeps the labels on one line of text.
 */
export const TabRow = memo(function TabRow({
  activeKey,
  showFilterButton,
  filterApplied,
  onPrimaryTabPress,
  onFilterPress,
}: TabRowProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.tabRow}>
      <View role="tablist" style={styles.tabs}>
        {primaryTabKeys.map((key) => (
          <PressArea
            key={key}
            role="tab"
            aria-selected={key === activeKey}
            margin={s(12)}
            onPress={() => onPrimaryTabPress(key)}
          >
            <Text style={[styles.tab, key === activeKey && styles.activeTab]}>{primaryTabLabels[key]}</Text>
          </PressArea>
        ))}
      </View>
      {showFilterButton && (
        <PressArea
          label={filterApplied ? '筛选，已生效' : '筛选'}
          margin={s(16)}
          style={styles.iconButton}
          onPress={onFilterPress}
        >
          <FigmaImage source={iotAssets.iconFilter} style={styles.icon} />
          {filterApplied && <View style={styles.dot} />}
        </PressArea>
      )}
    </View>
  );
});

interface SecondaryRowProps {
  /**
   * Keys must be unique within the list, as they also serve as React keys. With an empty list the
   * create entry is still drawn.
   */
  tabs: { key: string; label: string }[];
  /**
   * Undefined marks the first tab as active. A key that matches no tab is not replaced, and then
   * no tab is marked.
   */
  activeKey: string | undefined;
  onSecondaryTabPress: (key: string) => void;
  onOutfitCreatePress: () => void;
}

/**
 * The default of `activeKey` reads `tabs`, so `tabs` has to stay before it in the parameter
 * pattern; the other way round it would be read before it is set and throw.
 */
export function SecondaryRow({
  tabs,
  activeKey = tabs[0]?.key,
  onSecondaryTabPress,
  onOutfitCreatePress,
}: SecondaryRowProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.tabRow}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((secondary) => {
          const active = secondary.key === activeKey;
          return (
            <PressArea
              key={secondary.key}
              role="tab"
              aria-selected={active}
              margin={s(12)}
              onPress={() => onSecondaryTabPress(secondary.key)}
            >
              <Text style={[styles.secondaryTab, active && styles.activeSecondaryTab]}>
                {secondary.label}
              </Text>
            </PressArea>
          );
        })}
      </View>
      <PressArea margin={s(12)} onPress={onOutfitCreatePress}>
        <Text style={styles.create}>+ 创建</Text>
      </PressArea>
    </View>
  );
}

/**
 * Rows use `minHeight`, so larger text can stretch them instead of being cut. `progress` needs
 * `overflow: 'hidden'` for its background to follow the rounded corners of a text on iOS. The
 * dot's radius is half its size, 5 of 10, which makes it a circle, and its absolute position is
 * measured from the filter button around it.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    kindRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: s(72),
      marginTop: s(16),
      paddingHorizontal: s(18),
    },
    iconButton: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    icon: { width: s(44), height: s(44) },
    closetRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: s(64),
      marginTop: s(28),
      paddingHorizontal: s(18),
    },
    closet: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginRight: s(24) },
    closetName: {
      flexShrink: 1,
      fontSize: s(44),
      lineHeight: s(60),
      fontWeight: '700',
      color: appPalette.ink,
    },
    caret: { flexShrink: 0, width: s(24), height: s(24), marginLeft: s(12) },
    disabled: { opacity: 0.48 },
    progress: {
      marginLeft: s(16),
      paddingHorizontal: s(16),
      borderRadius: s(20),
      overflow: 'hidden',
      fontSize: s(22),
      lineHeight: s(40),
      color: appPalette.accent,
      backgroundColor: '#FFF1E0',
    },
    more: { transform: [{ rotate: '90deg' }] },
    tabRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: s(72),
      marginTop: s(12),
      paddingHorizontal: s(18),
    },
    tabs: { flexDirection: 'row', alignItems: 'baseline', gap: s(40) },
    tab: { fontSize: s(30), lineHeight: s(44), color: appPalette.mutedCool },
    activeTab: { fontSize: s(32), fontWeight: '700', color: appPalette.ink },
    dot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: s(10),
      height: s(10),
      borderRadius: s(5),
      backgroundColor: appPalette.violet,
    },
    secondaryTab: { fontSize: s(26), lineHeight: s(38), color: appPalette.mutedCool },
    activeSecondaryTab: { fontWeight: '500', color: appPalette.ink },
    create: { fontSize: s(26), lineHeight: s(38), fontWeight: '500', color: appPalette.violet },
  });
