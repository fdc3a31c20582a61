/*
 * Renders the live view of a camera that its caller owns, with waiting notices, touch focus and a
 * focus mark in layers over it. The camera object drives them all: its status picks the layers, a
 * touch goes back through camera.focus, and its focusPoint places the mark. With no camera, a text
 * and an optional picture take its place.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CAMERA_NOTICES, type useStillCamera } from '../../../services/device/useStillCamera';

interface CameraAreaProps {
  /**
   * The caller's own hook result, so that its shutter and this picture work on one camera.
   */
  camera: ReturnType<typeof useStillCamera>;
  previewImageUri: string | null;
}

/** The camera's picture, or why there is none. It fills its parent. */
export function CameraArea({ camera, previewImageUri }: CameraAreaProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const { status, focusPoint, errorText } = camera;

  // No camera view or touch layer is mounted in this case. A null previewImageUri leaves the dark
  // ground with the text card alone.
  if (status === 'absent') {
    return (
      <View style={[styles.layer, styles.ground]}>
        {previewImageUri && (
          <FigmaImage source={{ uri: previewImageUri }} resizeMode="cover" style={pictureFill} />
        )}
        <View style={styles.card}>
          <Text style={styles.title}>当前环境不支持嵌入式相机</Text>
          <Text style={styles.text}>请在移动端真机中完成 DNA 拍摄</Text>
        </View>
      </View>
    );
  }
  // Children stack in order, so the touch layer lies above the notice, and the mark lies above
  // both but lets touches through. The notice gives way once errorText is set, since the caller
  // shows that text. In the 'locked' state the camera view and the spinner are left out, and the
  // notice text stands alone.
  return (
    <View style={[styles.layer, styles.ground]}>
      {status !== 'locked' && <camera.View {...camera.viewProps} style={StyleSheet.absoluteFill} />}
      {status !== 'ready' && errorText === '' && (
        <View style={[styles.layer, status === 'starting' && styles.veil]}>
          {status !== 'locked' && (
            <ActivityIndicator accessibilityLabel="正在打开相机" color={appPalette.white} />
          )}
          <Text style={styles.text}>{CAMERA_NOTICES[status]}</Text>
        </View>
      )}
      {camera.supportsFocus && (
        <Pressable
          accessible={false}
          style={StyleSheet.absoluteFill}
          onPress={({ nativeEvent }) => camera.focus({ x: nativeEvent.locationX, y: nativeEvent.locationY })}
        />
      )}
      {focusPoint && (
        <View
          pointerEvents="none"
          style={[styles.focusMark, { left: focusPoint.x - s(42), top: focusPoint.y - s(42) }]}
        />
      )}
    </View>
  );
}

/**
 * The focus mark is s(84) square and moved back by s(42) to centre it on the point: with s(42) at
 * 21 and a point at x 100, it runs from 79 to 121.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    ground: { backgroundColor: '#1C1C1C' },
    veil: { backgroundColor: 'rgba(0,0,0,0.26)' },
    card: {
      marginHorizontal: s(32),
      paddingVertical: s(24),
      paddingHorizontal: s(28),
      borderRadius: s(22),
      backgroundColor: 'rgba(255,255,255,0.18)',
    },
    title: {
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '600',
      textAlign: 'center',
      color: 'rgba(255,255,255,0.9)',
    },
    text: {
      marginTop: s(10),
      fontSize: s(22),
      lineHeight: s(32),
      textAlign: 'center',
      color: 'rgba(255,255,255,0.68)',
    },
    focusMark: {
      position: 'absolute',
      width: s(84),
      height: s(84),
      borderWidth: s(3),
      borderColor: 'rgba(255,255,255,0.92)',
      borderRadius: s(24),
      backgroundColor: 'rgba(255,255,255,0.08)',
    },
  });
