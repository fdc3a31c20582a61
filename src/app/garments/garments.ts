import type { WardrobeGarment } from '../../services/api/wardrobe';
import type { LoadStatus } from '../../services/loads/loadStatus';
import type { AppState } from '../appState';
import { derived } from '../coordinator/derived';

type GarmentsById = AppState['garmentsById'];

const listed = (ids: readonly number[], garmentsById: GarmentsById): WardrobeGarment[] =>
  ids.flatMap((id) => garmentsById[id] ?? []);

export const listedInCloset = (ids: readonly number[], garmentsById: GarmentsById, closetId: number | null) =>
  listed(ids, garmentsById).filter((garment) => garment.closetId === closetId);

/** The current closet's garments that pass filter and search, in the service's order. */
export const garments = derived(
  (state) => [state.closetGarmentIds, state.garmentsById, state.currentClosetId] as const,
  ([ids, garmentsById, closetId]) => listedInCloset(ids, garmentsById, closetId),
);

/** How the garments stand. Without a closet they can't be asked for, so until then it is how the closets stand. */
export function garmentListStatus({ closets, closetsStatus, garmentsStatus }: AppState): LoadStatus {
  if (closets.length > 0 || closetsStatus === 'loaded') return garmentsStatus;
  return closetsStatus === 'failed' ? 'failed' : 'loading';
}

export const favoriteGarments = derived(
  (state) => [state.favoriteGarmentIds, state.garmentsById] as const,
  ([ids, garmentsById]) => listed(ids, garmentsById).filter(isFavoriteGarment),
);

export const selectedGarment = ({ selectedGarmentId, garmentsById }: AppState): WardrobeGarment | null =>
  (selectedGarmentId !== null && garmentsById[selectedGarmentId]) || null;

export const isFavoriteGarment = ({ favoriteStatus }: Pick<WardrobeGarment, 'favoriteStatus'>) =>
  favoriteStatus === 1;

/** Newest first, whatever the service's order was. */
export function sortGarmentsForDisplay(list: readonly WardrobeGarment[]): WardrobeGarment[] {
  return list
    .map((garment) => ({ garment, created: readTime(garment.createdAt) }))
    .sort((a, b) => b.created - a.created || b.garment.id - a.garment.id)
    .map(({ garment }) => garment);
}

/** Not every engine reads "2026-01-24 10:30:00" as it stands. */
const readTime = (text = '') => Date.parse(text.trim().replace(' ', 'T')) || 0;
