/*
 * Shows the sheet from which garments are put on the canvas and taken off it: category tabs, a
 * scrolling grid of tiles and, in the tall form, the chosen garments below. The data comes in
 * through props and the presses go out through callbacks, so the parent owns the choice, the
 * active category and the loading. `presentation` picks one of two sets of grid and styles, and
 * also which parts are drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { useLayerFocus } from '../../../design/touch/useLayerFocus';
import { useTapGuard } from '../../../design/touch/useTapGuard';
import type { LoadStatus } from '../../../services/loads/loadStatus';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import { CellGrid } from '../../../widgets/garment-grid/CellGrid';
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import { tileGrid } from '../../../widgets/garment-grid/tileGrid';
import { ListFooter } from '../../../widgets/list-state/ListFooter';
import type { Thumbnail } from '../../../widgets/outfit-picker/thumbnail';
import { CategoryTabs } from '../CategoryTabs';
import type { CategoryTab } from '../categoryTab';
import { ChosenGarments } from './ChosenGarments';
import { resolvedDrawerHeight } from './canvasLayout';
import type { CanvasPresentation } from './canvasSpace';
import { DrawerTile } from './DrawerTile';
import { EmptyDrawer } from './EmptyDrawer';

interface GarmentDrawerProps {
  presentation: CanvasPresentation;
  categoryTabs: readonly CategoryTab[];
  activeCategoryKey: string;
  /** Those of the active category, as far as they have arrived. */
  drawerItems: readonly Thumbnail[];
  /**
   * Only "loaded" allows the empty prompt; with any other status the footer stands below the
   * tiles.
   */
  drawerStatus: LoadStatus;
  /** All that lie on the card. */
  selectedItems: readonly Thumbnail[];
  onCategoryPress: (key: string) => void;
  /**
   * Gets the key of a pressed tile, chosen or not, and also that of a garment removed from the
   * chosen list. The receiver has to tell from its own state whether to add or to take away.
   */
  onDrawerItemPress: (key: string) => void;
  /**
   * Called by the cross and, in the tall form, by the done button of the chosen garments. Neither
   * tells which one it was.
   */
  onDrawerClosePress: () => void;
  onEmptyDrawerActionPress: () => void;
  onReloadPress: () => void;
}

/** Chooses the garments that lie on the canvas. */
export function GarmentDrawer({
  presentation,
  categoryTabs,
  activeCategoryKey,
  drawerItems,
  drawerStatus,
  selectedItems,
  onCategoryPress,
  onDrawerItemPress,
  onDrawerClosePress,
  onEmptyDrawerActionPress,
  onReloadPress,
}: GarmentDrawerProps) {
  const styles = useStyles(createStyles);
  useTapGuard();
  // Tied to the close button, which both forms have and which comes before the tabs and the tiles.
  const first = useLayerFocus();
  // Both looks are built for the screen and one is taken, so the grid and the styles always belong
  // to the same form.
  const { grid, look } = useStyles(createLooks)[presentation];
  // The tall form has a handle in place of the title and ends in the chosen garments.
  const tall = presentation === 'community';
  // Made from all chosen garments, not just those of the active category, so a garment chosen
  // under one tab is also marked when it turns up under another. The set spares a search through
  // the list for each tile.
  const selectedKeys = new Set(selectedItems.map(({ key }) => key));

  // The scroll view has the active category as its key, so a change of category mounts a new one
  // that starts at the top instead of keeping the old offset. Below the tiles there is the prompt
  // if the category is loaded and empty, nothing if it is loaded with garments, and otherwise the
  // footer, which gets the status and the reload callback. Tiles that have already arrived stay in
  // view meanwhile.
  return (
    <View role="group" aria-label="添加单品" style={[styles.sheet, look.sheet]}>
      {tall && <View style={styles.handle} />}
      <View style={look.header}>
        {!tall && (
          <Text role="heading" style={styles.title}>
            添加单品
          </Text>
        )}
        <PressArea
          ref={first}
          label="收起"
          margin={8}
          style={[styles.close, look.close]}
          onPress={onDrawerClosePress}
        >
          <CloseCross length={30} thickness={3} color={appPalette.ink} />
        </PressArea>
      </View>
      <CategoryTabs
        tabs={categoryTabs}
        activeKey={activeCategoryKey}
        spacing={look.tabs}
        onTabPress={onCategoryPress}
      />
      <GridScrollView key={activeCategoryKey} contentContainerStyle={look.content}>
        <CellGrid
          grid={grid}
          data={drawerItems}
          renderItem={({ key, ...item }, cell) => (
            <DrawerTile
              key={key}
              {...item}
              itemKey={key}
              cell={cell}
              selected={selectedKeys.has(key)}
              large={tall}
              onPress={onDrawerItemPress}
            />
          )}
        />
        {drawerStatus === 'loaded' ? (
          drawerItems.length === 0 && <EmptyDrawer onUploadPress={onEmptyDrawerActionPress} />
        ) : (
          <ListFooter moreStatus={drawerStatus} onRetryPress={onReloadPress} />
        )}
      </GridScrollView>
      {tall && (
        <ChosenGarments
          items={selectedItems}
          onRemovePress={onDrawerItemPress}
          onDonePress={onDrawerClosePress}
        />
      )}
    </View>
  );
}

