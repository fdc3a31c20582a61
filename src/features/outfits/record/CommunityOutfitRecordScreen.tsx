/*
 * Lets the user pick garments for a day, or a saved outfit, on two tabs of one screen. The filter
 * and the chosen closet determine which garments are loaded; the loaded rows feed the selection,
 * which in turn gives the grid its items. Picked garments leave through onNextPress and a saved
 * outfit through onOutfitSelect, both together with the day. Once something is picked, a selection
 * bar takes the place of the bottom tabs, and the spacing at the foot of the list follows it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { Notice } from '../../../design/notice/Notice';
import { useNotice } from '../../../design/notice/useNotice';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import type { CalendarOutfit } from '../../../services/api/calendar';
import type { WardrobeGarment } from '../../../services/api/wardrobe';
import { localToday } from '../../../services/dates/days';
import { resolveErrorText } from '../../../services/errorText';
import { useSavedOutfits } from '../../../services/outfits/useSavedOutfits';
import { ClothesFilterSheet } from '../../../widgets/garment-filter/ClothesFilterSheet';
import type { ClothesFilterDraft } from '../../../widgets/garment-filter/filterOption';
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import { ListState } from '../../../widgets/list-state/ListState';
import { calcSelectionBarHeight, SelectionBar } from '../../../widgets/outfit-picker/SelectionBar';
import { CategoryTabs } from '../CategoryTabs';
import { CommunityOutfitDatePickerSheet } from '../dates/CommunityOutfitDatePickerSheet';
import { ClosetMenu, closetName } from './ClosetMenu';
import { CommunityOutfitLookbookGrid } from './CommunityOutfitLookbookGrid';
import { RecordHeader, type RecordTab } from './RecordHeader';
import { SavedOutfitGrid } from './SavedOutfitGrid';
import { useClosetMenu } from './useClosetMenu';
import { type ResolveFilter, useGarmentFilter } from './useGarmentFilter';
import { useGarmentSelection } from './useGarmentSelection';
import { garmentThumbnail, useRecordGarments } from './useRecordGarments';

interface CommunityOutfitRecordScreenProps {
  /** "YYYY-MM-DD" */
  initialDate: string;
  /** With nothing chosen. */
  filterOptions: ClothesFilterDraft;
  resolveFilter: ResolveFilter;
  /**
   * The saved outfit that the grid shows as busy; undefined while none is being copied.
   */
  copyingOutfitId: number | undefined;
  activeBottomTab: BottomTabKey;
  onBackPress: () => void;
  /** With the picked garments in their order, and the day. */
  onNextPress: (garments: WardrobeGarment[], day: string) => void;
  /** Asks for a copy of it on the day. A failure is told in the screen's own notice. */
  onOutfitSelect: (outfit: CalendarOutfit, day: string, showNotice: (text: string) => void) => void;
  onTabPress: (key: BottomTabKey) => void;
}

/**
 * Keyed by the tab names themselves, so texts[tab] finds the right set. A new tab needs an entry
 * here.
 */
const texts = {
  单品: {
    loading: '衣物加载中...',
    empty: '暂无衣物',
    failed: (error: unknown) => resolveErrorText(error, '获取衣物列表失败，请稍后重试'),
  },
  搭配: {
    loading: '搭配加载中...',
    empty: '暂无搭配',
    failed: (error: unknown) => resolveErrorText(error, '获取穿搭列表失败，请稍后重试'),
  },
};

