import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FieldInput } from '../../../design/form/FieldInput';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

export interface UploadFieldRow {
  key: string;
  label: string;
  value?: string;
  placeholder?: string;
  /** Under the value. */
  helperText?: string;
  onPress?: () => void;
}

interface UploadRowsProps {
  nameLabel: string;
  nameValue: string;
  namePlaceholder: string;
  fields: readonly UploadFieldRow[];
  onNameChange: (text: string) => void;
}

/** The name, typed in its row, and the fields that open a sheet. */
export function UploadRows({ nameLabel, nameValue, namePlaceholder, fields, onNameChange }: UploadRowsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <Text style={styles.label}>{nameLabel}</Text>
        <FieldInput
          aria-label={nameLabel}
          value={nameValue}
          placeholder={namePlaceholder}
          placeholderTextColor="#C0C0C0"
          style={styles.input}
          onChangeText={onNameChange}
        />
        <FigmaImage source={wardrobeClothesAssets.uploadChevron} style={styles.chevron} />
      </View>
      {fields.map(({ key, label, value, placeholder, helperText, onPress }) => (
        <PressArea key={key} disabled={!onPress} style={styles.row} onPress={onPress}>
          <Text style={styles.label}>{label}</Text>
          <View style={styles.value}>
            <Text style={[styles.text, !value && styles.placeholder]}>
              {value || placeholder || '请选择'}
            </Text>
            {helperText ? <Text style={styles.helper}>{helperText}</Text> : null}
          </View>
          <FigmaImage source={wardrobeClothesAssets.uploadChevron} style={styles.chevron} />
        </PressArea>
      ))}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    rows: { marginTop: s(24), gap: s(14) },
    row: {
      minHeight: s(90),
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: s(28),
      paddingRight: s(20),
      borderRadius: s(18),
      backgroundColor: '#F6F6F8',
    },
    label: { marginRight: 'auto', fontSize: s(28), lineHeight: s(40), color: appPalette.inkWarm },
    input: {
      minWidth: s(160),
      maxWidth: s(300),
      height: s(90),
      marginLeft: s(20),
      textAlign: 'right',
      color: appPalette.ink,
    },
    value: { maxWidth: s(360), marginLeft: s(20), paddingVertical: s(20), alignItems: 'flex-end' },
    text: {
      maxWidth: s(286),
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '500',
      textAlign: 'right',
      color: appPalette.ink,
    },
    placeholder: { fontWeight: '400', color: '#C0C0C0' },
    helper: { fontSize: s(22), lineHeight: s(32), textAlign: 'right', color: appPalette.mutedCool },
    chevron: { width: s(24), height: s(24), marginLeft: s(8) },
  });
