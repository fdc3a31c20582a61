/*
 * Draws one try-on picture as a radio cell, with a ring in its corner that fills with violet and a
 * check mark when selected. The cell keeps no state: the list decides which one is selected and
 * what a press does, including taking the selection back.
 */
import { StyleSheet, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { useChatStyles } from '../useChatStyles';

interface TryOnCellProps {
  label: string;
  imageUrl: string;
  selected: boolean;
  onPress: () => void;
}

export function TryOnCell({ label, imageUrl, selected, onPress }: TryOnCellProps) {
  const styles = useChatStyles(createStyles);
  return (
    <PressArea label={label} role="radio" aria-checked={selected} style={styles.cell} onPress={onPress}>
      <FigmaImage source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
      <View style={[styles.ring, selected && styles.selectedRing]}>
        {selected && <FigmaImage source={aiAssets.chatTryOnSelectedCheck} style={styles.check} />}
      </View>
    </PressArea>
  );
}

/**
 * A third of the window's width fits the three columns of the list in `TryOnHistoryPicker`; change
 * the two together. The padding of 1 on each side leaves a line of 2 between neighbouring
 * pictures. The ring's radius is half its side, which makes it a circle.
 */
const createStyles = ({ s, width }: ScreenScale) =>
  StyleSheet.create({
    cell: { width: width / 3, height: s(330), padding: 1 },
    picture: { width: '100%', height: '100%', backgroundColor: appPalette.white },
    ring: {
      position: 'absolute',
      top: s(16),
      right: s(16),
      width: s(36),
      height: s(36),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: s(3),
      borderColor: appPalette.white,
      borderRadius: s(18),
      // A white ring alone would be lost on the white of the cell.
      backgroundColor: 'rgba(0,0,0,0.18)',
    },
    selectedRing: { borderColor: appPalette.violet, backgroundColor: appPalette.violet },
    check: { width: s(20), height: s(14) },
  });
