/*
 * Runs the picture editor: a preview card with history buttons, and a panel with the active tool's
 * controls. All of them share one history object, which carries the draft between the controls and
 * the preview. The screen itself keeps which tool is active and whether the colour picker and the
 * exit question are open. Saving reads the draft from the history and hands it to the caller with
 * the tool, while leaving goes through the exit question first.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { useBackKey } from '../../../design/frame/useBackKey';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { linearGradient } from '../../../design/gradient/linearGradient';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ExitConfirmCard } from '../../../widgets/dialogs/ExitConfirmCard';
import { CropPanel } from './crop/CropPanel';
import { type ClothesEditorDraft, type EditorTool, INITIAL_TOOL_FIELDS } from './draft';
import { EditorFooter } from './EditorFooter';
import { EditorPanel } from './EditorPanel';
import { EDITOR_COLORS } from './editorColors';
import { HEADER_HEIGHT } from './editorLayout';
import { HistoryButtons } from './HistoryButtons';
import { createEditorHistory } from './history';
import { PreviewCard } from './PreviewCard';
import { ColorPicker } from './paint/ColorPicker';
import { PaintPanel } from './paint/PaintPanel';
import { RotatePanel } from './rotate/RotatePanel';
import { SavingOverlay } from './SavingOverlay';
import { useEditedPicture } from './useEditedPicture';

interface ClothesImageEditorScreenProps {
  /** Without one, a stock picture stands in. */
  previewImage: { uri: string } | undefined;
  /**
   * Shows the saving overlay, disables the save button and keeps the exit question from opening.
   */
  confirmLoading: boolean;
  /** After the person has agreed to lose the edits. */
  onClosePress: () => void;
  /** Only the tool's own part of the draft is on the screen, and only that is to be saved. */
  onConfirmPress: (draft: ClothesEditorDraft, tool: EditorTool) => void;
}

const FIRST_HUE = 6;

/** Crops, turns or paints a garment's picture. It changes no pixels: it hands over a draft. */
export function ClothesImageEditorScreen({
  previewImage,
  confirmLoading,
  onClosePress,
  onConfirmPress,
}: ClothesImageEditorScreenProps) {
  const { s, insets, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const picture = useEditedPicture(previewImage);
  // createEditorHistory is passed uncalled, so React runs it for the first render and not on later
  // ones. No setter is taken, which keeps the same history for as long as the screen is mounted.
  const [history] = useState(createEditorHistory);
  const [tool, setTool] = useState<EditorTool>('crop');
  const [pickerVisible, setPickerVisible] = useState(false);
  const [exitVisible, setExitVisible] = useState(false);
  // Lives here because ColorPicker is unmounted when it closes and would lose a value of its own.
  // Writing to a ref causes no render.
  const pickerHue = useRef(FIRST_HUE);

  // During a save this sets false, so the question stays closed.
  const askToExit = () => setExitVisible(!confirmLoading);
  // The back key does the same as the two close buttons. True is returned even when no question
  // opens, so a press during a save gets the same answer.
  useBackKey(() => {
    askToExit();
    return true;
  });

  // Hides the question before telling the caller, so it isn't left open if the screen stays
  // mounted.
  const exit = () => {
    setExitVisible(false);
    onClosePress();
  };
  // The picker must close along with the change of tool: pickerVisible also sets the panel's
  // layout, so crop or rotate would otherwise get the picker's height.
  const selectTool = (next: EditorTool) => {
    setTool(next);
    setPickerVisible(false);
  };
  // Commits the starting fields of the active tool alone, as a change in the same history; the
  // fields of the other tools aren't passed.
  const resetActiveTool = () => {
    history.commitDraftChange(INITIAL_TOOL_FIELDS[tool]);
    setPickerVisible(false);
  };

  // The draft is read when save is pressed, not at render, so the current one is handed over
  // without this screen subscribing to the history.
  const panel = (
    <EditorPanel
      holdsPicker={pickerVisible}
      onResetPress={resetActiveTool}
      footer={
        <EditorFooter
          tool={tool}
          confirmLoading={confirmLoading}
          onToolPress={selectTool}
          onClosePress={askToExit}
          onConfirmPress={() => onConfirmPress(history.draft(), tool)}
        />
      }
    >
      {tool === 'crop' && <CropPanel history={history} picture={picture} />}
      {tool === 'rotate' && <RotatePanel history={history} />}
      {tool === 'paint' &&
        (pickerVisible ? (
          <ColorPicker history={history} lastHue={pickerHue} onClose={() => setPickerVisible(false)} />
        ) : (
          <PaintPanel history={history} onPickerPress={() => setPickerVisible(true)} />
        ))}
    </EditorPanel>
  );

  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.page}
      outerChildren={<WardrobeBackButton top={insets.top + s(22)} onPress={askToExit} />}
      overlayChildren={panel}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          编辑图片
        </Text>
      </View>
      <View style={styles.preview}>
        <View>
          <PreviewCard tool={tool} history={history} picture={picture} />
          <HistoryButtons history={history} />
        </View>
      </View>
      <SavingOverlay visible={confirmLoading} />
      <ExitConfirmCard
        visible={exitVisible}
        title="确定要退出编辑吗？"
        onCancelPress={() => setExitVisible(false)}
        onConfirmPress={exit}
      />
    </ScreenContainer>
  );
}

/**
 * The header starts below the top inset and has a fixed height; the preview takes the height that
 * is left and centres the card in it.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: linearGradient('bottom right', [EDITOR_COLORS.pageTop, EDITOR_COLORS.pageBottom]),
    header: {
      marginTop: insets.top,
      height: s(HEADER_HEIGHT),
      alignItems: 'center',
      justifyContent: 'center',
    },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: EDITOR_COLORS.headerText },
    preview: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  });
