import { measurePicture } from '../../platform/picture/measurePicture';
import { useLatestLoad } from '../loads/useLatestLoad';

/** By address: a row that a list draws again neither jumps nor asks again. */
const measured = new Map<string, number>();
const MOST_MEASURED = 1000;

async function measureAspect(address: string): Promise<number> {
  const { width, height } = await measurePicture(address);
  if (!(width > 0 && height > 0)) throw new Error('The picture has no size');
  if (measured.size >= MOST_MEASURED) measured.clear();
  measured.set(address, width / height);
  return width / height;
}

/** A picture's width by its height, once it is known. Without an address the status stays "idle". */
export function usePictureAspect(address = '') {
  const known = measured.get(address);
  const { status, value } = useLatestLoad(address, () => measureAspect(address), {
    paused: !address || !!known,
  });
  return known ? { status: 'loaded' as const, aspect: known } : { status, aspect: value };
}
