/*
 * Draws a dark card with a heading, a line of explanation and a list of answers, inside the window
 * that PromptWindow provides. The caller controls visible, and a press just runs the handler of
 * its option, so that handler has to see to the closing. Sizes here are fixed numbers and do not
 * pass through the screen scale.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import { PressArea } from '../../../design/touch/PressArea';
import { PromptWindow } from './PromptWindow';

interface SystemPromptProps {
  visible: boolean;
  /**
   * Serves as the visible heading and as the window's label for screen readers.
   */
  title: string;
  subtitle: string;
  /**
   * Drawn in the given order. The label is the React key, so no two options may share one.
   */
  options: readonly { label: string; onPress: () => void }[];
  /** Side by side instead of one below the other. */
  inRow?: boolean;
  onRequestClose: () => void;
}

/** A question in the manner of the system's own permission dialogs. */
export function SystemPrompt({
  visible,
  title,
  subtitle,
  options,
  inRow,
  onRequestClose,
}: SystemPromptProps) {
  // An option has a line along its top in either layout. In a row, the options after the first
  // also get a line on the left, so two options have one divider between them.
  return (
    <PromptWindow label={title} visible={visible} onRequestClose={onRequestClose}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
        <View style={inRow && styles.row}>
          {options.map(({ label, onPress }, index) => (
            <PressArea
              key={label}
              style={[styles.option, inRow && styles.half, inRow && index > 0 && styles.divided]}
              pressedStyle={styles.pressed}
              onPress={onPress}
            >
              <Text style={styles.optionLabel}>{label}</Text>
            </PressArea>
          ))}
        </View>
      </View>
    </PromptWindow>
  );
}

const line = 'rgba(255,255,255,0.16)';

/**
 * The card stops growing at 360 wide. Its hidden overflow cuts the pressed colour of the lower
 * options to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 360, borderRadius: 16, overflow: 'hidden', backgroundColor: '#2B2B2D' },
  texts: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 20 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', textAlign: 'center', color: appPalette.white },
  subtitle: {
    marginTop: 6,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: 'rgba(255,255,255,0.72)',
  },
  row: { flexDirection: 'row' },
  option: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: line,
  },
  half: { flex: 1 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth },
  pressed: { backgroundColor: 'rgba(255,255,255,0.08)' },
  optionLabel: { fontSize: 17, lineHeight: 22, color: '#4DA3FF' },
});
