/*
 * Shows the chosen photo with its upload status and lets the user change it or go on. The upload
 * runs elsewhere and arrives as `uploadState`: a veil covers the preview while it runs, and the
 * next button opens only when it has finished. The one thing kept here is the address of a photo
 * that failed to load, for which a placeholder is shown. Both buttons just call the parent.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { dnaProfileAssets } from '../../../assets/figma/dna-profile/dnaProfileAssets';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AvatarCreationState } from './avatarCreation';

interface ReviewViewProps {
  faceImageUrl: string | undefined;
  /**
   * Only `uploading` and `uploaded` are told apart here. In any other state there is no veil, and
   * the next button shows its normal label but stays disabled.
   */
  uploadState: AvatarCreationState['uploadState'];
  /**
   * Separate from `uploadState`, so the success badge can be taken away again while the photo
   * still counts as uploaded.
   */
  uploadSuccessVisible: boolean;
  changeDisabled: boolean;
  onChangePress: () => void;
  onNextPress: () => void;
}

/**
 * The failed photo is remembered by its address and not as a yes/no flag, so nothing needs
 * resetting when another is picked. If `a` fails to load, `unreadable` becomes `a` and the
 * placeholder appears; once `faceImageUrl` is `b`, the two differ and the new picture is tried.
 */
export function ReviewView({
  faceImageUrl,
  uploadState,
  uploadSuccessVisible,
  changeDisabled,
  onChangePress,
  onNextPress,
}: ReviewViewProps) {
  const styles = useStyles(createStyles);
  // A picked file may be no picture at all.
  const [unreadable, setUnreadable] = useState<string>();
  const uploading = uploadState === 'uploading';
  // Gates the next button by the upload alone. Whether the preview could be displayed plays no
  // part in it.
  const ready = uploadState === 'uploaded';

  // Inside the preview the order sets the layers: the picture or placeholder first, then the veil,
  // then the badge, each drawn over the one before. Placed earlier, the veil would be hidden
  // behind the photo.
  return (
    <View style={styles.view}>
      <View style={styles.abovePreview} />
      <View role="group" aria-label="照片预览" style={styles.preview}>
        {faceImageUrl && faceImageUrl !== unreadable ? (
          <FigmaImage
            steady
            source={{ uri: faceImageUrl }}
            resizeMode="cover"
            style={pictureFill}
            onError={() => setUnreadable(faceImageUrl)}
          />
        ) : (
          <FigmaImage
            source={dnaProfileAssets.photoUploading}
            resizeMode="contain"
            style={styles.placeholder}
          />
        )}
        {uploading && (
          <View style={styles.veil}>
            <ActivityIndicator accessibilityLabel="正在上传" size="large" color={appPalette.white} />
            <Text style={styles.status}>上传中</Text>
          </View>
        )}
        {uploadSuccessVisible && (
          <View role="status" {...announced} style={styles.badge}>
            <View style={styles.ring}>
              <Text style={styles.status}>✓</Text>
            </View>
            <Text style={styles.status}>上传成功</Text>
          </View>
        )}
      </View>
      <PressArea
        disabled={changeDisabled}
        style={[styles.change, changeDisabled && styles.dimmed]}
        onPress={onChangePress}
      >
        <FigmaImage source={dnaProfileAssets.albumIcon} style={styles.changeIcon} />
        <Text style={styles.changeLabel}>更改照片</Text>
      </PressArea>
      <Text style={styles.hint}>😄 五官清晰正面照，上传照片越好看，生成的形象质量越高哦！</Text>
      <View style={styles.footer}>
        <PressArea disabled={!ready} style={[styles.next, !ready && styles.waiting]} onPress={onNextPress}>
          <Text style={styles.nextLabel}>{uploading ? '准备中...' : '下一步'}</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * `abovePreview` is an empty spacer of 130 units and the only block in the column that may shrink,
 * so on a short screen it gives up its height before anything else suffers. `marginTop: 'auto'` on
 * the footer takes up spare height on a tall screen and pushes the button to the bottom. Where
 * `centred` is spread first, the keys after it win, so a property it shares with them must be
 * overridden below the spread. The badge ignores touches, as it is only a message.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    view: { flex: 1, alignItems: 'center' },
    abovePreview: { flexShrink: 1, height: s(130) },
    preview: {
      ...centred,
      width: s(436),
      height: s(436),
      overflow: 'hidden',
      borderRadius: s(36),
      backgroundColor: appPalette.pageGrey,
    },
    placeholder: { width: s(300), height: s(300) },
    veil: { ...StyleSheet.absoluteFill, ...centred, gap: s(16), backgroundColor: 'rgba(0,0,0,0.5)' },
    badge: {
      ...centred,
      position: 'absolute',
      width: s(180),
      height: s(160),
      gap: s(12),
      borderRadius: s(24),
      pointerEvents: 'none',
      backgroundColor: 'rgba(0,0,0,0.68)',
    },
    ring: {
      ...centred,
      width: s(52),
      height: s(52),
      borderRadius: s(26),
      borderWidth: 1.5,
      borderColor: appPalette.white,
    },
    status: { fontSize: s(26), lineHeight: s(36), color: appPalette.white },
    change: {
      ...centred,
      height: s(88),
      flexDirection: 'row',
      gap: s(10),
      marginTop: s(20),
      paddingHorizontal: s(32),
    },
    dimmed: { opacity: 0.55 },
    changeIcon: { width: s(34), height: s(34), tintColor: appPalette.violet },
    changeLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.violet },
    hint: {
      width: s(612),
      marginTop: s(48),
      fontSize: s(26),
      lineHeight: s(42),
      color: appPalette.mutedCool,
    },
    footer: {
      alignSelf: 'stretch',
      marginTop: 'auto',
      paddingTop: s(20),
      paddingHorizontal: s(32),
      paddingBottom: insets.bottom + s(16),
      borderTopWidth: 1,
      borderColor: appPalette.fill,
    },
    next: { ...centred, height: s(88), borderRadius: s(44), backgroundColor: appPalette.ink },
    waiting: { backgroundColor: '#C4C3C8' },
    nextLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.white },
  });
