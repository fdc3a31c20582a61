import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { type AgreementSegment, ConsentText } from '../../../widgets/consent/ConsentText';

interface AuthAgreementRowProps {
  segments: readonly AgreementSegment[];
  checked: boolean;
  /** Pictures for the tick box, which otherwise draws itself. */
  icon?: ImageSource;
  checkedIcon?: ImageSource;
  /** In design units. */
  iconSize?: number;
  /** The corner radius of a drawn box, in design units: a circle unless given. */
  iconRadius?: number;
  textColor?: string;
  highlightColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onToggle: () => void;
}

/** The tick below a sign-in form with the line that it agrees to. */
export function AuthAgreementRow({
  segments,
  checked,
  icon,
  checkedIcon,
  iconSize = 26,
  iconRadius = iconSize / 2,
  textColor = appPalette.hintWarm,
  highlightColor = appPalette.amber,
  style,
  textStyle,
  onToggle,
}: AuthAgreementRowProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const picture = (checked && checkedIcon) || icon;
  const size = { width: s(iconSize), height: s(iconSize) };

  return (
    // A finger may tick anywhere on the row. For keys and screen readers the links lie beside the box.
    <PressArea
      role="group"
      accessible={false}
      tabIndex={-1}
      margin={8}
      style={[styles.row, style]}
      onPress={onToggle}
    >
      <PressArea
        role="checkbox"
        aria-checked={checked}
        label={segments.map(({ text }) => text).join('')}
        style={styles.slot}
        onPress={onToggle}
      >
        {picture ? (
          <FigmaImage source={picture} resizeMode="contain" style={size} />
        ) : (
          <View style={[styles.box, size, { borderRadius: s(iconRadius) }, checked && styles.checkedBox]}>
            {checked && (
              <Text
                aria-hidden
                // It belongs to the box, which doesn't grow with the font.
                allowFontScaling={false}
                style={[styles.tick, { fontSize: s(iconSize * 0.7), lineHeight: s(iconSize) }]}
              >
                ✓
              </Text>
            )}
          </View>
        )}
      </PressArea>
      <ConsentText
        segments={segments}
        highlightColor={highlightColor}
        style={[styles.text, { color: textColor }, textStyle]}
      />
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', maxWidth: '100%' },
    slot: { width: s(30), height: s(30), marginRight: s(10), alignItems: 'center', justifyContent: 'center' },
    box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: '#CFCFCF' },
    checkedBox: { borderColor: appPalette.amber, backgroundColor: appPalette.amber },
    tick: { fontWeight: '700', color: appPalette.white },
    text: { flexShrink: 1, fontSize: s(24), lineHeight: s(32), fontWeight: '500', textAlign: 'center' },
  });
