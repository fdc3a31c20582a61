/*
 * Shows a picture of a card in a modal and lays press areas over the buttons painted in it. The
 * card's size follows the screen width, and the press areas are placed in percent of the card, so
 * they stay over the painted buttons at each size. Whether it is open is up to the caller: a press
 * only calls back, and `visible` has to change for it to close.
 */
import { StyleSheet } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { FigmaImageBackground } from '../../../design/image/FigmaImageBackground';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface DnaUploadModalProps {
  visible: boolean;
  onConfirmPress: () => void;
  /** The close mark, the backdrop and the back key. */
  onCancelPress: () => void;
}

/** Invites to make a body avatar. Texts and buttons are part of the picture; two press areas lie over them. */
export function DnaUploadModal({ visible, onConfirmPress, onCancelPress }: DnaUploadModalProps) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay label="创建你的数字形象" visible={visible} onBackdropPress={onCancelPress}>
      <FigmaImageBackground
        source={profileExtraAssets.modals.dnaUploadCard}
        resizeMode="contain"
        style={styles.card}
      >
        <PressArea
          label="立即创建"
          style={styles.confirm}
          pressedStyle={styles.pressed}
          onPress={onConfirmPress}
        />
        <PressArea label="关闭" margin={8} style={styles.close} onPress={onCancelPress} />
      </FigmaImageBackground>
    </ModalOverlay>
  );
}

/**
 * The card must keep the picture's proportions, 93 to 76. With `contain`, another shape would
 * leave empty bands, and the percentages would no longer meet the painted buttons.
 */
const createStyles = ({ s, width }: ScreenScale) => {
  // At least 22 of the screen's width stays free, and the card stops growing at 651. Taking `s` as
  // 1 to 1, a width of 600 gives min(578, 651) = 578 and a height of 472; a width of 800 gives 651
  // and 532.
  const cardWidth = Math.min(width - s(22), s(651));
  return StyleSheet.create({
    card: { width: cardWidth, height: Math.round((cardWidth * 76) / 93) },
    confirm: {
      position: 'absolute',
      left: '25.1%',
      top: '64.1%',
      width: '49.9%',
      height: '14%',
      borderRadius: s(16),
    },
    close: {
      position: 'absolute',
      left: '45.2%',
      top: '88.5%',
      width: '9.5%',
      height: '11%',
      borderRadius: s(40),
    },
    pressed: { backgroundColor: 'rgba(255,255,255,0.25)' },
  });
};
