/*
 * Frames any body with a heading above and an outlined cancel and a filled confirm button below,
 * all inside a `DialogCard`. It is fully controlled: the buttons and the backdrop only call back,
 * and the dialog stays until the parent changes `visible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { DialogCard } from '../../../widgets/dialogs/DialogCard';
import { ClothesActionButton } from './ClothesActionButton';

interface WardrobeDialogProps {
  visible: boolean;
  background: ImageSource;
  /** In design units. */
  height: number;
  /**
   * Serves both as the visible heading and as the label of the card.
   */
  title: string;
  cancelLabel?: string;
  confirmLabel?: string;
  onCancelPress: () => void;
  onConfirmPress: () => void;
  onBackdropPress: () => void;
  /**
   * Brings its own vertical margins; the card puts no space between the title, the body and the
   * buttons.
   */
  children: ReactNode;
}

/** What the wardrobe's own dialogs have in common: a warm title and two buttons, with a body in between. */
export function WardrobeDialog({
  visible,
  background,
  height,
  title,
  cancelLabel = '取消',
  confirmLabel = '确定',
  onCancelPress,
  onConfirmPress,
  onBackdropPress,
  children,
}: WardrobeDialogProps) {
  const styles = useStyles(createStyles);
  // The confirm button gives no variant and so gets the filled default. Both override the button's
  // usual height of 68 and label size of 28.
  return (
    <DialogCard
      label={title}
      visible={visible}
      height={height}
      background={background}
      style={styles.card}
      onBackdropPress={onBackdropPress}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <View style={styles.buttons}>
        <ClothesActionButton
          variant="outline"
          width={180}
          height={72}
          labelSize={26}
          label={cancelLabel}
          onPress={onCancelPress}
        />
        <ClothesActionButton
          width={180}
          height={72}
          labelSize={26}
          label={confirmLabel}
          onPress={onConfirmPress}
        />
      </View>
    </DialogCard>
  );
}

/**
 * Padding, a title of one line and the buttons take 31 + 48 + 72 + 48 = 199 units. With a `height`
 * of 420 that leaves 221 for the body, margins included.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      paddingTop: s(31),
      paddingBottom: s(48),
      paddingHorizontal: s(40),
    },
    title: { fontSize: s(38), lineHeight: s(48), fontWeight: '700', textAlign: 'center', color: '#A47036' },
    buttons: { flexDirection: 'row', justifyContent: 'center', gap: s(28) },
  });
