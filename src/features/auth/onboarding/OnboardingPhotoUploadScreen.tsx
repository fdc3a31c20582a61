/*
 * Takes a photo from the camera or the library, previews it and lets the user go on, choose again
 * or skip. The parent owns the photo; the screen keeps only which picker is open. A press on
 * either source runs `request`, which picks, checks and reports the photo through `onPhotoChange`,
 * and the preview appears once it comes back as `selectedPhoto`. While a picker is open or the
 * parent is submitting, one flag blocks the buttons together.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ErrorText } from '../../../design/form/ErrorText';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import {
  ensureReadablePicture,
  pickSingleImageFromCamera,
  pickSingleImageFromLibrary,
} from '../../../services/device/imagePicker';
import type { UploadFile } from '../../../services/device/uploadFile';
import { resolveErrorText } from '../../../services/errorText';
import { FurtherStepPage } from './FurtherStepPage';
import { LaterButton } from './LaterButton';
import { SampleCards } from './SampleCards';
import { StepFooter } from './StepFooter';
import { StepHeading } from './StepHeading';
import { stepPictures } from './stepLook';

type PictureKey = keyof typeof stepPictures | keyof typeof onboardingAssets.photo;

const pictures: Record<PictureKey, ImageSource> = { ...stepPictures, ...onboardingAssets.photo };

/**
 * Pairs each source with its picker and its own failure text. The keys are also the values of
 * `picking`, so a source added here widens that type but still needs its own button below.
 */
const pickers = {
  camera: { pick: pickSingleImageFromCamera, failed: '拍照失败，请稍后重试' },
  library: { pick: pickSingleImageFromLibrary, failed: '打开相册失败，请稍后重试' },
};

interface OnboardingPhotoUploadScreenProps {
  title?: string;
  subtitle?: string;
  cameraLabel?: string;
  libraryLabel?: string;
  skipLabel?: string;
  progressLabel?: string;
  /**
   * Set back to null when the user asks to choose again. The preview also needs a non-empty `uri`;
   * without one, the sample cards are shown.
   */
  selectedPhoto: UploadFile | null;
  submitting: boolean;
  /**
   * Comes from the parent and is shown under the source buttons. Failures while picking don't land
   * here but go to `onRequestFeedback`.
   */
  errorText: string | null;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onBackPress: () => void;
  onSkipPress: () => void;
  onPhotoChange: (photo: UploadFile | null) => void;
  onNextPress: () => void;
  /** Why there is no picture. */
  onRequestFeedback: (message: string) => void;
}

