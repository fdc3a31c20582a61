/*
 * Shows a panel at the foot of the stage with two tabs, one for single garments and one for saved
 * outfits. Both lists are loaded by hooks in this component, turned into the same kind of
 * selection item, and drawn by the same grid. The parent owns the tab and the selection; presses
 * go up to it, and the new selection comes back as props. The panel has no closed state of its
 * own: it is mounted to open and unmounted to close.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Backdrop } from '../../../design/touch/Backdrop';
import { PressArea } from '../../../design/touch/PressArea';
import { useLayerFocus } from '../../../design/touch/useLayerFocus';
import { getWardrobeGarmentsPage, type WardrobeGarment } from '../../../services/api/wardrobe';
import { usePagedList } from '../../../services/loads/usePagedList';
import { useSavedOutfits } from '../../../services/outfits/useSavedOutfits';
import { GenerateButton } from './GenerateButton';
import { PanelGrid } from './PanelGrid';
import { PanelTabs } from './PanelTabs';
import {
  createGarmentItem,
  createOutfitItem,
  GARMENT_PAGE_SIZE,
  type TryonSelectionItem,
  withInitialItem,
} from './tryonMaterials';

/**
 * The keys define PanelTab, and the values are the labels on the tabs. The body compares with
 * 'garment' alone, so a new key here would show the outfits until it gets a branch.
 */
const TABS = { garment: '我的单品', outfit: '我的搭配' };
export type PanelTab = keyof typeof TABS;

interface GarmentPanelProps {
  tab: PanelTab;
  initialItem: TryonSelectionItem | undefined;
  selectedGarments: readonly TryonSelectionItem[];
  onTabPress: (tab: PanelTab) => void;
  onGarmentPress: (item: TryonSelectionItem) => void;
  onOutfitPress: (item: TryonSelectionItem) => void;
  /**
   * Carries no items: the parent already holds the selection and submits that.
   */
  onGeneratePress: () => void;
  onClose: () => void;
}

/** Offers the garments of all closets and the saved outfits. It reads both each time it opens. */
export function GarmentPanel({
  tab,
  initialItem,
  selectedGarments,
  onTabPress,
  onGarmentPress,
  onOutfitPress,
  onGeneratePress,
  onClose,
}: GarmentPanelProps) {
  const styles = useStyles(createStyles);
  const first = useLayerFocus();
  const garments = usePagedList('garments', {
    pageSize: GARMENT_PAGE_SIZE,
    // The list counts in `page` and the service expects `pageNo`, so the names are mapped here.
    // The empty search request sets no filter.
    read: ({ page, pageSize }) => getWardrobeGarmentsPage({ pageNo: page, pageSize, searchRequest: {} }),
    idOf: (garment: WardrobeGarment) => garment.id,
    follows: 'garments',
  });
  // Runs whichever tab is open, as hooks must, so a change of tab finds both lists in place.
  const outfits = useSavedOutfits();
  // The memo keeps the item objects the same between renders. The grid's cells compare items by
  // identity, and fresh objects would draw all of them again at each selection.
  const garmentItems = useMemo(
    () => withInitialItem(garments.rows.map(createGarmentItem), initialItem),
    [garments.rows, initialItem],
  );
  const outfitItems = useMemo(() => outfits.rows.map(createOutfitItem), [outfits.rows]);

  // Both branches put a PanelGrid in the same position, so without the key React would reuse one
  // for the other and carry the scroll position across tabs. The outfit grid gets no selection and
  // therefore shows no marks. The generate button needs the garment tab and at least one selected
  // garment.
  return (
    <>
      <Backdrop onPress={onClose} />
      <View style={styles.expandedPanel}>
        <PressArea ref={first} label="收起面板" margin={8} style={styles.panelHandleWrap} onPress={onClose}>
          <View style={styles.handle} />
        </PressArea>
        <PanelTabs labels={TABS} activeKey={tab} style={styles.tabs} onTabPress={onTabPress} />
        {tab === 'garment' ? (
          <PanelGrid
            key={tab}
            list={garments}
            items={garmentItems}
            selected={selectedGarments}
            onItemPress={onGarmentPress}
          />
        ) : (
          <PanelGrid key={tab} list={outfits} items={outfitItems} onItemPress={onOutfitPress} />
        )}
        {tab === 'garment' && selectedGarments.length > 0 && <GenerateButton onPress={onGeneratePress} />}
      </View>
    </>
  );
}

/**
 * The handle, tabs and grid sit inside a fixed height of 700 plus the bottom inset. Clipping keeps
 * the scrolling cells within the rounded corners.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    expandedPanel: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: insets.bottom + s(700),
      overflow: 'hidden',
      paddingTop: s(13),
      paddingBottom: insets.bottom + s(24),
      borderTopLeftRadius: s(30),
      borderTopRightRadius: s(30),
      backgroundColor: '#4F4F4F',
    },
    panelHandleWrap: {
      alignSelf: 'center',
      width: s(160),
      height: s(36),
      alignItems: 'center',
      justifyContent: 'center',
    },
    handle: { width: s(90), height: s(8), borderRadius: s(4), backgroundColor: appPalette.hintLight },
    tabs: { marginTop: s(20) },
  });
