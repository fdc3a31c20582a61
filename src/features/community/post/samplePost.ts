/*
 * Holds a fixed post with its comment threads, built once when the module loads. Shared fields are
 * spread into the comments from two base objects, and the finished threads go out as part of the
 * exported post.
 */
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import type { ImageSource } from '../../../assets/imageSource';

export interface PostComment {
  avatar: ImageSource;
  name: string;
  /** Shown in place of the name. */
  highlightBadge?: ImageSource;
  timeLabel: string;
  content: string;
  likeCount: string;
}

/**
 * Replies are plain comments rather than threads, so nesting stops at one level; a comment without
 * replies has an empty array.
 */
export interface PostDetailThread {
  comment: PostComment;
  replies: PostComment[];
}

const counts = { timeLabel: '5分钟前 · 回复', likeCount: '5567' };
/**
 * Both top-level comments spread this and so carry the badge; the reply spreads counts alone and
 * is shown by its name.
 */
const praise = {
  ...counts,
  highlightBadge: communityAssets.postDetailHighlightBadge,
  content: '雾蓝配米白太温柔了，明天上班就这么穿！',
};

const threads: PostDetailThread[] = [
  {
    comment: { ...praise, avatar: communityAssets.postDetailCommentAvatar1, name: 'peachtea' },
    replies: [
      {
        ...counts,
        avatar: communityAssets.postDetailCommentAvatar2,
        name: '橘子汽水',
        content: '同款已经安排上了',
      },
    ],
  },
  { comment: { ...praise, avatar: communityAssets.postDetailCommentAvatar3, name: 'mintsoda' }, replies: [] },
];

/** The service has no posts yet. */
export const samplePost = {
  author: '小满',
  title: '通勤穿搭一键Get~',
  content: [
    '早八也能五分钟出门的一套。',
    '雾蓝开衫柔软不挑肤色，',
    '内搭白T，干净又提气色。',
    '米白阔腿裤垂感好，显腿长，',
    '再配一双小白鞋，走多久都不累。',
    '从工位到咖啡馆都刚刚好。',
  ].join('\n'),
  metaLabel: '12-01 上海',
  commentCountLabel: '共265条评论',
  expandLabel: '—— 展开120条评论',
  threads,
};
