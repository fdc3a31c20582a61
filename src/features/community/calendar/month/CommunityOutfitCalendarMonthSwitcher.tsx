import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';

interface MonthSwitcherProps {
  label: string;
  onPrevPress: () => void;
  onNextPress: () => void;
}

export function CommunityOutfitCalendarMonthSwitcher({
  label,
  onPrevPress,
  onNextPress,
}: MonthSwitcherProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <PressArea label="上个月" margin={14} style={styles.button} onPress={onPrevPress}>
        <FigmaImage source={communityAssets.arrowLeft} style={styles.arrow} />
      </PressArea>
      <Text role="heading" style={styles.label}>
        {label}
      </Text>
      <PressArea label="下个月" margin={14} style={styles.button} onPress={onNextPress}>
        <FigmaImage source={communityAssets.arrowRight} style={styles.arrow} />
      </PressArea>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: s(28) },
    button: { width: s(34), height: s(34), borderRadius: s(10), backgroundColor: '#EEE9FF' },
    arrow: { width: s(34), height: s(34), tintColor: appPalette.violet },
    // Wide enough for any month, so that the arrows stay under the finger.
    label: {
      minWidth: s(260),
      fontSize: s(44),
      lineHeight: s(60),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.charcoal,
    },
  });
