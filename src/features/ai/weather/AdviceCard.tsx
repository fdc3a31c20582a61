import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

export function AdviceCard({ text }: { text: string }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={[styles.disc, styles.largeDisc]} />
      <View style={[styles.disc, styles.smallDisc]} />
      <View style={styles.arc} />
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          穿搭建议
        </Text>
        <FigmaImage source={aiAssets.weatherHanger} resizeMode="contain" style={styles.hanger} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      minHeight: s(184),
      overflow: 'hidden',
      paddingTop: s(18),
      paddingBottom: s(28),
      paddingHorizontal: s(30),
      borderRadius: s(20),
      backgroundColor: '#E6F4FF',
    },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '800', color: appPalette.inkNavy },
    hanger: { width: s(64), height: s(64) },
    text: { width: s(545), marginTop: s(4), fontSize: s(25), lineHeight: s(36), color: '#4A5A72' },
    disc: { position: 'absolute', borderRadius: s(60), backgroundColor: 'rgba(112,190,255,0.24)' },
    largeDisc: { right: -s(30), bottom: -s(6), width: s(118), height: s(118) },
    smallDisc: { right: s(36), bottom: -s(50), width: s(108), height: s(108) },
    arc: {
      position: 'absolute',
      right: -s(62),
      bottom: -s(82),
      width: s(150),
      height: s(150),
      borderRadius: s(75),
      borderWidth: s(5),
      borderColor: appPalette.white,
    },
  });
