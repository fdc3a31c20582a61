/*
 * Lays a sheet with tabs over a dimmed picture and steps through its contents: preset model,
 * invitation, guide and chosen photo. The parent owns the photo, while place records where the
 * user has gone; deriveModeFromProps combines the two into the tab and mode that are drawn.
 * Buttons move between the contents through show, and picking, deleting and confirming a photo are
 * reported to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { LightStatusBar } from '../../../design/frame/LightStatusBar';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { AvatarProfile } from '../../../services/api/avatar';
import { pickSingleImageFromLibrary } from '../../../services/device/imagePicker';
import type { UploadFile } from '../../../services/device/uploadFile';
import { resolveErrorText } from '../../../services/errorText';
import { AvatarBadge } from '../try-on-page/AvatarBadge';
import { ModelBackdrop } from '../try-on-page/ModelBackdrop';
import { resolveImageSource } from '../try-on-page/resolveImageSource';
import { ChosenPhoto } from './ChosenPhoto';
import { PhotoGuide } from './PhotoGuide';
import { PhotoInvitation } from './PhotoInvitation';
import { BODY_TYPES, PresetModel } from './PresetModel';
import { type AvatarTab, deriveModeFromProps, type PhotoMode, type SheetPlace } from './photoModes';
import { SheetTabs } from './SheetTabs';

export interface MyPhotoConfirmScreenProps {
  photoUri: string | null;
  backgroundImageUri: string | null;
  latestAvatarProfile: AvatarProfile | null;
  /** These two are read once, when the sheet opens. */
  initialAvatarTab: AvatarTab;
  initialMode: PhotoMode;
  confirmLoading: boolean;
  onBackPress: () => void;
  onDeletePress: () => void;
  onPhotoChange: (photo: UploadFile) => void;
  onConfirmPress: () => void;
  onOpenCameraPress: () => void;
  onRequestFeedback: (text: string) => void;
}

/** Asks who is to be dressed: the preset model, or the person of a photo. */
export function MyPhotoConfirmScreen({
  photoUri,
  backgroundImageUri,
  latestAvatarProfile,
  initialAvatarTab,
  initialMode,
  confirmLoading,
  onBackPress,
  onDeletePress,
  onPhotoChange,
  onConfirmPress,
  onOpenCameraPress,
  onRequestFeedback,
}: MyPhotoConfirmScreenProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  // Only half of the answer: the sheet draws the tab and mode derived from it below, so read those
  // and not place.
  const [place, setPlace] = useState<SheetPlace>({ tab: initialAvatarTab, mode: initialMode });
  const [albumBusy, setAlbumBusy] = useState(false);
  // Kept here so that the choice survives PresetModel being unmounted when another mode is shown.
  const [bodyType, setBodyType] = useState<string>(BODY_TYPES[0]);
  const { tab, mode } = deriveModeFromProps(place, Boolean(photoUri));
  const show = (mode: PhotoMode) => setPlace({ tab: 'my-photo', mode });
  // Undefined without a profile or with an empty list, so each use brings a fallback picture.
  // Where it is joined with || an empty string is passed over too, which ?? would not do.
  const model = latestAvatarProfile?.modelImageUrls?.[0];
  const { homeAvatar1, homeRecentPhoto } = wardrobeClothesAssets;

  // Success and failure both reach the last line, since the catch swallows the error, so the busy
  // label goes away in either case. On failure the place is left as it was and the parent gets the
  // error text.
  async function openAlbum() {
    setAlbumBusy(true);
    try {
      onPhotoChange(await pickSingleImageFromLibrary());
      // Follows onPhotoChange because ChosenPhoto draws the photoUri that the parent passes back,
      // and the derived mode depends on it too.
      show('photo');
    } catch (error) {
      onRequestFeedback(resolveErrorText(error, '打开相册失败，请重试'));
    }
    setAlbumBusy(false);
  }

  // The parent is told first, since the photo belongs to it; the sheet then asks for the
  // invitation.
  function deletePhoto() {
    onDeletePress();
    show('empty');
  }

  return (
    <View style={styles.page}>
      <LightStatusBar />
      <ModelBackdrop uri={backgroundImageUri || model} fallback={homeRecentPhoto} />
      <View style={styles.dim} />
      <WardrobeBackButton top={insets.top + s(22)} onPress={onBackPress} />
      <AvatarBadge
        source={resolveImageSource(model || latestAvatarProfile?.sourceImageUrl, homeAvatar1)}
        onPress={undefined}
      />
      <View style={styles.sheet}>
        <SheetTabs
          activeTab={tab}
          onTabPress={(pressed) => show(pressed === 'preset' ? 'preset' : 'empty')}
          onClose={onBackPress}
        />
        <View style={styles.content}>
          {mode === 'preset' && (
            <PresetModel
              picture={resolveImageSource(model, homeAvatar1)}
              bodyType={bodyType}
              onBodyTypePress={setBodyType}
              onConfirmPress={onBackPress}
            />
          )}
          {mode === 'empty' && <PhotoInvitation onDecline={onBackPress} onAccept={() => show('guide')} />}
          {mode === 'guide' && (
            <PhotoGuide albumBusy={albumBusy} onCameraPress={onOpenCameraPress} onAlbumPress={openAlbum} />
          )}
          {mode === 'photo' && (
            <ChosenPhoto
              uri={photoUri}
              confirmLoading={confirmLoading}
              onDeletePress={deletePhoto}
              onAddPress={() => show('guide')}
              onConfirmPress={onConfirmPress}
            />
          )}
        </View>
      </View>
      <View style={styles.bar} />
    </View>
  );
}

/**
 * Both height limits of the sheet add insets.bottom because its padding contains it. With a
 * usableHeight of 800 and s(1205) at 602.5, the sheet is at least 602.5 tall, as 0.78 of 800 is
 * 624, and at most 744, plus the inset each time. The content may shrink, so at the upper limit
 * the guide scrolls and does not push the sheet higher.
 */
const createStyles = ({ s, insets, usableHeight }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: '#F1F1F1' },
    dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(30,30,30,0.7)' },
    sheet: {
      minHeight: insets.bottom + Math.min(s(1205), 0.78 * usableHeight),
      maxHeight: insets.bottom + 0.93 * usableHeight,
      paddingTop: s(14),
      paddingBottom: insets.bottom + s(36),
      borderTopLeftRadius: s(40),
      borderTopRightRadius: s(40),
      backgroundColor: '#FAFAFA',
    },
    content: { flexShrink: 1, alignItems: 'center', paddingHorizontal: s(32) },
    bar: {
      position: 'absolute',
      bottom: insets.bottom + s(8),
      alignSelf: 'center',
      width: s(320),
      height: s(10),
      borderRadius: s(5),
      opacity: 0.9,
      backgroundColor: appPalette.charcoal,
    },
  });
