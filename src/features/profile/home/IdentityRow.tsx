/*
 * Draws the avatar with a pencil badge and, beside it, the name, a points pill and an optional
 * subheading. One press area encloses the whole row, so a tap on any of these parts ends in the
 * same `onPress`. It keeps no state; the texts and the picture come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { Avatar } from '../Avatar';

interface IdentityRowProps {
  /**
   * Shown on one line and cut where it is too long, but given in full to the press area's label.
   */
  userName: string;
  avatar: ImageSource | undefined;
  /**
   * Undefined and an empty string both leave the line out, so no gap is left under the pill.
   */
  subheading: string | undefined;
  onPress: () => void;
}

/** Who is signed in. All of it leads to the personal data. */
export function IdentityRow({ userName, avatar, subheading, onPress }: IdentityRowProps) {
  // Avatar and badge share a view of their own because the badge is placed absolutely: it hangs on
  // the avatar's corner, not on that of the whole row.
  const styles = useStyles(createStyles);
  return (
    <PressArea label={`${userName}，个人资料`} style={styles.row} onPress={onPress}>
      <View>
        <Avatar source={avatar} size={109} />
        <View style={styles.badge}>
          <FigmaImage source={profileAssets.headerEditIcon} resizeMode="contain" style={styles.pencil} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {userName}
        </Text>
        <View style={styles.pill}>
          <View style={styles.coin} />
          <Text style={styles.points}>积分余额：0</Text>
        </View>
        {subheading ? <Text style={styles.subheading}>{subheading}</Text> : null}
      </View>
    </PressArea>
  );
}

/**
 * `flexShrink` lets the row give way to the buttons that `ProfileHeader` puts beside it. The
 * negative offsets push the badge 4 to the right of the avatar and 2 below it. The coin is drawn
 * by its border alone: of its width of 24 the ring takes 5 on each side, which leaves 14 for the
 * soft middle. Radii of 19 for 38 and 12 for 24 make badge and coin circles.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: s(24) },
    badge: {
      position: 'absolute',
      right: -s(4),
      bottom: -s(2),
      width: s(38),
      height: s(38),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(19),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    pencil: { width: s(20), height: s(20) },
    texts: { alignItems: 'flex-start', gap: s(10) },
    name: { maxWidth: s(210), fontSize: s(34), lineHeight: s(48), fontWeight: '700', color: appPalette.ink },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(8),
      paddingVertical: s(4),
      paddingLeft: s(10),
      paddingRight: s(16),
      borderRadius: s(22),
      backgroundColor: 'rgba(255,255,255,0.8)',
    },
    coin: {
      width: s(24),
      height: s(24),
      borderRadius: s(12),
      borderWidth: s(5),
      borderColor: appPalette.amberLight,
      backgroundColor: appPalette.accentSoft,
    },
    points: { fontSize: s(22), lineHeight: s(32), fontWeight: '500', color: appPalette.accent },
    subheading: { fontSize: s(22), lineHeight: s(32), color: appPalette.mutedWarm },
  });
