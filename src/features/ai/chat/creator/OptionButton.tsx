/*
 * Draws a bordered button with a one-line label and a chevron, for an option whose values open in
 * a layer above the sheet. It holds no state: the caller passes the current value inside `label`
 * and opens the layer in `onPress`.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { chatPalette } from '../chatPalette';
import { useChatStyles } from '../useChatStyles';

interface OptionButtonProps {
  label: string;
  /**
   * Applied after the button's own style, so it wins where both set the same property. Callers
   * give the size here.
   */
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function OptionButton({ label, style, onPress }: OptionButtonProps) {
  const styles = useChatStyles(createStyles);
  return (
    <PressArea style={[styles.button, style]} onPress={onPress}>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <FigmaImage source={aiAssets.chatChevronDown} style={styles.chevron} />
    </PressArea>
  );
}

/**
 * The label may shrink but the chevron may not, so a long name is cut short and the chevron stays
 * whole. At a width of 220, paddings, gap and chevron take 68, which leaves about 152 for the
 * text.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(4),
      paddingLeft: s(20),
      paddingRight: s(12),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      borderRadius: s(20),
    },
    label: { flexShrink: 1, fontSize: s(24), lineHeight: s(36), color: appPalette.charcoal },
    chevron: { width: s(32), height: s(32), color: chatPalette.quiet },
  });
