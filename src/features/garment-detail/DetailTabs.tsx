/*
 * Draws a row of two equal tabs, marks the one whose key the parent names as active, and hands the
 * key of a pressed tab back. It keeps no selection of its own, so a press shows no change until
 * the parent passes a new active key. Glyph and label share one colour per tab, and an underline
 * appears beneath the active one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { DetailTabGlyph } from './glyphs';

/**
 * The order here is the order on screen. `as const` keeps the keys as literals, from which the key
 * type below is derived; every key also needs an entry in `DetailTabGlyph`, or the lookup in the
 * tab fails to compile.
 */
const TABS = [
  { key: 'detail', label: '单品详情' },
  { key: 'recommend', label: '搭配推荐' },
] as const;

export type DetailTabKey = (typeof TABS)[number]['key'];

interface DetailTabsProps {
  activeKey: DetailTabKey;
  onTabPress: (key: DetailTabKey) => void;
}

export function DetailTabs({ activeKey, onTabPress }: DetailTabsProps) {
  const styles = useStyles(createStyles);
  return (
    <View role="tablist" style={styles.bar}>
      {TABS.map(({ key, label }) => {
        const active = key === activeKey;
        // Given to the glyph as a style colour, so the parts of it drawn in `currentColor` match
        // the label.
        const color = active ? appPalette.ink : appPalette.hintLight;
        return (
          <PressArea
            key={key}
            role="tab"
            aria-selected={active}
            style={styles.tab}
            onPress={() => onTabPress(key)}
          >
            <FigmaImage
              source={DetailTabGlyph[key][active ? 'active' : 'inactive']}
              style={[styles.glyph, { color }]}
            />
            <Text style={[styles.label, { color }, active && styles.activeLabel]}>{label}</Text>
            {active && (
              <View style={styles.underlinePlace}>
                <FigmaImage
                  source={wardrobeClothesAssets.tabUnderline}
                  svgPreserveAspectRatio="none"
                  style={styles.underline}
                />
              </View>
            )}
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * The underline sits in an absolute strip across the tab, which centres it without making it a
 * third item of the row. Its height never falls below 2 points: where s(3) is 1.5, it is drawn at
 * 2. The drawing is stretched to that box, hence the switched-off aspect ratio.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      marginTop: s(20),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.hairline,
    },
    tab: {
      flex: 1,
      height: s(84),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(10),
    },
    glyph: { width: s(32), height: s(32) },
    label: { fontSize: s(28), lineHeight: s(40) },
    activeLabel: { fontWeight: '600' },
    underlinePlace: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
    underline: { width: s(228), height: Math.max(s(3), 2) },
  });
