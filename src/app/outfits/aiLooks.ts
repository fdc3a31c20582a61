import type { AiOutfitRecommendation } from '../../widgets/ai-looks/looks';
import type { App } from '../coordinator/app';
import { openAiLookCanvas } from './openOutfitCanvas';

export const showAiLook = ({ cells }: App, { key }: AiOutfitRecommendation) =>
  cells.set({ activeRecommendationKey: key });

export const showAllAiLooks = ({ navigate }: App) => navigate('clothesAiOutfitList');

export const pressAiLookCard = (app: App, look: AiOutfitRecommendation) =>
  openAiLookCanvas(app, look, 'community');

/** Saving a look and trying it on both begin on the square canvas. */
export const pressAiLookButton = (app: App, look: AiOutfitRecommendation) =>
  openAiLookCanvas(app, look, 'default');

export const pressAiLookMore = ({ showToast }: App) => showToast('更多操作暂不可用');
