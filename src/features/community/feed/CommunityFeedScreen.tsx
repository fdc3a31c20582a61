import { memo, useDeferredValue, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import { EmptyFavoriteIllustration } from './EmptyFavoriteIllustration';
import { FeedCard } from './FeedCard';
import { FeedHeader } from './FeedHeader';
import { FilterChips } from './FilterChips';
import { COMMUNITY_FEED_DEMO_POSTS, type FeedTabKey } from './feedContent';
import { useFeedStyles } from './useFeedStyles';

interface CommunityFeedScreenProps {
  activeBottomTab: BottomTabKey;
  /** The search button. */
  onMenuPress: () => void;
  onPostPress: (key: string) => void;
  onTabPress: (tab: BottomTabKey) => void;
}

const columns = [0, 1].map((side) => COMMUNITY_FEED_DEMO_POSTS.filter((_, index) => index % 2 === side));

/** The community's posts, in two columns. */
export const CommunityFeedScreen = memo(function CommunityFeedScreen({
  activeBottomTab,
  onMenuPress,
  onPostPress,
  onTabPress,
}: CommunityFeedScreenProps) {
  const styles = useFeedStyles(createStyles);
  const [tab, setTab] = useState<FeedTabKey>('discover');
  const [filter, setFilter] = useState('all');
  return (
    <View style={styles.screen}>
      <FeedHeader activeTab={tab} onTabChange={setTab} onMenuPress={onMenuPress} />
      {tab === 'favorites' ? (
        <View style={styles.empty}>
          <FigmaImage source={EmptyFavoriteIllustration} style={styles.illustration} />
          <Text style={styles.emptyText}>暂无收藏</Text>
        </View>
      ) : (
        <>
          <FilterChips activeFilter={filter} onFilterChange={setFilter} />
          <Waterfall onPostPress={onPostPress} />
        </>
      )}
      <BottomTabBar
        activeKey={activeBottomTab}
        inactiveLabelColor={appPalette.mutedWarm}
        onTabPress={onTabPress}
      />
    </View>
  );
});

function Waterfall({ onPostPress }: Pick<CommunityFeedScreenProps, 'onPostPress'>) {
  const styles = useFeedStyles(createStyles);
  // Only the first row holds up the first paint. The others follow right after it.
  const rows = useDeferredValue(Number.POSITIVE_INFINITY, 1);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.waterfall}>
      {columns.map((posts) => (
        <View key={posts[0]?.key} style={styles.column}>
          {posts.slice(0, rows).map((post) => (
            <FeedCard key={post.key} post={post} onPress={onPostPress} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s } = screen;
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: '#F7F6F8' },
    waterfall: {
      flexDirection: 'row',
      gap: s(12),
      paddingTop: s(12),
      paddingHorizontal: s(12),
      paddingBottom: calcBottomTabPadding(screen, 182),
    },
    column: { flex: 1, gap: s(12) },
    // On a short phone it moves up, clear of the tab bar.
    empty: { alignItems: 'center', gap: s(20), paddingTop: Math.min(s(492), screen.usableHeight * 0.3) },
    illustration: { width: s(200), height: s(200) },
    emptyText: { fontSize: s(28), lineHeight: s(40), color: appPalette.mutedWarm },
  });
};