/**
 * The side padding is half of what the window has beyond the column: a window of 1000 with a
 * column of 600 gets 200 on each side, and equal widths give 0. The close button is taken out of
 * the header's flow so that it doesn't push the title off centre; its corner is set by each look.
 */
const createStyles = ({ s, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    // Across the window, with its content in the screen's column.
    sheet: {
      position: 'absolute',
      bottom: 0,
      width,
      paddingHorizontal: (width - layoutWidth) / 2,
      overflow: 'hidden',
    },
    handle: {
      alignSelf: 'center',
      width: s(137),
      height: s(10),
      marginTop: s(10),
      marginBottom: s(18),
      borderRadius: s(15),
      backgroundColor: '#D9D9D9',
    },
    title: {
      fontSize: s(28),
      lineHeight: s(60),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.ink,
    },
    close: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  });

const createLooks = (screen: ScreenScale) => {
  const { s, insets, layoutWidth } = screen;
  // Rounded down, so that the four tiles can't outgrow the row. If the column is 750 and `s`
  // leaves lengths as they are, (750 - 32 - 64 - 36) / 4 is 154.5, which gives 154.
  const smallTile = Math.floor((layoutWidth - s(32) - s(64) - 3 * s(12)) / 4);
  // With the same column, (750 - 4) / 3 gives 248, and three tiles with their two gaps take 748 of
  // the 750.
  const largeTile = Math.floor((layoutWidth - 2 * s(2)) / 3);
  return {
    default: {
      grid: tileGrid({ room: layoutWidth, columns: 4, width: smallTile, gap: s(8) }),
      look: StyleSheet.create({
        sheet: {
          height: resolvedDrawerHeight(screen, 'default'),
          paddingBottom: Math.max(insets.bottom, s(22)),
          borderTopLeftRadius: s(30),
          borderTopRightRadius: s(30),
          backgroundColor: appPalette.white,
          boxShadow: `0px ${s(-6)}px ${s(24)}px rgba(15,14,17,0.08)`,
        },
        header: { marginTop: s(20), marginBottom: s(8) },
        close: { top: s(6), left: s(32), width: s(48), height: s(48) },
        tabs: { gap: s(20), paddingHorizontal: s(32) },
        content: { paddingVertical: s(26) },
      }),
    },
    community: {
      grid: tileGrid({ room: layoutWidth, columns: 3, width: largeTile, gap: s(2) }),
      look: StyleSheet.create({
        sheet: {
          height: resolvedDrawerHeight(screen, 'community'),
          borderTopLeftRadius: s(28),
          borderTopRightRadius: s(28),
          backgroundColor: '#FAFAFA',
        },
        header: { height: s(56), marginBottom: s(4) },
        close: { right: s(24), width: s(56), height: s(56) },
        tabs: { gap: s(28), paddingHorizontal: s(22) },
        content: { paddingVertical: s(12) },
      }),
    },
  };
};
