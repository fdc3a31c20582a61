/*
 * Lays a card that explains the guardian mode over the window, with a link, a button and a shield
 * badge on top. It holds no state: the parent decides through `visible` whether it shows, and each
 * press only calls back. The backdrop reports to `onClose`, the link to `onLinkPress` and the
 * button to `onPrimaryPress`, so the card stays until the parent changes `visible`. The badge
 * comes after the card in the column, so it is painted over the card's upper edge.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { GuardianBadge } from './GuardianBadge';

/**
 * Used both as the overlay's label and as the visible heading, so that what is announced and what
 * is read stay the same.
 */
const TITLE = 'Vombrelle未成年人守护模式';

/**
 * All three callbacks are required. A parent that wants two ways out to do the same has to pass
 * the same function twice.
 */
interface AiTeenModeModalProps {
  visible: boolean;
  onLinkPress: () => void;
  onPrimaryPress: () => void;
  /** A press beside the card, or the back key. */
  onClose: () => void;
}

/** Introduces the guardian mode for minors. It never closes by itself. */
export function AiTeenModeModal({ visible, onLinkPress, onPrimaryPress, onClose }: AiTeenModeModalProps) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label={TITLE}
      visible={visible}
      backdropColor="rgba(25,26,32,0.56)"
      onBackdropPress={onClose}
    >
      <View style={styles.column}>
        <View style={styles.card}>
          <Text role="heading" style={styles.title}>
            {TITLE}
          </Text>
          <Text style={styles.description}>
            为呵护未成年人健康成长，Vombrelle特别推出未成年人守护模式，该模式下会精选出适合未成年阅读的内容。
          </Text>
          <PressArea margin={8} style={styles.link} onPress={onLinkPress}>
            <Text style={styles.linkLabel}>开启青少年模式</Text>
            <View>
              <View style={[styles.chevronBar, styles.upperBar]} />
              <View style={[styles.chevronBar, styles.lowerBar]} />
            </View>
          </PressArea>
          <PressArea style={styles.button} onPress={onPrimaryPress}>
            <Text style={styles.buttonLabel}>知道了</Text>
          </PressArea>
        </View>
        <GuardianBadge />
      </View>
    </ModalOverlay>
  );
}

/**
 * The column is the smaller of the window less its margins and a fixed limit. Counting s(n) as n,
 * a layout width of 750 gives min(702, 640) = 640, and one of 600 gives 552. Its top padding
 * leaves room for the badge: the title starts at 132 + 188 = 320, close to where the shield ends,
 * at -8 + 334 = 326. Change these numbers together with those of the badge. The column's
 * `box-none` keeps that empty strip from catching presses. The two chevron bars lean opposite ways
 * and overlap by s(6), which makes an arrow that points right.
 */
const createStyles = ({ s, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    column: { width: Math.min(layoutWidth - s(48), s(640)), paddingTop: s(132), pointerEvents: 'box-none' },
    card: {
      paddingTop: s(188),
      paddingBottom: s(44),
      paddingHorizontal: s(32),
      borderRadius: s(34),
      boxShadow: `0px ${s(16)}px ${s(48)}px rgba(42, 26, 92, 0.18)`,
      ...linearGradient('bottom right', [appPalette.baseLight, '#FBF9FF 38%', appPalette.white]),
    },
    title: {
      fontSize: s(34),
      lineHeight: s(44),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    description: {
      marginTop: s(34),
      fontSize: s(24),
      lineHeight: s(38),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    link: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: s(12), marginTop: s(40) },
    linkLabel: { fontSize: s(25), lineHeight: s(36), color: appPalette.violet },
    chevronBar: { width: s(4), height: s(12), borderRadius: s(2), backgroundColor: appPalette.violet },
    upperBar: { transform: [{ rotate: '-42deg' }] },
    lowerBar: { marginTop: -s(6), transform: [{ rotate: '42deg' }] },
    button: {
      height: s(76),
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: s(44),
      marginHorizontal: s(26),
      borderRadius: s(38),
      ...linearGradient('right', ['#6A46F6', '#A240E8']),
    },
    buttonLabel: { fontSize: s(27), lineHeight: s(38), fontWeight: '500', color: appPalette.white },
  });
