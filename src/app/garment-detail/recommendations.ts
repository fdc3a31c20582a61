import type { RecommendMode } from '../../features/garment-detail/recommend/RecommendTab';
import type { LoadStatus } from '../../services/loads/loadStatus';
import { resolveOutfitImageSource } from '../../services/outfits/outfitFields';
import { derived } from '../coordinator/derived';
import { aiOutfitLooks } from '../outfits/aiOutfitLooks';

const MOST_CARDS = 4;

const loading = { emptyTitle: '正在同步我的穿搭...', emptyDescription: '稍后就能看到最近保存的搭配记录。' };

const WITHOUT_OUTFITS: Record<LoadStatus, Pick<RecommendMode, 'emptyTitle' | 'emptyDescription'>> = {
  idle: loading,
  loading,
  loaded: { emptyTitle: '还没有我的穿搭哦～', emptyDescription: '先从自由搭配保存一套，再回来看推荐。' },
  failed: { emptyTitle: '获取穿搭列表失败，请稍后重试', emptyDescription: '点一下“我的穿搭”重新加载。' },
};

export const recommendModes = derived(
  (state) => [state.calendarOutfits, state.outfitsStatus, aiOutfitLooks(state)] as const,
  ([outfits, status, looks]): RecommendMode[] => [
    {
      key: 'wardrobe',
      label: '我的穿搭',
      cards: outfits
        .slice(0, MOST_CARDS)
        .map((outfit) => ({ key: `calendar-${outfit.id}`, image: resolveOutfitImageSource(outfit) })),
      ...WITHOUT_OUTFITS[status],
    },
    {
      key: 'ai',
      label: 'AI穿搭灵感',
      cards: looks.slice(0, MOST_CARDS).map(({ key, coverImage, garmentImages }) => ({
        key,
        image: coverImage,
        previewItems: garmentImages,
      })),
      emptyTitle: '聚会、通勤、周末都能穿',
      emptyDescription: '甜酷聚会感 · 通勤极简层次 · 轻户外松弛感',
    },
  ],
);
