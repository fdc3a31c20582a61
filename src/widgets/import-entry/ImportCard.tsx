import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import type { ClothesImportOption } from './importOptions';

interface ImportCardProps {
  option: ClothesImportOption;
  active: boolean;
  onPress: () => void;
}

/** One way to add a garment: a picture of the whole card, or icon, label and underline. */
export function ImportCard({ option, active, onPress }: ImportCardProps) {
  const styles = useStyles(createStyles);
  const { label, icon, activeIcon = icon, inactiveIcon = icon, sheetCardImage } = option;
  if (sheetCardImage) {
    return (
      <PressArea label={label} style={styles.picture} onPress={onPress}>
        <FigmaImage source={sheetCardImage} resizeMode="contain" style={styles.fill} />
      </PressArea>
    );
  }
  return (
    <PressArea style={[styles.card, active && styles.activeCard]} onPress={onPress}>
      <FigmaImage source={active ? activeIcon : inactiveIcon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.underline, active && styles.activeUnderline]} />
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    picture: { width: s(308), height: s(230) },
    fill: { width: '100%', height: '100%' },
    card: {
      flex: 1,
      height: s(230),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(10),
      borderWidth: s(1.269),
      borderColor: 'rgba(255,255,255,0.82)',
      borderRadius: s(24),
      backgroundColor: 'rgba(147,183,242,0.10)',
    },
    activeCard: { borderWidth: s(2), borderColor: '#CB54FF', backgroundColor: 'rgba(212,171,230,0.10)' },
    icon: { width: s(92), height: s(92) },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    underline: { width: s(75), height: s(3), backgroundColor: 'rgba(147,183,242,0.55)' },
    activeUnderline: { backgroundColor: '#CB54FF' },
  });
