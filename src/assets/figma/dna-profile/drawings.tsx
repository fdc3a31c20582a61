// Drawn by `npm run art`: change art/areas instead.
import { G, Path, Rect } from 'react-native-svg';
import { drawing, lineDrawing } from '../../drawing';

export const cameraIcon = /* @__PURE__ */ lineDrawing('M14.5 4h-5L7 7H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2V9a2 2 0 0 0-2-2h-3l-2.5-3zM9 13a3 3 0 1 0 6 0a3 3 0 1 0 -6 0z');
export const albumIcon = /* @__PURE__ */ lineDrawing('M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1 -2 2h-14a2 2 0 0 1 -2 -2v-14a2 2 0 0 1 2 -2zM7 9a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM21 15l-3.086-3.086a2 2 0 0 0-2.828 0L6 21');
export const checkBadge = /* @__PURE__ */ drawing('48 48', <><Rect width="48" height="48" rx="24" fill="#58b58c" /><G transform="translate(10.799999999999999 10.799999999999999) scale(1.1)"><Path d="M20 6 9 17l-5-5" fill="none" stroke="#ffffff" strokeWidth="2.6" strokeLinecap="round" strokeLinejoin="round" /></G></>);
