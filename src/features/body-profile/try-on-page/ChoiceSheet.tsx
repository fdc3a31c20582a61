import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { PanelTabs } from '../try-on/PanelTabs';
import { CardGrid, type TryOnCard } from './CardGrid';

const TABS = { looks: '穿搭', wardrobe: '我的衣服' };
const CHIPS = [
  { key: 'recommended', label: '衣橱推荐' },
  { key: 'inspiration', label: '灵感' },
] as const;

export interface ChoiceSheetProps {
  collapsed: boolean;
  lookCards: readonly TryOnCard[];
  inspirationCards: readonly TryOnCard[];
  wardrobeCards: readonly TryOnCard[];
  onLookCardPress: (key: string) => void;
  onWardrobeCardPress: (key: string) => void;
  onAddPress: () => void;
}

/** What can be tried on. Collapsed, only its handle shows. */
export function ChoiceSheet({
  collapsed,
  lookCards,
  inspirationCards,
  wardrobeCards,
  onLookCardPress,
  onWardrobeCardPress,
  onAddPress,
}: ChoiceSheetProps) {
  const styles = useStyles(createStyles);
  const [tab, setTab] = useState<keyof typeof TABS>('looks');
  const [chip, setChip] = useState<(typeof CHIPS)[number]['key']>('recommended');
  const handle = <View style={styles.handle} />;
  if (collapsed) return <View style={[styles.sheet, styles.collapsed]}>{handle}</View>;

  return (
    <View style={styles.sheet}>
      {handle}
      <PanelTabs labels={TABS} activeKey={tab} style={styles.tabs} onTabPress={setTab} />
      {tab === 'looks' ? (
        <>
          <View role="radiogroup" style={styles.chips}>
            {CHIPS.map(({ key, label }) => (
              <PressArea
                key={key}
                role="radio"
                aria-checked={key === chip}
                margin={4}
                style={[styles.chip, key === chip && styles.activeChip]}
                onPress={() => setChip(key)}
              >
                <Text style={styles.chipLabel}>{label}</Text>
              </PressArea>
            ))}
          </View>
          <CardGrid
            kind="look"
            cards={chip === 'recommended' ? lookCards : inspirationCards}
            onCardPress={onLookCardPress}
            onAddPress={onAddPress}
          />
        </>
      ) : (
        <CardGrid
          kind="garment"
          cards={wardrobeCards}
          onCardPress={onWardrobeCardPress}
          onAddPress={onAddPress}
        />
      )}
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: insets.bottom + s(484),
      paddingTop: s(13),
      paddingHorizontal: s(32),
      paddingBottom: Math.max(insets.bottom, s(16)),
      borderTopLeftRadius: s(30),
      borderTopRightRadius: s(30),
      backgroundColor: '#4F4F4F',
    },
    collapsed: { height: s(86) + Math.max(insets.bottom - s(10), 0), paddingTop: s(14) },
    handle: {
      alignSelf: 'center',
      width: s(90),
      height: s(8),
      borderRadius: s(4),
      backgroundColor: appPalette.hintLight,
    },
    tabs: { marginTop: s(12), marginBottom: s(20) },
    chips: { alignSelf: 'center', width: s(686), flexDirection: 'row', gap: s(18), marginBottom: s(16) },
    chip: { paddingVertical: s(8), paddingHorizontal: s(16), borderRadius: s(24) },
    activeChip: { backgroundColor: 'rgba(255,255,255,0.3)' },
    chipLabel: { fontSize: s(20), lineHeight: s(30), color: appPalette.white },
  });
