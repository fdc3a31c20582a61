// Drawn by `npm run art`: change art/areas instead.
import { Circle, G, Path, Rect } from 'react-native-svg';
import { drawing, lineDrawing } from '../../drawing';

export const vipBadge = /* @__PURE__ */ drawing('48 48', <><Rect width="48" height="48" rx="24" fill="#f4a94e" /><G transform="translate(10.799999999999999 10.799999999999999) scale(1.1)"><Path d="M11.562 3.266a.5.5 0 0 1 .876 0L15.39 8.87a1 1 0 0 0 1.516.294L21.183 5.5a.5.5 0 0 1 .798.519l-2.834 10.246a1 1 0 0 1-.956.734H5.81a1 1 0 0 1-.957-.734L2.02 6.02a.5.5 0 0 1 .798-.519l4.276 3.664a1 1 0 0 0 1.516-.294zM5 21h14" fill="none" stroke="#ffffff" strokeWidth="1.8" strokeLinecap="round" strokeLinejoin="round" /></G></>);
export const filterChevronIcon = /* @__PURE__ */ lineDrawing('M3.2 3.2L12 10.8L20.8 3.2', { width: 3.2, grid: '24 14' });
export const statsChart = /* @__PURE__ */ lineDrawing('M3 3v16a2 2 0 0 0 2 2h16M18 17V9M13 17V5M8 17v-3');
export const wardrobeArrow = /* @__PURE__ */ lineDrawing('M9 18l6-6-6-6');
export const suggestionIcon = /* @__PURE__ */ lineDrawing('M15 14c.2-1 .7-1.7 1.5-2.5 1-.9 1.5-2.2 1.5-3.5A6 6 0 0 0 6 8c0 1 .2 2.2 1.5 3.5.7.7 1.3 1.5 1.5 2.5M9 18h6M10 22h4');
export const suggestionArrow = /* @__PURE__ */ lineDrawing('M5 12h14M12 5l7 7-7 7');
export const menuMallIcon = /* @__PURE__ */ lineDrawing('M6 2 3 6v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6l-3-4ZM3 6h18M16 10a4 4 0 0 1-8 0');
export const wardrobeCardSun = /* @__PURE__ */ drawing('320 200', <Rect width="320" height="200" rx="28" fill="#fff1e0" />);
export const wardrobeCardKids = /* @__PURE__ */ drawing('320 200', <Rect width="320" height="200" rx="28" fill="#e2f3ea" />);
export const wardrobeCardAdd = /* @__PURE__ */ drawing('320 200', <Rect width="320" height="200" rx="28" fill="#f3efff" />);
export const wardrobeIconSun = /* @__PURE__ */ lineDrawing('M8 12a4 4 0 1 0 8 0a4 4 0 1 0 -8 0zM12 2v2M12 20v2M4.93 4.93l1.41 1.41M17.66 17.66l1.41 1.41M2 12h2M20 12h2M6.34 17.66l-1.41 1.41M19.07 4.93l-1.41 1.41');
export const wardrobeIconKids = /* @__PURE__ */ lineDrawing('M9 12h.01M15 12h.01M10 16c.5.3 1.2.5 2 .5s1.5-.2 2-.5M19 6.3a9 9 0 0 1 1.8 3.9 2 2 0 0 1 0 3.6 9 9 0 0 1-17.6 0 2 2 0 0 1 0-3.6A9 9 0 0 1 12 3c2 0 3.5 1.1 3.5 2.5s-.9 2.5-2 2.5c-.8 0-1.5-.4-1.5-1');
export const statusOnline = /* @__PURE__ */ drawing('48 48', <Circle cx="24" cy="24" r="24" fill="#58b58c" />);
export const statusOffline = /* @__PURE__ */ drawing('48 48', <Circle cx="24" cy="24" r="24" fill="#b5aea7" />);
export const addIcon = /* @__PURE__ */ lineDrawing('M5 12h14M12 5v14');
