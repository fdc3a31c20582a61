/*
 * Draws one way on from the profile: an icon over its label, with an optional badge at the icon's
 * upper right. While `busy` is set, a spinner takes the icon's place. The spinner wears the icon's
 * style, so the label doesn't move when the two change places.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface ProfileActionItemProps {
  label: string;
  icon: ImageSource;
  /**
   * Left out when undefined or empty. A long text is cut on its one line.
   */
  badge?: string;
  /** The answer to a press is on its way. */
  busy?: boolean;
  onPress: () => void;
}

export function ProfileActionItem({ label, icon, badge, busy, onPress }: ProfileActionItemProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea label={label} aria-busy={busy} margin={8} style={styles.item} onPress={onPress}>
      <View>
        {busy ? (
          <ActivityIndicator accessibilityLabel="正在加载" color={appPalette.violet} style={styles.icon} />
        ) : (
          <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
        )}
        {badge ? (
          <View style={styles.badgePlace}>
            <Text numberOfLines={1} style={styles.badge}>
              {badge}
            </Text>
          </View>
        ) : null}
      </View>
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

/**
 * The badge is placed absolutely so that it moves neither icon nor label. It starts at 36 of the
 * icon's 56, covering its last 20, and rises 14 above it. `badgePlace` sets the most it may take,
 * 100, while `flex-start` keeps the red no wider than the text. `overflow` is needed for the round
 * corners: iOS doesn't clip a text's background to its radius without it.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    item: { alignItems: 'center', gap: s(12) },
    icon: { width: s(56), height: s(56) },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.ink },
    badgePlace: { position: 'absolute', left: s(36), top: -s(14), width: s(100), alignItems: 'flex-start' },
    badge: {
      paddingHorizontal: s(10),
      overflow: 'hidden',
      borderRadius: s(14),
      fontSize: s(18),
      lineHeight: s(28),
      color: appPalette.white,
      backgroundColor: appPalette.danger,
    },
  });
