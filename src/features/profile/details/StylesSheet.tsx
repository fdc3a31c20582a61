import { ScrollView, StyleSheet, Text } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { PickerSheet, SheetIcon, type SheetProps } from './PickerSheet';
import { usePicks } from './usePicks';

export interface StyleOption {
  id: number;
  name: string;
}

interface StylesSheetProps extends SheetProps {
  options: StyleOption[];
  selectedIds: number[];
  onChange: (ids: number[]) => void;
}

export function StylesSheet({ options, selectedIds, onChange, ...sheet }: StylesSheetProps) {
  const styles = useStyles(createStyles);
  // Only the pressed styles are held, so that stored ones which arrive late still show as ticked.
  const [picks, setPicks] = usePicks(new Map<number, boolean>(), sheet.visible);
  const ids = [...new Set([...selectedIds, ...picks.keys()])].filter((id) => picks.get(id) ?? true);
  const toggleStyleDraft = (id: number) => setPicks(new Map(picks).set(id, !ids.includes(id)));
  return (
    <PickerSheet
      {...sheet}
      title="选择风格"
      mark={<SheetIcon source={profileAssets.detailsStyleIcon} />}
      hasCloseMark={false}
      // Without a pick nothing is reported: the stored styles may not have arrived yet.
      onConfirm={() => picks.size > 0 && onChange(ids)}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
        {options.map(({ id, name }) => (
          <PressArea
            key={id}
            role="checkbox"
            aria-checked={ids.includes(id)}
            style={[styles.option, ids.includes(id) && styles.chosenOption]}
            onPress={() => toggleStyleDraft(id)}
          >
            <Text numberOfLines={1} style={[styles.name, ids.includes(id) && styles.chosenName]}>
              {name}
            </Text>
          </PressArea>
        ))}
      </ScrollView>
    </PickerSheet>
  );
}

const createStyles = ({ s, width }: ScreenScale) =>
  StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: s(20),
      columnGap: Math.floor((width - 2 * s(40)) * 0.049),
      paddingTop: s(12),
    },
    option: {
      width: '30%',
      height: s(68),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(34),
      borderWidth: 1,
      borderColor: appPalette.hairline,
    },
    chosenOption: { borderColor: appPalette.amber, backgroundColor: appPalette.baseWarm },
    name: { fontSize: s(26), lineHeight: s(36), color: appPalette.inkWarm },
    chosenName: { fontWeight: '700', color: appPalette.accent },
  });
