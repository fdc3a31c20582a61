/*
 * Stacks an opening comment, its replies and a row with the expand label. All the comments go
 * through the same component, and only the variant and the indent set replies apart. With no
 * replies, the expand row follows the opening comment directly.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { PostDetailComment } from './PostDetailComment';
import type { PostDetailThread } from './samplePost';

export function PostDetailCommentThread({
  comment,
  replies,
  expandLabel,
}: PostDetailThread & { expandLabel: string }) {
  const styles = useStyles(createStyles);
  // Replies are keyed by name, so a name may appear only once among the replies of a thread.
  return (
    <View>
      <PostDetailComment {...comment} variant="primary" />
      {replies.map((reply) => (
        <View key={reply.name} style={styles.reply}>
          <PostDetailComment {...reply} variant="reply" />
        </View>
      ))}
      <PressArea style={styles.expand}>
        <Text style={styles.expandLabel}>{expandLabel}</Text>
        <View style={styles.expandIcon}>
          <FigmaImage source={communityAssets.postDetailExpandIcon} />
        </View>
      </PressArea>
    </View>
  );
}

/**
 * The expand row starts at 104, in line with the text of the opening comment. `flex-start` keeps
 * it as wide as its content, so the empty space beside it takes no presses. The rotation turns the
 * icon by a quarter without changing the space it takes up.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    reply: { marginTop: s(24), marginLeft: s(110) },
    expand: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: s(8),
      marginTop: s(20),
      marginLeft: s(104),
    },
    expandLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    expandIcon: { width: s(22), height: s(22), transform: [{ rotate: '90deg' }] },
  });
