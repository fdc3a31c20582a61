/*
 * Shows a modal card offering two ways to add a wardrobe, by scanning a code or by typing a device
 * ID, and passes each choice to its own callback. It keeps no state: the parent owns `visible`,
 * and neither a choice nor a backdrop press hides the card until the parent changes that prop.
 * Both tiles come from one local helper, so they share their layout and differ in label, icon and
 * handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { FigmaImageBackground } from '../../../design/image/FigmaImageBackground';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { calcModalCardWidth } from '../../../widgets/dialogs/modalCardWidth';

interface WardrobeAddModalProps {
  visible: boolean;
  onScanPress: () => void;
  onIdPress: () => void;
  onBackdropPress: () => void;
}

const { modals } = profileExtraAssets;

/** The two ways to add a smart wardrobe. */
export function WardrobeAddModal({
  visible,
  onScanPress,
  onIdPress,
  onBackdropPress,
}: WardrobeAddModalProps) {
  const styles = useStyles(createStyles);
  // A plain function called during render, not a component, so it reads `styles` from the
  // enclosing scope and needs no props type. Order matters inside the icon box: both images are
  // absolutely positioned at the same size, so the shared vector must come first to lie beneath
  // the specific icon.
  const choice = (label: string, icon: ImageSource, onPress: () => void) => (
    <PressArea style={styles.choice} onPress={onPress}>
      <View style={styles.iconBox}>
        <FigmaImage source={modals.wardrobeAddVector} style={styles.icon} />
        <FigmaImage source={icon} style={styles.icon} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
  return (
    <ModalOverlay label="添加衣橱" visible={visible} onBackdropPress={onBackdropPress}>
      <FigmaImageBackground source={modals.wardrobeAddBackground} resizeMode="stretch" style={styles.card}>
        <Text role="heading" style={styles.title}>
          添加衣橱
        </Text>
        <View style={styles.choices}>
          {choice('扫码链接', modals.wardrobeAddScanIcon, onScanPress)}
          {choice('输入设备ID', modals.wardrobeAddIdIcon, onIdPress)}
        </View>
      </FigmaImageBackground>
    </ModalOverlay>
  );
}

/**
 * The card height is fixed, so its contents have to fit: 32 + 44 for the title, then 40 + 190 for
 * the tiles, makes 306 of the 348 design units. A taller tile or a second title line uses up the
 * remaining 42, after which `overflow: 'hidden'` cuts it off.
 */
const createStyles = ({ s, width, scale }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: calcModalCardWidth(width, scale),
      height: s(348),
      alignItems: 'center',
      overflow: 'hidden',
      borderRadius: s(28),
    },
    title: {
      marginTop: s(32),
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '700',
      color: appPalette.inkWarm,
    },
    choices: { flexDirection: 'row', gap: s(50), marginTop: s(40) },
    choice: {
      width: s(210),
      height: s(190),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      borderRadius: s(24),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'low'),
    },
    iconBox: { width: s(72), height: s(72), alignItems: 'center', justifyContent: 'center' },
    icon: { position: 'absolute', width: s(56), height: s(56) },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.inkWarm },
  });
