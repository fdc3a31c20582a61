/*
 * Holds the draft of a filter while the user edits it, and draws its sections between a fixed
 * header and footer. Each press makes a new draft from the current one, stores it and reports it,
 * so the lists passed in are never altered. Confirming hands over the draft as it stands, and a
 * reset puts the default choices in its place. The form does not follow later changes of
 * `startDraft`; its parent has to remount it with another `key`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { CloseCross } from '../dialogs/CloseCross';
import { CategoryOptions } from './CategoryOptions';
import { ColorSection } from './ColorSection';
import { FilterSection } from './FilterSection';
import { createResetDraft, draftsEqual, type SelectionRule, toggleOptionSelection } from './filterDraft';
import type { ClothesFilterDraft, FilterOption } from './filterOption';
import { OccasionOptions } from './OccasionOptions';
import { OptionPills } from './OptionPills';

export interface FilterFormProps {
  title?: string;
  /** "outfit" offers the occasions alone. */
  mode?: 'single' | 'outfit';
  /** Leaves out sorting by price and by channel. */
  hideUnavailableSortOptions?: boolean;
  /**
   * Counts in "single" mode only. It governs the drawing alone: the categories stay in the draft
   * when their section is left out.
   */
  showCategorySection?: boolean;
  /** The ways to sort stand beside their heading. */
  sortInlineWithHeader?: boolean;
  /** With every press on an option, and with a reset. */
  onDraftChange: ((draft: ClothesFilterDraft) => void) | undefined;
  /**
   * Gets the draft after the reset, the same object that `onDraftChange` was given just before.
   */
  onResetPress: (draft: ClothesFilterDraft) => void;
  /**
   * Gets all six lists with their unchosen options too, so the receiver has to look at `selected`.
   * Sections that are not drawn are included.
   */
  onConfirmPress: (draft: ClothesFilterDraft) => void;
  /**
   * Neither a reset nor a confirmation calls this. An owner who wants the sheet gone after
   * confirming has to see to it in `onConfirmPress`.
   */
  onClosePress: () => void;
}

/**
 * Compared with the options' keys exactly, so these have to match in case as well.
 */
const UNAVAILABLE_SORT_KEYS = ['price', 'channel'];
/**
 * Cuts the drawing only. Categories past the tenth remain in the draft and are handed over with
 * it.
 */
const SHOWN_CATEGORIES = 10;

