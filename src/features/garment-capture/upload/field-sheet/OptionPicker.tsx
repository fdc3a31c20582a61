import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';
import type { PickerSheet } from './fieldSheet';
import { SeasonTiles } from './SeasonTiles';

interface OptionPickerProps {
  sheet: PickerSheet;
  onOptionPress: (key: string) => void;
}

/** Options to choose from: seasons as tiles, anything else as rows. */
export function OptionPicker({ sheet, onOptionPress }: OptionPickerProps) {
  const styles = useStyles(createStyles);
  const { title, helperText, options, multiple, selectedKey, selectedKeys = [], presentation } = sheet;
  const isSeason = presentation === 'season';
  const isEmpty = options.length === 0;
  const isSelected = (key: string) => (multiple ? selectedKeys.includes(key) : key === selectedKey);

  return (
    <View style={styles.body}>
      {helperText && !(isSeason && isEmpty) ? <Text style={styles.help}>{helperText}</Text> : null}
      {isEmpty && (
        <View style={styles.empty}>
          <Text style={styles.help}>{sheet.emptyLabel ?? (isSeason ? '暂无季节可选' : '暂无可选项')}</Text>
        </View>
      )}
      {isSeason ? (
        <SeasonTiles options={options} label={title} isSelected={isSelected} onPress={onOptionPress} />
      ) : (
        options.map(({ key, label }) => (
          <PressArea
            key={key}
            role={multiple ? 'checkbox' : 'radio'}
            aria-checked={isSelected(key)}
            style={[styles.row, isSelected(key) && styles.selectedRow]}
            onPress={() => onOptionPress(key)}
          >
            <Text style={[styles.label, isSelected(key) && styles.selectedLabel]}>{label}</Text>
          </PressArea>
        ))
      )}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    body: { minHeight: s(420), marginTop: s(20), gap: s(12) },
    help: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedCool },
    empty: { height: s(180), alignItems: 'center', justifyContent: 'center' },
    row: {
      minHeight: s(90),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(20),
      backgroundColor: '#F5F2EE',
    },
    selectedRow: { backgroundColor: appPalette.ink },
    label: { fontSize: s(28), lineHeight: s(40), color: appPalette.inkWarm },
    selectedLabel: { color: appPalette.white },
  });
