import { defaultAiOutfitRecommendations } from '../../widgets/ai-looks/looks';
import type { AppState } from '../appState';

/** The looks that the detail, the look screens and the try-on show. Never empty. */
export const aiOutfitLooks = ({ aiOutfitRecommendations }: AppState) =>
  aiOutfitRecommendations.length > 0 ? aiOutfitRecommendations : defaultAiOutfitRecommendations;