export function FilterForm({
  startDraft,
  title = '筛选',
  mode = 'single',
  hideUnavailableSortOptions = false,
  showCategorySection = true,
  sortInlineWithHeader = true,
  onDraftChange,
  onResetPress,
  onConfirmPress,
  onClosePress,
}: FilterFormProps & { startDraft: ClothesFilterDraft }) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // `useState` reads `startDraft` at the first drawing only. `StartingForm` builds its `key` from
  // the draft's signature, so new lists mount a new form and discard the choices made so far. The
  // signature leaves out `onPress`, so a change in that alone does not remount the form.
  const [draft, setDraft] = useState(startDraft);
  const [allColorsShown, showAllColors] = useState(false);
  // Derived from the current draft at each drawing, which works because toggling an option keeps
  // its `defaultSelected`.
  const resetDraft = createResetDraft(draft);
  // A fresh form has nothing chosen, yet its reset may already be enabled: if `upload` is a
  // default, the reset draft chooses it and the two differ. Without defaults the button stays
  // disabled until something is chosen.
  const resetDisabled = draftsEqual(draft, resetDraft);

  // Takes the section first and returns the press handler for its options. The key is looked up in
  // that section alone, so two sections may use the same key.
  const choose =
    (list: keyof ClothesFilterDraft, rule: SelectionRule = 'multiple') =>
    (option: FilterOption) => {
      // Replaces one list and carries the other five over as they are. Building the draft here,
      // not inside `setDraft`, lets the same object go to the state and to `onDraftChange`.
      const changed = { ...draft, [list]: toggleOptionSelection(draft[list], option.key, rule) };
      setDraft(changed);
      onDraftChange?.(changed);
      // Comes last, after the owner has heard of the new draft. `option` is still the record from
      // before the press, with its old `selected`.
      option.onPress?.();
    };

  // Folds the colours, then passes one and the same draft to the state, to `onDraftChange` and to
  // `onResetPress`, in that order. The sheet stays open.
  const handleReset = () => {
    showAllColors(false);
    setDraft(resetDraft);
    onDraftChange?.(resetDraft);
    onResetPress(resetDraft);
  };

  // Built once and placed either beside the heading or below it. The filter hides options without
  // removing them from the draft, so a hidden one can still be chosen by a reset if it is a
  // default. With the "single" rule, a second press on the chosen way to sort leaves it chosen.
  const sortPills = (
    <OptionPills
      look="sort"
      options={draft.sortOptions.filter(
        ({ key }) => !hideUnavailableSortOptions || !UNAVAILABLE_SORT_KEYS.includes(key),
      )}
      onOptionPress={choose('sortOptions', 'single')}
    />
  );

  // Header, list and footer are siblings without a wrapper. The list has `flex: 1` and takes the
  // height the other two leave, so the parent needs a definite height.
  return (
    <>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <PressArea
          label="关闭"
          margin={s(10)}
          style={styles.close}
          pressedStyle={styles.closePressed}
          onPress={onClosePress}
        >
          <CloseCross length={24} color={appPalette.ink} />
        </PressArea>
      </View>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.sections}
      >
        {mode === 'single' && (
          <>
            <FilterSection
              icon={pictures.filterIconSort}
              label="排序方式"
              aside={sortInlineWithHeader && sortPills}
            >
              {!sortInlineWithHeader && sortPills}
            </FilterSection>
            <FilterSection icon={pictures.filterIconSeason} label="季节">
              <OptionPills
                look="season"
                options={draft.seasonOptions}
                onOptionPress={choose('seasonOptions')}
              />
            </FilterSection>
            {showCategorySection && (
              <FilterSection
                icon={pictures.filterIconCategory}
                label="分类"
                aside={<Text style={styles.allCategories}>查看全部 &gt;</Text>}
              >
                <CategoryOptions
                  options={draft.categoryOptions.slice(0, SHOWN_CATEGORIES)}
                  onOptionPress={choose('categoryOptions')}
                />
              </FilterSection>
            )}
            <ColorSection
              options={draft.colorOptions}
              expanded={allColorsShown}
              onExpandedChange={showAllColors}
              onOptionPress={choose('colorOptions')}
            />
            <FilterSection icon={pictures.filterIconStatus} label="状态">
              <OptionPills
                look="status"
                options={draft.statusOptions}
                onOptionPress={choose('statusOptions')}
              />
            </FilterSection>
          </>
        )}
        <FilterSection icon={pictures.filterIconOccasion} label="场合">
          <OccasionOptions options={draft.occasionOptions} onOptionPress={choose('occasionOptions')} />
        </FilterSection>
      </ScrollView>
      <View style={styles.footer}>
        <PressArea
          disabled={resetDisabled}
          style={[styles.button, styles.reset]}
          pressedStyle={styles.buttonPressed}
          onPress={handleReset}
        >
          <Text style={[styles.buttonLabel, resetDisabled && styles.disabledLabel]}>重置</Text>
        </PressArea>
        <PressArea
          style={[styles.button, styles.confirm]}
          pressedStyle={styles.buttonPressed}
          onPress={() => onConfirmPress(draft)}
        >
          <Text style={[styles.buttonLabel, styles.confirmLabel]}>确定</Text>
        </PressArea>
      </View>
    </>
  );
}

/**
 * The close button is taken out of the flow so that the title stays centred over the full width;
 * its top of 18 centres 44 within the header's 80. The bottom inset is added outside `s()`, since
 * only the design's own lengths are scaled.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: { height: s(80), justifyContent: 'center' },
    title: {
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    close: {
      position: 'absolute',
      top: s(18),
      right: s(24),
      width: s(44),
      height: s(44),
      alignItems: 'center',
      justifyContent: 'center',
    },
    closePressed: { opacity: 0.72 },
    scroll: { flex: 1 },
    sections: { paddingTop: s(28), paddingHorizontal: s(32) },
    allCategories: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedCool },
    footer: {
      flexDirection: 'row',
      gap: s(16),
      paddingTop: s(20),
      paddingBottom: insets.bottom + s(20),
      paddingHorizontal: s(32),
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: '#EAE6E1',
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(-6)}px ${s(20)}px rgba(15,14,17,0.05)`,
    },
    button: { flex: 1, height: s(72), alignItems: 'center', justifyContent: 'center', borderRadius: s(36) },
    buttonPressed: { opacity: 0.82 },
    reset: {
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: '#D8D2CC',
      backgroundColor: appPalette.fill,
    },
    confirm: { backgroundColor: appPalette.charcoal },
    buttonLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.inkWarm },
    confirmLabel: { color: appPalette.white },
    disabledLabel: { color: '#C8C2BC' },
  });
