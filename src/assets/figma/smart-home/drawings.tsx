// Drawn by `npm run art`: change art/areas instead.
import { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { drawing, lineDrawing } from '../../drawing';

export const titleCaret = /* @__PURE__ */ lineDrawing('M2 2L8 8L14 2', { width: 2, grid: '16 10' });
export const refreshIcon = /* @__PURE__ */ lineDrawing('M3 12a9 9 0 0 1 9-9 9.75 9.75 0 0 1 6.74 2.74L21 8M21 3v5h-5M21 12a9 9 0 0 1-9 9 9.75 9.75 0 0 1-6.74-2.74L3 16M8 16H3v5', { color: '#8d8a92' });
export const manageSheetBackground = /* @__PURE__ */ drawing('750 596', <><Defs><LinearGradient id="smart-home-manage-sheet-background-fill" x1="0" y1="0" x2="0" y2="1"><Stop offset="0" stopColor="#fff1e0" /><Stop offset="1" stopColor="#ffffff" /></LinearGradient></Defs><Rect width="750" height="596" fill="url(#smart-home-manage-sheet-background-fill)" /></>);
export const manageEditIcon = /* @__PURE__ */ lineDrawing('M12 20h9M16.376 3.622a1 1 0 0 1 3.002 3.002L7.368 18.635a2 2 0 0 1-.855.506l-2.872.838a.5.5 0 0 1-.62-.62l.838-2.872a2 2 0 0 1 .506-.854zM15 5l3 3', { color: '#eaa04d' });
export const manageAddIcon = /* @__PURE__ */ lineDrawing('M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0zM8 12h8M12 8v8');
