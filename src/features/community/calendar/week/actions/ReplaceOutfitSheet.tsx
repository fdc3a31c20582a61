/*
 * Slides up a sheet of saved outfits and hands the picked one to onConfirmPress. useSavedOutfits
 * supplies the rows for the applied occasion, the choice is held as an id, and looking that id up
 * in the rows decides which card is marked, what the selection bar shows and whether confirming is
 * possible. The filter panel lies in an overlay on the sheet and reports back through applyFilter.
 * DayActionLayers keeps the component mounted without a day, so the occasion outlives a closing
 * while the choice starts afresh.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import { ModalOverlay } from '../../../../../design/frame/ModalOverlay';
import { centred } from '../../../../../design/geometry/centred';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { PressArea } from '../../../../../design/touch/PressArea';
import type { CalendarOutfit } from '../../../../../services/api/calendar';
import { getWardrobeOccasions, type WardrobeTag } from '../../../../../services/api/wardrobeTags';
import { resolveErrorText } from '../../../../../services/errorText';
import { useLatestLoad } from '../../../../../services/loads/useLatestLoad';
import { useSavedOutfits } from '../../../../../services/outfits/useSavedOutfits';
import { CloseCross } from '../../../../../widgets/dialogs/CloseCross';
import { SlideUpSheet } from '../../../../../widgets/dialogs/SlideUpSheet';
import { CellGrid } from '../../../../../widgets/garment-grid/CellGrid';
import { GridScrollView } from '../../../../../widgets/garment-grid/GridScrollView';
import { tileGrid } from '../../../../../widgets/garment-grid/tileGrid';
import { ListState } from '../../../../../widgets/list-state/ListState';
import { OutfitChoiceCard } from '../../../../../widgets/outfit-picker/OutfitChoiceCard';
import { calcSelectionBarHeight, SelectionBar } from '../../../../../widgets/outfit-picker/SelectionBar';
import { outfitThumbnail } from '../../../../../widgets/outfit-picker/thumbnail';
import { SHEET_BACKDROP } from '../sheetBackdrop';
import type { WeekLogDay } from '../weekDays';
import { OccasionFilterPanel } from './OccasionFilterPanel';
import { SheetHeader } from './SheetHeader';

interface ReplaceOutfitSheetProps {
  /** It is closed without one. */
  day: WeekLogDay | undefined;
  /**
   * True while a replacement is being saved. It blocks the confirm button and changes its label,
   * but the cards and the filter don't look at it.
   */
  submitting: boolean;
  onConfirmPress: (chosen: CalendarOutfit) => void;
  onClose: () => void;
}

const TITLE = '已创建的搭配';

/**
 * The texts for an unfiltered list. With an occasion applied, the empty text is swapped for one
 * that says nothing matched.
 */
const texts = {
  loading: '穿搭加载中...',
  empty: '暂无已创建的搭配',
  failed: (error: unknown) => resolveErrorText(error, '获取穿搭列表失败，请稍后重试'),
};

