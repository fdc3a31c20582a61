import { StyleSheet, Text } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { LimitedInput } from '../../../design/form/LimitedInput';
import { FigmaImageBackground } from '../../../design/image/FigmaImageBackground';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { WardrobeDialog } from '../dialogs/WardrobeDialog';

interface WardrobeNameModalProps {
  visible: boolean;
  title: string;
  value: string;
  onChangeText: (name: string) => void;
  onCancelPress: () => void;
  onConfirmPress: () => void;
  onBackdropPress: () => void;
}

const MAX_LENGTH = 10;

export function WardrobeNameModal({ value, onChangeText, ...dialog }: WardrobeNameModalProps) {
  const styles = useStyles(createStyles);
  return (
    <WardrobeDialog {...dialog} background={wardrobeClothesAssets.modalStorageBackground} height={430}>
      <FigmaImageBackground source={wardrobeClothesAssets.searchBackground} style={styles.field}>
        <LimitedInput
          accessibilityLabel="名称"
          maxLength={MAX_LENGTH}
          placeholder="输入名称"
          placeholderTextColor={appPalette.hintWarm}
          value={value}
          style={styles.input}
          onChangeText={onChangeText}
        />
      </FigmaImageBackground>
      <Text style={styles.hint}>最多输入{MAX_LENGTH}个字</Text>
    </WardrobeDialog>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // It reaches a little into the card's own padding.
    field: {
      alignSelf: 'stretch',
      height: s(110),
      marginTop: s(72),
      marginHorizontal: -s(10),
      paddingHorizontal: s(30),
    },
    // Browsers draw what has no position of its own behind the picture.
    input: { position: 'relative', fontSize: s(30) },
    hint: {
      alignSelf: 'flex-start',
      marginTop: s(6),
      marginBottom: s(48),
      marginLeft: s(10),
      fontSize: s(26),
      lineHeight: s(34),
      fontWeight: '500',
      color: appPalette.amber,
    },
  });
