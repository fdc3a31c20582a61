/*
 * Shows the chosen photo on a card, with a button to delete it, one to add another and one to
 * confirm. It keeps no state: presses go up to the parent, whose next uri decides what is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { SheetButton } from './SheetButton';

interface ChosenPhotoProps {
  /**
   * With null the card stays as an empty plate of the same size, without the delete button, so the
   * buttons below do not jump.
   */
  uri: string | null;
  /**
   * Passed on as the busy state of the confirm button; the other two buttons do not depend on it.
   */
  confirmLoading: boolean;
  onDeletePress: () => void;
  onAddPress: () => void;
  onConfirmPress: () => void;
}

export function ChosenPhoto({
  uri,
  confirmLoading,
  onDeletePress,
  onAddPress,
  onConfirmPress,
}: ChosenPhotoProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <View style={styles.card}>
        {uri && (
          <>
            <FigmaImage source={{ uri }} resizeMode="cover" style={pictureFill} />
            <PressArea label="删除照片" margin={8} style={styles.delete} onPress={onDeletePress}>
              <FigmaImage source={tryonAssets.trash} style={styles.trash} />
            </PressArea>
          </>
        )}
      </View>
      <PressArea margin={8} style={styles.add} onPress={onAddPress}>
        <FigmaImage source={tryonAssets.addModel} style={styles.addIcon} />
        <Text style={styles.addLabel}>添加模特</Text>
      </PressArea>
      <SheetButton label="确定" busy={confirmLoading} gap={38} onPress={onConfirmPress} />
    </>
  );
}

/**
 * The card's fixed s(484) by s(726) is a 2:3 shape, which cover fills by cropping photos of
 * another ratio. Its hidden overflow also gives the photo the card's round corners.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      marginTop: s(56),
      width: s(484),
      height: s(726),
      overflow: 'hidden',
      borderRadius: s(17),
      backgroundColor: '#EFE8DD',
    },
    delete: {
      position: 'absolute',
      right: s(18),
      bottom: s(18),
      width: s(44),
      height: s(44),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(22),
      backgroundColor: 'rgba(0,0,0,0.39)',
    },
    trash: { width: s(22), height: s(22) },
    add: { flexDirection: 'row', alignItems: 'center', gap: s(10), marginTop: s(28) },
    addIcon: { width: s(40), height: s(40) },
    addLabel: { fontSize: s(28), lineHeight: s(38), color: appPalette.ink },
  });
