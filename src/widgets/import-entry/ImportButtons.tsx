import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { CloseCross } from '../dialogs/CloseCross';
import { FloatingButton } from './FloatingButton';
import { type ClothesImportOption, findImportEntries } from './importOptions';

export interface ImportButtonsProps {
  options: ClothesImportOption[];
  /** Where the round button stands, in points from the corner of the window. */
  floatingBottomOffset?: number;
  floatingRightOffset?: number;
  onOptionPress: (key: string) => void;
  onClosePress: () => void;
}

/** The ways to add a garment, in a column above the close button. */
export function ImportButtons({
  options,
  floatingBottomOffset,
  floatingRightOffset,
  onOptionPress,
  onClosePress,
}: ImportButtonsProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const { album, camera } = findImportEntries(options);
  const row = (option: ClothesImportOption | undefined, picture: ImageSource) =>
    option && (
      <PressArea label={option.label} style={styles.row} onPress={() => onOptionPress(option.key)}>
        <View style={styles.bubble}>
          <Text style={styles.label}>{option.label}</Text>
        </View>
        <View style={styles.button}>
          <FigmaImage source={picture} style={styles.picture} />
        </View>
      </PressArea>
    );
  return (
    <View
      // Android mounts no view that only lays out: a tap between the buttons would reach the backdrop.
      collapsable={false}
      style={[
        styles.column,
        { marginRight: floatingRightOffset ?? s(24), marginBottom: floatingBottomOffset ?? s(24) },
      ]}
    >
      {row(album, wardrobeClothesAssets.fabAlbum)}
      {row(camera, wardrobeClothesAssets.fabCamera)}
      <FloatingButton label="关闭" onPress={onClosePress}>
        <CloseCross length={28} color={appPalette.white} />
      </FloatingButton>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    column: { alignSelf: 'flex-end', alignItems: 'flex-end', gap: s(18) },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(14) },
    bubble: {
      minWidth: s(118),
      height: s(56),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(20),
      borderWidth: 1.5,
      borderColor: appPalette.white,
      borderRadius: s(28),
      backgroundColor: 'rgba(255,255,255,0.72)',
    },
    label: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: appPalette.ink },
    button: { borderRadius: s(43), boxShadow: `0px ${s(6)}px ${s(16)}px rgba(15,14,17,0.2)` },
    picture: { width: s(85), height: s(85) },
  });
