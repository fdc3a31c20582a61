import { memo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { PressArea } from '../../../../../design/touch/PressArea';
import type { AdministrativeArea } from '../../../../../services/api/calendar';
import { LoadingState } from '../../LoadingState';
import { getAreaDisplayName, getAreaInitial } from './areas';

interface AreaColumnProps {
  level: keyof typeof COLUMNS;
  /** Missing while they load. */
  areas: readonly AdministrativeArea[] | undefined;
  selected: AdministrativeArea | undefined;
  onAreaPress: (area: AdministrativeArea) => void;
}

const COLUMNS = {
  province: { title: '按省份/地区', empty: '' },
  city: { title: '城市', empty: '暂无城市' },
  district: { title: '区县', empty: '暂无区县' },
};

export const AreaColumn = memo(function AreaColumn({ level, areas, selected, onAreaPress }: AreaColumnProps) {
  const styles = useStyles(createStyles);
  const { title, empty } = COLUMNS[level];
  const isProvince = level === 'province';
  return (
    <View role="radiogroup" aria-label={title} style={isProvince ? styles.provinces : styles.column}>
      <Text style={styles.title}>{title}</Text>
      {!areas && <LoadingState label="加载中..." size="small" />}
      {areas?.length === 0 && <Text style={styles.empty}>{empty}</Text>}
      {areas && (
        <ScrollView showsVerticalScrollIndicator={false} style={!isProvince && styles.shortList}>
          {areas.map((area) => {
            const name = getAreaDisplayName(area.name);
            const chosen = area.code === selected?.code;
            return (
              <PressArea
                key={area.code}
                role="radio"
                aria-checked={chosen}
                label={name}
                style={[styles.row, isProvince && styles.provinceRow, chosen && styles.chosenRow]}
                onPress={() => onAreaPress(area)}
              >
                {isProvince && <Text style={styles.initial}>{getAreaInitial(area.name)}</Text>}
                <Text numberOfLines={isProvince ? 2 : 1} style={[styles.name, chosen && styles.chosenName]}>
                  {name}
                </Text>
              </PressArea>
            );
          })}
        </ScrollView>
      )}
    </View>
  );
});

const createStyles = ({ s }: ScreenScale) => {
  const quiet = { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm };
  return StyleSheet.create({
    provinces: { width: '34%' },
    column: { width: '33%', paddingLeft: s(8) },
    title: { ...quiet, paddingTop: s(20), paddingBottom: s(12), paddingHorizontal: s(14) },
    empty: { ...quiet, paddingVertical: s(20), paddingHorizontal: s(14) },
    shortList: { maxHeight: s(390) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: s(74),
      paddingHorizontal: s(14),
      borderRadius: s(16),
    },
    provinceRow: { gap: s(8), minHeight: s(86) },
    chosenRow: { backgroundColor: '#F3F0FF' },
    initial: { ...quiet, width: s(28) },
    name: { flex: 1, fontSize: s(28), lineHeight: s(36), color: appPalette.ink },
    chosenName: { fontWeight: '600', color: appPalette.violet },
  });
};
