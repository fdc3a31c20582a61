/*
 * Shows deleted garments in a grid with tabs, a filter sheet and two actions, by default deleting
 * for good and moving back to the wardrobe. The screen holds no state: the caller supplies the
 * items with their `selected` marks, the active tab and the sheet's visibility, and updates them
 * in answer to the callbacks. Header, tabs and grid scroll together, while the action bar is
 * passed as an overlay.
 */
import { StyleSheet } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ClothesFilterSheet } from '../../../widgets/garment-filter/ClothesFilterSheet';
import type { ClothesFilterDraft } from '../../../widgets/garment-filter/filterOption';
import { ClothesGrid } from '../../../widgets/garment-grid/ClothesGrid';
import { ClothesItemCard } from '../../../widgets/garment-grid/ClothesItemCard';
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import { ClothesActionBar } from './ClothesActionBar';
import { ClothesTabFilterRow, type TabRecord } from './ClothesTabFilterRow';
import { sampleFilter, sampleItems, sampleTabs } from './sampleContent';

interface DeletedItem {
  key: string;
  label: string;
  image: ImageSource;
  /**
   * Set by the caller. Every card shows a selection icon, and a press changes it only once new
   * items arrive.
   */
  selected?: boolean;
  /** Instead of `onItemPress`. */
  onPress?: () => void;
}

/**
 * The filter's draft fields are passed as flat props. They are collected in `filterOptions` and
 * spread over `sampleFilter`, so a field left out keeps the sample's value, while one passed as
 * undefined replaces it with undefined.
 */
export interface ClothesRecycleBinScreenProps extends Partial<ClothesFilterDraft> {
  title?: string;
  tabs?: TabRecord[];
  activeTabKey?: string;
  /**
   * Left out, `sampleItems` are shown; an empty array is kept and gives an empty grid. A caller
   * still loading should therefore pass an empty array.
   */
  items?: DeletedItem[];
  filterLabel?: string;
  filterSheetVisible: boolean;
  leftActionLabel?: string;
  rightActionLabel?: string;
  onBackPress: () => void;
  onTabPress: ((key: string) => void) | undefined;
  onFilterPress: () => void;
  onItemPress: ((key: string) => void) | undefined;
  /**
   * Neither action receives keys, so the caller has to work out the selected garments from its own
   * data.
   */
  onLeftActionPress: (() => void) | undefined;
  onRightActionPress: (() => void) | undefined;
  onFilterClose: () => void;
  onFilterResetPress: (draft: ClothesFilterDraft) => void;
  /**
   * The draft is reported on confirm and on reset only; `onDraftChange` is left undefined, so
   * edits in between don't reach the caller.
   */
  onFilterConfirmPress: (draft: ClothesFilterDraft) => void;
}

/** Garments that were deleted and can still come back. */
export function ClothesRecycleBinScreen({
  title = '回收站',
  tabs = sampleTabs,
  activeTabKey = 'all',
  items = sampleItems,
  filterLabel = '筛选',
  filterSheetVisible,
  leftActionLabel = '永久删除',
  rightActionLabel = '移回衣橱',
  onBackPress,
  onTabPress,
  onFilterPress,
  onItemPress,
  onLeftActionPress,
  onRightActionPress,
  onFilterClose,
  onFilterResetPress,
  onFilterConfirmPress,
  ...filterOptions
}: ClothesRecycleBinScreenProps) {
  // The container and the grid get the same width, so the cells are measured for the column they
  // are drawn in.
  const { layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.screen}
      overlayChildren={
        <ClothesActionBar
          leftLabel={leftActionLabel}
          rightLabel={rightActionLabel}
          onLeftPress={onLeftActionPress}
          onRightPress={onRightActionPress}
        />
      }
    >
      <GridScrollView contentContainerStyle={styles.content}>
        <ScreenHeader title={title} onBackPress={onBackPress} />
        <ClothesTabFilterRow
          tabs={tabs}
          activeKey={activeTabKey}
          filterLabel={filterLabel}
          onTabPress={onTabPress}
          onFilterPress={onFilterPress}
        />
        <ClothesGrid
          containerWidth={layoutWidth}
          data={items}
          style={styles.grid}
          renderItem={({ key, label, image, selected, onPress }, cell) => (
            <ClothesItemCard
              {...cell}
              key={key}
              itemKey={key}
              label={label}
              image={image}
              selected={selected}
              showSelection
              selectedIcon={wardrobeClothesAssets.selectChecked}
              unselectedIcon={wardrobeClothesAssets.selectEmpty}
              onPress={onPress ?? onItemPress}
            />
          )}
        />
      </GridScrollView>
      <ClothesFilterSheet
        {...sampleFilter}
        {...filterOptions}
        visible={filterSheetVisible}
        onClosePress={onFilterClose}
        onResetPress={onFilterResetPress}
        onConfirmPress={onFilterConfirmPress}
        onDraftChange={undefined}
      />
    </ScreenContainer>
  );
}

/**
 * The large bottom padding lets the last garments scroll clear of the action bar, which stands
 * `s(30)` above the same inset: of the 180, 150 are left for the buttons and some space.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { backgroundColor: '#F4F2F0' },
    content: { paddingTop: insets.top + s(12), paddingBottom: insets.bottom + s(180) },
    grid: { marginTop: s(30) },
  });
