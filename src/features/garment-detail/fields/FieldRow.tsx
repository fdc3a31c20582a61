/*
 * Shows one field either as a pressable line with its value or, while edited, as an input in the
 * same frame. The parent switches between the two. Ending an edit runs through it: the input asks
 * to close, the parent clears `editing`, the input unmounts, and its cleanup hands over the text
 * if it changed. Placeholder texts count as no value and are replaced by a uniform "not set"
 * wording.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { detailColors } from '../detailColors';
import { DetailRowIcon } from './DetailRowIcon';
import { type DetailFieldItem, isMutedValue, resolveColorValue } from './fieldRules';
import { InlineInput } from './InlineInput';

/** In design units. */
export const ROW_HEIGHT = 98;

/**
 * `onPress` is used in the resting form, `onClose` and `onCommit` in the edited one. Closing
 * carries no text; a commit follows separately.
 */
interface FieldRowProps {
  item: DetailFieldItem;
  editing: boolean;
  divided: boolean;
  onPress: () => void;
  onClose: () => void;
  onCommit: (text: string) => void;
}

export function FieldRow({ item, editing, divided, onPress, onClose, onCommit }: FieldRowProps) {
  const styles = useStyles(createStyles);
  const { key, label, value } = item;
  // Compared after trimming, so both an empty value and a stored placeholder such as '材质' count as
  // unset. Neither text reaches the screen or the screen reader.
  const muted = isMutedValue(value);
  // False draws nothing. Both forms reuse this element, so the line does not vanish when an edit
  // starts.
  const divider = divided && <View style={styles.divider} />;

  if (editing) {
    return (
      <View style={[styles.row, styles.tinted]}>
        <DetailRowIcon itemKey={key} muted={false} />
        <InlineInput item={item} style={styles.input} onClose={onClose} onCommit={onCommit} />
        {divider}
      </View>
    );
  }
  // The swatch is picked by the first colour word found in the value: '深蓝' contains '蓝' and gives
  // '#8EA6C8', and a value without a known word gets the fallback colour. An unset colour has no
  // swatch.
  return (
    <PressArea
      label={`${label}：${muted ? '未设置' : value}`}
      style={styles.row}
      pressedStyle={styles.tinted}
      onPress={onPress}
    >
      <DetailRowIcon itemKey={key} muted={muted} />
      <Text numberOfLines={1} style={[styles.value, muted && styles.muted]}>
        {muted ? `未设置${label}` : value}
      </Text>
      {key === 'color' && !muted && (
        <View style={[styles.swatch, { backgroundColor: resolveColorValue(value) }]} />
      )}
      <FigmaImage source={wardrobeClothesAssets.homeCardArrow} style={styles.chevron} />
      {divider}
    </PressArea>
  );
}

/**
 * The row's height is fixed and the divider is absolute, adding nothing to it. `FieldCard`
 * multiplies `ROW_HEIGHT` to find a row's lower edge, so a row that grew with its content would
 * make that figure wrong.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: {
      height: s(ROW_HEIGHT),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(16),
      paddingHorizontal: s(24),
    },
    tinted: { backgroundColor: detailColors.tint },
    value: { flex: 1, fontSize: s(28), lineHeight: s(40), color: appPalette.ink },
    muted: { color: appPalette.mutedWarm },
    input: { fontWeight: '400', color: appPalette.ink },
    swatch: { width: s(24), height: s(24), borderRadius: s(12) },
    // The arrow takes up half of its drawing.
    chevron: { width: s(28), height: s(28), color: detailColors.chevron },
    divider: {
      position: 'absolute',
      left: s(24),
      right: s(24),
      bottom: 0,
      height: 1,
      backgroundColor: detailColors.divider,
    },
  });
