// Drawn by `npm run art`: change art/areas instead.
import { Path } from 'react-native-svg';
import { drawing, lineDrawing } from '../../drawing';

export const tabBarBackground = /* @__PURE__ */ drawing('750 172', <Path d="M0 56A28 28 0 0 1 28 28H270C304 28 314 0 375 0S446 28 480 28H722A28 28 0 0 1 750 56V172H0Z" fill="#ffffff" />);
export const tabAi = /* @__PURE__ */ lineDrawing('M12 8V4H8M6 8h12a2 2 0 0 1 2 2v8a2 2 0 0 1 -2 2h-12a2 2 0 0 1 -2 -2v-8a2 2 0 0 1 2 -2zM2 14h2M20 14h2M15 13v2M9 13v2');
export const tabAiActive = /* @__PURE__ */ lineDrawing('M12 8V4H8M6 8h12a2 2 0 0 1 2 2v8a2 2 0 0 1 -2 2h-12a2 2 0 0 1 -2 -2v-8a2 2 0 0 1 2 -2zM2 14h2M20 14h2M15 13v2M9 13v2', { color: '#6d4bf9' });
export const legacyTabCommunity = /* @__PURE__ */ lineDrawing('M18 21a8 8 0 0 0-16 0M5 8a5 5 0 1 0 10 0a5 5 0 1 0 -10 0zM22 20c0-3.37-2-6.5-4-8a5 5 0 0 0-.45-8.3');
export const legacyTabCommunityActive = /* @__PURE__ */ lineDrawing('M18 21a8 8 0 0 0-16 0M5 8a5 5 0 1 0 10 0a5 5 0 1 0 -10 0zM22 20c0-3.37-2-6.5-4-8a5 5 0 0 0-.45-8.3', { color: '#6d4bf9' });