/** Records what is worn on a day: single garments, which go on to the canvas, or a saved outfit. */
export function CommunityOutfitRecordScreen({
  initialDate,
  filterOptions,
  ...props
}: CommunityOutfitRecordScreenProps) {
  const screen = useScreenScale();
  const styles = useStyles(createStyles);
  const { notice, showNotice } = useNotice();
  // Takes initialDate at the first render. A later change of that prop doesn't move the day.
  const [day, setDay] = useState(initialDate);
  const [tab, setTab] = useState<RecordTab>('单品');
  // A single value, so two sheets can't be open at once. Undefined means none.
  const [sheet, setSheet] = useState<'filter' | 'date'>();

  const { filter, tabs, categoryKey, setCategoryKey, setDraft } = useGarmentFilter(
    filterOptions,
    props.resolveFilter,
  );
  const closetMenu = useClosetMenu();
  // The hooks build on one another in this order: the filter and the closet go in here, and the
  // rows go on to the selection. With no closet chosen the id is undefined, which stands for all
  // closets.
  const garments = useRecordGarments(filter, closetMenu.chosen?.id);
  // It gets showNotice so that it can speak through the screen's own notice. The same toggle
  // serves the grid and the remove buttons in the selection bar.
  const { selection, items, toggle } = useGarmentSelection(garments.rows, showNotice);
  // Called whichever tab is showing, as a hook must be, so both lists keep their state when the
  // tab changes.
  const outfits = useSavedOutfits();

  const list = tab === '单品' ? garments : outfits;
  // Changes the text of an empty list to say that nothing matched. The saved outfits aren't
  // filtered, so it doesn't apply to them.
  const isFiltered = tab === '单品' && filter.isNarrowed;
  // An empty list says it in its own place. A failed copy has outfits read again, and has been told already.
  const failure = tab === '单品' && garments.rows.length > 0 ? garments.error : undefined;
  // An effect, so one failure is told once and not again at each render. A new error object, or a
  // return to the garments after a visit to the other tab, tells it again.
  useEffect(() => {
    if (failure) showNotice(texts.单品.failed(failure));
  }, [failure, showNotice]);

  const closeSheet = () => setSheet(undefined);
  const chooseDay = (chosen: string) => {
    setDay(chosen);
    closeSheet();
  };
  // A press on the outfits tab retries a failed load, also when that tab is already active. In any
  // other state the rows are kept as they are.
  const showTab = (next: RecordTab) => {
    setTab(next);
    if (next === '搭配' && outfits.status === 'failed') void outfits.reload();
  };

  const { s, layoutWidth } = screen;
  // Depends on the selection alone, not on the tab: garments picked earlier keep their bar while
  // saved outfits are showing.
  const picking = selection.length > 0;
  // The foot lies over the list, so the list needs this much room to scroll its last row clear of
  // it. The two bars differ in height, hence the two calculations.
  const paddingBottom = picking ? calcSelectionBarHeight(screen) + s(24) : calcBottomTabPadding(screen, 24);
  // While garments are picked the bottom tabs are gone; they come back when the last one is
  // removed. Confirming passes on the whole selection, including garments that the current filter
  // no longer shows.
  const foot = picking ? (
    <SelectionBar
      unit="件衣物"
      items={selection.map(garmentThumbnail)}
      sideInset={32}
      confirmWidth={140}
      onRemovePress={toggle}
      onConfirmPress={() => props.onNextPress(selection, day)}
    />
  ) : (
    <BottomTabBar
      activeKey={props.activeBottomTab}
      inactiveLabelColor={appPalette.textSecondary}
      onTabPress={props.onTabPress}
    />
  );

  // The key of the scroll view joins tab and category, so a change of either builds it anew and it
  // starts at the top. The notice sits higher while the selection bar is there, s(384) instead of
  // s(284). Edits in the filter sheet reach setDraft at once, and closing the sheet doesn't take
  // them back.
  return (
    <ScreenContainer layoutWidth={layoutWidth} style={styles.page} overlayChildren={foot}>
      <RecordHeader
        day={day}
        activeTab={tab}
        closetName={closetName(closetMenu.chosen)}
        closetMenuOpen={closetMenu.open}
        onBackPress={props.onBackPress}
        onTabPress={showTab}
        onFilterPress={() => setSheet('filter')}
        onClosetPress={closetMenu.toggle}
      />
      {tab === '单品' && (
        <CategoryTabs
          tabs={tabs}
          activeKey={categoryKey}
          spacing={styles.categories}
          onTabPress={setCategoryKey}
        />
      )}
      <GridScrollView key={tab + categoryKey} style={styles.lists} contentContainerStyle={{ paddingBottom }}>
        {tab === '单品' ? (
          <CommunityOutfitLookbookGrid items={items} onItemPress={toggle} onEndReached={garments.loadMore} />
        ) : (
          <SavedOutfitGrid
            outfits={outfits.rows}
            busyId={props.copyingOutfitId}
            onPress={(outfit) => props.onOutfitSelect(outfit, day, showNotice)}
            onEndReached={outfits.loadMore}
          />
        )}
        <ListState
          list={list}
          isEmpty={list.rows.length === 0}
          texts={isFiltered ? { ...texts.单品, empty: '未找到相关衣物' } : texts[tab]}
          spinnerColor={appPalette.violet}
        />
      </GridScrollView>
      <ClosetMenu
        visible={closetMenu.open}
        closets={closetMenu.closets}
        chosenId={closetMenu.chosen?.id}
        onChoose={closetMenu.choose}
        onClose={closetMenu.toggle}
      />
      <Notice text={notice} style={{ bottom: screen.insets.bottom + s(picking ? 384 : 284) }} />
      <ClothesFilterSheet
        {...filterOptions}
        visible={sheet === 'filter'}
        backdropColor="rgba(15,14,17,0.28)"
        onDraftChange={setDraft}
        onResetPress={setDraft}
        onConfirmPress={(draft) => {
          // The sheet's final draft is handed over before the sheet closes, so the filter matches
          // what was confirmed.
          setDraft(draft);
          closeSheet();
        }}
        onClosePress={closeSheet}
      />
      <CommunityOutfitDatePickerSheet
        visible={sheet === 'date'}
        selectedDate={day}
        onSelect={chooseDay}
        onClear={() => chooseDay(initialDate)}
        onToday={() => chooseDay(localToday())}
        onClose={closeSheet}
      />
    </ScreenContainer>
  );
}

/**
 * "categories" goes to the category tabs as their spacing, not as a style of a view on this
 * screen.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    page: { backgroundColor: appPalette.pageGrey },
    categories: { gap: s(24), paddingTop: s(14), paddingHorizontal: s(22) },
    lists: { marginTop: s(24) },
  });
