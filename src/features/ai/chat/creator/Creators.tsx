/*
 * Collects what a picture or video request needs and sends it as one text message. The chosen
 * values and typed prompts live here, while the sheets, menus and pickers report changes back
 * through the setters. An option press sets the single `layer` that lies over the sheet, and
 * choosing in that layer updates the state and clears it again. The reference picture and the
 * scene are shared by both sheets, whereas prompts and ratios are kept separately for each. A send
 * press formats the current state for `onSendMessage`, or stops the running answer while
 * `isSending` is true.
 */
import { memo, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { ImageSource } from '../../../../assets/imageSource';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import type { AigcScene } from '../../../../services/api/chat';
import { useChatStyles } from '../useChatStyles';
import { CreatorSheet } from './CreatorSheet';
import { type CreatorKind, formatImageCreatorQuestion, formatVideoCreatorQuestion } from './creatorQuestion';
import { OptionButton } from './OptionButton';
import { DURATIONS, OptionMenu, RATIOS } from './OptionMenu';
import { SceneSheet } from './SceneSheet';
import { TryOnHistoryPicker } from './TryOnHistoryPicker';
import type { ReferencePicture } from './useTryOnPictures';

interface CreatorsProps {
  /**
   * Undefined shows neither sheet.
   */
  shown: CreatorKind | undefined;
  /**
   * While true, a send press calls `onStopGeneration` and sends nothing.
   */
  isSending: boolean;
  keyboardVisible: boolean;
  sendButtonIcon: ImageSource | undefined;
  onSendMessage: (text: string) => void;
  onStopGeneration: () => void;
  onClose: () => void;
}

/** What lies over the open sheet. */
type Layer = 'ratio' | 'duration' | 'tryOns' | 'scenes';

/** The sheets that ask for a picture and for a video. What was chosen and typed stays for the next request. */
export const Creators = memo(
  ({ shown, isSending, keyboardVisible, sendButtonIcon, ...on }: CreatorsProps) => {
    const styles = useChatStyles(createStyles);
    const [layer, setLayer] = useState<Layer>();
    const [referencePicture, setReferencePicture] = useState<ReferencePicture>();
    // Kept apart from `referencePicture`, because the picker reports its selection here whenever
    // it closes, confirmed or not. Closing it on picture B without confirming leaves A as the
    // reference, and the next opening offers B.
    const [selectedTryOn, setSelectedTryOn] = useState<ReferencePicture>();
    // Undefined until a scene is pressed or the list of scenes first arrives, which chooses its
    // first one. From then on its `url` goes into picture requests as `refImageUrl`.
    const [chosenScene, setChosenScene] = useState<AigcScene>();
    const [picturePrompt, setPicturePrompt] = useState('');
    const [pictureRatio, setPictureRatio] = useState('9:16');
    const [videoPrompt, setVideoPrompt] = useState('');
    const [videoRatio, setVideoRatio] = useState('9:16');
    // Must be spelled exactly as in `DURATIONS.values`, because the menu marks the chosen row by
    // comparing strings. The same holds for both ratios and `RATIOS.values`.
    const [videoDuration, setVideoDuration] = useState('10s');

    const closeLayer = () => setLayer(undefined);
    // A new layer replaces the one before, so two are never open together.
    function openLayer(opened: Layer) {
      Keyboard.dismiss();
      setLayer(opened);
    }
    // The layer belongs to this component and not to a sheet, so it has to be cleared along with
    // it. Left at 'ratio', it would make the next sheet open with its ratio menu already showing.
    function closeCreator() {
      closeLayer();
      on.onClose();
    }
    // Stopping comes first and needs no picture; it also leaves the sheet open. Without a
    // reference picture nothing is sent or closed. Closing before formatting loses nothing, since
    // the setters don't change the values this render has captured.
    function submit(format: (imageUrl: string) => string) {
      if (isSending) return on.onStopGeneration();
      if (!referencePicture) return;
      closeCreator();
      on.onSendMessage(format(referencePicture.imageUrl));
    }
    const submitPictureQuestion = () =>
      submit((mainImageUrl) =>
        formatImageCreatorQuestion({ mainImageUrl, refImageUrl: chosenScene?.url, prompt: picturePrompt }),
      );
    // Unlike a picture question, which gets a default prompt when its own is blank, a video
    // question keeps an empty prompt empty.
    const submitVideoQuestion = () =>
      submit((fileUrl) =>
        formatVideoCreatorQuestion({
          fileUrl,
          prompt: videoPrompt,
          ratio: videoRatio,
          duration: videoDuration,
        }),
      );

    // What both sheets have in common. `menuOpen` is true for the two small menus only, as the
    // try-on and scene pickers are windows of their own.
    const sheet = {
      keyboardVisible,
      sendButtonIcon,
      menuOpen: layer === 'ratio' || layer === 'duration',
      imageUrl: referencePicture?.imageUrl,
      onReferencePress: () => openLayer('tryOns'),
      onClose: closeCreator,
    };
    // Windows of their own, drawn inside the open sheet's so that they lie above it.
    const pickers = (
      <>
        {layer === 'tryOns' && (
          <TryOnHistoryPicker
            earlier={selectedTryOn}
            onConfirm={setReferencePicture}
            onClose={(selected) => {
              setSelectedTryOn(selected);
              closeLayer();
            }}
          />
        )}
        <SceneSheet
          visible={layer === 'scenes'}
          chosenScene={chosenScene}
          onChoose={setChosenScene}
          onClose={closeLayer}
        />
      </>
    );

    return (
      <>
        <CreatorSheet
          {...sheet}
          kind="picture"
          visible={shown === 'picture'}
          prompt={picturePrompt}
          sendDisabled={!referencePicture}
          onPromptChange={setPicturePrompt}
          onSend={submitPictureQuestion}
          options={
            <>
              <OptionButton
                label={`比例${pictureRatio}`}
                style={styles.pictureRatio}
                onPress={() => openLayer('ratio')}
              />
              <OptionButton
                label={chosenScene?.describe ?? '场景'}
                style={styles.pictureScene}
                onPress={() => openLayer('scenes')}
              />
            </>
          }
        >
          {layer === 'ratio' && (
            <OptionMenu
              {...RATIOS}
              left={24}
              value={pictureRatio}
              onChoose={setPictureRatio}
              onClose={closeLayer}
            />
          )}
          {pickers}
        </CreatorSheet>
        <CreatorSheet
          {...sheet}
          kind="video"
          visible={shown === 'video'}
          prompt={videoPrompt}
          sendDisabled={false}
          onPromptChange={setVideoPrompt}
          onSend={submitVideoQuestion}
          options={
            <>
              <OptionButton
                label={`比例 ${videoRatio}`}
                style={styles.videoRatio}
                onPress={() => openLayer('ratio')}
              />
              <OptionButton
                label={`时长 ${videoDuration}`}
                style={styles.videoDuration}
                onPress={() => openLayer('duration')}
              />
              <OptionButton
                label={`场景 ${chosenScene?.describe ?? '山野徒步'}`}
                style={styles.videoScene}
                onPress={() => openLayer('scenes')}
              />
            </>
          }
        >
          {layer === 'ratio' && (
            <OptionMenu
              {...RATIOS}
              left={44}
              value={videoRatio}
              onChoose={setVideoRatio}
              onClose={closeLayer}
            />
          )}
          {layer === 'duration' && (
            <OptionMenu
              {...DURATIONS}
              left={247}
              value={videoDuration}
              onChoose={setVideoDuration}
              onClose={closeLayer}
            />
          )}
          {pickers}
        </CreatorSheet>
      </>
    );
  },
);

/**
 * Widths are minimums, so a longer label can widen its button. The picture's scene button also has
 * a maximum, beyond which `OptionButton` cuts the scene's name to fit one line.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    pictureRatio: { minWidth: s(192), height: s(66) },
    pictureScene: { minWidth: s(138), maxWidth: s(220), height: s(66) },
    videoRatio: { minWidth: s(191), height: s(64) },
    videoDuration: { minWidth: s(185), height: s(64) },
    // With a larger system font it needs a line of its own.
    videoScene: { flex: 1, minWidth: s(250), height: s(64) },
  });
