import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { PressArea } from '../../../design/touch/PressArea';
import type { CommunityFeedPost } from './feedContent';
import { useFeedStyles } from './useFeedStyles';

interface FeedCardProps {
  post: CommunityFeedPost;
  onPress: (key: string) => void;
}

export const FeedCard = memo(function FeedCard({ post, onPress }: FeedCardProps) {
  const styles = useFeedStyles(createStyles);
  const { s } = useScreenScale({ scaleMode: 'width' });
  return (
    <PressArea style={styles.card} onPress={() => onPress(post.key)}>
      <FigmaImage source={post.image} resizeMode="cover" style={{ width: '100%', height: s(post.height) }} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {post.title}
        </Text>
        <View style={styles.byline}>
          <FigmaImage source={post.avatar} style={styles.avatar} />
          <Text numberOfLines={1} style={[styles.small, styles.author]}>
            {post.author}
          </Text>
          <FigmaImage source={communityAssets.likeIcon} style={styles.like} />
          <Text style={styles.small}>{post.likes}</Text>
        </View>
      </View>
    </PressArea>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { overflow: 'hidden', borderRadius: s(16), backgroundColor: appPalette.white },
    texts: { alignSelf: 'center', gap: s(12), width: s(315), paddingVertical: s(18) },
    title: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    byline: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
    avatar: { width: s(28), height: s(28), borderRadius: s(14) },
    small: { fontSize: s(22), lineHeight: s(32), color: appPalette.mutedWarm },
    author: { flex: 1 },
    like: { width: s(32), height: s(32), tintColor: appPalette.hint },
  });
