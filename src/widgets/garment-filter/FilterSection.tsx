/*
 * Gives each part of the filter the same heading, with an icon, a label and room for something at
 * the right, and puts the content below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';

interface FilterSectionProps {
  icon: ImageSource;
  label: string;
  /** At the right of the label. */
  aside?: ReactNode;
  /**
   * May be `false` or absent, as when the sort pills stand beside the heading. The section's gap
   * then adds no empty space.
   */
  children?: ReactNode;
}

export function FilterSection({ icon, label, aside, children }: FilterSectionProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
        <Text role="heading" style={styles.label}>
          {label}
        </Text>
        {aside}
      </View>
      {children}
    </View>
  );
}

/**
 * The label's automatic right margin takes up the free width and so pushes `aside` to the right
 * edge. The header's least height of 44 equals that of a sort pill, so pills of that height do not
 * make it taller.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    section: { gap: s(20), marginBottom: s(40) },
    header: { flexDirection: 'row', alignItems: 'center', minHeight: s(44) },
    icon: { width: s(32), height: s(32), marginRight: s(10) },
    label: {
      marginRight: 'auto',
      fontSize: s(30),
      lineHeight: s(42),
      fontWeight: '700',
      color: appPalette.ink,
    },
  });
