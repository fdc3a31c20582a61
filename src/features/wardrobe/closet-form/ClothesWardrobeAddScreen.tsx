/*
 * Provides a form with a name field, a cover tile and a done button in the top bar. The typed name
 * is local state, while the cover belongs to the parent: pressing the tile calls `onCoverPress`,
 * and a new picture appears once the parent passes another `defaultCover`. Done hands back the
 * trimmed name with the current cover. Texts are props with defaults, so a caller can reuse the
 * form under other wording.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { LimitedInput } from '../../../design/form/LimitedInput';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CoverTile } from './CoverTile';
import { CLOSET_NAME_HINT, isNameLengthExceeded, nameLengthMessage } from './closetName';
import { LocalToast, useLocalToast } from './LocalToast';

export interface ClothesWardrobeAddScreenProps {
  title?: string;
  doneLabel?: string;
  nameLabel?: string;
  namePlaceholder?: string;
  coverLabel?: string;
  addImageLabel?: string;
  /** What the name starts as. */
  defaultName?: string;
  /** The address of the cover to show. */
  defaultCover: string | undefined;
  /**
   * True while the parent is saving; it disables the done button so that the same closet can't be
   * submitted twice from here.
   */
  creating?: boolean;
  onBackPress: () => void;
  onCoverPress: () => void;
  /**
   * Receives a name that is neither empty nor over the length limit, and `undefined` as the cover
   * if none has been passed in.
   */
  onDonePress: (name: string, cover: string | undefined) => void;
}

/** Names a closet and gives it a cover. */
export function ClothesWardrobeAddScreen({
  title = '添加云衣橱',
  doneLabel = '完成',
  nameLabel = '衣橱名称',
  namePlaceholder = 'ex.夏季日常衣橱',
  coverLabel = '封面照片',
  addImageLabel = '添加图片',
  defaultName = '',
  defaultCover,
  creating = false,
  onBackPress,
  onCoverPress,
  onDonePress,
}: ClothesWardrobeAddScreenProps) {
  const { s, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // `defaultName` is read on the first render only. Changing it later doesn't replace the text,
  // unlike `defaultCover`, which is read from the props on every render.
  const [text, setText] = useState(defaultName);
  const { toast, warn } = useLocalToast();
  // The field keeps the text exactly as typed, and trimming applies to the check and the submitted
  // value. "  夏季  " is handed over as "夏季", and a name of spaces alone becomes empty, which
  // disables the done button.
  const name = text.trim();
  const doneDisabled = !name || isNameLengthExceeded(name) || creating;

  // Stores the text even when it is too long, so the user sees what was typed and can shorten it;
  // the toast explains the limit and the disabled done button enforces it. The warning measures
  // the raw text, spaces included, whereas the button measures the trimmed name.
  const handleNameChange = (changed: string) => {
    setText(changed);
    if (isNameLengthExceeded(changed)) warn(nameLengthMessage(changed));
  };

  // The toast goes in as overlay content, separate from the form's own children. In the scroll
  // view, `keyboardShouldPersistTaps="handled"` lets a tap on the cover tile work while the
  // keyboard is open; by default the first tap would just dismiss the keyboard.
  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.screen}
      overlayChildren={<LocalToast text={toast} />}
    >
      <View style={styles.bar}>
        <PressArea label="返回" margin={s(10)} style={styles.back} onPress={onBackPress}>
          <FigmaImage source={sharedAssets.navBack} style={styles.backIcon} />
        </PressArea>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <PressArea
          disabled={doneDisabled}
          margin={s(10)}
          style={styles.done}
          onPress={() => onDonePress(name, defaultCover)}
        >
          <Text style={[styles.doneLabel, doneDisabled && styles.doneDisabled]}>{doneLabel}</Text>
        </PressArea>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text style={styles.label}>{nameLabel}</Text>
        <View style={styles.field}>
          <LimitedInput
            autoFocus
            accessibilityLabel={nameLabel}
            maxLength={14}
            placeholder={namePlaceholder}
            value={text}
            style={styles.input}
            onChangeText={handleNameChange}
          />
          <FigmaImage source={wardrobeClothesAssets.homeAddIcon} style={styles.pencil} />
        </View>
        <Text style={styles.hint}>{CLOSET_NAME_HINT}</Text>
        <Text style={[styles.label, styles.coverLabel]}>{coverLabel}</Text>
        <CoverTile uri={defaultCover} label={addImageLabel} onPress={onCoverPress} />
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * The title takes the width left between the back and done buttons, which is why it is held to one
 * line. The bar adds the top inset and the scroll content adds the bottom one, so the last item
 * can scroll clear of the system area. `coverLabel` adds a top margin and is meant to be combined
 * with `label`.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { backgroundColor: appPalette.white },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(88),
      marginTop: insets.top + s(30),
      marginHorizontal: s(32),
    },
    back: { width: s(48), height: s(48), justifyContent: 'center' },
    backIcon: { width: s(32), height: s(32) },
    title: {
      flex: 1,
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    done: { minWidth: s(52), alignItems: 'flex-end' },
    doneLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    doneDisabled: { color: 'rgba(15, 14, 17, 0.20)' },
    content: { paddingTop: s(33), paddingBottom: insets.bottom + s(40), paddingHorizontal: s(32) },
    label: {
      marginBottom: s(20),
      fontSize: s(30),
      lineHeight: s(42),
      fontWeight: '500',
      color: appPalette.ink,
    },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(82),
      paddingHorizontal: s(24),
      borderWidth: 1,
      borderColor: '#E8E4DF',
      borderRadius: s(20),
    },
    input: { fontWeight: '400' },
    pencil: { width: s(36), height: s(36), marginLeft: s(12), tintColor: 'rgba(15, 14, 17, 0.5)' },
    hint: { marginTop: s(14), fontSize: s(24), lineHeight: s(34), color: appPalette.mutedCool },
    coverLabel: { marginTop: s(33) },
  });
