import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../image/FigmaImage';
import { FigmaImageBackground } from '../image/FigmaImageBackground';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';

interface AccountInputFieldProps {
  /** In points. */
  width: number;
  height: number;
  /** A framed box picture. Without it the box is drawn plainly. */
  background?: ImageSource;
  placeholder?: string;
  value?: string;
  prefixLabel?: string;
  prefixIcon?: ImageSource;
  showDivider?: boolean;
  dividerIcon?: ImageSource;
  rightText?: string;
  rightIcon?: ImageSource;
  /** What a press on the right icon does, in Chinese. */
  rightIconLabel?: string;
  textColor?: string;
  placeholderColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onRightPress?: () => void;
  /** Only on a screen that asked for a scale of its own. */
  scale?: ScreenScale;
}

/** A field box that shows a value; it takes no typing. */
export function AccountInputField({
  width,
  height,
  background,
  style,
  onPress,
  scale,
  ...content
}: AccountInputFieldProps) {
  const styles = useStyles(createStyles, scale);
  const size = { width, height };
  const row = <FieldRow {...content} styles={styles} />;
  const outerStyle = background ? style : [styles.row, styles.plainBox, size, style];
  const inside = background ? (
    <FigmaImageBackground source={background} resizeMode="stretch" style={[styles.row, size]}>
      {row}
    </FigmaImageBackground>
  ) : (
    row
  );
  return onPress ? (
    <PressArea style={outerStyle} onPress={onPress}>
      {inside}
    </PressArea>
  ) : (
    <View style={outerStyle}>{inside}</View>
  );
}

type FieldRowProps = Omit<
  AccountInputFieldProps,
  'width' | 'height' | 'background' | 'style' | 'onPress' | 'scale'
> & {
  styles: ReturnType<typeof createStyles>;
};

function FieldRow({
  placeholder,
  value,
  prefixLabel,
  prefixIcon,
  showDivider = false,
  dividerIcon,
  rightText,
  rightIcon,
  rightIconLabel,
  textColor = '#3B3632',
  placeholderColor = '#999999',
  onRightPress,
  styles,
}: FieldRowProps) {
  return (
    <>
      {prefixLabel ? <Text style={styles.prefix}>{prefixLabel}</Text> : null}
      {prefixIcon && <FigmaImage source={prefixIcon} style={styles.prefixIcon} resizeMode="contain" />}
      {showDivider && dividerIcon && (
        <FigmaImage source={dividerIcon} style={styles.dividerIcon} resizeMode="contain" />
      )}
      {showDivider && !dividerIcon && <View style={styles.divider} />}
      <Text numberOfLines={1} style={[styles.text, { color: value ? textColor : placeholderColor }]}>
        {value || placeholder}
      </Text>
      {rightText ? <Text style={styles.rightText}>{rightText}</Text> : null}
      {rightIcon && (
        <PressArea label={rightIconLabel} style={styles.rightIcon} onPress={onRightPress}>
          <FigmaImage source={rightIcon} resizeMode="contain" style={styles.rightPicture} />
        </PressArea>
      )}
    </>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  const text = { fontSize: s(28), lineHeight: s(28), fontWeight: '500' } as const;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: s(30) },
    plainBox: { borderRadius: s(20), backgroundColor: '#F7F6F4' },
    prefix: { ...text, marginRight: s(10), color: '#3B3632' },
    prefixIcon: { width: s(12), height: s(6), marginRight: s(14) },
    dividerIcon: { width: s(2), height: s(29), marginRight: s(16) },
    divider: {
      width: StyleSheet.hairlineWidth,
      height: s(29),
      marginRight: s(16),
      backgroundColor: '#999999',
    },
    // Higher than the letters: a single line is clipped to it.
    text: { ...text, flex: 1, lineHeight: s(38) },
    rightText: { ...text, marginLeft: s(12), color: '#999999' },
    rightIcon: { width: s(28), height: s(28), marginLeft: s(12) },
    rightPicture: { width: '100%', height: '100%' },
  });
};
