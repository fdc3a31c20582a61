import { StyleSheet } from 'react-native';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { SlideUpSheet } from '../dialogs/SlideUpSheet';
import { FilterForm, type FilterFormProps } from './FilterForm';
import { buildDraftSignature, createDraft } from './filterDraft';
import type { ClothesFilterDraft } from './filterOption';

export interface ClothesFilterSheetProps extends FilterFormProps, ClothesFilterDraft {
  visible: boolean;
  backdropColor?: string;
}

/** Chooses what a list of garments shows. It opens with nothing chosen and never closes by itself. */
export function ClothesFilterSheet({
  visible,
  backdropColor = 'rgba(30,30,30,0.7)',
  mode = 'single',
  ...form
}: ClothesFilterSheetProps) {
  const styles = useStyles(createStyles);
  const { scale, height, insets } = useScreenScale();
  const fullHeight = Math.round(Math.round(380 * scale) * (mode === 'single' ? 4.2 : 1.5));
  return (
    <SlideUpSheet
      label="筛选"
      visible={visible}
      distance={height}
      backdropColor={backdropColor}
      style={[styles.sheet, { height: Math.min(fullHeight, height - insets.top) }]}
      onBackdropPress={form.onClosePress}
    >
      <StartingForm {...form} mode={mode} />
    </SlideUpSheet>
  );
}

/** The form starts over when the lists change under it, as when the words for the seasons arrive. */
function StartingForm(props: FilterFormProps & ClothesFilterDraft) {
  const draft = createDraft(props);
  return <FilterForm key={buildDraftSignature(draft)} {...props} startDraft={draft} />;
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      overflow: 'hidden',
      borderTopLeftRadius: s(40),
      borderTopRightRadius: s(40),
      backgroundColor: '#FAFAFA',
    },
  });
