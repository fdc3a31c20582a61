import { useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export interface WardrobeCategoryItem {
  key: string;
  label: string;
  /** How many of the closet's garments are of this category. */
  count?: number | string;
  /** The first such row is the active one unless the card is told another. */
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

interface CategoryCardProps {
  items: WardrobeCategoryItem[];
  activeKey?: string;
  onCategoryPress: (key: string) => void;
}

const SHOWN_ROWS = 4;

const sampleItems: WardrobeCategoryItem[] = [
  { key: 'tops', label: '上装', count: '12' },
  { key: 'bottoms', label: '下装', count: '12' },
  { key: 'jumpsuits', label: '连体', count: '12' },
  { key: 'coats', label: '外套', count: '12' },
];

/** The first categories of a closet, and the others on demand. */
export function CategoryCard({ items, activeKey, onCategoryPress }: CategoryCardProps) {
  const styles = useStyles(createStyles);
  const [expanded, setExpanded] = useState(false);
  const [pressedKey, setPressedKey] = useState<string>();
  const categories = items.length > 0 ? items : sampleItems;
  const shown = expanded ? categories : categories.slice(0, SHOWN_ROWS);
  const shownActiveKey = activeKey ?? categories.find(({ selected }) => selected)?.key ?? pressedKey;

  const handleToggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!expanded);
  };

  const handlePress = ({ key, onPress }: WardrobeCategoryItem) => {
    setPressedKey(key);
    onPress?.();
    onCategoryPress(key);
  };

  return (
    <View style={styles.card}>
      {shown.map((item, index) => {
        const active = item.key === shownActiveKey;
        const textStyle = [active && styles.activeText, item.disabled && styles.disabledText];
        return (
          <PressArea
            key={item.key}
            disabled={item.disabled}
            style={[
              styles.row,
              index > 0 && styles.divided,
              active && styles.activeRow,
              item.disabled && styles.disabledRow,
            ]}
            onPress={() => handlePress(item)}
          >
            {active && <View style={styles.bar} />}
            <Text style={[styles.label, textStyle]}>{item.label}</Text>
            <Text style={[styles.count, textStyle]}>{item.count ?? '--'}</Text>
            <Text style={[styles.arrow, active && styles.activeText]}>›</Text>
          </PressArea>
        );
      })}
      {categories.length > SHOWN_ROWS && (
        <PressArea aria-expanded={expanded} style={[styles.toggle, styles.divided]} onPress={handleToggle}>
          <Text style={styles.toggleLabel}>{expanded ? '收起' : '展开'}</Text>
          <FigmaImage
            source={wardrobeClothesAssets.wardrobeDetailExpandIcon}
            style={[styles.chevron, expanded && styles.turned]}
          />
        </PressArea>
      )}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      borderRadius: s(24),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(32)}px rgba(109, 75, 249, 0.07)`,
    },
    row: { flexDirection: 'row', alignItems: 'center', minHeight: s(116), paddingHorizontal: s(32) },
    divided: { borderTopWidth: 1, borderTopColor: '#F1EEF7' },
    activeRow: { backgroundColor: 'rgba(109,75,249,0.06)' },
    disabledRow: { opacity: 0.45 },
    bar: {
      position: 'absolute',
      left: 0,
      top: 0,
      bottom: 0,
      width: s(4),
      backgroundColor: appPalette.violet,
    },
    label: {
      marginRight: 'auto',
      fontSize: s(30),
      lineHeight: s(42),
      fontWeight: '500',
      color: appPalette.inkNavy,
    },
    count: { fontSize: s(28), lineHeight: s(40), color: appPalette.mutedCool },
    arrow: { marginLeft: s(12), fontSize: s(36), lineHeight: s(40), color: '#B9B3C9' },
    activeText: { fontWeight: '600', color: appPalette.violet },
    disabledText: { color: '#C3BDCF' },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: s(88),
      gap: s(8),
    },
    toggleLabel: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedCool },
    chevron: { width: s(28), height: s(28), opacity: 0.7 },
    turned: { transform: [{ rotate: '180deg' }] },
  });
