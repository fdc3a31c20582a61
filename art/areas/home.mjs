// The tab bar.
import { inset, svg } from '../kit/core.mjs';
import { strokes } from '../kit/icons.mjs';
import { mascot } from '../kit/mascot.mjs';
import { line, png, same, shape, spare } from '../pictures.mjs';

/**
 * For a closed tab: outline only, in a muted brown. `openTab` draws its outline darker and
 * slightly heavier, 1.8 against 1.7, over the filled body.
 */
const tab = (name) => png(line(name, { color: '#7d736c', width: 1.7 }));
/** The icon of the open tab is filled: `body` is the part of it that takes the colour. */
const openTab = (name, body, cut = '') =>
  png(
    shape(
      `<defs><linearGradient id="fill" x1="0.1" y1="0" x2="0.7" y2="1"><stop offset="0" stop-color="#ffdca8"/><stop offset="1" stop-color="#f0a04c"/></linearGradient></defs><path d="${body}" fill="url(#fill)"/>${cut && `<path d="${cut}" fill="#ffffff"/>`}<path d="${strokes(name)}" fill="none" stroke="#2a2431" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
      { grid: [24, 24] },
    ),
  );
/**
 * A circle written as path data, because `openTab` puts `body` into a single `d` attribute. It
 * starts at the left edge and makes two half turns, since one arc cannot end where it began:
 * `round(12, 12, 10)` starts at 2, goes 20 to the right and 20 back. Closing the path lets more
 * data follow, as the shoulders do in `tabProfileActive`.
 */
const round = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/** The button rises out of the backdrop's arch; the bar puts the picture's top 25 units above its own. */
const centreButton = () =>
  svg(
    [0, 0, 188, 188],
    `<defs><linearGradient id="disc" x1=".2" y1="0" x2=".8" y2="1"><stop stop-color="#a48cff"/><stop offset=".55" stop-color="#7654f6"/><stop offset="1" stop-color="#5632dc"/></linearGradient><radialGradient id="shine" cx=".34" cy=".12" r=".62"><stop stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>
    <circle cx="94" cy="105" r="60" fill="#4b2bb8" opacity=".4" filter="url(#b5)"/><circle cx="94" cy="95" r="68" fill="#fff"/><circle cx="94" cy="95" r="61" fill="url(#disc)"/><circle cx="94" cy="95" r="61" fill="url(#shine)"/>${inset(mascot({ crop: 'head' }), 43, 47, 102, 84)}`,
  );

export const table = 'homeAssets';
/**
 * Other areas point at these keys, as in `home.tabHome`, so a rename here must be made there too
 * or `find` throws. Each `openTab` body repeats the silhouette of its icon on the 24-unit grid,
 * and a changed icon needs a new body or the colour will not meet the outline. The wardrobe passes
 * no `cut`, and the empty default then adds nothing to the drawing. The arch of the bar is centred
 * on x = 375 and spans 105 units to each side.
 */
export const pictures = {
  // Icons stand 38 units below the top, so the bar's own edge lies at 28.
  tabBarBackground: shape(
    '<path d="M0 56A28 28 0 0 1 28 28H270C304 28 314 0 375 0S446 28 480 28H722A28 28 0 0 1 750 56V172H0Z" fill="#ffffff"/>',
    { size: [750, 172] },
  ),
  tabHome: tab('house'),
  tabHomeActive: openTab(
    'house',
    'M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z',
    'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8z',
  ),
  tabAi: spare(line('bot')),
  tabAiActive: spare(line('bot', { color: '#6d4bf9' })),
  tabNabro: png(centreButton, { size: 188 }),
  tabWardrobe: tab('wardrobe'),
  tabWardrobeActive: openTab(
    'wardrobe',
    'M6.5 3h11a2.5 2.5 0 0 1 2.5 2.5v11a2.5 2.5 0 0 1-2.5 2.5h-11a2.5 2.5 0 0 1-2.5-2.5v-11a2.5 2.5 0 0 1 2.5-2.5z',
  ),
  tabCommunity: tab('compass'),
  tabCommunityActive: openTab(
    'compass',
    round(12, 12, 10),
    'M16.24 7.76l-1.804 5.411a2 2 0 0 1-1.265 1.265L7.76 16.24l1.804-5.411a2 2 0 0 1 1.265-1.265z',
  ),
  tabDiscover: same('tabCommunity'),
  tabDiscoverActive: same('tabCommunityActive'),
  legacyTabCommunity: spare(line('users-round')),
  legacyTabCommunityActive: spare(line('users-round', { color: '#6d4bf9' })),
  tabProfile: tab('user-round'),
  tabProfileActive: openTab('user-round', `${round(12, 8, 5)}M20 21a8 8 0 0 0-16 0z`),
};
