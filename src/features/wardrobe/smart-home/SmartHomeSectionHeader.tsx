import { StyleSheet, Text, View } from 'react-native';
import { smartHomeAssets } from '../../../assets/figma/smart-home/smartHomeAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface SmartHomeSectionHeaderProps {
  title: string;
  actionLabel: string;
  onActionPress: (() => void) | undefined;
}

export function SmartHomeSectionHeader({ title, actionLabel, onActionPress }: SmartHomeSectionHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <PressArea margin={12} style={styles.action} onPress={onActionPress}>
        <FigmaImage source={smartHomeAssets.refreshIcon} style={styles.icon} />
        <Text style={styles.label}>{actionLabel}</Text>
      </PressArea>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: s(92),
      marginBottom: s(40),
    },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.inkWarm },
    action: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
    icon: { width: s(28), height: s(28) },
    label: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedCool },
  });
