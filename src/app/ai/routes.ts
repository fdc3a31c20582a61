import { abandonUpload } from '../garment-capture/back';
import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';

export const aiRoutes = {
  ai: { scene: placeholder, tab: 'home' },
  aiWeatherDetail: { scene: placeholder, back: 'ai', inAddress: false },
  clothesUploadTip: { scene: placeholder, tab: 'wardrobe', back: abandonUpload },
  iotCalendarMonth: { scene: placeholder, back: 'ai', inAddress: false },
  iotCalendarWeek: { scene: placeholder, back: 'ai', inAddress: false },
} satisfies Routes;
