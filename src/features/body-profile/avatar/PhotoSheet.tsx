/*
 * Shows the source photo in a titled sheet and offers to keep or change it. The sheet holds no
 * state: the parent decides whether it is visible, and both the sheet's own closing and the quiet
 * button call onClose.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ChoiceButtons } from '../parts/ChoiceButtons';
import { TitledSheet } from '../parts/TitledSheet';

interface PhotoSheetProps {
  visible: boolean;
  photo: string | undefined;
  /** Shown where there is no photo. */
  figure: ImageSource;
  onClose: () => void;
  onChangePress: () => void;
}

/** The photo that the avatar was made from. */
export function PhotoSheet({ visible, photo, figure, onClose, onChangePress }: PhotoSheetProps) {
  const styles = useStyles(createStyles);
  // Closes the sheet before asking for a new photo, so that it is not left open once onChangePress
  // has moved on.
  function handleChange() {
    onClose();
    onChangePress();
  }
  return (
    <TitledSheet title="我的照片" visible={visible} minHeight={1124} onClose={onClose}>
      <View accessible role="img" aria-label="当前照片" style={styles.card}>
        <FigmaImage
          source={photo ? { uri: photo } : figure}
          resizeMode="cover"
          style={photo ? pictureFill : styles.figure}
        />
      </View>
      <ChoiceButtons quiet={['暂不更换', onClose]} dark={['更换照片', handleChange]} style={styles.buttons} />
    </TitledSheet>
  );
}

/**
 * The figure is as wide as the card but s(1070) tall in a height of s(760); the card's hidden
 * overflow cuts off the lower s(310).
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: s(490),
      height: s(760),
      marginVertical: s(52),
      overflow: 'hidden',
      borderRadius: s(28),
      backgroundColor: appPalette.pageGrey,
    },
    // Cropped at its foot, so that it keeps its head.
    figure: { width: s(490), height: s(1070) },
    buttons: { width: s(620) },
  });
