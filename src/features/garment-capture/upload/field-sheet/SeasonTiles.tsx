import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { ScrollGroup } from '../../../../design/scroll/ScrollGroup';
import { PressArea } from '../../../../design/touch/PressArea';
import type { SheetOption } from './fieldSheet';
import { resolveSeasonMeta } from './seasonLook';

interface SeasonTilesProps {
  label: string;
  options: readonly SheetOption[];
  isSelected: (key: string) => boolean;
  onPress: (key: string) => void;
}

/** Four fit beside each other. Further ones can be scrolled to. */
export function SeasonTiles({ label: title, options, isSelected, onPress }: SeasonTilesProps) {
  const styles = useStyles(createStyles);
  return (
    <ScrollGroup role="radiogroup" aria-label={title} style={styles.scroll}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {options.map(({ key, label }, index) => {
          const { picture, tint } = resolveSeasonMeta(label, index);
          const selected = isSelected(key);
          return (
            <PressArea
              key={key}
              role="radio"
              aria-checked={selected}
              style={[styles.tile, { backgroundColor: tint }, selected && styles.selectedTile]}
              onPress={() => onPress(key)}
            >
              <View style={styles.pictureBox}>
                <FigmaImage source={picture} style={styles.picture} />
              </View>
              <Text style={[styles.label, selected && styles.selectedLabel]}>{label}</Text>
            </PressArea>
          );
        })}
      </ScrollView>
    </ScrollGroup>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // As wide as the sheet, and higher than the tiles: scrolling cuts off what lies outside, shadows too.
    scroll: { flexGrow: 0, marginHorizontal: -s(28) },
    tiles: {
      flexGrow: 1,
      justifyContent: 'space-between',
      gap: s(10),
      paddingHorizontal: s(28),
      paddingBottom: s(24),
    },
    tile: {
      width: s(165),
      height: s(188),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(8),
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: s(32),
    },
    selectedTile: {
      borderColor: appPalette.ink,
      boxShadow: `0px ${s(6)}px ${s(16)}px rgba(15, 14, 17, 0.12)`,
    },
    pictureBox: { width: s(54), height: s(54), alignItems: 'center', justifyContent: 'center' },
    picture: { width: s(44), height: s(44) },
    label: { fontSize: s(28), lineHeight: s(40), color: appPalette.inkWarm },
    selectedLabel: { fontWeight: '700', color: appPalette.ink },
  });
