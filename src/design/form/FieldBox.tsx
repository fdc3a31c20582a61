import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../image/FigmaImage';
import { pictureFill } from '../image/pictureFill';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useScreenScale } from '../scale/useScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';

export interface FieldBoxProps {
  /** In points, or as wide as what holds it. */
  width: number | '100%';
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
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onRightPress?: () => void;
}

interface FieldBoxContents {
  /** "group" for a pressable box whose value is a control itself. */
  role?: 'button' | 'group';
  /** Inside the box, under the row. */
  below?: ReactNode;
  /** The field's value. */
  children: ReactNode;
}

/** The box of the account forms: what stands before a value, the value, and what stands after it. */
export function FieldBox({
  width,
  height,
  background,
  paddingHorizontal = 30,
  prefixLabel,
  prefixIcon,
  prefixIconWidth = 12,
  prefixIconHeight = 6,
  showDivider = false,
  dividerIcon,
  rightText,
  rightIcon,
  rightIconWidth = 28,
  rightIconHeight = 28,
  rightIconLabel,
  style,
  onPress,
  onRightPress,
  role = rightIcon ? 'group' : 'button',
  below,
  children,
}: FieldBoxProps & FieldBoxContents) {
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
          style={pictureFill}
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
        {children}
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
      {below}
    </>
  );

  return onPress ? (
    <PressArea role={role} style={boxStyle} onPress={onPress}>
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
    row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    text: { fontSize: s(28), lineHeight: s(38), fontWeight: '500', color: appPalette.inkWarm },
    prefix: { marginRight: s(10) },
    prefixIcon: { marginRight: s(14) },
    dividerIcon: { width: s(2), height: s(29), marginRight: s(16) },
    divider: {
      width: StyleSheet.hairlineWidth,
      height: s(29),
      marginRight: s(16),
      backgroundColor: appPalette.hint,
    },
    rightText: { marginLeft: s(12), color: appPalette.hint },
    right: { marginLeft: s(12) },
  });
