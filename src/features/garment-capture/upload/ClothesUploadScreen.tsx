/*
 * Draws the steps of adding a garment from one set of properties: the mode picks the photo page,
 * the waiting page or the form, and three overlays are mounted beside it whatever the mode. Texts,
 * field values and visibility belong to the caller, who learns of input through the callbacks. The
 * turn of the photo is the exception: it is held here by useQuarterTurns, shown on the card of
 * each mode, and handed out when the photo is confirmed.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { WardrobeTag } from '../../../services/api/wardrobeTags';
import { WardrobeCategoryPickerSheet } from '../../../widgets/category-picker/WardrobeCategoryPickerSheet';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import { AdjustView } from './AdjustView';
import { ClothesUploadFieldSheet } from './field-sheet/ClothesUploadFieldSheet';
import type { UploadFieldSheet } from './field-sheet/fieldSheet';
import { LightPage } from './LightPage';
import { PreviewCard } from './PreviewCard';
import { SuccessOverlay } from './SuccessOverlay';
import { type UploadFieldRow, UploadRows } from './UploadRows';
import { useQuarterTurns } from './useQuarterTurns';

/**
 * The defaults, whose keys also define what iconSources may replace.
 */
const pictures: Record<'topBackground' | 'backIcon' | 'previewMain', ImageSource> = {
  topBackground: wardrobeClothesAssets.uploadTopBackground,
  backIcon: sharedAssets.navBack,
  previewMain: wardrobeClothesAssets.uploadPreviewMain,
};

export interface ClothesUploadScreenProps {
  /**
   * The form has the fields, a header button and the upload dock. While processing, a spinner
   * takes the place of the fields, and both header button and dock are gone, so this page offers
   * no way out by itself.
   */
  mode: 'form' | 'adjust' | 'processing';
  /**
   * Seen in the form alone: processing has a fixed title and the photo page has none.
   */
  title?: string;
  /**
   * Shared by the form and the processing page, so the caller changes it along with the mode.
   */
  subtitle: string;
  /**
   * Changes the look of the button and not its effect: both kinds call onBackPress.
   */
  headerAction: 'back' | 'close';
  /**
   * When undefined, previewMain is shown instead, in the success overlay too.
   */
  previewImage: ImageSource | undefined;
  /** Of a garment without its ground nothing may be missing. */
  previewIsCutOut: boolean;
  /**
   * Leave a key out to keep its default, since one passed as undefined would overwrite it in the
   * spread.
   */
  iconSources?: Partial<typeof pictures>;
  nameLabel?: string;
  nameValue: string;
  namePlaceholder?: string;
  fields: readonly UploadFieldRow[];
  /**
   * With both this and the hint undefined the section is dropped, margins included. One of them is
   * enough to keep it.
   */
  formSectionLabel?: string;
  formSectionHint?: string;
  uploadLabel?: string;
  adjustLeftActionLabel?: string;
  adjustCenterActionLabel?: string;
  adjustRightActionLabel?: string;
  /**
   * Independent of the mode, so the caller has to lower it before the next garment.
   */
  successOverlayVisible: boolean;
  successTitle?: string;
  successDescription?: string;
  successButtonLabel: string;
  successSecondaryButtonLabel?: string;
  /** Open as long as it is given. */
  fieldSheet: UploadFieldSheet | undefined;
  categorySheetVisible: boolean;
  categories: readonly WardrobeTag[];
  selectedCategoryId: number;
  onBackPress: () => void;
  onNameChange: (text: string) => void;
  onUploadPress: () => void;
  onAdjustLeftActionPress: () => void;
  /** With the degrees by which the photo was turned. */
  onAdjustCenterActionPress: (degrees: number) => void;
  onConfirmSubmit: () => void;
  /**
   * Despite its name it belongs to the overlay's second button, which by default offers to go on
   * uploading.
   */
  onConfirmCancel: () => void;
  /**
   * Kept apart from the two buttons, so that the caller decides what a tap on the backdrop means.
   */
  onConfirmBackdrop: () => void;
  onFieldSheetClose: () => void;
  onFieldSheetSecondaryActionPress: () => void;
  onFieldSheetOptionPress: (key: string) => void;
  onFieldSheetValueChange: (text: string) => void;
  /**
   * Carries no value, so the caller must have kept what the option and text callbacks reported.
   */
  onFieldSheetConfirm: () => void;
  /**
   * Gives both levels of the choice at once, while selectedCategoryId passes a single id in.
   */
  onCategoryConfirm: (category: WardrobeTag, child: WardrobeTag) => void;
  onCategoryEditPress: () => void;
  onCategoryBackdropPress: () => void;
}

