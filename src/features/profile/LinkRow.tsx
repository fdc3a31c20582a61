/*
 * Lays out one row of icon, label and right-hand content. The same content is used in two ways:
 * inside a PressArea with a chevron when there is an onPress, and in a plain View otherwise. The
 * row keeps no state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { profileAssets } from '../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface LinkRowProps {
  icon: ImageSource;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  /** In design units. */
  iconSize: number;
  /**
   * In design units as well. It is a lower bound: a label that wraps makes the row taller.
   */
  minHeight: number;
  /** At the right: a quiet text, or `children`. */
  value?: string;
  /**
   * Shown only when value is missing or empty. Given both, the row shows value.
   */
  children?: ReactNode;
  /**
   * The line is drawn at the row's bottom edge, so the caller usually leaves it off for the last
   * row of a group.
   */
  showDivider: boolean;
  /** Without it the row is a plain line, and has no chevron. */
  onPress?: () => void;
}

/** A line of the profile's pages: icon and label at the left, what is set at the right. */
export function LinkRow({
  icon,
  label,
  labelStyle,
  iconSize,
  minHeight,
  value,
  children,
  showDivider,
  onPress,
}: LinkRowProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const style = [styles.row, { minHeight: s(minHeight) }, showDivider && styles.divided];
  // Built once for both kinds of row, so they can't drift apart. The chevron is left out of it,
  // since only a row that can be pressed has one.
  const content = (
    <>
      <FigmaImage source={icon} resizeMode="contain" style={{ width: s(iconSize), height: s(iconSize) }} />
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <View style={styles.right}>{value ? <Text style={styles.value}>{value}</Text> : children}</View>
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <PressArea style={style} onPress={onPress}>
      {content}
      <FigmaImage source={profileAssets.settingsChevron} resizeMode="contain" style={styles.chevron} />
    </PressArea>
  );
}

/**
 * The right part takes the width that icon and label leave, and aligns its content to the end.
 * That keeps values at the right edge, or just before the chevron, whatever the label's length.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: s(16) },
    divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: appPalette.hairline },
    label: { marginLeft: s(20), fontSize: s(30), lineHeight: s(42), color: appPalette.ink },
    right: { flex: 1, alignItems: 'flex-end', marginLeft: s(24) },
    value: { fontSize: s(28), lineHeight: s(40), textAlign: 'right', color: appPalette.mutedWarm },
    chevron: { width: s(32), height: s(32), marginLeft: s(6) },
  });
