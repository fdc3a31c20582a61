/*
 * Lets the user mix a colour and add it to the palette of the draft. The hue bar sets the hue, the
 * board picks a shade of that hue, and both end in one local colour that the footer shows. The
 * history is read once for the opening colour and written only when the add button is pressed, so
 * closing the picker in another way leaves the draft as it was.
 */
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { clamp } from '../../../../design/geometry/clamp';
import { GradientView } from '../../../../design/gradient/GradientView';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { dragSurface } from '../../../../design/touch/dragSurface';
import { PressArea } from '../../../../design/touch/PressArea';
import { stepActions } from '../../../../design/touch/stepActions';
import { usePanGesture } from '../../../../design/touch/usePanGesture';
import { useTrackTouch } from '../../../../design/touch/useTrackTouch';
import { EDITOR_COLORS } from '../editorColors';
import { PaintAddSwatchIcon, PaintHueHandle } from '../glyphs';
import type { EditorHistory } from '../history';
import { addPaintColor, boardColor, currentPaintColor, hslToHex, hueBarColor } from './palette';

interface ColorPickerProps {
  history: EditorHistory;
  /** The hue outlives the picker: it opens where it was left. */
  lastHue: RefObject<number>;
  onClose: () => void;
}

/**
 * In design units, like the other lengths here: the styles pass it through the screen scale.
 */
const PAINT_PICKER_BOARD_HEIGHT = 214;

/** In points. A finger that travels further is no tap. */
const TAP_TRAVEL = 10;

// Both are drawn by the rules that pick, so a finger gets the colour that it touches.
const HUE_STOPS = [0, 60, 120, 180, 240, 300, 360].map(hueBarColor);
/**
 * White fades out towards the middle and black comes in after it. Each fades to a clear form of
 * itself, so only the opacity changes, and the full hue shows at 50%.
 */
const LIGHTNESS_STOPS = ['#FFFFFF', 'rgba(255,255,255,0) 50%', 'rgba(0,0,0,0) 50%', '#000000'];

/** Mixes a colour for the palette. */
export function ColorPicker({ history, lastHue, onClose }: ColorPickerProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // The ref keeps the hue for the next opening but redraws nothing; the state moves the handle and
  // tints the board. They have to be set together.
  const [hue, setHue] = useState(lastHue.current);
  // Starts from the draft's colour, not from the hue, so the two need not match until something is
  // picked.
  const [color, setColor] = useState(() => currentPaintColor(history.draft()));

  // A new hue also replaces a shade picked on the board before.
  const pickHue = (next: number) => {
    lastHue.current = next;
    setHue(next);
    setColor(hueBarColor(next));
  };
  const add = () => {
    // The function form works on the draft as it is at the press, and the addition is one undo
    // step.
    history.commitDraftChange((draft) => addPaintColor(draft, color));
    onClose();
  };

  return (
    <View>
      <View style={styles.grip} />
      <ColorBoard hue={hue} onPick={setColor} />
      <HueBar hue={hue} onPick={pickHue} />
      <View style={styles.footer}>
        <PressArea margin={s(10)} style={[styles.add, styles.raised]} onPress={add}>
          <FigmaImage source={PaintAddSwatchIcon} style={styles.plus} />
          <Text style={styles.addLabel}>新增</Text>
        </PressArea>
        <View style={styles.ring}>
          <View style={[styles.swatch, styles.neutral]} />
        </View>
        <View accessible role="img" aria-label={`当前颜色 ${color}`} style={[styles.ring, styles.raised]}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
        </View>
      </View>
    </View>
  );
}

/**
 * The base runs from grey to the full hue, left to right, and the lightness lies over it. That
 * overlay takes no touches, so they reach the board with its own coordinates.
 */
