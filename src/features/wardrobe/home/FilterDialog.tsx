import { memo } from 'react';
import { ClothesFilterSheet } from '../../../widgets/garment-filter/ClothesFilterSheet';
import type { FilterProps } from './homeProps';

/** Chooses which garments, or which outfits, the tab shows. */
export const FilterDialog = memo((props: FilterProps & { outfits: boolean }) => (
  <ClothesFilterSheet
    visible={props.filterSheetVisible ?? false}
    mode={props.outfits ? 'outfit' : 'single'}
    sortOptions={props.filterSortOptions}
    seasonOptions={props.filterSeasonOptions}
    colorOptions={props.filterColorOptions}
    categoryOptions={props.filterCategoryOptions}
    statusOptions={props.filterStatusOptions}
    occasionOptions={props.filterOccasionOptions}
    onDraftChange={props.onFilterDraftChange}
    onResetPress={props.onFilterResetPress}
    onConfirmPress={props.onFilterConfirmPress}
    onClosePress={props.onFilterClose}
  />
));
