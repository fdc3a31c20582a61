import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FieldInput } from '../../../../design/form/FieldInput';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';
import type { ChannelSheet } from './fieldSheet';

interface ChannelFieldsProps {
  sheet: ChannelSheet;
  onOptionPress: (key: string) => void;
  onValueChange: (text: string) => void;
}

/** Where a garment was bought: typed, or photographed. */
export function ChannelFields({ sheet, onOptionPress, onValueChange }: ChannelFieldsProps) {
  const styles = useStyles(createStyles);
  const { title, value = '', actionLabel, actionHint, optionKey = 'upload-evidence', uploadedHint } = sheet;
  return (
    <View style={styles.body}>
      <View style={styles.field}>
        <FieldInput aria-label={title} value={value} placeholder="请输入" onChangeText={onValueChange} />
      </View>
      <PressArea style={styles.action} onPress={() => onOptionPress(optionKey)}>
        <FigmaImage source={wardrobeClothesAssets.channelReceiptIcon} style={styles.icon} />
        <Text style={styles.label}>{actionLabel}</Text>
        {actionHint ? <Text style={styles.hint}>{actionHint}</Text> : null}
      </PressArea>
      {uploadedHint ? <Text style={styles.uploadedHint}>{uploadedHint}</Text> : null}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    body: { minHeight: s(420), marginTop: s(26) },
    field: { height: s(90), paddingHorizontal: s(28), borderRadius: s(18), backgroundColor: '#F6F6F8' },
    action: {
      minHeight: s(200),
      marginTop: s(30),
      padding: s(20),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(10),
      borderRadius: s(14),
      backgroundColor: '#FCFAF8',
    },
    icon: { width: s(56), height: s(56) },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '600', color: appPalette.ink },
    hint: { fontSize: s(22), lineHeight: s(32), color: appPalette.mutedCool },
    uploadedHint: { marginTop: s(18), fontSize: s(24), lineHeight: s(34), color: appPalette.accent },
  });
