/*
 * Lets the person pick a scene from a three-column grid in a sheet that slides up. `SceneSheet`
 * supplies the frame, and `SceneGrid` loads the list and shows its loading, failed, empty or
 * filled state. The chosen scene is owned by the caller and comes back as `chosenScene`. A press
 * reports the scene and closes the sheet, whereas the automatic first choice reports it and leaves
 * the sheet open.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { linearGradient } from '../../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { pictureFill } from '../../../../design/image/pictureFill';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { ScrollGroup } from '../../../../design/scroll/ScrollGroup';
import { PressArea } from '../../../../design/touch/PressArea';
import { type AigcScene, getAigcScenes } from '../../../../services/api/chat';
import { resolveErrorText } from '../../../../services/errorText';
import { useLatestLoad } from '../../../../services/loads/useLatestLoad';
import { SlideUpSheet } from '../../../../widgets/dialogs/SlideUpSheet';
import { chatPalette } from '../chatPalette';
import { ListState } from '../ListState';
import { useChatScale, useChatStyles } from '../useChatStyles';

/** Of the window's height. */
const HIGHEST_SHARE = 0.76;

interface SceneChoice {
  chosenScene: AigcScene | undefined;
  /** Also called with the first scene, when the list arrives and none is chosen. */
  onChoose: (scene: AigcScene) => void;
  onClose: () => void;
}

/** The scenes to put a person into. They are read at each opening. */
export function SceneSheet({ visible, ...choice }: SceneChoice & { visible: boolean }) {
  // The same share of the height limits the sheet in `createStyles` and sets its sliding distance,
  // so the sheet is never taller than the way it slides. At a height of 800 both are 608.
  const { height } = useChatScale();
  const styles = useChatStyles(createStyles);
  return (
    <SlideUpSheet
      label="选择场景"
      visible={visible}
      distance={height * HIGHEST_SHARE}
      style={styles.sheet}
      onBackdropPress={choice.onClose}
    >
      <View style={styles.handle} />
      <SceneGrid {...choice} />
    </SlideUpSheet>
  );
}

/**
 * Scenes are compared by this key and not as objects, since a fresh load brings new objects for
 * the same scenes. It falls back to the description when `path` is empty. It is also the React key
 * of a tile, so it has to be unique within the list.
 */
const keyOf = ({ path, describe }: AigcScene) => path || describe;

function SceneGrid({ chosenScene, onChoose, onClose }: SceneChoice) {
  const styles = useChatStyles(createStyles);
  const { status, value: scenes = [], error, reload } = useLatestLoad('scenes', getAigcScenes);
  // Undefined both before the list arrives and when it is empty, so the effect below does nothing
  // in either case.
  const [first] = scenes;
  // Stands above the early returns because hooks must run in the same order at each render. Once
  // the caller has stored the scene, `chosenScene` is set and the effect does nothing more, so an
  // earlier choice is not overwritten when the sheet opens again. `onChoose` should keep its
  // identity between renders, as a state setter does, or the effect runs more often than needed.
  useEffect(() => {
    if (first && !chosenScene) onChoose(first);
  }, [first, chosenScene, onChoose]);
  function chooseScene(scene: AigcScene) {
    onChoose(scene);
    onClose();
  }

  // The order matters: the empty text may appear only after a finished load, or it would flash up
  // while the scenes are still on their way.
  if (status === 'failed')
    return <ListState text={resolveErrorText(error, '场景加载失败')} onRetry={reload} />;
  if (status !== 'loaded') return <ListState loading text="正在加载场景..." />;
  if (!first) return <ListState text="暂无可用场景" />;
  return (
    <ScrollGroup role="radiogroup">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
        {scenes.map((scene) => {
          // The check for undefined comes first because `keyOf` takes its argument apart.
          const chosen = chosenScene !== undefined && keyOf(chosenScene) === keyOf(scene);
          return (
            <PressArea
              key={keyOf(scene)}
              role="radio"
              aria-checked={chosen}
              style={styles.tile}
              onPress={() => chooseScene(scene)}
            >
              <FigmaImage source={{ uri: scene.url }} resizeMode="cover" style={pictureFill} />
              <View style={styles.shade}>
                <Text numberOfLines={1} style={styles.label}>
                  {scene.describe}
                </Text>
              </View>
              {chosen && <View style={[StyleSheet.absoluteFill, styles.mark]} />}
            </PressArea>
          );
        })}
      </ScrollView>
    </ScrollGroup>
  );
}

/**
 * The column gap shares what three tiles and the side paddings leave over, less one pixel and
 * rounded down, so that rounding can't push the third tile onto the next row. With a width of 750
 * and a scale of 1 that is (750 - 1 - 48 - 618) / 2 = 41.5, so 41, and a row takes 700 of the 702
 * available. The mark's border is drawn over the picture and doesn't change the tile's size.
 */
const createStyles = ({ s, insets, width, height }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      maxHeight: height * HIGHEST_SHARE,
      paddingHorizontal: s(24),
      paddingBottom: insets.bottom + s(24),
      borderTopLeftRadius: s(24),
      borderTopRightRadius: s(24),
    },
    handle: {
      alignSelf: 'center',
      width: s(66),
      height: s(8),
      marginTop: s(16),
      marginBottom: s(28),
      borderRadius: s(4),
      backgroundColor: '#D9D9D9',
    },
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: s(16),
      // Not "space-between", which would tear a last row of two apart.
      columnGap: Math.floor((width - 1 - 2 * s(24) - 3 * s(206)) / 2),
    },
    tile: {
      width: s(206),
      height: s(298),
      justifyContent: 'flex-end',
      overflow: 'hidden',
      borderRadius: s(18),
      backgroundColor: chatPalette.lilac,
    },
    shade: {
      height: s(100),
      justifyContent: 'flex-end',
      padding: s(12),
      paddingBottom: s(20),
      ...linearGradient('bottom', ['rgba(0,0,0,0)', 'rgba(0,0,0,0.38)']),
    },
    label: {
      fontSize: s(26),
      lineHeight: s(36),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.white,
    },
    mark: { borderWidth: s(4), borderColor: appPalette.violet, borderRadius: s(18) },
  });
