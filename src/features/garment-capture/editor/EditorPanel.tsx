/*
 * Lays out a bottom sheet with a reset chip pinned at the top left, a scrolling area for the
 * controls and a footer beneath. The column's height is fixed, so the controls get what the footer
 * leaves and scroll when they need more. holdsPicker switches to the picker's height and drops the
 * padding that keeps controls below the chip.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { EDITOR_COLORS } from './editorColors';
import { PANEL_HEIGHT, PICKER_PANEL_HEIGHT } from './editorLayout';

interface EditorPanelProps {
  /** The colour picker needs more room, and begins beside the reset chip. */
  holdsPicker: boolean;
  /**
   * Stays outside the scrolling area, so it remains in place however long the controls are.
   */
  footer: ReactNode;
  /**
   * The panel doesn't know the active tool; the caller decides what a reset covers.
   */
  onResetPress: () => void;
  children: ReactNode;
}

/** The sheet along the foot of the screen, with the controls of one tool. */
export function EditorPanel({ holdsPicker, footer, onResetPress, children }: EditorPanelProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // The chip comes before the scrolling area yet must lie over it, hence its zIndex. Its top and
  // left margins of 20 and 32 equal its distance from the column's edges, and the bottom margin of
  // 4 ends where the padded controls begin: 20 + 42 + 4 = 66.
  return (
    <View style={styles.sheet}>
      <View style={[styles.column, holdsPicker && styles.pickerColumn]}>
        <PressArea
          margin={{ top: s(20), right: s(20), bottom: s(4), left: s(32) }}
          style={styles.reset}
          onPress={onResetPress}
        >
          <Text style={styles.resetLabel}>重置</Text>
        </PressArea>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.controls, !holdsPicker && styles.belowReset]}
        >
          {children}
        </ScrollView>
        {footer}
      </View>
    </View>
  );
}

/**
 * The column is 10 shorter than the panel constant because the sheet adds at least 10 of bottom
 * padding. At a scale of 1, an inset of 0 makes the sheet exactly PANEL_HEIGHT, and an inset of 34
 * makes it 24 taller. The negative shadow offset throws the shadow upwards, over the content above
 * the sheet.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      alignSelf: 'stretch',
      alignItems: 'center',
      paddingBottom: Math.max(insets.bottom, s(10)),
      borderTopLeftRadius: s(30),
      borderTopRightRadius: s(30),
      backgroundColor: EDITOR_COLORS.sheet,
      boxShadow: `0px ${s(-6)}px ${s(24)}px ${EDITOR_COLORS.footerShadow}`,
    },
    column: { width: '100%', maxWidth: s(1040), height: s(PANEL_HEIGHT - 10) },
    pickerColumn: { height: s(PICKER_PANEL_HEIGHT - 10) },
    reset: {
      position: 'absolute',
      zIndex: 1,
      top: s(20),
      left: s(32),
      height: s(42),
      justifyContent: 'center',
      paddingHorizontal: s(22),
      borderRadius: s(21),
      backgroundColor: EDITOR_COLORS.chipBg,
    },
    resetLabel: { fontSize: s(24), lineHeight: s(34), color: EDITOR_COLORS.mutedText },
    controls: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: s(40) },
    belowReset: { paddingTop: s(66) },
  });
