/*
 * Runs the taking of a photo, with the live picture under a body outline, a shutter and an error
 * text. One useStillCamera object joins the parts: CameraArea gets it for the picture, and the
 * shutter and the error text read it here. A press on the shutter calls camera.capture; the hook
 * is given onCaptured for the photo and onRequestFeedback for a failure, and the screen itself
 * stores neither.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { LightStatusBar } from '../../../design/frame/LightStatusBar';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { UploadFile } from '../../../services/device/uploadFile';
import { useStillCamera } from '../../../services/device/useStillCamera';
import { CameraArea } from './CameraArea';

export interface MyPhotoCaptureScreenProps {
  /** Shown where there is no camera. */
  previewImageUri: string | null;
  onBackPress: () => void;
  onCaptured: (photo: UploadFile) => void;
  onRequestFeedback: (text: string) => void;
}

/** Takes the photo of the whole body from which an avatar is made. */
export function MyPhotoCaptureScreen({
  previewImageUri,
  onBackPress,
  onCaptured,
  onRequestFeedback,
}: MyPhotoCaptureScreenProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  // The hook is called here, not in CameraArea, because the shutter outside the frame needs the
  // same camera.
  const camera = useStillCamera({ prefix: 'dna', onCapture: onCaptured, onFailure: onRequestFeedback });
  // The shutter is enabled only when status is 'ready' and no capture is running, so presses
  // during a capture are ignored. An empty errorText means no error; otherwise it is drawn here,
  // at the foot of the frame, and CameraArea drops its own notice.
  const { status, errorText, isCapturing } = camera;
  const { body, frame } = profileExtraAssets.dnaCapture;

  // The outlines lie over the camera picture but take no touches, so that a tap still reaches the
  // focus layer beneath. The frame drawing is stretched to the real ratio of the area, while the
  // body keeps its own ratio.
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <View style={styles.topBar} />
      <WardrobeBackButton top={insets.top + s(22)} zIndex={4} onPress={onBackPress} />
      <Text style={styles.hint}>请将身体在框内拍摄</Text>
      <View style={styles.rule} />

      <View style={styles.frame}>
        <CameraArea camera={camera} previewImageUri={previewImageUri} />
        <View pointerEvents="none" style={styles.outlines}>
          <FigmaImage source={body} resizeMode="contain" style={styles.body} />
          <FigmaImage source={frame} svgPreserveAspectRatio="none" style={pictureFill} />
        </View>
        {errorText !== '' && (
          <Text role="alert" {...announced} style={styles.error}>
            {errorText}
          </Text>
        )}
      </View>

      <View style={styles.bottomBar}>
        <PressArea
          label="拍照"
          disabled={status !== 'ready' || isCapturing}
          style={[styles.shutter, isCapturing && styles.busy]}
          onPress={camera.capture}
        >
          <View style={styles.outerDisc}>
            <View style={styles.innerDisc}>
              {isCapturing && <ActivityIndicator accessibilityLabel="正在拍照" color={appPalette.white} />}
            </View>
          </View>
        </PressArea>
        <View style={styles.bar} />
      </View>
    </View>
  );
}

/**
 * The frame's top margin is the larger of s(280) and insets.top + s(168), which keeps it at least
 * s(18) below the top bar: if s halves its input, an inset of 44 gives 140 and one of 59 gives
 * 143. Width and height shrink below s(640) and s(1116) on small screens. The bottom bar has no
 * set height: its paddings, gap, shutter and white bar add up to s(208) plus insets.bottom.
 */
const createStyles = ({ s, insets, height, layoutWidth }: ScreenScale) => {
  // Pins both dark bars to the sides of the page. Without as const, position would widen to string
  // and StyleSheet.create would reject the type.
  const edge = { position: 'absolute', left: 0, right: 0, backgroundColor: appPalette.charcoal } as const;
  return StyleSheet.create({
    page: { flex: 1, alignItems: 'center', backgroundColor: '#F8F3EF' },
    topBar: { ...edge, top: 0, height: insets.top + s(150) },
    hint: {
      position: 'absolute',
      top: insets.top + s(96),
      fontSize: s(28),
      lineHeight: s(42),
      color: appPalette.hintWarm,
    },
    rule: {
      position: 'absolute',
      top: insets.top + s(95),
      right: s(144),
      width: StyleSheet.hairlineWidth,
      height: s(42),
      backgroundColor: '#D7D1CB',
    },
    frame: {
      marginTop: Math.max(s(280), insets.top + s(168)),
      width: Math.min(s(640), layoutWidth - s(120)),
      height: Math.min(s(1116), height - insets.top - insets.bottom - s(290)),
      overflow: 'hidden',
      borderRadius: s(18),
    },
    outlines: { ...StyleSheet.absoluteFill, ...centred },
    body: { width: s(382), height: s(888), opacity: 0.54, tintColor: 'rgba(186,181,176,0.68)' },
    error: {
      position: 'absolute',
      left: s(28),
      right: s(28),
      bottom: s(32),
      paddingVertical: s(14),
      paddingHorizontal: s(20),
      borderRadius: s(18),
      fontSize: s(22),
      lineHeight: s(32),
      textAlign: 'center',
      color: appPalette.white,
      backgroundColor: 'rgba(0,0,0,0.56)',
    },
    bottomBar: {
      ...edge,
      bottom: 0,
      alignItems: 'center',
      gap: s(10),
      paddingTop: s(10),
      paddingBottom: insets.bottom + s(18),
    },
    shutter: { ...centred, width: s(160), height: s(160) },
    busy: { opacity: 0.72 },
    outerDisc: {
      ...centred,
      width: s(138),
      height: s(138),
      borderRadius: s(69),
      backgroundColor: 'rgba(255,255,255,0.38)',
    },
    innerDisc: { ...centred, width: s(96), height: s(96), borderRadius: s(48), backgroundColor: '#FF646A' },
    bar: { width: s(318), height: s(10), borderRadius: s(5), backgroundColor: appPalette.white },
  });
};
