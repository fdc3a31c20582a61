/*
 * Draws a single comment, either one that opens a thread or a reply to it. Both variants share one
 * layout: avatar, name and time, the like and reply buttons, then the text below. A reply differs
 * only in its smaller avatar and in where its text starts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { PostComment } from './samplePost';

/**
 * `variant` isn't part of the comment's data. The thread sets it from the comment's place, so the
 * same record could be drawn either way.
 */
type PostDetailCommentProps = PostComment & { variant: 'primary' | 'reply' };

export function PostDetailComment({
  avatar,
  name,
  highlightBadge,
  timeLabel,
  content,
  likeCount,
  variant,
}: PostDetailCommentProps) {
  const styles = useStyles(createStyles);
  const isReply = variant === 'reply';
  // A badge picture takes the place of the name, so a comment that has one doesn't show `name` as
  // text. The spoken label of the like button includes the count, as in '点赞，12' for 12 likes.
  return (
    <View>
      <View style={styles.header}>
        <FigmaImage source={avatar} style={isReply ? styles.replyAvatar : styles.avatar} />
        <View style={styles.who}>
          {highlightBadge ? (
            <FigmaImage source={highlightBadge} resizeMode="contain" style={styles.badge} />
          ) : (
            <Text style={styles.name}>{name}</Text>
          )}
          <Text style={styles.small}>{timeLabel}</Text>
        </View>
        <PressArea label={`点赞，${likeCount}`} style={styles.like}>
          <FigmaImage source={communityAssets.postDetailLikeIcon} style={styles.likeIcon} />
          <Text style={styles.small}>{likeCount}</Text>
        </PressArea>
        <PressArea label="回复">
          <FigmaImage source={communityAssets.postDetailReplyIcon} style={styles.replyIcon} />
        </PressArea>
      </View>
      <Text style={[styles.content, isReply && styles.replyContent]}>{content}</Text>
    </View>
  );
}

/**
 * The text starts below the name, not below the avatar: 84 for the avatar plus the gap of 20 makes
 * 104, and 60 + 20 makes 80 for a reply. A change to an avatar's size or to the gap must be
 * carried over to these margins. `replyContent` comes second in the style list and overrides both
 * margins of `content`. `who` takes the free width, which keeps the buttons at the right.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', gap: s(20) },
    avatar: { width: s(84), height: s(84), borderRadius: s(42) },
    replyAvatar: { width: s(60), height: s(60), borderRadius: s(30) },
    who: { flex: 1, gap: s(4) },
    badge: { width: s(120), height: s(32) },
    name: { fontSize: s(26), lineHeight: s(34), fontWeight: '500', color: appPalette.inkWarm },
    small: { fontSize: s(22), lineHeight: s(32), color: appPalette.mutedWarm },
    like: { flexDirection: 'row', alignItems: 'center', gap: s(6) },
    likeIcon: { width: s(34), height: s(34) },
    replyIcon: { width: s(30), height: s(30) },
    content: {
      marginTop: s(20),
      marginLeft: s(104),
      fontSize: s(28),
      lineHeight: s(42),
      color: appPalette.ink,
    },
    replyContent: { marginTop: s(12), marginLeft: s(80) },
  });
