/*
 * Describes the tabs as data and builds the default list from a table of pictures. `BottomTabBar`
 * draws the items in the order of the array and reports a press by the item's key. Any picture may
 * be absent from the table; the home and centre items then fall back on others, while the rest
 * stay undefined.
 */
import type { ImageSource } from '../../assets/imageSource';
import { bottomTabTokens } from '../scale/tokens';

export const BOTTOM_TAB_DESIGN_WIDTH = bottomTabTokens.design.width;
export const BOTTOM_TAB_DESIGN_HEIGHT = bottomTabTokens.design.height;
/**
 * 112 / 750, the bar's body without the raised arch or the bottom inset: a window 375 wide gives
 * 56 points.
 */
export const BOTTOM_TAB_BAR_HEIGHT_RATIO = BOTTOM_TAB_DESIGN_HEIGHT / BOTTOM_TAB_DESIGN_WIDTH;

export type BottomTabKey = 'home' | 'wardrobe' | 'ai' | 'community' | 'profile';

export interface BottomTabItem {
  key: BottomTabKey;
  label: string;
  icon: ImageSource | undefined;
  /**
   * Without it the ordinary icon stays in place while the tab is active.
   */
  activeIcon?: ImageSource;
  /** The raised item in the middle, which shows its picture alone. */
  center?: boolean;
  /** A side item with its label alone. */
  hideIcon?: boolean;
  /**
   * A factor on the active picture alone; 1 when left out.
   */
  activeIconScale?: number;
  /** In design units. */
  activeIconOffset?: { x: number; y: number };
}

type TabPictures = Partial<
  Record<
    | 'tabHome'
    | 'tabHomeActive'
    | 'tabAi'
    | 'tabAiActive'
    | 'tabNabro'
    | 'tabWardrobe'
    | 'tabWardrobeActive'
    | 'tabCommunity'
    | 'tabCommunityActive'
    | 'tabProfile'
    | 'tabProfileActive',
    ImageSource
  >
>;

/** The app's five tabs, with the pictures of an asset table. */
export function createBottomTabs(pictures: TabPictures): BottomTabItem[] {
  const { tabHome, tabHomeActive, tabAi, tabAiActive, tabNabro } = pictures;
  // The two home pictures stand in for each other before `tabAi` does, so with just one of them
  // the tab looks the same in both states. The centre item needs no active picture, because the
  // bar draws only its `icon`.
  return [
    {
      key: 'home',
      label: '首页',
      icon: tabHome ?? tabHomeActive ?? tabAi,
      activeIcon: tabHomeActive ?? tabHome ?? tabAi,
    },
    {
      key: 'wardrobe',
      label: '衣橱',
      icon: pictures.tabWardrobe,
      activeIcon: pictures.tabWardrobeActive,
    },
    { key: 'ai', label: 'NABRO', icon: tabNabro ?? tabAiActive ?? tabAi, center: true },
    {
      key: 'community',
      label: '发现',
      icon: pictures.tabCommunity,
      activeIcon: pictures.tabCommunityActive,
    },
    {
      key: 'profile',
      label: '我的',
      icon: pictures.tabProfile,
      activeIcon: pictures.tabProfileActive,
    },
  ];
}
