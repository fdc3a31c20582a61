import { StyleSheet, Text, View } from 'react-native';
import { iotAssets } from '../../../assets/figma/iot/iotAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface HomeEmptyProps {
  title: string;
  description: string;
  /** Without one there is no button. */
  actionLabel?: string;
  /** Without the picture of an upload. */
  actionPlain?: boolean;
  onActionPress?: () => void;
}

/** What a tab without items says. */
export function HomeEmpty({ title, description, actionLabel, actionPlain, onActionPress }: HomeEmptyProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.area}>
      <FigmaImage source={wardrobeClothesAssets.emptyWardrobe} resizeMode="contain" style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
      {actionLabel && (
        <PressArea style={styles.button} onPress={onActionPress}>
          {!actionPlain && <FigmaImage source={iotAssets.iconUploadCard} style={styles.buttonIcon} />}
          <Text style={styles.buttonLabel}>{actionLabel}</Text>
        </PressArea>
      )}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    area: { minHeight: s(880), marginTop: s(220), alignItems: 'center', justifyContent: 'center' },
    picture: { width: s(139), height: s(202) },
    title: {
      marginTop: s(32),
      fontSize: s(32),
      lineHeight: s(46),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    description: {
      marginTop: s(12),
      fontSize: s(26),
      lineHeight: s(38),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      minWidth: s(360),
      height: s(80),
      marginTop: s(48),
      borderRadius: s(40),
      backgroundColor: '#1A181D',
    },
    buttonIcon: { width: s(36), height: s(36), tintColor: appPalette.white },
    buttonLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.white },
  });
