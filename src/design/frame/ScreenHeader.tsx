/*
 * Lays out a title between a back button, which is there in every case, and an optional button on
 * the right. Both buttons are placed absolutely, so the title is centred on the whole bar whatever
 * stands at its sides. Colours come as props and the sizes from the screen's scale, while the
 * caller's styles are applied last and win.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { sharedAssets } from '../../assets/figma/shared/sharedAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../image/FigmaImage';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';

interface ScreenHeaderProps {
  /**
   * Without a title, or with an empty one, no heading is drawn; the bar keeps its height and the
   * back button its place.
   */
  title?: string;
  backIcon?: ImageSource;
  /**
   * A label or an icon is enough to draw the right button; with both, the icon follows the label.
   */
  rightLabel?: string;
  rightIcon?: ImageSource;
  titleColor?: string;
  rightLabelColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after `titleColor`, so a colour in here wins.
   */
  titleStyle?: StyleProp<TextStyle>;
  onBackPress: () => void;
  /**
   * Has no say in whether the right button is drawn.
   */
  onRightPress?: () => void;
}

/** A screen's title bar. It stands below the safe area, which the screen keeps clear itself. */
export function ScreenHeader({
  title,
  backIcon = sharedAssets.navBack,
  rightLabel,
  rightIcon,
  titleColor = appPalette.inkWarm,
  rightLabelColor = appPalette.mutedWarm,
  style,
  titleStyle,
  onBackPress,
  onRightPress,
}: ScreenHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.bar, style]}>
      {title ? (
        <Text role="heading" numberOfLines={1} style={[styles.title, { color: titleColor }, titleStyle]}>
          {title}
        </Text>
      ) : null}
      <PressArea label="返回" style={styles.back} onPress={onBackPress}>
        <FigmaImage source={backIcon} style={styles.backIcon} resizeMode="contain" />
      </PressArea>
      {(rightLabel || rightIcon) && (
        <PressArea style={styles.right} onPress={onRightPress}>
          {rightLabel ? (
            <Text style={[styles.rightLabel, { color: rightLabelColor }]}>{rightLabel}</Text>
          ) : null}
          {rightIcon && <FigmaImage source={rightIcon} style={styles.rightIcon} resizeMode="contain" />}
        </PressArea>
      )}
    </View>
  );
}

/**
 * The back button ends at 24 + 96 = 120, just where the title's margin begins, so a long title is
 * cut off before it reaches the arrow. With its top at -4 and a height of 96 it stands out 4 above
 * and 4 below the bar of 88.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    bar: { width: '100%', height: s(88), justifyContent: 'center' },
    title: {
      marginHorizontal: s(120),
      fontSize: s(36),
      // Higher than the letters: a single line is clipped to it.
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
    },
    back: {
      position: 'absolute',
      left: s(24),
      top: s(-4),
      width: s(96),
      height: s(96),
      justifyContent: 'center',
    },
    backIcon: { width: s(34), height: s(56) },
    right: {
      position: 'absolute',
      right: 0,
      top: s(4),
      height: s(80),
      flexDirection: 'row',
      alignItems: 'flex-end',
    },
    rightLabel: { marginBottom: s(-5), fontSize: s(28), lineHeight: s(38), fontWeight: '500' },
    rightIcon: { width: s(28), height: s(28), marginLeft: s(6) },
  });
