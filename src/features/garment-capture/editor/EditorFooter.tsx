/*
 * Draws the editor's bottom row: close at the left, a tab for each tool in the middle and save at
 * the right. It keeps no state: the tool and the saving flag come in as props and presses go out
 * through callbacks. A tab therefore lights up only once the caller passes the new tool back.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { EditorTool } from './draft';
import { EDITOR_COLORS } from './editorColors';

interface EditorFooterProps {
  tool: EditorTool;
  /**
   * Disables save and replaces its icon with a spinner and text. Close and the tabs don't look at
   * it, so refusing to leave during a save is up to the caller.
   */
  confirmLoading: boolean;
  onToolPress: (tool: EditorTool) => void;
  onClosePress: () => void;
  onConfirmPress: () => void;
}

/**
 * The order here is the order of the tabs. The const assertion keeps each key a literal, which
 * lets it be passed to onToolPress as an EditorTool; a plain string wouldn't compile.
 */
const EDITOR_TOOLS = [
  { key: 'crop', label: '裁剪' },
  { key: 'rotate', label: '旋转' },
  { key: 'paint', label: '涂抹' },
] as const;

export function EditorFooter({
  tool,
  confirmLoading,
  onToolPress,
  onClosePress,
  onConfirmPress,
}: EditorFooterProps) {
  const styles = useStyles(createStyles);
  // Each tab compares its key with tool in three places that must agree: aria-selected for screen
  // readers, the label's style and the indicator's colour.
  return (
    <View style={styles.row}>
      <PressArea label="关闭" style={styles.button} onPress={onClosePress}>
        <FigmaImage source={wardrobeClothesAssets.editorFooterClose} style={styles.icon} />
      </PressArea>
      <View role="tablist" style={styles.tabs}>
        {EDITOR_TOOLS.map(({ key, label }) => (
          <PressArea
            key={key}
            role="tab"
            aria-selected={key === tool}
            style={styles.tab}
            onPress={() => onToolPress(key)}
          >
            <Text style={[styles.label, key === tool && styles.activeLabel]}>{label}</Text>
            <View style={[styles.indicator, key === tool && styles.activeIndicator]} />
          </PressArea>
        ))}
      </View>
      <PressArea
        label="保存"
        disabled={confirmLoading}
        style={[styles.button, confirmLoading && styles.busy]}
        onPress={onConfirmPress}
      >
        {confirmLoading ? (
          <>
            <ActivityIndicator accessibilityLabel="保存中" size="small" color={EDITOR_COLORS.footerIcon} />
            <Text style={styles.busyLabel}>保存中...</Text>
          </>
        ) : (
          <FigmaImage source={wardrobeClothesAssets.editorFooterConfirm} style={styles.icon} />
        )}
      </PressArea>
    </View>
  );
}

/**
 * The side buttons are as wide as the row is high, and the tabs share the rest equally: in a row
 * of 750 at a scale of 1 that is 486, or 162 each. An inactive indicator keeps its size of 32 by 4
 * and merely has no colour, so the labels don't move up or down when the tool changes.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { height: s(132), flexDirection: 'row' },
    button: { width: s(132), alignItems: 'center', justifyContent: 'center' },
    icon: { width: s(58), height: s(58), tintColor: EDITOR_COLORS.footerIcon },
    busy: { opacity: 0.92 },
    busyLabel: { marginTop: s(4), fontSize: s(20), lineHeight: s(28), color: EDITOR_COLORS.mutedText },
    tabs: { flex: 1, flexDirection: 'row' },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: s(8), paddingTop: s(12) },
    label: { fontSize: s(32), lineHeight: s(44), color: EDITOR_COLORS.secondaryText },
    activeLabel: { fontWeight: '500', color: EDITOR_COLORS.black },
    indicator: { width: s(32), height: s(4), borderRadius: s(2) },
    activeIndicator: { backgroundColor: EDITOR_COLORS.accent },
  });
