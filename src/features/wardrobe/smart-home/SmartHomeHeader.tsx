import { StyleSheet, Text } from 'react-native';
import { smartHomeAssets } from '../../../assets/figma/smart-home/smartHomeAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface SmartHomeHeaderProps {
  title: string;
  onPress: () => void;
}

/** The page's title, which opens the list of homes. */
export function SmartHomeHeader({ title, onPress }: SmartHomeHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea margin={12} style={styles.row} onPress={onPress}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <FigmaImage source={smartHomeAssets.titleCaret} style={styles.caret} />
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: s(10) },
    title: { fontSize: s(44), lineHeight: s(60), fontWeight: '600', color: appPalette.inkWarm },
    caret: { width: s(16), height: s(16) },
  });