/** From a garment's photo to the fields that the person confirms. */
export function ClothesUploadScreen({
  mode,
  title = '上传衣物',
  subtitle,
  headerAction,
  previewImage,
  previewIsCutOut,
  iconSources,
  nameLabel = '名称',
  nameValue,
  namePlaceholder = '请输入',
  fields,
  formSectionLabel,
  formSectionHint,
  uploadLabel = '开始上传',
  adjustLeftActionLabel = '返回',
  adjustCenterActionLabel = '确认',
  adjustRightActionLabel = '旋转',
  successOverlayVisible,
  successTitle = '恭喜你~',
  successDescription = '成功添加了一件衣物',
  successButtonLabel,
  successSecondaryButtonLabel = '继续上传',
  fieldSheet,
  categorySheetVisible,
  categories,
  selectedCategoryId,
  ...events
}: ClothesUploadScreenProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  const icons = { ...pictures, ...iconSources };
  // One fallback for the cards and the overlay, so they agree on the picture. The turn is tied to
  // it as well.
  const picture = previewImage ?? icons.previewMain;
  // Held above the choice of page, because AdjustView unmounts when the mode changes and this
  // component doesn't. The hook has to run in every mode anyway, as React needs the same hooks on
  // each render.
  const { degrees, turn } = useQuarterTurns(picture);
  const isProcessing = mode === 'processing';

  const headerButton = (
    <WardrobeBackButton top={insets.top + s(22)} icon={icons.backIcon} onPress={events.onBackPress}>
      {headerAction === 'close' ? <CloseCross length={28} color={appPalette.ink} /> : undefined}
    </WardrobeBackButton>
  );
  // Passed on as undefined while processing, not as an empty view, because LightPage widens its
  // bottom padding for a dock that is defined.
  const dock = (
    <View style={styles.dock}>
      <PressArea style={styles.upload} onPress={events.onUploadPress}>
        <Text style={styles.uploadLabel}>{uploadLabel}</Text>
      </PressArea>
    </View>
  );

  // The overlays are siblings of the page, so a change of mode swaps the page and leaves them
  // mounted. In the card, a cut-out garment gets a margin of 30 units and is shown whole within
  // 630 of the 690 units of width. An upright photo with margin 0 covers the card instead and may
  // lose its edges.
  return (
    <>
      {mode === 'adjust' ? (
        <AdjustView
          picture={picture}
          degrees={degrees}
          backIcon={icons.backIcon}
          leftLabel={adjustLeftActionLabel}
          centerLabel={adjustCenterActionLabel}
          rightLabel={adjustRightActionLabel}
          onBackPress={events.onBackPress}
          onLeftPress={events.onAdjustLeftActionPress}
          onCenterPress={() => events.onAdjustCenterActionPress(degrees)}
          onRightPress={turn}
        />
      ) : (
        <LightPage
          topBackground={icons.topBackground}
          title={isProcessing ? '处理中' : title}
          subtitle={subtitle}
          headerButton={isProcessing ? undefined : headerButton}
          dock={isProcessing ? undefined : dock}
        >
          <PreviewCard
            picture={picture}
            width={s(690)}
            height={s(isProcessing ? 760 : 690)}
            degrees={degrees}
            margin={previewIsCutOut ? s(30) : 0}
            style={[styles.preview, isProcessing && styles.processedPreview]}
          >
            {!isProcessing && (
              <View style={styles.badge}>
                <Text style={styles.plus}>+</Text>
              </View>
            )}
          </PreviewCard>
          {isProcessing ? (
            <View role="status" {...announced} style={styles.progress}>
              <ActivityIndicator accessibilityLabel="正在分析图片" color="#9B7BFF" />
              <Text style={styles.progressTitle}>分析图片</Text>
              <Text style={styles.hint}>可能需要几秒钟...</Text>
            </View>
          ) : (
            <>
              {(formSectionLabel || formSectionHint) && (
                <View style={styles.section}>
                  <Text style={styles.sectionLabel}>{formSectionLabel}</Text>
                  <Text style={styles.hint}>{formSectionHint}</Text>
                </View>
              )}
              <UploadRows
                nameLabel={nameLabel}
                nameValue={nameValue}
                namePlaceholder={namePlaceholder}
                fields={fields}
                onNameChange={events.onNameChange}
              />
            </>
          )}
        </LightPage>
      )}
      <SuccessOverlay
        visible={successOverlayVisible}
        picture={picture}
        title={successTitle}
        description={successDescription}
        submitLabel={successButtonLabel}
        againLabel={successSecondaryButtonLabel}
        onSubmitPress={events.onConfirmSubmit}
        onAgainPress={events.onConfirmCancel}
        onBackdropPress={events.onConfirmBackdrop}
      />
      <ClothesUploadFieldSheet
        visible={fieldSheet !== undefined}
        sheet={fieldSheet}
        onClose={events.onFieldSheetClose}
        onSecondaryActionPress={events.onFieldSheetSecondaryActionPress}
        onOptionPress={events.onFieldSheetOptionPress}
        onValueChange={events.onFieldSheetValueChange}
        onConfirm={events.onFieldSheetConfirm}
      />
      <WardrobeCategoryPickerSheet
        visible={categorySheetVisible}
        categories={categories}
        selectedId={selectedCategoryId}
        onConfirm={events.onCategoryConfirm}
        onEditPress={events.onCategoryEditPress}
        onBackdropPress={events.onCategoryBackdropPress}
      />
    </>
  );
}

