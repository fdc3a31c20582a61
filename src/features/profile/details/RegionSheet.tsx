import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ScrollGroup } from '../../../design/scroll/ScrollGroup';
import { PressArea } from '../../../design/touch/PressArea';
import type { RegionSelection } from '../../../services/place/regionSelection';
import { PickerSheet, SheetIcon, type SheetProps } from './PickerSheet';
import { type AreaOption, getAreaInitial, openLevels, pickArea, type RegionLevel } from './regionLevels';

export interface RegionProps {
  regionSelection: RegionSelection;
  provinceOptions: AreaOption[];
  cityOptions: AreaOption[];
  districtOptions: AreaOption[];
  onRegionChange: (region: RegionSelection) => void;
  /** When the sheet opens, and after each pick. Keep it the same at every drawing. */
  onAreasNeeded: () => void;
}

const SECTION_LABELS = { province: '按省份/地区', city: '选择城市', district: '选择区/县' };

/** Province, city, district. Each pick counts at once, and the sheet stays open. */
export function RegionSheet({ visible, onClose, ...region }: RegionProps & SheetProps) {
  return (
    <PickerSheet
      visible={visible}
      title="请选择所在地区"
      mark={<SheetIcon source={profileAssets.detailsRegionIcon} />}
      onClose={onClose}
      onConfirm={undefined}
    >
      <RegionPicker {...region} />
    </PickerSheet>
  );
}

function RegionPicker({ regionSelection: region, onRegionChange, onAreasNeeded, ...options }: RegionProps) {
  const styles = useStyles(createStyles);
  const levels = openLevels(region);
  const [pressedTab, setPressedTab] = useState<RegionLevel>();
  const level = pressedTab ?? levels.at(-1) ?? 'province';

  // biome-ignore lint/correctness/useExhaustiveDependencies: a pick of the same area also repeats a list that failed
  useEffect(onAreasNeeded, [onAreasNeeded, region]);

  const pick = (area: AreaOption) => {
    onRegionChange(pickArea(region, level, area));
    setPressedTab(undefined);
  };

  return (
    <>
      <View role="tablist" style={styles.tabs}>
        {levels.map((tab) => (
          <PressArea
            key={tab}
            role="tab"
            aria-selected={tab === level}
            style={styles.tab}
            onPress={() => setPressedTab(tab)}
          >
            <Text numberOfLines={1} style={[styles.name, tab === level && styles.activeTab]}>
              {region[`${tab}Name`] || '请选择'}
            </Text>
            <View style={[styles.bar, tab === level && styles.activeBar]} />
          </PressArea>
        ))}
      </View>
      <Text style={styles.section}>{SECTION_LABELS[level]}</Text>
      <ScrollGroup role="radiogroup" style={styles.list}>
        <ScrollView key={level} showsVerticalScrollIndicator={false}>
          {options[`${level}Options`].map((area) => {
            const chosen = area.code === region[`${level}Code`];
            return (
              <PressArea
                key={area.code}
                role="radio"
                label={area.name}
                aria-checked={chosen}
                style={styles.row}
                onPress={() => pick(area)}
              >
                <Text style={styles.initial}>{getAreaInitial(area.name)}</Text>
                <Text style={[styles.name, chosen && styles.chosenName]}>{area.name}</Text>
              </PressArea>
            );
          })}
        </ScrollView>
      </ScrollGroup>
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    tabs: {
      flexDirection: 'row',
      gap: s(40),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.hairline,
    },
    tab: { flexShrink: 1, gap: s(14), paddingTop: s(14) },
    activeTab: { fontWeight: '700', color: appPalette.ink },
    bar: { width: s(40), height: s(6), alignSelf: 'center', borderRadius: s(3) },
    activeBar: { backgroundColor: appPalette.amber },
    section: {
      marginTop: s(24),
      marginBottom: s(8),
      fontSize: s(24),
      lineHeight: s(34),
      color: appPalette.mutedWarm,
    },
    // As high with few rows as with many, so that the tabs stay under the finger.
    list: { flexGrow: 0, height: s(410) },
    row: { minHeight: s(72), flexDirection: 'row', alignItems: 'center' },
    initial: { width: s(48), fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    name: { fontSize: s(28), lineHeight: s(40), color: appPalette.inkWarm },
    chosenName: { fontWeight: '700', color: appPalette.accent },
  });
