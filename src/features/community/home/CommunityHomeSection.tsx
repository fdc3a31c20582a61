/*
 * Frames a block of the home screen: a header with a title and a pill on top, and whatever the
 * caller passes underneath. The calendar and community previews both build on it, so a change to
 * the spacing here shows in both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface CommunityHomeSectionProps {
  title: string;
  actionLabel: string;
  /**
   * Belongs to the pill alone. The title and the rest of the card take no presses, and children
   * bring their own handlers.
   */
  onActionPress: () => void;
  /**
   * Gets no side padding from the card, so each child sets its own. That is what lets a scrolling
   * strip run from edge to edge.
   */
  children: ReactNode;
}

/** A white card with a title, and a pill that leads to more of it. */
export function CommunityHomeSection({
  title,
  actionLabel,
  onActionPress,
  children,
}: CommunityHomeSectionProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <PressArea margin={8} style={styles.action} onPress={onActionPress}>
          <Text style={styles.actionLabel}>{actionLabel}</Text>
          <FigmaImage source={communityAssets.communityHomeArrowRight} style={styles.arrow} />
        </PressArea>
      </View>
      {children}
    </View>
  );
}

/**
 * `gap` falls between the header and each child, so the calendar's two blocks are 20 apart from
 * each other as well. `overflow` cuts children that reach the edge to the rounded corners. The
 * pill's radius of 26 is half its height of 52.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      gap: s(20),
      paddingVertical: s(28),
      overflow: 'hidden',
      borderRadius: s(36),
      backgroundColor: appPalette.white,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: s(28),
    },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    action: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(52),
      paddingLeft: s(22),
      paddingRight: s(12),
      borderRadius: s(26),
      backgroundColor: appPalette.baseWarm,
    },
    actionLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    arrow: { width: s(28), height: s(28), tintColor: appPalette.mutedWarm },
  });
