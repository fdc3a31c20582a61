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
import type { ClosetProps, FilterProps, PrimaryTab, TabProps } from './homeProps';

type HomeHeaderProps = Pick<ClosetProps, 'isCreatingWardrobe' | 'onSearchPress'> &
  Pick<FilterProps, 'showFilterButton' | 'filterApplied' | 'onFilterPress'> &
  Pick<TabProps, 'onSecondaryTabPress' | 'onOutfitCreatePress'> & {
    kind: WardrobeKind;
    closetName: string;
    tabs: PrimaryTab[];
    currentTab?: PrimaryTab;
    selecting: boolean;
    selectedCount: number;
    onKindPress: (kind: WardrobeKind) => void;
    onClosetPress: () => void;
    onMorePress: () => void;
    onTabPress: (key: string) => void;
  };

/** What stands above the garments and scrolls with them: wardrobe, closet and tabs. */
export const HomeHeader = memo(function HomeHeader({
  kind,
  closetName,
  isCreatingWardrobe,
  tabs,
  currentTab,
  selecting,
  selectedCount,
  showFilterButton = true,
  filterApplied,
  onKindPress,
  onSearchPress,
  onClosetPress,
  onMorePress,
  onTabPress,
  onFilterPress,
  onSecondaryTabPress,
  onOutfitCreatePress,
}: HomeHeaderProps) {
  return (
    <>
      <KindRow kind={kind} selecting={selecting} onKindPress={onKindPress} onSearchPress={onSearchPress} />
      {selecting ? (
        <SelectionRow selectedCount={selectedCount} />
      ) : (
        <ClosetRow
          closetName={closetName}
          isCreatingWardrobe={isCreatingWardrobe}
          onClosetPress={onClosetPress}
          onMorePress={onMorePress}
        />
      )}
      <TabRow
        tabs={tabs}
        currentTab={currentTab}
        showFilterButton={showFilterButton && !selecting && currentTab?.key !== 'favorite'}
        filterApplied={filterApplied}
        onTabPress={onTabPress}
        onFilterPress={onFilterPress}
      />
      {currentTab?.secondaryTabs?.length && !selecting ? (
        <SecondaryRow
          tab={currentTab}
          onSecondaryTabPress={onSecondaryTabPress}
          onOutfitCreatePress={onOutfitCreatePress}
        />
      ) : null}
    </>
  );
});

// Each row is drawn on its own, so that a further selected garment changes no more than the number.

const KindRow = memo(function KindRow({
  kind,
  selecting,
  onKindPress,
  onSearchPress,
}: Pick<HomeHeaderProps, 'kind' | 'selecting' | 'onKindPress' | 'onSearchPress'>) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.kindRow}>
      <View style={styles.iconButton} />
      <WardrobeSegment kind={kind} onPress={onKindPress} />
      {selecting ? (
        <View style={styles.iconButton} />
      ) : (
        <PressArea label="搜索衣物" margin={s(16)} style={styles.iconButton} onPress={onSearchPress}>
          <FigmaImage source={iotAssets.iconSearch} style={styles.icon} />
        </PressArea>
      )}
    </View>
  );
});

function SelectionRow({ selectedCount }: Pick<HomeHeaderProps, 'selectedCount'>) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.closetRow}>
      <Text role="heading" aria-live="polite" style={styles.closetName}>
        已选 {selectedCount} 件
      </Text>
    </View>
  );
}

const ClosetRow = memo(function ClosetRow({
  closetName,
  isCreatingWardrobe = false,
  onClosetPress,
  onMorePress,
}: Pick<HomeHeaderProps, 'closetName' | 'isCreatingWardrobe' | 'onClosetPress' | 'onMorePress'>) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.closetRow}>
      <PressArea style={styles.closet} onPress={onClosetPress}>
        <Text role="heading" numberOfLines={1} style={styles.closetName}>
          {closetName}
        </Text>
        {isCreatingWardrobe ? (
          <Text style={styles.creating}>创建中...</Text>
        ) : (
          <FigmaImage source={wardrobeClothesAssets.homeCaret} style={styles.caret} />
        )}
      </PressArea>
      <PressArea label="管理衣橱" margin={s(16)} style={styles.iconButton} onPress={onMorePress}>
        <FigmaImage source={wardrobeClothesAssets.detailMore} style={[styles.icon, styles.more]} />
      </PressArea>
    </View>
  );
});

const TabRow = memo(function TabRow({
  tabs,
  currentTab,
  showFilterButton,
  filterApplied = false,
  onTabPress,
  onFilterPress,
}: Pick<
  HomeHeaderProps,
  'tabs' | 'currentTab' | 'showFilterButton' | 'filterApplied' | 'onTabPress' | 'onFilterPress'
>) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.tabRow}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => (
          <PressArea
            key={tab.key}
            role="tab"
            aria-selected={tab === currentTab}
            margin={s(12)}
            onPress={() => onTabPress(tab.key)}
          >
            <Text style={[styles.tab, tab === currentTab && styles.activeTab]}>{tab.label}</Text>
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

function SecondaryRow({
  tab: { key, secondaryTabs = [], activeSecondaryTabKey = secondaryTabs[0]?.key },
  onSecondaryTabPress,
  onOutfitCreatePress,
}: Pick<TabProps, 'onSecondaryTabPress' | 'onOutfitCreatePress'> & { tab: PrimaryTab }) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.tabRow}>
      <View role="tablist" style={styles.tabs}>
        {secondaryTabs.map((secondary) => {
          const active = secondary.key === activeSecondaryTabKey;
          return (
            <PressArea
              key={secondary.key}
              role="tab"
              aria-selected={active}
              margin={s(12)}
              onPress={() => onSecondaryTabPress?.(key, secondary.key)}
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
    creating: {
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
