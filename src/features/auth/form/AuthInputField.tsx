import { type StyleProp, StyleSheet, Text, type TextInputProps, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FieldInput } from '../../../design/form/FieldInput';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { ErrorText } from './ErrorText';

type InputProps = Pick<
  TextInputProps,
  | 'value'
  | 'placeholder'
  | 'editable'
  | 'keyboardType'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'secureTextEntry'
  | 'onChangeText'
  | 'onSubmitEditing'
>;

export interface AuthInputFieldProps extends InputProps {
  /** In points. */
  width: number;
  height: number;
  /** A framed box picture. Without it the box is drawn plainly. */
  background?: ImageSource;
  /** In design units, as are the sizes of the icons. */
  paddingHorizontal?: number;
  prefixLabel?: string;
  prefixIcon?: ImageSource;
  prefixIconWidth?: number;
  prefixIconHeight?: number;
  showDivider?: boolean;
  dividerIcon?: ImageSource;
  rightText?: string;
  rightIcon?: ImageSource;
  rightIconWidth?: number;
  rightIconHeight?: number;
  /** What a press on the right icon does, in Chinese. */
  rightIconLabel?: string;
  textColor?: string;
  placeholderColor?: string;
  errorText?: string | null;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onRightPress?: () => void;
}

/** The text field of the sign-in forms, its error text inside the box. */
export function AuthInputField({
  width,
  height,
  background,
  paddingHorizontal = 30,
  prefixLabel,
  prefixIcon,
  prefixIconWidth = 24,
  prefixIconHeight = 24,
  showDivider = false,
  dividerIcon,
  rightText,
  rightIcon,
  rightIconWidth = 28,
  rightIconHeight = 28,
  rightIconLabel,
  textColor = '#3B3632',
  placeholderColor = '#999999',
  errorText,
  style,
  onPress,
  onRightPress,
  ...input
}: AuthInputFieldProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const boxStyle = [
    styles.box,
    !background && styles.plainBox,
    { width, height, paddingHorizontal: s(paddingHorizontal) },
    style,
  ];

  const content = (
    <>
      {background && (
        <FigmaImage
          source={background}
          resizeMode="stretch"
          svgPreserveAspectRatio="none"
          style={[styles.background, { width, height }]}
        />
      )}
      <View style={styles.row}>
        {prefixLabel ? <Text style={[styles.text, styles.prefix]}>{prefixLabel}</Text> : null}
        {prefixIcon && (
          <FigmaImage
            source={prefixIcon}
            resizeMode="contain"
            style={[styles.prefixIcon, { width: s(prefixIconWidth), height: s(prefixIconHeight) }]}
          />
        )}
        {showDivider && dividerIcon && (
          <FigmaImage source={dividerIcon} resizeMode="contain" style={styles.dividerIcon} />
        )}
        {showDivider && !dividerIcon && <View style={styles.divider} />}
        <FieldInput {...input} placeholderTextColor={placeholderColor} style={{ color: textColor }} />
        {rightText ? <Text style={[styles.text, styles.rightText]}>{rightText}</Text> : null}
        {rightIcon && (
          <PressArea label={rightIconLabel} margin={12} style={styles.right} onPress={onRightPress}>
            <FigmaImage
              source={rightIcon}
              resizeMode="contain"
              style={{ width: s(rightIconWidth), height: s(rightIconHeight) }}
            />
          </PressArea>
        )}
      </View>
      <ErrorText text={errorText} style={styles.error} />
    </>
  );

  return onPress ? (
    <PressArea role="group" style={boxStyle} onPress={onPress}>
      {content}
    </PressArea>
  ) : (
    <View style={boxStyle}>{content}</View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    box: { justifyContent: 'center' },
    plainBox: { borderRadius: s(20), backgroundColor: '#F7F6F4' },
    background: { position: 'absolute', top: 0, left: 0 },
    row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    text: { fontSize: s(28), lineHeight: s(38), fontWeight: '500', color: '#3B3632' },
    prefix: { marginRight: s(10) },
    prefixIcon: { marginRight: s(14) },
    dividerIcon: { width: s(2), height: s(29), marginRight: s(16) },
    divider: {
      width: StyleSheet.hairlineWidth,
      height: s(29),
      marginRight: s(16),
      backgroundColor: '#999999',
    },
    rightText: { marginLeft: s(12), color: '#999999' },
    right: { marginLeft: s(12) },
    error: { marginBottom: s(10), fontSize: s(22), lineHeight: s(28) },
  });
