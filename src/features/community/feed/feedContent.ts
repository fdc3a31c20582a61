/*
 * Holds the fixed content of the feed: its tabs, its filters and a handful of demo posts that are
 * built once, when the module loads.
 */
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import type { ImageSource } from '../../../assets/imageSource';

export interface CommunityFeedPost {
  key: string;
  title: string;
  author: string;
  likes: number;
  image: ImageSource;
  avatar: ImageSource;
  /** Of the picture, in design units. */
  height: number;
}

export const COMMUNITY_FEED_TABS = [
  { key: 'following', label: '关注' },
  { key: 'discover', label: '发现' },
  { key: 'favorites', label: '收藏' },
] as const;
/**
 * `as const` keeps the keys literal, so this is the union 'following' | 'discover' | 'favorites'
 * and follows the array when a tab is added or removed.
 */
export type FeedTabKey = (typeof COMMUNITY_FEED_TABS)[number]['key'];

export const COMMUNITY_FEED_FILTERS = [
  { key: 'all', label: '全部' },
  { key: 'commute', label: '通勤' },
  { key: 'outdoor', label: '户外' },
  { key: 'indoor', label: '室内' },
  { key: 'date', label: '约会' },
  { key: 'shopping', label: '逛街' },
];

/**
 * Gives each post the same avatar, and a height of 446 unless one is passed. Only
 * 'commute-red-pants' passes its own, 465.
 */
const post = (
  key: string,
  title: string,
  author: string,
  likes: number,
  image: ImageSource,
  height = 446,
): CommunityFeedPost => ({
  key,
  title,
  author,
  likes,
  image,
  height,
  avatar: communityAssets.communityFeedAvatar,
});

/**
 * The first picture serves three of the posts, and two posts share a title and an author, so only
 * `key` tells them apart.
 */
const { communityFeedCard1, communityFeedCard2, communityFeedCard3, communityFeedCard4 } = communityAssets;

/** The service has no posts yet. */
export const COMMUNITY_FEED_DEMO_POSTS = [
  post('commute-blue-cardigan', '通勤穿搭一键Get~', 'linenday', 154, communityFeedCard1),
  post('commute-red-pants', '通勤穿搭一键Get~', 'linenday', 154, communityFeedCard3, 465),
  post('weekend-casual', '轻松打造周末休闲风', 'slowwalk', 230, communityFeedCard2),
  post('office-elegant', '办公室优雅职场装推荐', 'lilacmay', 189, communityFeedCard4),
  post('spring-jacket', '春季必备百搭外套挑选', 'peachtea', 275, communityFeedCard1),
  post('summer-guide', '夏日清凉穿搭指南', 'mintsoda', 142, communityFeedCard1),
];
