import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { ModalOverlay } from '../../../../design/frame/ModalOverlay';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';
import { CloseButton } from '../../../../widgets/dialogs/CloseButton';
import { bagIcon, leafIcon } from '../glyphs';
import { ChannelFields } from './ChannelFields';
import { DateField } from './DateField';
import type { UploadFieldSheet } from './fieldSheet';
import { OptionPicker } from './OptionPicker';

interface ClothesUploadFieldSheetProps {
  visible: boolean;
  sheet?: UploadFieldSheet;
  /** The close button, the backdrop and the back key. */
  onClose: () => void;
  onSecondaryActionPress: () => void;
  /** An option, or the receipt's photo. */
  onOptionPress: (key: string) => void;
  onValueChange: (text: string) => void;
  onConfirm: () => void;
}

/** Edits one field of the upload form. Whoever opened it keeps the value and closes it. */
export function ClothesUploadFieldSheet({
  visible,
  sheet,
  onClose,
  onSecondaryActionPress,
  onOptionPress,
  onValueChange,
  onConfirm,
}: ClothesUploadFieldSheetProps) {
  const styles = useStyles(createStyles);
  if (!visible || !sheet) return null;
  const isList = sheet.type === 'picker' && sheet.presentation !== 'season';
  return (
    <ModalOverlay
      label={sheet.title}
      visible
      backdropColor="rgba(18,18,18,0.45)"
      atFoot
      onBackdropPress={onClose}
    >
      <View style={styles.card}>
        <View style={styles.handle} />
        <View style={styles.header}>
          <TitleIcon sheet={sheet} />
          <Text role="heading" style={styles.title}>
            {sheet.title}
          </Text>
          {!isList && (
            <CloseButton size={36} length={22} color={appPalette.inkWarm} margin={10} onPress={onClose} />
          )}
          {isList && sheet.secondaryActionLabel && (
            <PressArea style={styles.secondary} onPress={onSecondaryActionPress}>
              <Text style={styles.secondaryLabel}>{sheet.secondaryActionLabel}</Text>
            </PressArea>
          )}
        </View>
        <View style={styles.content}>
          {sheet.type === 'picker' && <OptionPicker sheet={sheet} onOptionPress={onOptionPress} />}
          {sheet.type === 'channel' && (
            <ChannelFields sheet={sheet} onOptionPress={onOptionPress} onValueChange={onValueChange} />
          )}
          {sheet.type === 'date' && <DateField sheet={sheet} onValueChange={onValueChange} />}
          <PressArea style={styles.confirm} onPress={onConfirm}>
            <Text style={styles.confirmLabel}>
              {(sheet.type === 'picker' && sheet.confirmLabel) || '确认'}
            </Text>
          </PressArea>
        </View>
      </View>
    </ModalOverlay>
  );
}

function TitleIcon({ sheet }: { sheet: UploadFieldSheet }) {
  const styles = useStyles(createStyles);
  if (sheet.type === 'date') return null;
  if (sheet.type === 'channel') {
    return <FigmaImage source={wardrobeClothesAssets.channelTitleIcon} style={styles.icon} />;
  }
  const isSeason = sheet.presentation === 'season';
  return (
    <FigmaImage source={isSeason ? leafIcon : bagIcon} style={isSeason ? styles.icon : styles.smallIcon} />
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: '100%',
      minHeight: s(621),
      maxHeight: s(760) + insets.bottom,
      paddingTop: s(18),
      paddingHorizontal: s(28),
      paddingBottom: Math.max(s(34), insets.bottom + s(18)),
      borderTopLeftRadius: s(32),
      borderTopRightRadius: s(32),
      backgroundColor: appPalette.white,
    },
    handle: {
      alignSelf: 'center',
      width: s(84),
      height: s(8),
      marginBottom: s(20),
      borderRadius: s(4),
      backgroundColor: '#E2DEDA',
    },
    header: { minHeight: s(44), flexDirection: 'row', alignItems: 'center', gap: s(12) },
    icon: { width: s(32), height: s(32) },
    smallIcon: { width: s(26), height: s(26) },
    title: { flexGrow: 1, fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    secondary: {
      minHeight: s(54),
      justifyContent: 'center',
      paddingHorizontal: s(22),
      borderWidth: 1,
      borderColor: '#D9D4CF',
      borderRadius: s(27),
    },
    secondaryLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.inkWarm },
    content: { flexGrow: 1, minHeight: s(500), justifyContent: 'space-between', gap: s(20) },
    confirm: {
      height: s(88),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(44),
      backgroundColor: appPalette.ink,
    },
    confirmLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.white },
  });
