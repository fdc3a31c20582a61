/*
 * Shows a camera page for still photos, with a preview card, a shutter and an optional album
 * button. useStillCamera runs the camera; the screen reads its status, error text, focus point and
 * capturing flag and turns them into what the card and the shutter show. A tap on the card goes to
 * camera.focus, and a press on the shutter to camera.capture. The photo leaves through onCapture,
 * which is handed straight to the hook, so the screen keeps no copy.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { LightStatusBar } from '../../../design/frame/LightStatusBar';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { UploadFile } from '../../../services/device/uploadFile';
import { CAMERA_NOTICES, type CameraStatus, useStillCamera } from '../../../services/device/useStillCamera';
import { CaptureFrame } from './CaptureFrame';

export interface ClothesCameraScreenProps {
  /** Stands in for the preview, and on the album button. */
  backgroundImage?: ImageSource;
  /** Laid over the preview, within the corner marks. */
  frameImage?: ImageSource;
  /**
   * A faint texture on the shutter disc, at an opacity of 0.12; a spinner replaces it while a
   * photo is being taken.
   */
  shutterImage?: ImageSource;
  backIcon?: ImageSource;
  albumLabel?: string;
  /**
   * Also decides whether an empty block as wide as the album button stands to the left of the
   * shutter.
   */
  showAlbumButton: boolean;
  onBackPress: () => void;
  /**
   * Passed on to useStillCamera; the screen doesn't call it itself.
   */
  onCapture: (photo: UploadFile) => void;
  /**
   * Required even when showAlbumButton is false, though nothing on the screen calls it then.
   */
  onAlbumPress: () => void;
}

/** Photographs a garment, or the receipt for one. */
export function ClothesCameraScreen({
  backgroundImage = wardrobeClothesAssets.cameraBackground,
  frameImage,
  shutterImage = wardrobeClothesAssets.cameraShutter,
  backIcon = sharedAssets.navBack,
  albumLabel = '相册',
  showAlbumButton,
  onBackPress,
  onCapture,
  onAlbumPress,
}: ClothesCameraScreenProps) {
  // Needed besides createStyles for the offsets set inline: the back button's top and the position
  // of the focus mark.
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  const camera = useStillCamera({ prefix: 'camera', onCapture });
  const { status, errorText, focusPoint, isCapturing } = camera;
  // The live view is mounted for every status but these two, so it is already there while the
  // camera starts. With absent or locked, the still background picture fills the card instead.
  const hasPreview = status !== 'absent' && status !== 'locked';

  // Order matters inside the card, where later children lie on top. The focus layer sits above the
  // preview to catch taps, and the frame and focus mark above it let touches through. The mark is
  // 88 wide and placed 44 back from the focus point, so at a scale of 1 a point of (200, 300)
  // gives left 156 and top 256. In the row below, the empty block balances the album button:
  // widths of 120, 130 and 120 with equal gaps keep the shutter in the middle.
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <FigmaImage
        source={wardrobeClothesAssets.cameraTopBackground}
        resizeMode="stretch"
        style={styles.top}
      />
      <WardrobeBackButton top={insets.top + s(22)} zIndex={5} icon={backIcon} onPress={onBackPress} />

      <View style={styles.card}>
        {hasPreview ? (
          <camera.View {...camera.viewProps} style={styles.fill} />
        ) : (
          <FigmaImage source={backgroundImage} resizeMode="cover" style={pictureFill} />
        )}
        {camera.supportsFocus && (
          <Pressable
            accessible={false}
            style={styles.fill}
            onPress={({ nativeEvent: { locationX: x, locationY: y } }) => camera.focus({ x, y })}
          />
        )}
        <CaptureFrame picture={frameImage} />
        {focusPoint && (
          <View
            pointerEvents="none"
            style={[styles.focusMark, { left: focusPoint.x - s(44), top: focusPoint.y - s(44) }]}
          />
        )}
        <CameraNotice status={status} hasFailed={errorText !== ''} />
        {errorText !== '' && (
          <View role="alert" {...announced} style={styles.errorBanner}>
            <Text style={styles.errorText}>{errorText}</Text>
          </View>
        )}
      </View>

      <View style={styles.actions}>
        {showAlbumButton && <View style={styles.albumWidth} />}
        <PressArea
          label="拍照"
          margin={s(10)}
          disabled={status !== 'ready' || isCapturing}
          style={[styles.shutter, isCapturing && styles.busy]}
          onPress={camera.capture}
        >
          <View style={styles.shutterDisc}>
            {isCapturing ? (
              <ActivityIndicator accessibilityLabel="正在拍照" color={appPalette.inkWarm} />
            ) : (
              <FigmaImage source={shutterImage} style={styles.shutterTexture} />
            )}
          </View>
        </PressArea>
        {showAlbumButton && (
          <PressArea margin={s(10)} style={[styles.album, styles.albumWidth]} onPress={onAlbumPress}>
            <View style={styles.photos}>
              <View style={styles.photo} />
              <FigmaImage
                source={backgroundImage}
                resizeMode="cover"
                style={[styles.photo, styles.frontPhoto]}
              />
            </View>
            <Text style={styles.albumLabel}>{albumLabel}</Text>
          </PressArea>
        )}
      </View>
      <View style={styles.bar} />
    </View>
  );
}

