/*
 * Draws a paged list of selection items as a scrolling grid, with one footer for loading, failure
 * and emptiness. The list's states decide what the footer says, while the items come separately,
 * already converted by the caller. Reaching the end asks the list for its next page, and a press
 * on a cell hands the item back to the caller. Selection lives with the caller and is matched by
 * id.
 */
import { memo } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, Text, View } from 'react-native';
import { SelectionMark } from '../../../design/form/SelectionMark';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { usePagedList } from '../../../services/loads/usePagedList';
import type { TryonSelectionItem } from './tryonMaterials';

interface PanelGridProps {
  /**
   * Takes just the states and the two actions, not the rows, so lists of different row types fit
   * the same grid.
   */
  list: Pick<ReturnType<typeof usePagedList>, 'status' | 'moreStatus' | 'reload' | 'loadMore'>;
  items: readonly TryonSelectionItem[];
  /** Absent where a press doesn't select. */
  selected?: readonly TryonSelectionItem[];
  onItemPress: (item: TryonSelectionItem) => void;
}

/** Three cells in a row; the next page is read at the end. */
export function PanelGrid({ list, items, selected, onItemPress }: PanelGridProps) {
  const styles = useStyles(createStyles);
  const { status, moreStatus } = list;

  // The order matters. Loading comes first, so a retry swaps the failure notice for the spinner.
  // The empty notice comes last, so it can't show before a read has ended or after one has failed.
  function renderEnd() {
    if (status === 'loading' || moreStatus === 'loading') {
      return (
        <View style={[styles.notice, styles.panelLoadingCard]}>
          <ActivityIndicator accessibilityLabel="正在加载" color={appPalette.white} />
        </View>
      );
    }
    // A failed first read starts over with reload. A failed later page asks for that page again
    // with loadMore, and the rows already read stay.
    if (status === 'failed' || moreStatus === 'failed') {
      return (
        <PressArea style={styles.notice} onPress={status === 'failed' ? list.reload : list.loadMore}>
          <Text style={styles.noticeText}>加载失败，点击重试</Text>
        </PressArea>
      );
    }
    return items.length > 0 ? null : (
      <View style={styles.notice}>
        <Text style={styles.noticeText}>暂无内容</Text>
      </View>
    );
  }

  // The selection isn't part of the data, so extraData tells FlatList to draw its rows again when
  // it changes. While the first read runs, the cells are held back and the spinner stands alone.
  // After a failed page onEndReached is switched off; otherwise scrolling near the end would
  // repeat the failing request, and the notice is there to retry. A threshold of 1 asks for the
  // next page one visible length before the end.
  return (
    <FlatList
      data={status === 'loading' ? [] : items}
      extraData={selected}
      numColumns={3}
      initialNumToRender={4}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      columnWrapperStyle={styles.row}
      ListFooterComponent={renderEnd()}
      renderItem={({ item }) => (
        <PanelCell
          item={item}
          selected={selected?.some(({ id }) => id === item.id)}
          showsMark={Boolean(selected?.length)}
          onPress={onItemPress}
        />
      )}
      onEndReachedThreshold={1}
      onEndReached={moreStatus === 'failed' ? undefined : list.loadMore}
    />
  );
}

interface PanelCellProps {
  item: TryonSelectionItem;
  /**
   * Undefined in a grid without selection, which leaves aria-pressed off, so the cell isn't
   * announced as a toggle.
   */
  selected: boolean | undefined;
  /**
   * True for all cells once one item is selected: the empty rings then show that more can be
   * chosen.
   */
  showsMark: boolean;
  onPress: (item: TryonSelectionItem) => void;
}

/**
 * The memo compares props one by one, so a cell is skipped when its item, flags and handler are
 * unchanged. That holds only if the caller passes stable items and a stable onPress.
 */
const PanelCell = memo(function PanelCell({ item, selected, showsMark, onPress }: PanelCellProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      label={item.name}
      aria-pressed={selected}
      margin={4}
      style={styles.panelGridCard}
      onPress={() => onPress(item)}
    >
      {item.imageUrl ? (
        <FigmaImage source={{ uri: item.imageUrl }} resizeMode="contain" style={styles.picture} />
      ) : (
        <Text style={styles.noPicture}>暂无图片</Text>
      )}
      {showsMark && (
        <SelectionMark
          selected={Boolean(selected)}
          size={34}
          color={appPalette.charcoal}
          ringStyle={styles.ring}
          style={styles.selectionIndicator}
        />
      )}
    </PressArea>
  );
});

/**
 * The content is three cells and two gaps wide: 3 * 220 + 2 * 13 = 686. The bottom padding lets
 * the last row scroll clear of the generate button: its top is 46 + 93 = 139 above the inset, the
 * panel's own padding takes 24 of that, and 150 covers the remaining 115 with 35 to spare.
 */
const createStyles = ({ s }: ScreenScale) => {
  // The const assertion keeps 'center' a literal type, which the style types ask for when the
  // object is spread below.
  const cell = {
    height: s(220),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(20),
  } as const;
  return StyleSheet.create({
    content: { alignSelf: 'center', width: 3 * s(220) + 2 * s(13), paddingTop: s(30), paddingBottom: s(150) },
    row: { gap: s(13), marginBottom: s(12) },
    panelGridCard: { ...cell, width: s(220), backgroundColor: appPalette.white },
    // The picture rounds its own corners: a cell that clipped would cut off its touch margin too.
    picture: { width: s(220), height: s(220), borderRadius: cell.borderRadius },
    noPicture: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    selectionIndicator: { position: 'absolute', top: s(10), right: s(10) },
    ring: { borderWidth: s(2), borderColor: appPalette.charcoal, backgroundColor: 'rgba(255,255,255,0.4)' },
    notice: { ...cell, alignSelf: 'center', width: s(452), backgroundColor: 'rgba(255,255,255,0.1)' },
    panelLoadingCard: { width: s(220) },
    noticeText: { fontSize: s(24), lineHeight: s(34), color: 'rgba(255,255,255,0.7)' },
  });
};
