import { ClothesAiOutfitListScreen } from '../../features/outfits/ai-looks/ClothesAiOutfitListScreen';
import { ClothesAiOutfitScreen } from '../../features/outfits/ai-looks/ClothesAiOutfitScreen';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { selectedGarment } from '../garments/garments';
import { useGoBack } from '../navigation/useGoBack';
import * as aiLooks from './aiLooks';
import { aiOutfitLooks } from './aiOutfitLooks';

export function AiOutfitScene() {
  const activeKey = useCells((state) => state.activeRecommendationKey);
  const { showAiLook, showAllAiLooks } = useFlow(aiLooks);
  return (
    <ClothesAiOutfitScreen
      {...useLookProps()}
      activeRecommendationKey={activeKey}
      onActiveRecommendationChange={showAiLook}
      onViewAllPress={showAllAiLooks}
    />
  );
}

export function AiOutfitListScene() {
  return <ClothesAiOutfitListScreen {...useLookProps()} />;
}

function useLookProps() {
  const garment = useCells(selectedGarment);
  const { pressAiLookCard, pressAiLookButton, pressAiLookMore } = useFlow(aiLooks);
  return {
    garmentImage: garment ? resolveGarmentImageSource(garment) : undefined,
    recommendations: useCells(aiOutfitLooks),
    onBackPress: useGoBack(),
    onCardPress: pressAiLookCard,
    onSavePress: pressAiLookButton,
    onTryOnPress: pressAiLookButton,
    onMorePress: pressAiLookMore,
  };
}
