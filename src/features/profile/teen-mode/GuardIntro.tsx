/*
 * Presents the guardian mode for minors with a picture, a heading, explanatory lines and one main
 * button. `enabled` picks the button: an outlined one to turn the mode off, or the primary one to
 * turn it on. Both call the same `onPrimaryPress`, so the parent has to know the current state to
 * decide what the press means.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * Each entry gets its own bullet, and its text doubles as the React key, so no two entries may be
 * identical.
 */
const lines = [
  '为呵护未成年人健康成长，Vombrelle特别推出未成年人守护模式，',
  '该模式下会精选出适合未成年阅读的内容。',
];

interface GuardIntroProps {
  enabled: boolean;
  onPrimaryPress: () => void;
}

export function GuardIntro({ enabled, onPrimaryPress }: GuardIntroProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.intro}>
      <FigmaImage source={profileAssets.teenModeGuardianIcon} resizeMode="contain" style={styles.picture} />
      <Text role="heading" style={styles.title}>
        未成年人守护模式
      </Text>
      <View style={styles.lines}>
        {lines.map((line) => (
          <View key={line} style={styles.line}>
            <View style={styles.bullet} />
            <Text style={styles.lineText}>{line}</Text>
          </View>
        ))}
      </View>
      {enabled ? (
        <PressArea style={styles.turnOff} onPress={onPrimaryPress}>
          <Text style={styles.turnOffLabel}>关闭未成年人模式</Text>
        </PressArea>
      ) : (
        <AccountPrimaryButton label="开启未成年人模式" width={s(630)} onPress={onPrimaryPress} />
      )}
      <Text style={styles.hint}>可在“我的-设置”处查看青少年模式</Text>
    </View>
  );
}

/**
 * The lines block has `flex: 1`, so it takes the spare height and pushes the button and hint to
 * the bottom, above the safe-area inset. The bullet's top margin centres it on the first line of
 * text: 16 plus half its height of 12 is 22, half the line height of 44. If the line height
 * changes, that margin has to follow. Both radii are half the height, making the bullet round and
 * the turn-off button a pill.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    intro: { flex: 1, alignItems: 'center', paddingBottom: insets.bottom + s(64) },
    picture: { width: s(320), height: s(320), marginTop: s(80) },
    title: {
      marginTop: s(40),
      fontSize: s(44),
      lineHeight: s(60),
      fontWeight: '700',
      color: appPalette.inkWarm,
    },
    lines: { flex: 1, width: s(630), gap: s(24), marginTop: s(56) },
    line: { flexDirection: 'row', gap: s(18) },
    bullet: {
      width: s(12),
      height: s(12),
      marginTop: s(16),
      borderRadius: s(6),
      backgroundColor: appPalette.amber,
    },
    lineText: { flex: 1, fontSize: s(28), lineHeight: s(44), color: appPalette.mutedWarm },
    turnOff: {
      width: s(630),
      height: s(88),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: s(2),
      borderColor: appPalette.amber,
      borderRadius: s(44),
    },
    turnOffLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.accent },
    hint: { marginTop: s(24), fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
  });
