/*
 * Lists the occasions as chips in four columns, in a panel that drops over the page from above.
 * The parent owns the list, its load status and the selection, and the panel reports presses on
 * chips, retry and close. The backdrop, the arrow button and the back key all lead to `onClose`.
 * Each chip keeps one piece of state, whether its icon failed to load.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { useBackKey } from '../../../design/frame/useBackKey';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Backdrop } from '../../../design/touch/Backdrop';
import { PressArea } from '../../../design/touch/PressArea';
import { useLayerFocus } from '../../../design/touch/useLayerFocus';
import type { WardrobeTag } from '../../../services/api/wardrobeTags';
import type { LoadStatus } from '../../../services/loads/loadStatus';

/**
 * Both the dialog's label and its visible heading.
 */
const TITLE = '全部场合';

interface OccasionPanelProps {
  /**
   * Drawn whatever `status` says, so occasions that are passed during a reload or after a failure
   * stay on screen below the status line. An empty list with neither status leaves the grid blank.
   */
  occasions: WardrobeTag[];
  status: LoadStatus;
  /**
   * Undefined matches no id, so no chip is marked.
   */
  selectedId: number | undefined;
  /**
   * Gets the whole tag, not just its id. The panel does not close itself after a choice, so that
   * is up to the parent.
   */
  onOccasionPress: (occasion: WardrobeTag) => void;
  onRetryPress: () => void;
  onClose: () => void;
}

/** Hangs from the top edge. It is no window of its own: the tab bar stays above it. */
export function OccasionPanel({
  occasions,
  status,
  selectedId,
  onOccasionPress,
  onRetryPress,
  onClose,
}: OccasionPanelProps) {
  const styles = useStyles(createStyles);
  // Goes to the arrow button, the first control in the panel, as the target for focus when the
  // layer opens.
  const first = useLayerFocus();
  // Works only while the panel is mounted, which the home page does just for the time it is open.
  useBackKey(() => {
    onClose();
    // By the convention of React Native's back handler, true means that the key has been used up
    // and should not also leave the screen.
    return true;
  });
  return (
    <View style={StyleSheet.absoluteFill}>
      <Backdrop style={styles.backdrop} onPress={onClose} />
      <View role="dialog" aria-label={TITLE} style={styles.panel}>
        <View style={styles.titleRow}>
          <Text role="heading" style={styles.title}>
            {TITLE}
          </Text>
          <PressArea ref={first} label="收起场合" margin={8} style={styles.collapse} onPress={onClose}>
            <FigmaImage source={aiAssets.homeSceneArrow} style={styles.collapseIcon} />
          </PressArea>
        </View>
        <ScrollView contentContainerStyle={styles.grid}>
          {status === 'loading' && <Text style={styles.state}>加载中...</Text>}
          {status === 'failed' && (
            <PressArea margin={8} onPress={onRetryPress}>
              <Text style={styles.state}>场合加载失败，点击重试</Text>
            </PressArea>
          )}
          {occasions.map((occasion) => (
            <OccasionChip
              key={occasion.id}
              occasion={occasion}
              selected={occasion.id === selectedId}
              onPress={() => onOccasionPress(occasion)}
            />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

interface OccasionChipProps {
  occasion: WardrobeTag;
  selected: boolean;
  onPress: () => void;
}

/**
 * Shows the icon in place of the name, and falls back to the name if there is no address or the
 * picture fails. The button's label is the name in either case, so a screen reader notices no
 * difference.
 */
function OccasionChip({ occasion: { name, iconImageUrl }, selected, onPress }: OccasionChipProps) {
  const styles = useStyles(createStyles);
  // Once set, it stays set for the life of the chip, which avoids trying a broken address again at
  // each redraw. Chips are keyed by id, so a failure belongs to one occasion, and reopening the
  // panel gives the icon a new chance.
  const [iconFailed, setIconFailed] = useState(false);
  return (
    <View style={styles.cell}>
      <PressArea label={name} aria-pressed={selected} margin={6} style={styles.chip} onPress={onPress}>
        {iconImageUrl && !iconFailed ? (
          <FigmaImage source={{ svgUri: iconImageUrl }} onError={() => setIconFailed(true)} />
        ) : (
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        )}
        {selected && <View style={styles.mark} />}
      </PressArea>
    </View>
  );
}

/**
 * The panel reaches under the status bar, so its padding and least height both include the top
 * inset. Counting s(n) as n, a layout of 750 gives a grid of 714 and cells of 178.5, which hold
 * chips of 124. Wider chips than a cell would run into each other. `state` is as wide as the whole
 * grid, so a status line gets a row to itself above the chips. `mark` is an overlay rather than a
 * border on the chip, so that selecting one does not shift its content.
 */
const createStyles = ({ s, insets, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    backdrop: { backgroundColor: 'rgba(42,36,49,0.4)' },
    panel: {
      minHeight: insets.top + s(240),
      maxHeight: '60%',
      alignItems: 'center',
      paddingTop: insets.top + s(30),
      borderBottomLeftRadius: s(36),
      borderBottomRightRadius: s(36),
      ...linearGradient('bottom', [appPalette.baseWarm, `${appPalette.white} 60%`]),
    },
    titleRow: {
      width: layoutWidth - s(84),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    title: { fontSize: s(32), lineHeight: s(56), fontWeight: '700', color: appPalette.inkPlum },
    collapse: { padding: s(10), transform: [{ rotate: '180deg' }] },
    collapseIcon: { width: s(36), height: s(36) },
    grid: {
      width: layoutWidth - s(36),
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: s(12),
      paddingTop: s(20),
      paddingBottom: s(32),
    },
    state: {
      width: layoutWidth - s(36),
      fontSize: s(26),
      lineHeight: s(96),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    cell: { width: '25%', alignItems: 'center', paddingVertical: s(8) },
    chip: {
      width: s(124),
      height: s(52),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(26),
      backgroundColor: appPalette.fill,
    },
    name: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: appPalette.inkPlum },
    mark: {
      ...StyleSheet.absoluteFill,
      borderWidth: s(2),
      borderRadius: s(26),
      borderColor: appPalette.violet,
    },
  });