/** Asks for a photo to try clothes on. */
export function OnboardingPhotoUploadScreen({
  title = '请建立形象档案',
  subtitle = '我们将根据你上传的照片，进行虚拟试穿，您的自拍仅用于创建预览',
  cameraLabel = '拍照',
  libraryLabel = '相册导入',
  skipLabel = '稍后设置',
  progressLabel = '4 / 4步引导',
  selectedPhoto,
  submitting,
  errorText,
  iconSources,
  onBackPress,
  onSkipPress,
  onPhotoChange,
  onNextPress,
  onRequestFeedback,
}: OnboardingPhotoUploadScreenProps) {
  const styles = useStyles(createStyles);
  const icons = { ...pictures, ...iconSources };
  // Names the open picker instead of a plain yes or no, so the spinner shows on the button that
  // was pressed while both are disabled.
  const [picking, setPicking] = useState<keyof typeof pickers | null>(null);
  // Picking counts as well as submitting, so next can't be pressed while the photo may still
  // change.
  const blocked = submitting || picking !== null;

  // The buttons don't wait for the promise this returns, so a failed pick has to be caught in
  // here. `picking` is set before the first await, which blocks both sources for as long as the
  // picker runs.
  const request = async (source: keyof typeof pickers) => {
    const { pick, failed } = pickers[source];
    setPicking(source);
    try {
      // The parent hears of a photo only after it has been picked and the readable check has
      // passed. If either step throws, `onPhotoChange` isn't called and the parent keeps what it
      // had.
      onPhotoChange(await ensureReadablePicture(await pick()));
    } catch (error) {
      onRequestFeedback(resolveErrorText(error, failed));
    } finally {
      // Runs after success and failure alike. Without it, one failed attempt would leave the
      // spinner turning and the buttons blocked.
      setPicking(null);
    }
  };

  // The two source buttons also get their label as a prop, since a spinner takes the place of the
  // visible text while picking.
  return (
    <FurtherStepPage
      progressLabel={progressLabel}
      titleStar={icons.titleStar}
      skipDisabled={blocked}
      onSkipPress={onSkipPress}
    >
      <StepHeading title={title} subtitle={subtitle} />

      {selectedPhoto?.uri ? (
        <View style={styles.preview}>
          <FigmaImage source={{ uri: selectedPhoto.uri }} resizeMode="cover" style={styles.photo} />
          <PressArea disabled={blocked} style={styles.again} onPress={() => onPhotoChange(null)}>
            <Text style={styles.againLabel}>重新选择</Text>
          </PressArea>
        </View>
      ) : (
        <SampleCards icons={icons} />
      )}

      <View style={styles.actions}>
        <PressArea
          label={cameraLabel}
          disabled={blocked}
          style={[styles.action, styles.camera]}
          onPress={() => request('camera')}
        >
          {picking === 'camera' ? (
            <ActivityIndicator accessibilityLabel="正在打开相机" color={appPalette.white} />
          ) : (
            <>
              <FigmaImage
                source={icons.camera}
                resizeMode="contain"
                style={[styles.icon, styles.cameraIcon]}
              />
              <Text style={[styles.actionLabel, styles.cameraLabel]}>{cameraLabel}</Text>
            </>
          )}
        </PressArea>
        <PressArea
          label={libraryLabel}
          disabled={blocked}
          style={[styles.action, styles.library]}
          onPress={() => request('library')}
        >
          {picking === 'library' ? (
            <ActivityIndicator accessibilityLabel="正在打开相册" color={appPalette.inkPlum} />
          ) : (
            <>
              <FigmaImage source={icons.gallery} resizeMode="contain" style={styles.icon} />
              <Text style={styles.actionLabel}>{libraryLabel}</Text>
            </>
          )}
        </PressArea>
      </View>
      <ErrorText text={errorText} style={styles.error} />
      <LaterButton label={skipLabel} disabled={blocked} onPress={onSkipPress} />

      <View style={styles.footer}>
        <StepFooter
          icons={icons}
          backDisabled={blocked}
          nextDisabled={blocked}
          nextStyle={blocked && styles.blocked}
          onBackPress={onBackPress}
          onNextPress={onNextPress}
        >
          {submitting && <ActivityIndicator accessibilityLabel="正在提交" color={appPalette.white} />}
        </StepFooter>
      </View>
    </FurtherStepPage>
  );
}

/**
 * `preview` doesn't clip its content, so `photo` repeats the radius of 44 to round its own
 * corners. The camera styles recolour the shared button for a dark ground and have to follow the
 * shared ones in each array.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    preview: {
      alignSelf: 'center',
      marginTop: s(48),
      width: s(440),
      height: s(548),
      borderRadius: s(44),
      boxShadow: cardShadow(s, 'high'),
    },
    photo: { width: '100%', height: '100%', borderRadius: s(44) },
    again: {
      position: 'absolute',
      right: s(20),
      bottom: s(20),
      paddingHorizontal: s(28),
      paddingVertical: s(14),
      borderRadius: s(34),
      backgroundColor: 'rgba(15, 14, 17, 0.62)',
    },
    againLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '600', color: appPalette.white },
    actions: { flexDirection: 'row', justifyContent: 'center', gap: s(24), marginTop: s(64) },
    action: {
      width: s(310),
      height: s(88),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(14),
      borderRadius: s(44),
    },
    camera: { backgroundColor: appPalette.inkPlum },
    library: { backgroundColor: '#F4EEE7' },
    icon: { width: s(40), height: s(40) },
    cameraIcon: { tintColor: appPalette.white },
    actionLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.inkPlum },
    cameraLabel: { color: appPalette.white },
    error: { marginTop: s(20), textAlign: 'center' },
    footer: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: s(24) },
    blocked: { opacity: 0.55 },
  });
