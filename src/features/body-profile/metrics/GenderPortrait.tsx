import { StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { Gender } from './bodyValues';

export const GENDERS = {
  female: { sign: '♀', name: '女生', color: '#F0709A' },
  male: { sign: '♂', name: '男生', color: '#4B8DF9' },
} as const;

/** A gender's picture over its sign and name. */
export function GenderPortrait({ gender, ringed }: { gender: Gender; ringed: boolean }) {
  const styles = useStyles(createStyles);
  const { sign, name, color } = GENDERS[gender];
  return (
    <View style={styles.portrait}>
      <View style={[styles.frame, ringed && styles.ring]}>
        <FigmaImage source={onboardingAssets.basic[gender]} resizeMode="cover" style={styles.picture} />
      </View>
      <Text style={[styles.name, ringed && styles.chosenName]}>
        <Text style={{ color }}>{sign}</Text> {name}
      </Text>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    portrait: { alignItems: 'center', gap: s(8) },
    frame: {
      width: s(96),
      height: s(96),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(48),
    },
    ring: { borderWidth: s(4), borderColor: appPalette.violet },
    picture: { width: s(84), height: s(84), borderRadius: s(42), backgroundColor: appPalette.fill },
    name: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedCool },
    chosenName: { fontWeight: '600', color: appPalette.ink },
  });
