/*
 * Lays out the try-on page: a large picture behind, a sheet of choices over it, and buttons
 * floating between. Pictures, the profile and the task come in as props, while this component
 * keeps three switches of its own: favourite, collapsed sheet and open share sheet. On each render
 * it works out which picture to show from the preview, the task and the avatar, in that order.
 * Presses go to the parent's callbacks, apart from those that flip one of the switches. Short
 * messages leave through onRequestFeedback.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AvatarProfile } from '../../../services/api/avatar';
import { type AiTryonTask, resolveAiTryonResultImage } from '../../../services/api/tryon';
import { pickSingleImageFromLibrary } from '../../../services/device/imagePicker';
import type { UploadFile } from '../../../services/device/uploadFile';
import { resolveErrorText } from '../../../services/errorText';
import { ResultActionRail } from '../try-on/ResultActionRail';
import { AvatarBadge } from './AvatarBadge';
import { ChoiceSheet, type ChoiceSheetProps } from './ChoiceSheet';
import { ModelBackdrop } from './ModelBackdrop';
import { resolveImageSource } from './resolveImageSource';
import { ShareSheet } from './ShareSheet';

/**
 * The remaining choice props pass through to ChoiceSheet untouched. The two left out are supplied
 * here, since this screen owns the collapsed switch and the picking of a photo.
 */
export interface TryOnScreenProps extends Omit<ChoiceSheetProps, 'collapsed' | 'onAddPress'> {
  /** The look or garment chosen last. */
  previewImage: ImageSource | null;
  /** Shown before anything else. */
  previewImageUri: string | null;
  latestAvatarProfile: AvatarProfile | null;
  tryonTask: AiTryonTask | null;
  downloading: boolean;
  onBackPress: () => void;
  onAvatarTriggerPress: () => void;
  /**
   * Called with the picked photo once the picker has resolved; a failed pick doesn't reach it.
   */
  onAddGarmentPress: (photo: UploadFile) => void;
  /**
   * Gets null when there is neither a task picture nor a previewImageUri.
   */
  onDownloadPress: (url: string | null) => void;
  onRequestFeedback: (text: string) => void;
}

/** One large picture, and a sheet of looks and garments: a press on one of them tries it on. */
export function TryOnScreen({
  previewImage,
  previewImageUri,
  latestAvatarProfile,
  tryonTask,
  downloading,
  onBackPress,
  onAvatarTriggerPress,
  onAddGarmentPress,
  onDownloadPress,
  onRequestFeedback,
  ...choices
}: TryOnScreenProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  // Starts as false on each mount and is told to the parent as a message, not as a value.
  const [favorite, setFavorite] = useState(false);
  const [collapsed, setCollapsed] = useState(false);
  const [sharing, setSharing] = useState(false);
  // The first model picture stands for the avatar. A missing profile, a missing list and an empty
  // list all give undefined, and the badge then shows its bundled picture.
  const model = latestAvatarProfile?.modelImageUrls?.[0];
  const taskPicture = resolveAiTryonResultImage(tryonTask) || tryonTask?.mainImageUrl;
  // A previewImage is an image source and not an address, so it can't go into mainUri. Null is put
  // there on purpose, which makes the backdrop take its fallback, and that fallback is the
  // previewImage. For example, with no previewImageUri, a previewImage and a finished task, the
  // previewImage is shown; without the previewImage the task's picture is, and failing that the
  // model. The `||` lets empty strings fall through as well.
  const mainUri = previewImageUri || (previewImage ? null : taskPicture || model);

  // Both lines read the value of the current render, so the message describes the change: from
  // false the state becomes true and the text says it was added.
  function toggleFavorite() {
    setFavorite(!favorite);
    onRequestFeedback(favorite ? '已取消收藏' : '已加入收藏');
  }

  // The catch covers the picker and also anything onAddGarmentPress throws at once. The callback's
  // own result isn't awaited, so work it starts must report its failures itself.
  async function addPhoto() {
    try {
      onAddGarmentPress(await pickSingleImageFromLibrary());
    } catch (error) {
      onRequestFeedback(resolveErrorText(error, '选择图片失败'));
    }
  }

  // Later siblings are drawn over earlier ones, so the backdrop has to come first and the buttons
  // after the sheet.
  return (
    <View style={styles.page}>
      <ModelBackdrop uri={mainUri} fallback={previewImage ?? wardrobeClothesAssets.homeRecentPhoto} />
      <ChoiceSheet {...choices} collapsed={collapsed} onAddPress={addPhoto} />
      <WardrobeBackButton top={insets.top + s(22)} onPress={onBackPress} />
      <AvatarBadge
        source={resolveImageSource(model, wardrobeClothesAssets.homeAvatar1)}
        onPress={onAvatarTriggerPress}
      />
      <ResultActionRail
        favoriteActive={favorite}
        downloading={downloading}
        style={styles.rail}
        onFavoritePress={toggleFavorite}
        onSharePress={() => setSharing(true)}
        onDownloadPress={() => onDownloadPress(taskPicture || previewImageUri)}
      />
      <PressArea
        label={collapsed ? '展开面板' : '收起面板'}
        margin={8}
        style={styles.panelButton}
        onPress={() => setCollapsed(!collapsed)}
      >
        <FigmaImage source={tryonAssets.panel} style={[styles.panelIcon, collapsed && styles.turned]} />
      </PressArea>
      <View style={styles.chip}>
        <Text style={styles.chipLabel}>衣橱推荐</Text>
      </View>
      <ShareSheet visible={sharing} onRequestFeedback={onRequestFeedback} onClose={() => setSharing(false)} />
    </View>
  );
}

/**
 * The helper turns a height in the design into a distance from the window's bottom. At a scale of
 * 1, with a window of 1624 and no bottom inset, top(1088) is 1624 - 1640 + 1088 = 1072. The
 * backdrop there ends at 1624 - 433 = 1191, so the panel button and the chip start 119 above its
 * lower edge, and they keep that gap in a taller window because both sums count from the bottom.
 */
const createStyles = ({ s, height, insets }: ScreenScale) => {
  // The buttons keep their distance from the sheet, however high the window is.
  const top = (units: number) => height - insets.bottom - s(1624 + 16 - units);
  return StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', backgroundColor: '#F1F1F1' },
    rail: { right: s(28), top: top(715) },
    panelButton: { position: 'absolute', left: s(32), top: top(1088) },
    panelIcon: { width: s(50), height: s(50) },
    turned: { transform: [{ rotate: '180deg' }] },
    chip: {
      position: 'absolute',
      right: s(32),
      top: top(1088),
      minWidth: s(128),
      height: s(48),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(18),
      borderRadius: s(24),
      backgroundColor: 'rgba(0,0,0,0.3)',
    },
    chipLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.white },
  });
};
