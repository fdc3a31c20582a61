/*
 * Slides up a sheet with two linked wheels, the left one for the level 1 tags and the right one
 * for the children of the tag picked on the left. The wheels share one piece of state, the id last
 * turned to, and both picks are worked out from it and from the caller's `selectedId` on every
 * render. Turning a wheel changes only that id. The caller hears of a choice when the confirm
 * button is pressed, and then gets the category and its child together.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import { GrabHandle } from '../dialogs/GrabHandle';
import { SlideUpSheet } from '../dialogs/SlideUpSheet';
import { WheelColumn } from './WheelColumn';

/**
 * In design units, without the inset at the foot. The sheet's slide distance and the picker's
 * height both come to `s(HEIGHT) + insets.bottom`. They have to change together, or the closed
 * sheet would no longer be moved by its full height.
 */
const HEIGHT = 607;

interface PickerProps {
  title?: string;
  icon?: ImageSource;
  editLabel?: string;
  confirmLabel?: string;
  /** Level 1, with their children. */
  categories: readonly WardrobeTag[];
  /** The tag of either level that is in force. */
  selectedId?: number;
  /**
   * Gets both levels at once. A category without children can't be confirmed, since the button
   * stays disabled while there is no child.
   */
  onConfirm: (category: WardrobeTag, child: WardrobeTag) => void;
  onEditPress: (() => void) | undefined;
}

interface WardrobeCategoryPickerSheetProps extends PickerProps {
  visible: boolean;
  onBackdropPress: () => void;
}

/** Two wheels for a garment's category. Each opening starts from the category in force. */
export function WardrobeCategoryPickerSheet({
  visible,
  onBackdropPress,
  ...picker
}: WardrobeCategoryPickerSheetProps) {
  const { s, insets } = useScreenScale();
  return (
    <SlideUpSheet
      label="分类"
      visible={visible}
      distance={s(HEIGHT) + insets.bottom}
      backdropColor="rgba(15,14,17,0.32)"
      onBackdropPress={onBackdropPress}
    >
      <CategoryPicker {...picker} />
    </SlideUpSheet>
  );
}

/**
 * Holds the turned id inside the sheet's content and not beside `visible`, so the id is forgotten
 * whenever that content is unmounted.
 */
function CategoryPicker({
  title = '分类',
  icon = wardrobeClothesAssets.filterIconCardCategory,
  editLabel = '编辑分类',
  confirmLabel = '确认',
  categories,
  selectedId,
  onConfirm,
  onEditPress,
}: PickerProps) {
  const styles = useStyles(createStyles);
  /** Until a wheel is turned, what the caller says is in force. */
  const [turnedToId, turnTo] = useState<number>();

  // One id stands for a tag of either level, so the ids have to differ across both levels. Turning
  // one wheel replaces what the other had set.
  const pickedId = turnedToId ?? selectedId;
  const isPicked = ({ id }: WardrobeTag) => id === pickedId;
  // Say category 1 has the children 11 and 12, and category 2 has 21. With 12 in force this finds
  // category 1 through its child. Turning the left wheel to 2 finds category 2 itself; no child
  // matches 2, so the first one, 21, becomes the child. An id that is unset or matches nothing
  // falls back to the first category, and an empty list leaves both picks undefined.
  const category = categories.find((tag) => isPicked(tag) || tag.children?.some(isPicked)) ?? categories[0];
  const children = category?.children ?? [];
  const child = children.find(isPicked) ?? children[0];

  // The key gives the second wheel a new instance for each category. Its scroll offset and what
  // moves it live in refs, and those of the previous children would not fit the new rows.
  return (
    <View style={styles.picker}>
      <GrabHandle style={styles.handle} />
      <View style={styles.header}>
        <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <PressArea style={styles.edit} onPress={onEditPress}>
          <Text style={styles.editLabel}>{editLabel}</Text>
        </PressArea>
      </View>
      <View style={styles.columns}>
        <WheelColumn label="大类" options={categories} picked={category} onPick={({ id }) => turnTo(id)} />
        <WheelColumn
          key={`children of ${category?.id}`}
          label="小类"
          options={children}
          picked={child}
          onPick={({ id }) => turnTo(id)}
        />
      </View>
      <PressArea
        disabled={!child}
        style={[styles.confirm, !child && styles.disabled]}
        onPress={() => category && child && onConfirm(category, child)}
      >
        <Text style={styles.confirmLabel}>{confirmLabel}</Text>
      </PressArea>
    </View>
  );
}

/**
 * The inset is added to both the height and the bottom padding, so the room for the content stays
 * `s(HEIGHT)` less `s(32)` on every phone. The header grows into whatever the handle, wheels and
 * button leave.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    picker: {
      height: s(HEIGHT) + insets.bottom,
      paddingHorizontal: s(32),
      paddingBottom: insets.bottom + s(32),
    },
    handle: { marginTop: s(20) },
    header: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
    icon: { width: s(32), height: s(32), marginRight: s(12) },
    title: { flexGrow: 1, fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.ink },
    edit: {
      height: s(56),
      justifyContent: 'center',
      paddingHorizontal: s(24),
      borderWidth: 1,
      borderColor: '#D9D4CF',
      borderRadius: s(28),
    },
    editLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.inkWarm },
    columns: { flexDirection: 'row', marginBottom: s(24) },
    confirm: {
      height: s(79),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(20),
      backgroundColor: appPalette.ink,
    },
    disabled: { backgroundColor: '#D9D4CF' },
    confirmLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.white },
  });
