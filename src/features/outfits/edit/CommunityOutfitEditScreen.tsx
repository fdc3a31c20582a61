/*
 * Lays out the form for an outfit: a fixed header with close and save, then a scrolling page with
 * the preview, the related garments, the occasions, the wearing dates and a note. The values come
 * from the caller and the changes go back through handlers; the screen itself holds nothing but
 * two refs for scrolling. While a save runs, the form ignores touches and the save button is
 * disabled. The dialog for a new scene lies beside the page, so the block on the form doesn't
 * cover it.
 */
import { type ReactNode, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SideScroller } from '../../../design/scroll/SideScroller';
import { PressArea } from '../../../design/touch/PressArea';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import { RemovableThumbnail } from '../../../widgets/outfit-picker/RemovableThumbnail';
import { garmentPicture, type Thumbnail } from '../../../widgets/outfit-picker/thumbnail';
import type { OutfitCanvasItem } from '../canvas/itemFrame';
import { AddSceneDialog, type AddSceneDialogProps } from './AddSceneDialog';
import { OccasionChips, type OccasionOption } from './OccasionChips';
import { PreviewCard } from './PreviewCard';
import { WearDates, type WearDatesProps } from './WearDates';

/**
 * Takes in the props of the dates block and of the scene dialog, so that the screen can spread its
 * own props into both. A prop added to either of them becomes a prop of this screen, and its name
 * must not clash with one below.
 */
interface CommunityOutfitEditScreenProps extends WearDatesProps, AddSceneDialogProps {
  title: string;
  /**
   * Shows just when there are no preview items. If it is undefined too, the preview card puts in
   * its own default photo.
   */
  previewImage: ImageSource | undefined;
  previewItems: readonly OutfitCanvasItem[];
  /**
   * The key of an entry is both its React key and what a press on remove reports, so it must be
   * unique in the list.
   */
  relatedItems: readonly Thumbnail[];
  occasionOptions: readonly OccasionOption[];
  noteValue: string;
  /** Nothing can be changed meanwhile: it wouldn't be saved. */
  saving: boolean;
  /**
   * Still reachable during a save, because the close button is neither disabled nor part of the
   * blocked form.
   */
  onBackPress: () => void;
  onSavePress: () => void;
  /**
   * The thumbnail stays until the caller passes a list without it.
   */
  onRelatedRemovePress: (key: string) => void;
  onOccasionPress: (key: string) => void;
  onNoteChangeText: (text: string) => void;
}

/** Describes an outfit from the canvas before it is saved for a day. */
export function CommunityOutfitEditScreen({ title, saving, ...props }: CommunityOutfitEditScreenProps) {
  const styles = useStyles(createStyles);
  const page = useRef<ScrollView>(null);
  const note = useRef<TextInput>(null);
  // The note is the last block, and the keyboard shortens the page.
  const keepNoteInView = () => {
    // The layout event also comes when the page first appears. Without the test for focus the form
    // would then open scrolled to its end. The jump isn't animated, so the field is in view as
    // soon as the page has its new height.
    if (note.current?.isFocused()) page.current?.scrollToEnd({ animated: false });
  };

  // Padding for the keyboard shortens the scrolling page, and that layout change is what calls
  // keepNoteInView. Blocking touches on the form isn't enough for the note: a field that already
  // has the focus would go on taking typed text, so it is made read-only as well.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <PressArea label="关闭" margin={12} style={styles.close} onPress={props.onBackPress}>
          <CloseCross length={30} thickness={3} color={appPalette.ink} />
        </PressArea>
        <PressArea
          disabled={saving}
          margin={8}
          style={[styles.save, saving && styles.saving]}
          onPress={props.onSavePress}
        >
          <Text style={styles.saveLabel}>{saving ? '保存中...' : '保存'}</Text>
        </PressArea>
      </View>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onLayout={keepNoteInView}
      >
        <View pointerEvents={saving ? 'none' : 'auto'} style={styles.form}>
          <PreviewCard items={props.previewItems} image={props.previewImage} />
          <Section title="关联单品">
            <SideScroller keyboardShouldPersistTaps="handled" contentContainerStyle={styles.related}>
              {props.relatedItems.map(({ key, label, uri }) => (
                <RemovableThumbnail
                  key={key}
                  look="form"
                  label={label}
                  image={garmentPicture(uri)}
                  onRemovePress={() => props.onRelatedRemovePress(key)}
                />
              ))}
            </SideScroller>
          </Section>
          <Section title="选择场合">
            <OccasionChips options={props.occasionOptions} onPress={props.onOccasionPress} />
          </Section>
          <Section title="穿着日期">
            <WearDates {...props} />
          </Section>
          <Section title="添加备注">
            <TextInput
              ref={note}
              multiline
              aria-label="备注"
              placeholder="请填写这套搭配的适用场景"
              placeholderTextColor={appPalette.hintLight}
              editable={!saving}
              value={props.noteValue}
              style={styles.note}
              onChangeText={props.onNoteChangeText}
            />
          </Section>
        </View>
      </ScrollView>
      <AddSceneDialog {...props} />
    </KeyboardAvoidingView>
  );
}

/**
 * Puts a heading above one block of the form. It reads the same style sheet as the screen, and its
 * gap also separates the several parts that a block such as the dates returns.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.sectionTitle}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const createStyles = ({ s, insets, layoutWidth }: ScreenScale) => {
  // Taken out of the flow, the two buttons leave the title centred on the whole header, even when
  // the longer saving label widens the save button. They set no top, so the header's own centring
  // places them vertically. "as const" keeps the literal types that the style sheet expects.
  const inHeader = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const;
  // The safe-area insets are added at the top of the header and below the last block, so neither
  // lies under a system bar. The form is s(60) narrower than the layout and centred, which leaves
  // half of that on either side.
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.pageGrey },
    header: { height: s(88), justifyContent: 'center', marginTop: insets.top + s(18) },
    title: {
      fontSize: s(34),
      lineHeight: s(46),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.ink,
    },
    close: { ...inHeader, left: s(32), width: s(54), height: s(54) },
    save: {
      ...inHeader,
      right: s(32),
      minWidth: s(110),
      height: s(58),
      paddingHorizontal: s(24),
      borderRadius: s(29),
      backgroundColor: '#23242E',
    },
    saving: { backgroundColor: '#A5A5A5' },
    saveLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.white },
    form: {
      alignSelf: 'center',
      width: layoutWidth - s(60),
      gap: s(28),
      paddingBottom: insets.bottom + s(44),
    },
    section: { gap: s(16) },
    sectionTitle: { fontSize: s(28), lineHeight: s(40), fontWeight: '600', color: appPalette.ink },
    related: { gap: s(4) },
    note: {
      minHeight: s(170),
      padding: s(20),
      borderRadius: s(18),
      fontSize: s(24),
      lineHeight: s(36),
      textAlignVertical: 'top',
      color: appPalette.ink,
      backgroundColor: appPalette.white,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  });
};
