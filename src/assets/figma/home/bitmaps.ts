// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import tabHomeFile from './tab-home.png';
import tabHomeActiveFile from './tab-home-active.png';
import tabNabroFile from './tab-nabro.png';
import tabWardrobeFile from './tab-wardrobe.png';
import tabWardrobeActiveFile from './tab-wardrobe-active.png';
import tabCommunityFile from './tab-community.png';
import tabCommunityActiveFile from './tab-community-active.png';
import tabProfileFile from './tab-profile.png';
import tabProfileActiveFile from './tab-profile-active.png';

export const tabHome = /* @__PURE__ */ bitmap(tabHomeFile, 72, 72);
export const tabHomeActive = /* @__PURE__ */ bitmap(tabHomeActiveFile, 72, 72);
export const tabNabro = /* @__PURE__ */ bitmap(tabNabroFile, 282, 282);
export const tabWardrobe = /* @__PURE__ */ bitmap(tabWardrobeFile, 72, 72);
export const tabWardrobeActive = /* @__PURE__ */ bitmap(tabWardrobeActiveFile, 72, 72);
export const tabCommunity = /* @__PURE__ */ bitmap(tabCommunityFile, 72, 72);
export const tabCommunityActive = /* @__PURE__ */ bitmap(tabCommunityActiveFile, 72, 72);
export const tabProfile = /* @__PURE__ */ bitmap(tabProfileFile, 72, 72);
export const tabProfileActive = /* @__PURE__ */ bitmap(tabProfileActiveFile, 72, 72);
