import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { clamp } from '../../../design/geometry/clamp';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { useScrollRest } from '../../../design/scroll/useScrollRest';
import { PressArea } from '../../../design/touch/PressArea';
import { allBodyMetricEditorItems, resolveDisplayValue } from '../metrics/bodyMetrics';
import { type BodyProfile, savedValues } from '../metrics/bodyProfile';

const pictures = profileExtraAssets.dnaResult;
const ICONS = {
  height: pictures.iconHeight,
  weight: pictures.iconWeight,
  shoulder: pictures.iconMetric,
  chest: pictures.iconChest,
  waist: pictures.iconWaist,
  hip: pictures.iconHip,
};
const PAGES = [allBodyMetricEditorItems.slice(0, 4), allBodyMetricEditorItems.slice(4)];
const PAGE_WIDTH = 686;

export function BodyInfoCard({ body, onEditPress }: { body: BodyProfile; onEditPress: () => void }) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const saved = savedValues(useStore(body.store));
  const [current, setCurrent] = useState(0);
  const rest = useScrollRest((x) => setCurrent(clamp(Math.round(x / s(PAGE_WIDTH)), 0, PAGES.length - 1)));

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          身型信息
        </Text>
        <PressArea label="编辑身型信息" margin={14} onPress={onEditPress}>
          <FigmaImage source={pictures.editIcon} style={styles.editIcon} />
        </PressArea>
      </View>
      <ScrollView
        horizontal
        tabIndex={0}
        pagingEnabled
        snapToInterval={s(PAGE_WIDTH)}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        {...rest.handlers}
      >
        {PAGES.map((items) => (
          <View key={items[0]?.key} style={styles.page}>
            {items.map(({ key, label, unit }) => (
              <View
                key={key}
                accessible
                role="group"
                aria-label={`${label} ${resolveDisplayValue(saved[key])} ${unit}`}
                style={styles.item}
              >
                <FigmaImage source={ICONS[key]} style={styles.icon} />
                <Text style={styles.label}>{label}</Text>
                <Text style={styles.value}>{resolveDisplayValue(saved[key])}</Text>
                <Text style={styles.unit}>{unit}</Text>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <View accessible role="img" aria-label={`第${current + 1}页，共${PAGES.length}页`} style={styles.bars}>
        {PAGES.map((items, page) => (
          <View key={items[0]?.key} style={[styles.bar, page === current && styles.currentBar]} />
        ))}
      </View>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      bottom: insets.bottom + s(20),
      alignSelf: 'center',
      width: s(PAGE_WIDTH),
      minHeight: s(300),
      borderRadius: s(32),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(6)}px ${s(28)}px rgba(60,44,130,0.1)`,
    },
    header: {
      height: s(88),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: s(32),
    },
    title: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.ink },
    editIcon: { width: s(36), height: s(36) },
    // Four items stand in the middle, and those of the second page under the first two.
    page: { width: s(PAGE_WIDTH), flexDirection: 'row', paddingLeft: (s(PAGE_WIDTH) - 4 * s(156)) / 2 },
    item: { width: s(156), alignItems: 'center' },
    icon: { width: s(48), height: s(48) },
    label: { marginTop: s(8), fontSize: s(22), lineHeight: s(32), color: appPalette.mutedCool },
    value: { fontSize: s(36), lineHeight: s(48), fontWeight: '700', color: appPalette.ink },
    unit: { fontSize: s(20), lineHeight: s(26), color: appPalette.mutedCool },
    bars: { flexDirection: 'row', alignSelf: 'center', gap: s(8), marginTop: s(14), marginBottom: s(20) },
    bar: { width: s(28), height: s(6), borderRadius: s(3), backgroundColor: appPalette.hairline },
    currentBar: { backgroundColor: appPalette.ink },
  });
