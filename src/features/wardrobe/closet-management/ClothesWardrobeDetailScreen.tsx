import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { WardrobeCloset } from '../../../services/api/wardrobe';
import { WardrobeConfirmModal } from '../dialogs/WardrobeConfirmModal';
import { CategoryCard, type WardrobeCategoryItem } from './CategoryCard';
import { RenameCard } from './RenameCard';

export interface ClothesWardrobeDetailScreenProps {
  closet: Pick<WardrobeCloset, 'name'> | null;
  categoryItems: WardrobeCategoryItem[];
  activeCategoryKey: string | undefined;
  /** The closet is being renamed, cleared or deleted. */
  renameSubmitting: boolean;
  renameErrorText?: string;
  onBackPress: () => void;
  onCategoryPress: (key: string) => void;
  /** Fails with the reason. Once it has succeeded, `closet` has the new name. */
  onRenameSubmit: (name: string) => Promise<void>;
  /** Clear and delete are raised only after the person has confirmed them. */
  onClearPress: () => void;
  onDeletePress: () => void;
}

/** Renames, clears and deletes a closet, and tells what is in it. */
export function ClothesWardrobeDetailScreen({
  closet,
  categoryItems,
  activeCategoryKey,
  renameSubmitting,
  renameErrorText,
  onBackPress,
  onCategoryPress,
  onRenameSubmit,
  onClearPress,
  onDeletePress,
}: ClothesWardrobeDetailScreenProps) {
  const { s, insets, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const [renaming, setRenaming] = useState(false);
  const [confirmation, setConfirmation] = useState<'none' | 'clear' | 'delete'>('none');
  const name = closet?.name.trim() || '主卧·我的衣橱';
  const closeConfirmation = () => setConfirmation('none');

  const confirm = (action?: () => void) => () => {
    closeConfirmation();
    action?.();
  };

  return (
    <ScreenContainer layoutWidth={layoutWidth} style={styles.screen}>
      <View style={styles.glow} />
      <FigmaImage
        source={wardrobeClothesAssets.wardrobeDetailHeroDecor}
        resizeMode="contain"
        style={styles.decor}
      />
      <WardrobeBackButton top={insets.top + s(22)} onPress={onBackPress} />
      <Text role="heading" style={styles.title}>
        衣橱管理
      </Text>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text style={styles.hero}>{name}</Text>
        <Text style={styles.sectionTitle}>衣橱名称</Text>
        <PressArea style={styles.nameCard} onPress={() => setRenaming(true)}>
          <Text style={styles.label}>衣橱名称</Text>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.arrow}>›</Text>
        </PressArea>
        <Text style={styles.sectionTitle}>衣橱管理</Text>
        <CategoryCard items={categoryItems} activeKey={activeCategoryKey} onCategoryPress={onCategoryPress} />
        <PressArea
          disabled={renameSubmitting}
          style={[styles.button, styles.clear]}
          onPress={() => setConfirmation('clear')}
        >
          <Text style={styles.buttonLabel}>清空衣橱</Text>
        </PressArea>
        <PressArea
          disabled={renameSubmitting}
          style={styles.button}
          onPress={() => setConfirmation('delete')}
        >
          <Text style={[styles.buttonLabel, styles.deleteLabel]}>删除衣橱</Text>
        </PressArea>
      </ScrollView>
      <RenameCard
        visible={renaming}
        name={name}
        submitting={renameSubmitting}
        errorText={renameErrorText}
        onSubmit={onRenameSubmit}
        onClose={() => setRenaming(false)}
      />
      <WardrobeConfirmModal
        visible={confirmation === 'clear'}
        title="清空衣橱"
        message="此操作将清空衣橱所有衣物，请谨慎操作"
        confirmLabel="清空衣橱"
        onCancelPress={closeConfirmation}
        onBackdropPress={closeConfirmation}
        onConfirmPress={confirm(onClearPress)}
      />
      <WardrobeConfirmModal
        visible={confirmation === 'delete'}
        title="删除衣橱"
        message="删除后衣橱内所有衣物都将被删除，是否确认删除？"
        confirmLabel="删除衣橱"
        onCancelPress={closeConfirmation}
        onBackdropPress={closeConfirmation}
        onConfirmPress={confirm(onDeletePress)}
      />
    </ScreenContainer>
  );
}

const createStyles = ({ s, scale, layoutWidth, insets }: ScreenScale) => {
  const contentWidth = calcContentWidth(layoutWidth, scale);
  return StyleSheet.create({
    screen: linearGradient('bottom right', ['#FBF9FF', appPalette.white]),
    glow: {
      position: 'absolute',
      top: insets.top + s(112),
      right: s(46),
      width: s(144),
      height: s(112),
      borderRadius: s(72),
      backgroundColor: 'rgba(199, 184, 255, 0.18)',
      filter: `blur(${s(24)}px)`,
    },
    decor: {
      position: 'absolute',
      top: insets.top + s(110),
      right: s(57),
      width: s(126),
      height: s(104),
      opacity: 0.42,
    },
    title: {
      marginTop: insets.top + s(12),
      fontSize: s(34),
      lineHeight: s(88),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.inkNavy,
    },
    content: { alignSelf: 'center', width: contentWidth, paddingBottom: insets.bottom + s(84) },
    hero: {
      minHeight: s(144),
      paddingTop: s(32),
      paddingRight: s(180),
      fontSize: s(48),
      lineHeight: s(64),
      fontWeight: '700',
      color: appPalette.inkNavy,
    },
    sectionTitle: {
      marginTop: s(36),
      marginBottom: s(20),
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '500',
      color: appPalette.mutedCool,
    },
    nameCard: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: s(120),
      paddingHorizontal: s(32),
      borderRadius: s(24),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(32)}px rgba(109, 75, 249, 0.07)`,
    },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.inkNavy },
    name: {
      flex: 1,
      marginLeft: s(48),
      fontSize: s(28),
      lineHeight: s(40),
      textAlign: 'right',
      color: appPalette.mutedCool,
    },
    arrow: { marginLeft: s(12), fontSize: s(36), lineHeight: s(40), color: '#B9B3C9' },
    button: {
      height: s(92),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(16),
      backgroundColor: '#F4F3F7',
    },
    clear: { marginTop: s(90), marginBottom: s(24) },
    buttonLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.inkNavy },
    deleteLabel: { color: '#FF1414' },
  });
};
