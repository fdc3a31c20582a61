/*
 * Tells the navigation which scene each wardrobe route shows, which bottom tab it belongs to and
 * where back leads. The scenes are picked by name from modules that are imported dynamically, so
 * their code is not part of this module. Back is either the name of a route or a function, and
 * some routes have none.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { leaveClosetForm, leavePhysicalWardrobe } from './back';

const wardrobe = scenesOf(() => import('./wardrobeScenes'));
const closetManagement = scenesOf(() => import('./closetManagementScenes'));
const homeDevice = scenesOf(() => import('./homeDeviceScenes'));
/**
 * The home scene is the only one taken from its module, so importing it doesn't ask for the groups
 * above.
 */
const ClothesHomeScene = scenesOf(() => import('./ClothesHomeScene'))('ClothesHomeScene');

/**
 * With satisfies the entries are checked against Routes, while the type keeps the exact route
 * names.
 */
export const wardrobeRoutes = {
  clothesHome: { scene: ClothesHomeScene, tab: 'wardrobe' },
  clothesSearch: { scene: wardrobe('ClothesSearchScene'), tab: 'wardrobe', back: 'clothesHome' },
  clothesWardrobeAdd: { scene: wardrobe('ClosetFormScene'), tab: 'wardrobe', back: leaveClosetForm },
  clothesWardrobeDetail: {
    scene: closetManagement('ClosetManagementScene'),
    tab: 'wardrobe',
    back: 'clothesHome',
  },
  clothesRecycleBin: { scene: closetManagement('RecycleBinScene'), tab: 'wardrobe', back: 'clothesHome' },
  clothesFavoriteAll: { scene: wardrobe('ClothesFavoriteAllScene'), tab: 'wardrobe', back: 'clothesHome' },
  clothesPhysicalPlaceholder: {
    scene: homeDevice('PhysicalWardrobeScene'),
    tab: 'wardrobe',
    back: leavePhysicalWardrobe,
    inAddress: false,
  },
  wardrobeList: { scene: wardrobe('SeparateClosetFormScene'), back: 'profile' },
  wardrobeDetail: { scene: wardrobe('SeparateClosetFormScene'), back: 'clothesWardrobeAdd' },
  memberManagement: { scene: wardrobe('SeparateClosetFormScene'), back: 'clothesWardrobeAdd' },
  smartHome: { scene: homeDevice('SmartHomeScene'), tab: 'wardrobe' },
} satisfies Routes;
