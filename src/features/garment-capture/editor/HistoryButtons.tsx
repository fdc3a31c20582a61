/*
 * Draws the undo and redo buttons of an editor history. Whether each can be pressed is read from
 * the history's zustand store, and presses go straight to the history, so the parent only has to
 * pass the history in.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import type { Drawing } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { HISTORY_HEIGHT } from './editorLayout';
import { HistoryRedoGlyph, HistoryUndoGlyph } from './glyphs';
import { canRedo, canUndo, type EditorHistory } from './history';

export function HistoryButtons({ history }: { history: EditorHistory }) {
  const styles = useStyles(createStyles);
  // Each subscription causes a render only when its selector's result changes, so edits that leave
  // both answers as they were don't redraw the buttons.
  const undoable = useStore(history.store, canUndo);
  const redoable = useStore(history.store, canRedo);
  // undoDraft and redoDraft are passed as bare functions, so they must work without being called
  // on the history object.
  return (
    <View style={styles.row}>
      <HistoryButton label="撤销" glyph={HistoryUndoGlyph} disabled={!undoable} onPress={history.undoDraft} />
      <HistoryButton label="重做" glyph={HistoryRedoGlyph} disabled={!redoable} onPress={history.redoDraft} />
    </View>
  );
}

interface HistoryButtonProps {
  label: string;
  glyph: Drawing;
  /**
   * Blocks the press and also fades the button, in both the area and the glyph.
   */
  disabled: boolean;
  onPress: () => void;
}

function HistoryButton({ label, glyph, disabled, onPress }: HistoryButtonProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <PressArea
      label={label}
      margin={s(15)}
      disabled={disabled}
      style={disabled && styles.disabled}
      onPress={onPress}
    >
      <FigmaImage source={glyph} style={[styles.glyph, disabled && styles.disabledGlyph]} />
    </PressArea>
  );
}

/**
 * A disabled button is faded twice: the area's opacity of 0.35 times the tint's 0.26 gives about
 * 0.09. An enabled one gets false in place of both styles, which React Native ignores, so its
 * glyph isn't tinted here.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: {
      height: s(HISTORY_HEIGHT),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(32),
      paddingHorizontal: s(16),
    },
    glyph: { width: s(54), height: s(54) },
    disabled: { opacity: 0.35 },
    disabledGlyph: { tintColor: 'rgba(69,64,60,0.26)' },
  });
