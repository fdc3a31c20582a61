import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PillButton } from './PillButton';

type Choice = readonly [label: string, onPress: () => void];

/** A quiet and a dark button, side by side. */
export function ChoiceButtons({
  quiet,
  dark,
  style,
}: {
  quiet: Choice;
  dark: Choice;
  style: StyleProp<ViewStyle>;
}) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.row, style]}>
      <PillButton label={quiet[0]} onPress={quiet[1]} />
      <PillButton
        label={dark[0]}
        color={appPalette.white}
        backgroundColor={appPalette.ink}
        onPress={dark[1]}
      />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({ row: { height: s(88), flexDirection: 'row', gap: s(24) } });