/**
 * The processed preview comes later in the card's style list, so its top margin of 34 replaces the
 * 26 and the rest is kept. The dock takes 16 + 80 + 16 = 112 units above the bottom inset.
 * LightPage reserves 150 for it, so a taller button needs a look at that number too. The shadow
 * has a negative offset to fall upwards, on the content that scrolls beneath.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    preview: { marginTop: s(26), borderRadius: s(27), backgroundColor: '#F6F6F8' },
    processedPreview: { marginTop: s(34) },
    badge: {
      position: 'absolute',
      right: s(16),
      bottom: s(16),
      width: s(44),
      height: s(44),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(22),
      backgroundColor: 'rgba(15,14,17,0.6)',
    },
    plus: { fontSize: s(30), lineHeight: s(40), color: appPalette.white },
    progress: { marginTop: s(78), alignItems: 'center' },
    progressTitle: {
      marginTop: s(24),
      fontSize: s(30),
      lineHeight: s(42),
      fontWeight: '700',
      color: appPalette.ink,
    },
    hint: { marginTop: s(8), fontSize: s(24), lineHeight: s(36), color: appPalette.mutedCool },
    section: { marginTop: s(22), marginBottom: -s(6) },
    sectionLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.ink },
    dock: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingTop: s(16),
      paddingBottom: insets.bottom + s(16),
      alignItems: 'center',
      backgroundColor: appPalette.white,
      boxShadow: `0px -${s(6)}px ${s(24)}px rgba(15, 14, 17, 0.06)`,
    },
    upload: {
      ...linearGradient('right', ['#3A3540', appPalette.ink]),
      width: s(360),
      height: s(80),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: '#F4A94E',
      borderRadius: s(40),
    },
    uploadLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.white },
  });
