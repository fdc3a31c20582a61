import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { WardrobeDialog } from '../dialogs/WardrobeDialog';

interface WardrobeEditModalProps {
  visible: boolean;
  nameValue?: string;
  onNamePress: () => void;
  onClearPress: () => void;
  onDeletePress: () => void;
  onCancelPress: () => void;
  onConfirmPress: () => void;
  onBackdropPress: () => void;
}

/** What can be done with a home. */
export function WardrobeEditModal({
  nameValue,
  onNamePress,
  onClearPress,
  onDeletePress,
  ...dialog
}: WardrobeEditModalProps) {
  const styles = useStyles(createStyles);
  const row = (label: string, onPress: () => void, value?: string) => (
    <PressArea style={styles.row} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
      <FigmaImage source={wardrobeClothesAssets.homeCardArrow} style={styles.arrow} />
    </PressArea>
  );
  return (
    <WardrobeDialog
      {...dialog}
      title="编辑家居"
      background={wardrobeClothesAssets.modalStorageBackground}
      height={640}
    >
      <View style={styles.list}>
        {row('修改名称', onNamePress, nameValue)}
        {row('清空衣橱', onClearPress)}
        {row('删除衣橱', onDeletePress)}
      </View>
    </WardrobeDialog>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  const text = { fontSize: s(30), lineHeight: s(42), fontWeight: '500' } as const;
  return StyleSheet.create({
    list: { alignSelf: 'stretch', marginTop: s(95), marginBottom: s(52) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(110),
      gap: s(10),
      borderBottomWidth: s(1),
      borderBottomColor: 'rgba(154,149,145,0.3)',
    },
    label: { ...text, color: appPalette.mutedWarm },
    value: { ...text, flex: 1, textAlign: 'right', color: appPalette.inkWarm },
    arrow: { width: s(24), height: s(24) },
  });
};
