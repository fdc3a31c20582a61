// Drawn by `npm run art`: change art/areas instead.
import { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { drawing, lineDrawing } from '../../drawing';

export const navBack = /* @__PURE__ */ lineDrawing('M16.8 3.2L3.2 18L16.8 32.8', { width: 3.2, grid: '20 36' });
export const navClose = /* @__PURE__ */ lineDrawing('M18 6 6 18M6 6l12 12');
export const communityOutfitBack = /* @__PURE__ */ lineDrawing('M16.8 3.2L3.2 18L16.8 32.8', { width: 3.2, grid: '20 36' });
export const aiHistoryBack = /* @__PURE__ */ lineDrawing('M16.8 3.2L3.2 18L16.8 32.8', { width: 3.2, grid: '20 36' });
export const aiLookConfirmBackground = /* @__PURE__ */ drawing('686 900', <><Defs><LinearGradient id="shared-ai-look-confirm-background-fill" x1="0" y1="0" x2="0" y2="1"><Stop offset="0" stopColor="#ffffff" /><Stop offset="1" stopColor="#fff6ec" /></LinearGradient></Defs><Rect width="686" height="900" rx="40" fill="url(#shared-ai-look-confirm-background-fill)" /></>);
