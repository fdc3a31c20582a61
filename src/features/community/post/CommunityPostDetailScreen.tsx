/*
 * Shows one post with its comment threads in a scrolling page, under an input bar that stays at
 * the bottom. The data comes from a constant sample, and the screen deals it out: the author to
 * the header, the labels to the meta line and headings, and a thread to each thread component. The
 * hero and the input bar are given no props.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { FigmaImageBackground } from '../../../design/image/FigmaImageBackground';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PostDetailCommentThread } from './PostDetailCommentThread';
import { PostDetailHeader } from './PostDetailHeader';
import { PostDetailHero } from './PostDetailHero';
import { PostDetailInputBar } from './PostDetailInputBar';
import { PostDetailMeta } from './PostDetailMeta';
import { samplePost } from './samplePost';

/** A post and its comments. Until the service has posts it shows a sample, and only the way back does anything. */
export function CommunityPostDetailScreen({ onBackPress }: { onBackPress: () => void }) {
  const styles = useStyles(createStyles);
  const post = samplePost;
  // Threads are keyed by the name on their opening comment, so no two threads may open with the
  // same name. `expandLabel` is one text for the whole post and is passed to each thread beside
  // its own data. The divider gives up its aspect ratio so that it can stretch to the full width
  // at a height of 2.
  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <FigmaImageBackground source={communityAssets.postDetailTopBar} style={styles.top}>
          <PostDetailHeader name={post.author} onBackPress={onBackPress} />
        </FigmaImageBackground>
        <PostDetailHero />
        <View style={styles.body}>
          <Text role="heading" style={styles.title}>
            {post.title}
          </Text>
          <Text style={styles.text}>{post.content}</Text>
          <PostDetailMeta metaText={post.metaLabel} />
          <FigmaImage
            source={communityAssets.postDetailDivider}
            svgPreserveAspectRatio="none"
            style={styles.divider}
          />
          <Text role="heading" style={styles.commentCount}>
            {post.commentCountLabel}
          </Text>
          <View style={styles.threads}>
            {post.threads.map((thread) => (
              <PostDetailCommentThread key={thread.comment.name} {...thread} expandLabel={post.expandLabel} />
            ))}
          </View>
        </View>
      </ScrollView>
      <FigmaImageBackground source={communityAssets.postDetailInputBackground} style={styles.dock}>
        <PostDetailInputBar />
      </FigmaImageBackground>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) => {
  // Used twice, for the dock's height and for the padding under the content, so that the two can't
  // drift apart. The dock is positioned absolutely and takes no room in the layout, so without
  // that padding it would cover the last comments. If `s` halves its input and the bottom inset is
  // 34, the dock is 59 + 34 = 93 high and the content ends with 93 + 20 = 113.
  const dockHeight = s(118) + insets.bottom;
  // `top` grows with the top inset and pushes the header to its lower edge, which keeps the header
  // below the status bar on screens with a larger inset.
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: appPalette.white },
    content: { paddingBottom: dockHeight + s(40) },
    top: { justifyContent: 'flex-end', height: insets.top + s(186) },
    body: { marginTop: s(80), marginHorizontal: s(30) },
    title: { maxWidth: s(330), fontSize: s(34), lineHeight: s(48), fontWeight: '600', color: appPalette.ink },
    text: {
      maxWidth: s(581),
      marginTop: s(32),
      fontSize: s(28),
      lineHeight: s(52),
      color: appPalette.charcoal,
    },
    divider: { width: '100%', height: s(2), marginTop: s(30) },
    commentCount: {
      marginTop: s(32),
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '500',
      color: appPalette.ink,
    },
    threads: { gap: s(40), marginTop: s(46) },
    dock: {
      position: 'absolute',
      left: s(30),
      right: s(30),
      bottom: 0,
      height: dockHeight,
      overflow: 'hidden',
      borderRadius: s(20),
    },
  });
};