/** Says why there is no picture yet. */
function CameraNotice({ status, hasFailed }: { status: CameraStatus; hasFailed: boolean }) {
  const styles = useStyles(createStyles);
  // An error banner takes the notice's place, so starting with an error returns null here. The
  // absent card is the exception and stays along with the banner. Ready needs no notice, whether
  // or not there is an error.
  if (status === 'ready' || (status !== 'absent' && hasFailed)) return null;
  if (status === 'absent') {
    return (
      <View style={styles.notice}>
        <View style={styles.noticeCard}>
          <Text style={styles.noticeTitle}>当前环境不支持相机预览</Text>
          <Text style={styles.noticeText}>请在移动端真机中查看嵌入式相机效果</Text>
        </View>
      </View>
    );
  }
  // By here the status is neither ready nor absent. Locked gets its text without a spinner, as
  // nothing is being opened; starting also darkens the view behind the text. Touches pass through
  // to the focus layer.
  return (
    <View pointerEvents="none" style={[styles.notice, status === 'starting' && styles.veil]}>
      {status !== 'locked' && (
        <ActivityIndicator accessibilityLabel="正在打开相机" color={appPalette.white} />
      )}
      <Text style={styles.noticeText}>{CAMERA_NOTICES[status]}</Text>
    </View>
  );
}

/**
 * Fits the card between the top inset and the shutter row, both of which are measured from the
 * screen's edges, so the card is the part that shrinks on a short screen.
 */
const createStyles = ({ s, insets, height, layoutWidth }: ScreenScale) => {
  // Keeps the card's top at 203 unless a tall top inset needs more. At a scale of 1, an inset of
  // 50 gives 165 and so 203, while an inset of 100 gives 215. The back button starts 22 below the
  // inset, which leaves it at least 93 above the card.
  const cardTop = Math.max(s(203), insets.top + s(115));
  // Reserves 240 above the bottom inset. The shutter row starts at 86 and is 130 high, so it ends
  // at 216 and 24 stays free. At a scale of 1, a height of 1600 with a card top of 203 and a
  // bottom inset of 34 leaves 1123, so the card is 1123 high instead of 1149.
  const roomAboveShutter = height - cardTop - insets.bottom - s(240);
  // The card keeps at least 28 free at each side: at a scale of 1, a layout 700 wide gives a card
  // of 644, and from 746 upwards it stays at 690.
  return StyleSheet.create({
    page: { flex: 1, alignItems: 'center', backgroundColor: '#000000' },
    top: { position: 'absolute', top: 0, width: '100%', height: s(176) },
    fill: StyleSheet.absoluteFill,
    card: {
      width: Math.min(s(690), layoutWidth - s(56)),
      height: Math.min(s(1149), roomAboveShutter),
      marginTop: cardTop,
      overflow: 'hidden',
      borderRadius: s(43),
      backgroundColor: '#141316',
    },
    focusMark: {
      position: 'absolute',
      width: s(88),
      height: s(88),
      borderWidth: s(3),
      borderColor: 'rgba(255,255,255,0.92)',
      borderRadius: s(24),
      backgroundColor: 'rgba(255,255,255,0.08)',
    },
    notice: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: s(16) },
    veil: { backgroundColor: 'rgba(0,0,0,0.28)' },
    noticeCard: {
      alignItems: 'center',
      gap: s(12),
      marginHorizontal: s(40),
      paddingVertical: s(36),
      paddingHorizontal: s(32),
      borderRadius: s(28),
      backgroundColor: 'rgba(15,14,17,0.72)',
    },
    noticeTitle: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.white },
    noticeText: { fontSize: s(26), lineHeight: s(38), textAlign: 'center', color: 'rgba(255,255,255,0.86)' },
    errorBanner: {
      position: 'absolute',
      left: s(24),
      right: s(24),
      bottom: s(28),
      minHeight: s(60),
      justifyContent: 'center',
      paddingVertical: s(12),
      paddingHorizontal: s(24),
      borderRadius: s(24),
      backgroundColor: 'rgba(15,14,17,0.72)',
    },
    errorText: { fontSize: s(26), lineHeight: s(36), textAlign: 'center', color: '#FFB66C' },
    actions: {
      position: 'absolute',
      bottom: insets.bottom + s(86),
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: s(44),
    },
    shutter: {
      width: s(130),
      height: s(130),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(65),
      backgroundColor: appPalette.white,
    },
    busy: { opacity: 0.7 },
    shutterDisc: {
      width: s(112),
      height: s(112),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: s(3),
      borderColor: '#1C1A1F',
      borderRadius: s(56),
      backgroundColor: '#F1F0F2',
    },
    shutterTexture: { width: s(98), height: s(98), opacity: 0.12 },
    albumWidth: { width: s(120) },
    album: { alignItems: 'center', gap: s(10) },
    photos: { width: s(76), height: s(66) },
    photo: {
      position: 'absolute',
      right: 0,
      top: 0,
      width: s(56),
      height: s(56),
      borderWidth: 2,
      borderColor: appPalette.white,
      borderRadius: s(12),
      backgroundColor: 'rgba(255,255,255,0.24)',
    },
    frontPhoto: { left: 0, top: s(8), transform: [{ rotate: '-15deg' }] },
    albumLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.white },
    bar: {
      position: 'absolute',
      bottom: insets.bottom + s(25),
      width: s(318),
      height: s(14),
      borderRadius: s(7),
      backgroundColor: appPalette.white,
    },
  });
};
