/*
 * Lists the saved outfits in two columns and lets the user pick one and confirm it. The rows come
 * from a hook that also loads more at the end of the list, while `choice` holds what the user has
 * decided. `selected` is worked out from the two at each render, and the cards, the bar and the
 * confirm button all read it, so they agree. With one outfit selected, a press on another changes
 * nothing but brings up a notice.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { lineDrawing } from '../../../assets/drawing';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { announced } from '../../../design/notice/announced';
import { useNotice } from '../../../design/notice/useNotice';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { CalendarOutfit } from '../../../services/api/calendar';
import { resolveErrorText } from '../../../services/errorText';
import { useSavedOutfits } from '../../../services/outfits/useSavedOutfits';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import { CellGrid } from '../../../widgets/garment-grid/CellGrid';
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import { tileGrid } from '../../../widgets/garment-grid/tileGrid';
import { ListState } from '../../../widgets/list-state/ListState';
import { OutfitChoiceCard } from '../../../widgets/outfit-picker/OutfitChoiceCard';
import { calcSelectionBarHeight, SelectionBar } from '../../../widgets/outfit-picker/SelectionBar';
import { outfitThumbnail } from '../../../widgets/outfit-picker/thumbnail';

interface CommunityCreatedOutfitsScreenProps {
  /**
   * Disables the confirm button only; outfits can still be picked and removed meanwhile.
   */
  saving: boolean;
  onBackPress: () => void;
  /**
   * Gets the whole outfit, not its id. The screen doesn't close itself afterwards.
   */
  onConfirmPress: (outfit: CalendarOutfit) => void;
}

const texts = {
  loading: '穿搭加载中...',
  empty: '暂无已创建的搭配',
  // A function because the text depends on the error that came back.
  failed: (error: unknown) => resolveErrorText(error, '获取穿搭列表失败，请稍后重试'),
};
const backArrow = lineDrawing('M19 12H5M11 6l-6 6 6 6');

/** Picks one of the saved outfits. */
export function CommunityCreatedOutfitsScreen({
  saving,
  onBackPress,
  onConfirmPress,
}: CommunityCreatedOutfitsScreenProps) {
  const { s, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const grid = useStyles(createGrid);
  const outfits = useSavedOutfits();
  const { notice, showNotice } = useNotice(1600);
  // "first" is kept apart from an id because the rows may not have arrived at the start: it stands
  // for whatever row is first until the user acts. "none" records that the user has taken the
  // choice away, so the first row isn't selected again.
  const [choice, setChoice] = useState<number | 'first' | 'none'>('first');
  // With rows 5 and 8, "first" gives 5, the choice 8 gives 8 and "none" gives undefined, as it
  // equals no id. It is also undefined while there are no rows, or when the chosen id is no longer
  // among them.
  const selected = choice === 'first' ? outfits.rows[0] : outfits.rows.find(({ id }) => id === choice);

  // Goes by `selected` rather than `choice`, so if the chosen row has gone from the list, the next
  // press picks a new one. Comparing the outfits themselves works because both come from the same
  // rows. A second outfit has to wait until the first is removed, and while a notice is up,
  // further presses don't raise another.
  const handleCardPress = (outfit: CalendarOutfit) => {
    if (!selected) setChoice(outfit.id);
    else if (selected === outfit) setChoice('none');
    else if (!notice) showNotice('只能选择一套穿搭哦～');
  };

  // Handed to the container as an overlay, so it doesn't scroll with the grid. It holds one outfit
  // at most. The confirm handler checks `selected` again because it may be undefined, which
  // `onConfirmPress` doesn't accept.
  const bar = (
    <SelectionBar
      unit="套穿搭"
      items={selected ? [outfitThumbnail(selected)] : []}
      sideInset={54}
      confirmWidth={185}
      confirmDisabled={!selected || saving}
      onRemovePress={() => setChoice('none')}
      onConfirmPress={() => selected && onConfirmPress(selected)}
    />
  );

  // The grid and the list's state share one scroll view, so rows that have already arrived stay
  // above the state's text. An empty string means that there is no notice, and the box is then not
  // mounted at all.
  return (
    <ScreenContainer layoutWidth={layoutWidth} style={styles.page} overlayChildren={bar}>
      <View style={styles.header}>
        <PressArea label="返回" margin={s(12)} style={styles.side} onPress={onBackPress}>
          <FigmaImage source={backArrow} style={styles.icon} />
        </PressArea>
        <Text role="heading" style={styles.title}>
          已创建的搭配
        </Text>
        <View style={[styles.side, styles.filter]}>
          <FigmaImage source={communityAssets.communityLookbookFilterIcon} style={styles.filterIcon} />
        </View>
      </View>
      <GridScrollView contentContainerStyle={styles.content}>
        <CellGrid
          grid={grid}
          data={outfits.rows}
          renderItem={(outfit, cell) => (
            <OutfitChoiceCard
              key={outfit.id}
              outfit={outfitThumbnail(outfit)}
              cell={cell}
              selected={outfit === selected}
              onPress={() => handleCardPress(outfit)}
            />
          )}
          onEndReached={outfits.loadMore}
        />
        <ListState
          list={outfits}
          isEmpty={outfits.rows.length === 0}
          texts={texts}
          spinnerColor={appPalette.ink}
        />
      </GridScrollView>
      {notice !== '' && (
        <View role="alert" {...announced} style={styles.notice}>
          <View style={styles.noticeMark}>
            <CloseCross length={20} thickness={3} color={appPalette.white} />
          </View>
          <Text style={styles.noticeText}>{notice}</Text>
        </View>
      )}
    </ScreenContainer>
  );
}

function createGrid({ s, layoutWidth }: ScreenScale) {
  // Two cards and three gaps share the width. With a column of 750 and lengths unscaled, (750 -
  // 24) / 2 is 363, and the height is then 425; other widths keep that ratio, up to rounding.
  const width = Math.floor((layoutWidth - 3 * s(8)) / 2);
  return tileGrid({
    room: layoutWidth,
    columns: 2,
    width,
    height: Math.round((width * 425) / 363),
    gap: s(8),
  });
}

const createStyles = (screen: ScreenScale) => {
  // The whole screen is needed for the bar's height, which goes into the content's bottom padding
  // so that the last row can be scrolled clear of the bar. The notice lets touches through to the
  // cards beneath it.
  const { s, insets } = screen;
  return StyleSheet.create({
    page: { backgroundColor: appPalette.pageGrey },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: s(96),
      marginTop: insets.top + s(22),
      paddingHorizontal: s(32),
    },
    side: { width: s(64), height: s(64), justifyContent: 'center' },
    icon: { width: s(48), height: s(48), color: appPalette.ink },
    filter: {
      alignItems: 'center',
      borderWidth: 1,
      borderColor: appPalette.hairline,
      borderRadius: s(16),
      backgroundColor: appPalette.white,
    },
    filterIcon: { width: s(36), height: s(36), color: appPalette.ink },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    content: { paddingTop: s(8), paddingBottom: calcSelectionBarHeight(screen) + s(36) },
    notice: {
      ...centred,
      position: 'absolute',
      top: s(702),
      alignSelf: 'center',
      gap: s(12),
      minWidth: s(280),
      padding: s(20),
      borderRadius: s(24),
      backgroundColor: 'rgba(0,0,0,0.67)',
      pointerEvents: 'none',
    },
    noticeMark: {
      ...centred,
      width: s(40),
      height: s(40),
      borderWidth: 1,
      borderColor: appPalette.white,
      borderRadius: s(20),
    },
    noticeText: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: appPalette.white },
  });
};
