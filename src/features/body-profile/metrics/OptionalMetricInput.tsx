import { StyleSheet, Text, View } from 'react-native';
import { FieldInput } from '../../../design/form/FieldInput';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { type BodyMetricEditorItem, readTypedMetric } from './bodyMetrics';
import type { BodyProfile } from './bodyProfile';
import { MetricTitle } from './MetricTitle';
import { useWorkingValue } from './useBodyProfile';

export function OptionalMetricInput({ body, item }: { body: BodyProfile; item: BodyMetricEditorItem }) {
  const styles = useStyles(createStyles);
  const { key, label, unit, min, max } = item;
  const value = useWorkingValue(body, key);
  return (
    <View>
      <MetricTitle
        label={label}
        note="（选填）"
        reset={{ label: `清除${label}`, onPress: () => body.edit(key, undefined) }}
      />
      <View style={styles.box}>
        <FieldInput
          aria-label={label}
          value={String(value ?? '')}
          placeholder={`请输入${min}-${max}之间的数值`}
          keyboardType="number-pad"
          maxLength={3}
          style={styles.input}
          onChangeText={(text) => body.edit(key, readTypedMetric(text))}
          onBlur={body.fitEdits}
        />
        <Text style={styles.unit}>{unit}</Text>
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    box: {
      height: s(84),
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: s(8),
      paddingHorizontal: s(28),
      borderRadius: s(20),
      backgroundColor: appPalette.pageGrey,
    },
    input: { fontWeight: '400', color: appPalette.ink },
    unit: { fontSize: s(26), color: appPalette.mutedCool },
  });
