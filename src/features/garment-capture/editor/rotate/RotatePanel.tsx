/*
 * Draws the controls that turn and mirror the picture: a row of buttons made from a table, and a
 * slider with the current angle above it. A button reads the displayed draft to know whether it is
 * lit, and hands its change to the history when pressed. Buttons, bubble and slider share the
 * draft's rotationAngle, and no copy of it is kept here.
 */
import { type ImageStyle, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import type { Drawing } from '../../../../assets/imageSource';
import { clamp } from '../../../../design/geometry/clamp';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import type { ClothesEditorDraft } from '../draft';
import { EDITOR_COLORS } from '../editorColors';
import { FlipGlyph, RotateLeftGlyph } from '../glyphs';
import { displayedDraft, type EditorHistory } from '../history';
import { RangeSlider } from '../RangeSlider';
import { glyphColor, ToolOption } from '../ToolOption';
import { useDraftField } from '../useDraftField';

interface RotateAction {
  label: string;
  glyph: Drawing;
  /** In design units. */
  size: number;
  /**
   * Turns or mirrors the glyph, so that one drawing serves two opposite actions.
   */
  transform?: ImageStyle['transform'];
  /** It is on or off, and a screen reader says which. */
  isSwitch?: true;
  isSelected: (draft: ClothesEditorDraft) => boolean;
  /**
   * Works from the draft it is given and returns just the fields to replace.
   */
  change: (draft: ClothesEditorDraft) => Partial<ClothesEditorDraft>;
}

/**
 * Bounds the buttons and the slider alike, so that a press can't leave the slider's range.
 */
const MAX_ANGLE = 180;
const ROTATION_TICKS = [-90, -60, -30, 0, 30, 60, 90];

/**
 * Stops at the ends instead of wrapping round: from 170 a step of 15 gives 180, and a further one
 * changes nothing.
 */
const rotateBy =
  (step: number): RotateAction['change'] =>
  ({ rotationAngle }) => ({ rotationAngle: clamp(rotationAngle + step, -MAX_ANGLE, MAX_ANGLE) });

const ROTATE_ACTIONS: RotateAction[] = [
  {
    label: '向左旋转',
    glyph: RotateLeftGlyph,
    size: 54,
    // Lit by the sign of the angle, not by the last press: one press at 30 leaves 15, so the other
    // button stays lit. At 0 neither is.
    isSelected: ({ rotationAngle }) => rotationAngle < 0,
    change: rotateBy(-15),
  },
  {
    label: '向右旋转',
    glyph: RotateLeftGlyph,
    size: 54,
    transform: [{ scaleX: -1 }],
    isSelected: ({ rotationAngle }) => rotationAngle > 0,
    change: rotateBy(15),
  },
  {
    label: '左右翻转',
    glyph: FlipGlyph,
    size: 70,
    isSwitch: true,
    isSelected: ({ flipHorizontal }) => flipHorizontal,
    change: ({ flipHorizontal }) => ({ flipHorizontal: !flipHorizontal }),
  },
  {
    label: '上下翻转',
    glyph: FlipGlyph,
    size: 70,
    transform: [{ rotate: '90deg' }],
    isSwitch: true,
    isSelected: ({ flipVertical }) => flipVertical,
    change: ({ flipVertical }) => ({ flipVertical: !flipVertical }),
  },
];

/**
 * The labels serve as React keys, so no two actions may share one.
 */
export function RotatePanel({ history }: { history: EditorHistory }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.panel}>
      <View style={styles.actions}>
        {ROTATE_ACTIONS.map((action) => (
          <ActionButton key={action.label} history={history} action={action} />
        ))}
      </View>
      <RotationRange history={history} />
    </View>
  );
}

function ActionButton({ history, action }: { history: EditorHistory; action: RotateAction }) {
  const { label, glyph, size, transform = [], isSwitch, isSelected, change } = action;
  const { s } = useScreenScale();
  // The selector yields a boolean, so going from 20° to 40° doesn't redraw a turn button, while
  // crossing 0 does.
  const selected = useStore(history.store, (state) => isSelected(displayedDraft(state)));
  return (
    <ToolOption
      {...(isSwitch && { role: 'switch', 'aria-checked': selected })}
      label={label}
      selected={selected}
      iconHeight={s(70)}
      onPress={() => history.commitDraftChange(change)}
    >
      <View style={{ transform }}>
        <FigmaImage source={glyph} style={{ width: s(size), height: s(size), color: glyphColor(selected) }} />
      </View>
    </ToolOption>
  );
}

function RotationRange({ history }: { history: EditorHistory }) {
  const styles = useStyles(createStyles);
  // The ticks are compared with it exactly: 30 blackens one, 31 none.
  const angle = useDraftField(history, 'rotationAngle');
  return (
    <View style={styles.range}>
      <View style={styles.bubble}>
        <Text style={styles.angle}>{`${angle}°`}</Text>
      </View>
      <RangeSlider
        history={history}
        field="rotationAngle"
        label="旋转角度"
        low={-MAX_ANGLE}
        high={MAX_ANGLE}
        ticks={ROTATION_TICKS}
        tickColor={(tick) => (tick === angle ? EDITOR_COLORS.black : 'rgba(15, 14, 17, 0.12)')}
      />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    panel: { gap: s(30) },
    actions: { flexDirection: 'row', marginHorizontal: -s(16) },
    range: { gap: s(10) },
    bubble: {
      alignSelf: 'center',
      minWidth: s(64),
      minHeight: s(40),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(14),
      borderRadius: s(20),
      backgroundColor: EDITOR_COLORS.divider,
    },
    angle: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: EDITOR_COLORS.black },
  });