/** Picks one of the saved outfits for a day. Its filter stays while it is closed. */
export function ReplaceOutfitSheet({ day, submitting, onConfirmPress, onClose }: ReplaceOutfitSheetProps) {
  const { height } = useScreenScale();
  const styles = useStyles(createStyles);
  const grid = useStyles(createGrid);
  // The whole tag is kept, not just its id, because its name is shown above the list.
  const [occasion, setOccasion] = useState<WardrobeTag>();
  const [filtering, setFiltering] = useState(false);
  // Paused as long as the sheet has no day. The occasion's id selects the list, and undefined asks
  // for one without a filter.
  const outfits = useSavedOutfits({ occasionTagId: occasion?.id, paused: !day });
  // Paused for good, so the tags are asked for by openFilter through reload and not by opening the
  // sheet.
  const occasions = useLatestLoad('occasions', getWardrobeOccasions, { paused: true });

  // Each opening begins with the day's own outfit.
  const [choice, setChoice] = useState<{ day?: WeekLogDay; id?: number }>({});
  // Setting state during render makes React start over with the new choice before it draws the
  // children, so the mark of the previous day never shows. Days are compared as objects: closing
  // passes undefined and resets the choice too, and a new object for the same date would wipe out
  // what the user has picked. That is why the parent hands over opened.day here and not its
  // refreshed copy.
  if (choice.day !== day) setChoice({ day, id: day?.outfit?.id });
  // Undefined when the id isn't among the rows, be it on a page not loaded yet or hidden by the
  // filter. Then no card is marked and confirming is disabled, though the id is kept and a later
  // page can still bring its row.
  const chosen = outfits.rows.find(({ id }) => id === choice.id);
  const choose = (id: number | undefined) => setChoice({ day, id });

  function openFilter() {
    setFiltering(true);
    // A list that has tags is used again at each opening. One that came back empty or failed is
    // asked for again, but not while a load is still running.
    if (!occasions.value?.length && occasions.status !== 'loading') void occasions.reload();
  }

  // Here chosen is still the row from the list before the new filter. If outfit 7 was picked and
  // the present filter hides it, chosen is undefined and the choice is cleared, so 7 comes back
  // unmarked. The clear button takes the same path with undefined.
  function applyFilter(applied: WardrobeTag | undefined) {
    // A choice that the last filter hid doesn't come back.
    choose(chosen?.id);
    setOccasion(applied);
    setFiltering(false);
  }

  // The occasion's id is the key of the scroll view, so a change of filter mounts a new one that
  // starts at the top. The panel gets undefined only while the tags load. A load that ended
  // without a value becomes an empty list, or its spinner would never stop.
  return (
    <SlideUpSheet
      label={TITLE}
      visible={!!day}
      distance={height}
      backdropColor={SHEET_BACKDROP}
      style={styles.sheet}
      onBackdropPress={onClose}
    >
      <SheetHeader title={TITLE} date={day?.date} onClosePress={onClose}>
        <PressArea label="筛选" margin={8} style={styles.filter} onPress={openFilter}>
          <FigmaImage source={communityAssets.communityPillIcon} style={styles.filterIcon} />
        </PressArea>
      </SheetHeader>
      {occasion && (
        <View style={styles.applied}>
          <Text style={styles.appliedName}>{occasion.name}</Text>
          <PressArea label="清除筛选" margin={8} style={styles.clear} onPress={() => applyFilter(undefined)}>
            <CloseCross length={20} thickness={3} color={appPalette.white} />
          </PressArea>
        </View>
      )}
      <GridScrollView key={occasion?.id} contentContainerStyle={styles.list}>
        <CellGrid
          grid={grid}
          data={outfits.rows}
          renderItem={(outfit, cell) => (
            <OutfitChoiceCard
              key={outfit.id}
              largePicture
              outfit={outfitThumbnail(outfit)}
              cell={cell}
              selected={outfit === chosen}
              onPress={() => choose(outfit.id)}
            />
          )}
          onEndReached={outfits.loadMore}
        />
        <ListState
          list={outfits}
          isEmpty={outfits.rows.length === 0}
          texts={occasion ? { ...texts, empty: '未找到相关搭配' } : texts}
          spinnerColor={appPalette.violet}
        />
      </GridScrollView>
      <SelectionBar
        unit="套穿搭"
        items={chosen ? [outfitThumbnail(chosen)] : []}
        sideInset={40}
        confirmWidth={185}
        confirmLabel={submitting ? '更新中...' : '确定'}
        confirmDisabled={!chosen || submitting}
        onRemovePress={() => choose(undefined)}
        onConfirmPress={() => chosen && onConfirmPress(chosen)}
      />
      <ModalOverlay
        label="筛选"
        visible={filtering}
        fadesContent
        backdropColor={SHEET_BACKDROP}
        onBackdropPress={() => setFiltering(false)}
      >
        <OccasionFilterPanel
          occasions={occasions.status === 'loading' ? undefined : (occasions.value ?? [])}
          applied={occasion}
          onApplyPress={applyFilter}
          onClosePress={() => setFiltering(false)}
        />
      </ModalOverlay>
    </SlideUpSheet>
  );
}

/**
 * Two cells and the gap between them take 2 × 352 + 14 = 718 units before scaling, out of the full
 * screen width.
 */
const createGrid = ({ s, width }: ScreenScale) =>
  tileGrid({ room: width, columns: 2, width: s(352), height: s(428), gap: s(14) });

/**
 * The sheet takes the smaller of s(1320) and 82% of the screen: on a height of 1000 it is never
 * above 820. The list's bottom padding is the selection bar's height plus s(16), so that the last
 * row can be scrolled clear of the bar.
 */
const createStyles = (screen: ScreenScale) => {
  const { s, height } = screen;
  return StyleSheet.create({
    sheet: { height: Math.min(s(1320), height * 0.82), backgroundColor: appPalette.pageGrey },
    filter: {
      ...centred,
      width: s(60),
      height: s(60),
      borderRadius: s(16),
      backgroundColor: appPalette.white,
    },
    filterIcon: { width: s(36), height: s(36) },
    applied: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      marginBottom: s(16),
      marginLeft: s(28),
      paddingLeft: s(24),
      borderRadius: s(26),
      backgroundColor: appPalette.ink,
    },
    appliedName: { fontSize: s(24), lineHeight: s(34), color: appPalette.white },
    clear: { ...centred, width: s(52), height: s(52) },
    list: { paddingBottom: calcSelectionBarHeight(screen) + s(16) },
  });
};
