import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { gradientText } from '../../../design/gradient/gradientText';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export interface TabRecord {
  key: string;
  label: string;
}

interface ClothesTabFilterRowProps {
  tabs: TabRecord[];
  activeKey: string;
  filterLabel: string;
  onTabPress: ((key: string) => void) | undefined;
  onFilterPress: () => void;
}

/** The tabs of a garment list, and its filter. */
export function ClothesTabFilterRow({
  tabs,
  activeKey,
  filterLabel,
  onTabPress,
  onFilterPress,
}: ClothesTabFilterRowProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ key, label }) => {
          const active = key === activeKey;
          return (
            <PressArea
              key={key}
              role="tab"
              aria-selected={active}
              style={styles.tab}
              onPress={() => onTabPress?.(key)}
            >
              <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
              {active && (
                <FigmaImage
                  source={wardrobeClothesAssets.tabUnderline}
                  svgPreserveAspectRatio="none"
                  style={styles.underline}
                />
              )}
            </PressArea>
          );
        })}
      </View>
      <PressArea margin={8} style={styles.filter} onPress={onFilterPress}>
        <FigmaImage source={wardrobeClothesAssets.filterIcon} style={styles.filterIcon} />
        <Text style={styles.filterLabel}>{filterLabel}</Text>
      </PressArea>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: s(6),
      paddingHorizontal: s(30),
    },
    tabs: { flexDirection: 'row', gap: s(40) },
    tab: { minHeight: s(52), alignItems: 'flex-start' },
    label: { fontSize: s(30), lineHeight: s(44), fontWeight: '500', color: appPalette.inkWarm },
    activeLabel: {
      fontSize: s(32),
      fontWeight: '700',
      ...gradientText('right', [appPalette.amber, appPalette.amberLight]),
    },
    underline: { width: s(64), height: s(6), marginTop: s(4), borderRadius: s(3) },
    filter: { flexDirection: 'row', alignItems: 'center', height: s(44), gap: s(10) },
    filterIcon: { width: s(28), height: s(28) },
    filterLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
  });
