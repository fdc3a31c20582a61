/*
 * Stacks field rows in a card, turns the open one into an input, and reports where that row ends
 * so that the page can keep it in sight. Which row is open is the parent's state, shared by
 * several cards; each card works out whether the open row is its own. The position comes from the
 * card's measured top plus a fixed height per row.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { FieldRow, ROW_HEIGHT } from './FieldRow';
import { type DetailFieldItem, type FieldCommitPayload, type FieldKey, hasSheet } from './fieldRules';

interface FieldCardProps {
  items: readonly DetailFieldItem[];
  /** The row of any card whose input or sheet is open. */
  openKey: FieldKey | undefined;
  style: StyleProp<ViewStyle>;
  onRowPress: (key: FieldKey) => void;
  onRowClose: (key: FieldKey) => void;
  /** The lower edge of the row that is being typed in, from the top of the card's parent. */
  onEditedRowChange: (bottom: number | undefined) => void;
  /**
   * A typed row sends just its key and text; the tag ids of the payload are not filled in here.
   */
  onFieldCommit: (payload: FieldCommitPayload) => void;
}

const ROWS_WITH_HANDLE = 5;

export function FieldCard({
  items,
  openKey,
  style,
  onRowPress,
  onRowClose,
  onEditedRowChange,
  onFieldCommit,
}: FieldCardProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const [expanded, setExpanded] = useState(items.length > ROWS_WITH_HANDLE);
  // A ref, because the layout event should not cause a drawing. The effect reads it when an edit
  // starts; a later change of layout does not report again by itself.
  const top = useRef(0);
  // The index of this card's row that is typed in place. It is -1 when nothing is open, when the
  // open row belongs to another card, and when the row has a sheet, such as `category`.
  const edited = items.findIndex(({ key }) => key === openKey && !hasSheet(key));

  // With the card's top at 200, row index 2 and s(98) = 49, the reported edge is 200 + 3 × 49 =
  // 347. The cleanup reports undefined when the edit ends or moves. React runs cleanups before new
  // effects, so a move to another card cannot wipe out the new position. The callback should be
  // stable, or each drawing would withdraw and repeat the report.
  useEffect(() => {
    if (edited < 0) return;
    onEditedRowChange(top.current + (edited + 1) * s(ROW_HEIGHT));
    return () => onEditedRowChange(undefined);
  }, [edited, s, onEditedRowChange]);

  const toggleHandle = () => {
    // Closes the open row first, and with it the input, which commits its text as it unmounts.
    if (openKey) onRowClose(openKey);
    setExpanded(!expanded);
  };

  return (
    <View
      style={[styles.card, style]}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      {items.map((item, index) => (
        <FieldRow
          key={item.key}
          item={item}
          editing={index === edited}
          divided={index < items.length - 1}
          onPress={() => onRowPress(item.key)}
          onClose={() => onRowClose(item.key)}
          onCommit={(value) => onFieldCommit({ key: item.key, value })}
        />
      ))}
      {items.length >= ROWS_WITH_HANDLE && (
        <PressArea label={expanded ? '收起' : '展开'} style={styles.handle} onPress={toggleHandle}>
          <FigmaImage
            source={wardrobeClothesAssets.wardrobeDetailExpandIcon}
            style={[styles.handleIcon, expanded && styles.turned]}
          />
        </PressArea>
      )}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { overflow: 'hidden', borderRadius: s(24), backgroundColor: appPalette.white },
    handle: { height: s(56), alignItems: 'center', justifyContent: 'center' },
    handleIcon: { width: s(30), height: s(30), color: appPalette.hintWarm },
    turned: { transform: [{ rotate: '180deg' }] },
  });
