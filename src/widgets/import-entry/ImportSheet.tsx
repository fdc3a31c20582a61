import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { FigmaImageBackground } from '../../design/image/FigmaImageBackground';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { CloseButton } from '../dialogs/CloseButton';
import { type WardrobeKind, WardrobeSegment } from '../segment/WardrobeSegment';
import { ImportCard } from './ImportCard';
import { type ClothesImportOption, findImportEntries } from './importOptions';

export interface ImportSheetProps {
  background?: ImageSource;
  title?: string;
  subtitle?: string;
  hint?: string;
  cloudCaption?: string;
  physicalTitle?: string;
  physicalDescription?: string;
  options: ClothesImportOption[];
  /** The option drawn as active; the first one by default. */
  activeKey?: string;
  onOptionPress: (key: string) => void;
  onClosePress: () => void;
}

/** The ways to add a garment to the closets in the cloud, or with the smart wardrobe. */
export function ImportSheet({
  background = wardrobeClothesAssets.importModalBackground,
  title = '上传衣物',
  subtitle,
  hint = '鞋类/包类/配饰仅支持手动上传',
  cloudCaption,
  physicalTitle,
  physicalDescription,
  options,
  activeKey = options[0]?.key,
  onOptionPress,
  onClosePress,
}: ImportSheetProps) {
  const styles = useStyles(createStyles);
  const [kind, setKind] = useState<WardrobeKind>('cloud');
  const caption = kind === 'cloud' ? cloudCaption : physicalDescription;
  const photographed = findImportEntries(options).camera ?? options[0];
  return (
    <FigmaImageBackground source={background} resizeMode="stretch" style={styles.sheet}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <CloseButton
          size={64}
          length={34}
          color={appPalette.inkWarm}
          style={styles.close}
          onPress={onClosePress}
        />
      </View>
      {subtitle && <Text style={styles.caption}>{subtitle}</Text>}
      <WardrobeSegment
        look="sheet"
        kind={kind}
        physicalLabel={physicalTitle}
        style={styles.segment}
        onPress={setKind}
      />
      {kind === 'cloud' ? (
        <View style={styles.cards}>
          {options.map((option) => (
            <ImportCard
              key={option.key}
              option={option}
              active={option.key === activeKey}
              onPress={() => onOptionPress(option.key)}
            />
          ))}
        </View>
      ) : (
        <PressArea
          style={styles.physicalCard}
          onPress={photographed && (() => onOptionPress(`physical:${photographed.key}`))}
        >
          <FigmaImage source={wardrobeClothesAssets.physicalCameraEntry} style={styles.physicalPicture} />
          <Text style={styles.physicalLabel}>拍照导入</Text>
        </PressArea>
      )}
      {caption && <Text style={styles.caption}>{caption}</Text>}
      <Text style={styles.hint}>{hint}</Text>
    </FigmaImageBackground>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      height: s(671),
      overflow: 'hidden',
      paddingTop: s(36),
      paddingBottom: insets.bottom + s(36),
      paddingHorizontal: s(43),
      borderTopLeftRadius: s(32),
      borderTopRightRadius: s(32),
    },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { fontSize: s(34), lineHeight: s(46), fontWeight: '700', color: appPalette.ink },
    close: { borderRadius: s(32), backgroundColor: 'rgba(255,255,255,0.72)' },
    caption: {
      marginTop: s(16),
      fontSize: s(24),
      lineHeight: s(34),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    segment: { marginTop: s(28), marginBottom: s(32) },
    cards: { flexDirection: 'row', justifyContent: 'space-between', gap: s(12) },
    physicalCard: {
      height: s(230),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: s(2),
      borderColor: '#21A0FF',
      borderRadius: s(24),
      backgroundColor: 'rgba(147,183,242,0.10)',
    },
    physicalPicture: { width: s(148), height: s(148) },
    physicalLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    hint: {
      marginTop: 'auto',
      fontSize: s(24),
      lineHeight: s(34),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
  });