function ColorBoard({ hue, onPick }: { hue: number; onPick: (color: string) => void }) {
  const styles = useStyles(createStyles);
  // Filled in by onLayout. Until then the size is 1 by 1, so the division is never by zero. A ref
  // is enough, since the size is read only when a touch ends.
  const board = useRef({ width: 1, height: 1 });
  const tap = usePanGesture({
    onEnd({ x, y, dx, dy }, released) {
      const { width, height } = board.current;
      // A move of (6, 7) travels about 9.2 and still picks; (6, 8) travels exactly 10 and doesn't.
      // On a board 300 wide, an x of 75 is passed on as 0.25.
      if (released && Math.hypot(dx, dy) < TAP_TRAVEL) onPick(boardColor(hue, x / width, y / height));
    },
  });
  return (
    <GradientView
      role="img"
      aria-label="色板"
      colors={['#808080', hslToHex(hue, 1, 0.5)]}
      to="right"
      style={[styles.board, dragSurface]}
      onLayout={({ nativeEvent }) => {
        board.current = nativeEvent.layout;
      }}
      {...tap}
    >
      <GradientView pointerEvents="none" colors={LIGHTNESS_STOPS} style={StyleSheet.absoluteFill} />
    </GradientView>
  );
}

function HueBar({ hue, onPick }: { hue: number; onPick: (hue: number) => void }) {
  const styles = useStyles(createStyles);
  // A quarter of the way along gives a hue of 90. The step actions for assistive technology move
  // by 10 instead and stop at the ends: a step up from 355 gives 360, not 5.
  const touch = useTrackTouch((fraction) => onPick(fraction * 360));
  return (
    <View
      role="slider"
      aria-label="色相"
      aria-valuemin={0}
      aria-valuemax={360}
      aria-valuenow={Math.round(hue)}
      style={[styles.hueRow, dragSurface]}
      {...stepActions((by) => onPick(clamp(hue + by * 10, 0, 360)))}
      {...touch}
    >
      <GradientView pointerEvents="none" colors={HUE_STOPS} to="right" style={styles.hueStrip}>
        <View style={[styles.handlePlace, { left: `${(hue / 360) * 100}%` }]}>
          <FigmaImage source={PaintHueHandle} style={styles.handle} />
        </View>
      </GradientView>
    </View>
  );
}

/**
 * A hue of 90 puts the left edge of handlePlace at 25%. Its negative margin of half the handle's
 * 30 then brings the middle of the handle onto that point.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    grip: {
      alignSelf: 'center',
      width: s(109),
      height: s(6),
      marginTop: s(20),
      marginBottom: s(50),
      borderRadius: s(3),
      backgroundColor: EDITOR_COLORS.accentBorder,
    },
    board: { height: s(PAINT_PICKER_BOARD_HEIGHT), overflow: 'hidden', borderRadius: s(32) },
    hueRow: { paddingVertical: s(30), marginHorizontal: s(8) },
    hueStrip: { height: s(6), justifyContent: 'center', borderRadius: s(3) },
    handlePlace: { position: 'absolute', marginLeft: -s(30) / 2 },
    handle: { width: s(30), height: s(30) },
    footer: { flexDirection: 'row', alignItems: 'center', gap: s(16), paddingBottom: s(10) },
    raised: {
      backgroundColor: EDITOR_COLORS.white,
      boxShadow: `0px ${s(2)}px ${s(10)}px ${EDITOR_COLORS.accentBorder}`,
    },
    add: {
      height: s(58),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      paddingLeft: s(18),
      paddingRight: s(26),
      borderRadius: s(29),
    },
    plus: { width: s(32), height: s(32) },
    addLabel: { fontSize: s(26), lineHeight: s(36), color: EDITOR_COLORS.black },
    ring: {
      width: s(54),
      height: s(54),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(27),
    },
    swatch: { width: s(42), height: s(42), borderRadius: s(21) },
    neutral: { borderWidth: 1, borderColor: EDITOR_COLORS.divider, backgroundColor: '#F1F1F1' },
  });
