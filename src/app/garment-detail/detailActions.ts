/*
 * Carries out what is pressed on the garment detail page. The action bar goes through one table
 * from key to handler, while the recommendation cards and mode tabs have functions of their own.
 * Handlers read the garment from the app's cells at the moment of the press, then open another
 * screen, start a load or answer with a toast.
 */
import type { DetailActionKey } from '../../features/garment-detail/ClothesDetailScreen';
import type { CardPart } from '../../features/garment-detail/recommend/OutfitCard';
import type { RecommendModeKey } from '../../features/garment-detail/recommend/RecommendTab';
import { resolveTryOnImageUrl } from '../../services/garments/garmentFields';
import type { App } from '../coordinator/app';
import { inBackground } from '../coordinator/loadList';
import { hydrateWardrobeDicts } from '../dictionaries/dictionaries';
import { selectedGarment } from '../garments/garments';
import { aiOutfitLooks } from '../outfits/aiOutfitLooks';
import { loadOutfits } from '../outfits/loadOutfits';
import { openAiLookCanvas, openOutfitCanvas } from '../outfits/openOutfitCanvas';
import { openPictureEditor } from '../picture-editor/openPictureEditor';
import { openTryOnStage } from '../try-on/openTryOnStage';
import { shownGarment } from './detailView';
import { toggleFavorite } from './garmentChanges';
import { askToDelete } from './garmentDetail';
import { showSimilarGarments } from './similarGarments';

/**
 * Record makes the compiler ask for a handler when a key is added. The handlers' results differ,
 * some being promises, hence unknown.
 */
const actions: Record<DetailActionKey, (app: App) => unknown> = {
  edit: openPictureEditor,
  'try-on': tryOn,
  'free-match': matchFreely,
  'ai-dress': ({ showToast }) => showToast('即将开放'),
  similar: showSimilarGarments,
  // Only a physical wardrobe could say where a garment hangs.
  location: () => {},
  favorite: toggleFavorite,
  delete: askToDelete,
};

export const handleGarmentDetailAction = (app: App, key: DetailActionKey) => actions[key](app);

function tryOn(app: App) {
  // Takes the stored garment, not the one with pending changes laid over it.
  const garment = selectedGarment(app.cells.get());
  if (!garment) return app.showToast('当前衣物不存在，暂时无法试穿', 'error');
  const imageUrl = resolveTryOnImageUrl(garment);
  if (!imageUrl) return app.showToast('当前衣物缺少可试穿图片', 'error');
  openTryOnStage(app, {
    origin: 'clothesDetail',
    garment: { id: garment.id, imageUrl, previewUrl: imageUrl },
  });
}

function matchFreely(app: App) {
  // Takes the garment as shown, so a name still being saved already appears in the note. Without a
  // garment the canvas opens with no garments and an empty note.
  const garment = shownGarment(app.cells.get());
  openOutfitCanvas(app, {
    canvasGarmentIds: garment ? [garment.id] : [],
    drawerCollapsed: false,
    outfitNote: garment?.name ? `${garment.name} 自由搭配` : '',
  });
}

export function selectRecommendMode(app: App, key: RecommendModeKey) {
  app.cells.set({ activeRecommendModeKey: key });
  // After a failure, this is the way to ask again.
  if (key === 'wardrobe') void loadOutfits(app);
}

/** Only the stylist's looks lead anywhere. */
export function pressRecommendCard(app: App, key: string, part: CardPart) {
  // The calendar part is answered before the lookup, so it gives this toast even for a card that
  // is a look.
  if (part === 'calendar') return app.showToast('穿搭日历暂不可用');
  const look = aiOutfitLooks(app.cells.get()).find((one) => one.key === key);
  if (look) openAiLookCanvas(app, look, 'community');
  else app.showToast(part === 'card' ? '当前搭配暂不可查看详情' : '当前搭配暂不可试穿');
}

/** A sheet asks again for the dictionaries that didn't come. */
export const completeDictionaries = (app: App) => hydrateWardrobeDicts(inBackground(app));
