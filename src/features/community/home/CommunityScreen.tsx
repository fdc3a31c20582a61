/*
 * Lays out the home tab: a scrolling column with the hero, the calendar preview and the community
 * preview, and the tab bar beneath it in the tree. It loads the calendar through a hook and hands
 * the result down. Navigation is left to the caller, as each press is passed up through a prop.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { GradientView } from '../../../design/gradient/GradientView';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import { CommunityHomeCalendarPreview } from './CommunityHomeCalendarPreview';
import { CommunityHomeCommunityPreview } from './CommunityHomeCommunityPreview';
import { CommunityHomeHeroCard } from './CommunityHomeHeroCard';
import { useCalendarPreview } from './useCalendarPreview';

interface CommunityScreenProps {
  activeBottomTab: BottomTabKey;
  /**
   * Gets the text typed in the hero card, trimmed and not empty.
   */
  onOpenAiPress: (question: string) => void;
  /**
   * Called by the calendar's pill and by its day cards alike, without a date.
   */
  onOpenCalendarPress: () => void;
  onOpenCommunityPress: () => void;
  onTabPress: (tab: BottomTabKey) => void;
}

/** A look for today, and a glimpse each of the calendar and the community. */
export function CommunityScreen({
  activeBottomTab,
  onOpenAiPress,
  onOpenCalendarPress,
  onOpenCommunityPress,
  onTabPress,
}: CommunityScreenProps) {
  const styles = useStyles(createStyles);
  // There is content to draw even with no replies: the mapping still makes five labelled days,
  // just without covers. So the screen needs no loading branch.
  const calendar = useCalendarPreview();
  // `keyboardShouldPersistTaps` lets the composer's button take a tap while the keyboard is up. By
  // default that first tap would only close the keyboard. The tab bar sits outside the ScrollView,
  // so it doesn't scroll away.
  return (
    <GradientView colors={['#FFF3E4', '#F7F5FB']} style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text role="heading" numberOfLines={1} style={styles.title}>
          社区与日历
        </Text>
        <CommunityHomeHeroCard onChatPress={onOpenAiPress} />
        <CommunityHomeCalendarPreview content={calendar} onPress={onOpenCalendarPress} />
        <CommunityHomeCommunityPreview onPress={onOpenCommunityPress} />
      </ScrollView>
      <BottomTabBar
        activeKey={activeBottomTab}
        inactiveLabelColor={appPalette.mutedWarm}
        onTabPress={onTabPress}
      />
    </GradientView>
  );
}

/**
 * Takes the whole `screen` because the bottom padding is worked out from it. The top inset is
 * added as it is, and only the design distance of 34 goes through `s`.
 */
const createStyles = (screen: ScreenScale) => {
  const { s, scale, layoutWidth, insets } = screen;
  return StyleSheet.create({
    screen: { flex: 1 },
    content: {
      alignSelf: 'center',
      gap: s(24),
      width: calcContentWidth(layoutWidth, scale),
      paddingTop: insets.top + s(34),
      paddingBottom: calcBottomTabPadding(screen, 36),
    },
    title: { fontSize: s(44), lineHeight: s(60), fontWeight: '700', color: appPalette.ink },
  });
};
