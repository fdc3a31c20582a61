import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../image/FigmaImage';
import { pictureFill } from '../image/pictureFill';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';

interface AccountCodeButtonProps {
  label: string;
  /** In points. */
  width: number;
  height: number;
  /** A framed box picture. Without it the box is drawn plainly. */
  background?: ImageSource;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress: () => void;
}

/** The button beside a code field that asks for a verification code. */
export function AccountCodeButton({
  label,
  width,
  height,
  background,
  style,
  disabled = false,
  onPress,
}: AccountCodeButtonProps) {
  const styles = useStyles(createStyles);
  const box = background ? undefined : [styles.box, disabled && styles.disabledBox];
  return (
    <PressArea disabled={disabled} style={[styles.button, { width, height }, box, style]} onPress={onPress}>
      {background && (
        <FigmaImage
          source={background}
          resizeMode="stretch"
          svgPreserveAspectRatio="none"
          style={[pictureFill, disabled && styles.disabledBackground]}
        />
      )}
      <Text style={[styles.label, disabled && styles.disabledLabel]}>{label}</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: { alignItems: 'center', justifyContent: 'center' },
    box: {
      borderWidth: 1,
      borderColor: appPalette.amber,
      borderRadius: s(20),
      backgroundColor: appPalette.white,
    },
    disabledBox: { borderColor: '#E8E0D8', backgroundColor: '#F7F4F1' },
    disabledBackground: { opacity: 0.75 },
    label: { fontSize: s(24), lineHeight: s(34), fontWeight: '500', color: appPalette.amber },
    disabledLabel: { color: '#C9C1B8' },
  });
