/*
 * Puts two pressable rows, one for editing and one for deleting, with a thin line between them
 * into a `ClosetSheet`. It holds no state: a press on a row or on the backdrop goes straight to
 * the matching callback, and nothing here changes `visible`. Whoever renders it has to close it,
 * also after an edit or a delete was chosen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { ClosetSheet } from './ClosetSheet';

interface WardrobeActionSheetProps {
  visible: boolean;
  onEditPress: () => void;
  onDeletePress: () => void;
  onBackdropPress: () => void;
}

/** What can be done with the current closet. */
export function WardrobeActionSheet({
  visible,
  onEditPress,
  onDeletePress,
  onBackdropPress,
}: WardrobeActionSheetProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // Called as a function, not rendered as a component. A component defined here would be a new
  // type on each render, and React would mount its rows afresh each time.
  const row = (icon: ImageSource, label: string, onPress?: () => void) => (
    <PressArea style={styles.row} onPress={onPress}>
      <FigmaImage source={icon} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
  return (
    <ClosetSheet
      label="衣橱操作"
      visible={visible}
      distance={s(410)}
      style={styles.sheet}
      onBackdropPress={onBackdropPress}
    >
      {row(wardrobeClothesAssets.wardrobeModifyIcon, '修改衣橱', onEditPress)}
      <View style={styles.line} />
      {row(wardrobeClothesAssets.wardrobeDeleteIcon, '删除衣橱', onDeletePress)}
    </ClosetSheet>
  );
}

/**
 * The bottom inset is already in points, so it is added outside `s`, which scales design units.
 * The dividing line also stays 1 point high at any scale.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: { paddingBottom: insets.bottom + s(32) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(24),
      minHeight: s(96),
      marginHorizontal: s(30),
    },
    icon: { width: s(36), height: s(36) },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.ink },
    line: { height: 1, marginHorizontal: s(30), backgroundColor: '#F0EDEA' },
  });
