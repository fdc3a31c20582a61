/*
 * Shows the avatar or a try-on result on a stage, with the wardrobe panel, a confirm dialog and a
 * progress overlay as layers above it. The stage hook holds the task, the selection and the
 * panel's state, and hands back the actions that the layers call. Garments chosen in the panel go
 * into the hook, submitting them goes through the hook too, and the task it returns decides the
 * picture and the result card. The screen itself keeps just the first garment and the open tab.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { type AiTryonTask, resolveAiTryonResultImage } from '../../../services/api/tryon';
import { GarmentPanel, type PanelTab } from './GarmentPanel';
import { GenerateConfirm } from './GenerateConfirm';
import { GeneratingOverlay } from './GeneratingOverlay';
import { ResultActionRail } from './ResultActionRail';
import { ResultCard } from './ResultCard';
import { StageControls } from './StageControls';
import { createInitialSelectedGarmentItem, type PreselectedGarment } from './tryonMaterials';
import { useTryonStage } from './useTryonStage';

export interface DnaTryOnScreenProps {
  /** Shown in the avatar's place while there is no result. */
  previewImageUri: string | null;
  /** These two are read once, when the stage opens. */
  initialTask: AiTryonTask | null;
  /**
   * A later change of this prop has no effect while the screen stays mounted.
   */
  initialSelectedGarment: PreselectedGarment | null;
  downloading: boolean;
  onBackPress: () => void;
  onFavoritePress: () => void;
  onSharePress: () => void;
  /** With the result's address, if there is a result. */
  onDownloadPress: (url: string | null) => void;
  onHistoryPress: () => void;
}

/** The avatar on its stage, dressed in garments of the wardrobe or in a saved outfit. */
export function DnaTryOnScreen({
  previewImageUri,
  initialTask,
  initialSelectedGarment,
  downloading,
  onBackPress,
  onFavoritePress,
  onSharePress,
  onDownloadPress,
  onHistoryPress,
}: DnaTryOnScreenProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  // The function form runs on the first render alone, so the item stays the same object from then
  // on. The panel's memo lists depend on that identity: a new item on each render would rebuild
  // them each time.
  const [initialItem] = useState(() => createInitialSelectedGarmentItem(initialSelectedGarment));
  // Kept here and not in the panel, because the panel is unmounted when it collapses. Opened
  // again, it comes back on the tab that was used last.
  const [panelTab, setPanelTab] = useState<PanelTab>('garment');
  // Both arguments are starting values. Everything that changes afterwards is read from the
  // returned stage.
  const stage = useTryonStage(initialTask, initialItem);
  const { currentTask, generating, confirmItems, selectedGarments, statusPillText } = stage;
  const taskResultImage = resolveAiTryonResultImage(currentTask);
  // A result wins over the preview, and the preview over the avatar. Empty addresses fall through
  // too, and if none is left the bundled preview picture is drawn.
  const uri = taskResultImage || previewImageUri || stage.avatarImageUrl;
  // True while a task runs or the panel is open. The set below then takes no touches, so a press
  // can't reach its buttons through a layer. It is hidden from screen readers in the first case
  // only, by aria-hidden.
  const isCovered = generating !== undefined || !stage.panelCollapsed;
  // Buttons and figure stand above the result's card.
  const floor = insets.bottom + (taskResultImage ? s(306) : 0);

  // The parts of the set share one floor, so they rise together when a result brings its card. At
  // a scale of 1 and without a bottom inset, the floor is 0 or 306: the picture's margin goes from
  // 122 to 428, the rail from 224 to 530 and the stage controls from 62 to 368. The panel, overlay
  // and dialog are siblings after the set, which draws them above it and leaves them open to
  // touches while the set is closed to them.
  return (
    <View style={styles.stage}>
      <View aria-hidden={Boolean(generating)} pointerEvents={isCovered ? 'none' : 'auto'} style={styles.set}>
        <GradientView colors={['rgba(225,226,229,0)', '#E1E2E5']} style={styles.floorArea} />
        <View
          accessible
          role="img"
          aria-label={taskResultImage ? '试穿结果' : '数字形象'}
          style={[styles.pictureBox, { marginBottom: floor + s(122) }]}
        >
          <FigmaImage
            steady
            source={uri ? { uri } : tryonAssets.dnaPreview}
            resizeMode="contain"
            style={pictureFill}
          />
        </View>
        <ResultActionRail
          downloading={downloading}
          style={{ right: s(32), bottom: floor + s(224) }}
          onFavoritePress={onFavoritePress}
          onSharePress={onSharePress}
          onDownloadPress={() => onDownloadPress(taskResultImage)}
        />
        <StageControls
          bottom={floor + s(62)}
          panelCollapsed={stage.panelCollapsed}
          onPanelPress={stage.openPanel}
          onHistoryPress={onHistoryPress}
        />
        {statusPillText && (
          <PressArea
            margin={8}
            aria-live="polite"
            style={styles.avatarStatusPill}
            onPress={stage.reloadAvatar}
          >
            <Text style={styles.pillText}>{statusPillText}</Text>
          </PressArea>
        )}
        <PressArea label="返回" margin={8} style={styles.backButton} onPress={onBackPress}>
          <FigmaImage source={sharedAssets.navBack} style={styles.backIcon} />
        </PressArea>
        {currentTask && taskResultImage && <ResultCard task={currentTask} />}
      </View>

      {!stage.panelCollapsed && (
        <GarmentPanel
          tab={panelTab}
          initialItem={initialItem}
          selectedGarments={selectedGarments}
          onTabPress={setPanelTab}
          onGarmentPress={stage.handleGarmentSelect}
          onOutfitPress={stage.handleOutfitSelect}
          onGeneratePress={() => stage.submitSelectedTryonTask(selectedGarments)}
          onClose={stage.closePanel}
        />
      )}
      {generating && <GeneratingOverlay task={generating.task} />}
      <GenerateConfirm
        items={confirmItems}
        onCancel={stage.closeConfirm}
        onConfirm={stage.submitSelectedTryonTask}
      />
    </View>
  );
}

/**
 * The picture box may shrink below its 1140 when a low window or the raised floor leaves less
 * room; without flexShrink it would run out of the set. The picture is fitted with contain, so it
 * gets smaller and isn't cut. The status pill and the back button are placed from the top inset,
 * and so don't move with the floor.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    stage: { flex: 1, overflow: 'hidden', backgroundColor: appPalette.white },
    set: { flex: 1, alignItems: 'center' },
    floorArea: { position: 'absolute', left: 0, right: 0, bottom: 0, height: insets.bottom + s(250) },
    pictureBox: { flexShrink: 1, marginTop: s(168), width: s(624), height: s(1140) },
    avatarStatusPill: {
      position: 'absolute',
      top: insets.top + s(104),
      minWidth: s(164),
      maxWidth: s(686),
      minHeight: s(46),
      justifyContent: 'center',
      paddingVertical: s(8),
      paddingHorizontal: s(24),
      borderRadius: s(23),
      backgroundColor: 'rgba(0,0,0,0.28)',
    },
    pillText: { fontSize: s(20), lineHeight: s(30), textAlign: 'center', color: appPalette.white },
    backButton: {
      position: 'absolute',
      left: s(32),
      top: insets.top + s(22),
      width: s(60),
      height: s(60),
      alignItems: 'center',
      justifyContent: 'center',
    },
    backIcon: { width: s(20), height: s(36), tintColor: appPalette.charcoal },
  });
