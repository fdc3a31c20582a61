// The tab bar.
import { inset, svg } from '../kit/core.mjs';
import { mascot } from '../kit/mascot.mjs';
import { line, png, same, shape, spare } from '../pictures.mjs';

const tab = (name) => png(line(name, { color: '#7d736c', width: 1.7 }));
const activeTab = (name) =>
  png(
    () =>
      line(name, { width: 1.8 })
        .draw()
        .replace('<path', '<circle cx="15" cy="15" r="7.5" fill="#f9cf9c"/><path'),
    {
      size: 48,
    },
  );
const centreButton = () =>
  svg(
    [0, 0, 188, 188],
    `<defs><linearGradient id="disc" x2=".5" y2="1"><stop stop-color="#ffdcae"/><stop offset="1" stop-color="#ee9f4c"/></linearGradient></defs>
    <circle cx="94" cy="100" r="66" fill="#a5561c" opacity=".3" filter="url(#b5)"/><circle cx="94" cy="94" r="70" fill="#fff"/><circle cx="94" cy="94" r="63" fill="url(#disc)"/>${inset(mascot({ crop: 'head' }), 40, 46, 108, 89)}`,
  );

export const table = 'homeAssets';
export const pictures = {
  tabBarBackground: shape(
    '<path d="M0 60H250C300 60 308 0 375 0S450 60 500 60H750V172H0Z" fill="#ffffff"/>',
    {
      size: [750, 172],
    },
  ),
  tabHome: tab('house'),
  tabHomeActive: activeTab('house'),
  tabAi: spare(line('bot')),
  tabAiActive: spare(line('bot', { color: '#6d4bf9' })),
  tabNabro: png(centreButton, { size: 188 }),
  tabWardrobe: tab('wardrobe'),
  tabWardrobeActive: activeTab('wardrobe'),
  tabCommunity: tab('compass'),
  tabCommunityActive: activeTab('compass'),
  tabDiscover: same('tabCommunity'),
  tabDiscoverActive: same('tabCommunityActive'),
  legacyTabCommunity: spare(line('users-round')),
  legacyTabCommunityActive: spare(line('users-round', { color: '#6d4bf9' })),
  tabProfile: tab('user-round'),
  tabProfileActive: activeTab('user-round'),
};
