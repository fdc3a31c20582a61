import { StyleSheet, Text, View } from 'react-native';
import { FieldInput } from '../../../../design/form/FieldInput';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import type { DateSheet } from './fieldSheet';

interface DateFieldProps {
  sheet: DateSheet;
  onValueChange: (text: string) => void;
}

export function DateField({ sheet, onValueChange }: DateFieldProps) {
  const styles = useStyles(createStyles);
  const { title, helperText, value = '', placeholder = 'YYYY-MM-DD' } = sheet;
  return (
    <View style={styles.body}>
      {helperText ? <Text style={styles.help}>{helperText}</Text> : null}
      <View style={styles.field}>
        <FieldInput aria-label={title} value={value} placeholder={placeholder} onChangeText={onValueChange} />
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    body: { minHeight: s(420), marginTop: s(20), gap: s(22) },
    help: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedCool },
    field: { height: s(90), paddingHorizontal: s(28), borderRadius: s(22), backgroundColor: '#F6F6F8' },
  });
