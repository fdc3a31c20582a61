// Drawn by `npm run art`: change art/areas instead.
import { lineDrawing } from '../../drawing';

export const basicBirthdayArrow = /* @__PURE__ */ lineDrawing('M9 18l6-6-6-6');
