import { measurePicture } from '../../platform/picture/measurePicture';
import { useLatestLoad } from '../loads/useLatestLoad';

async function measureAspect(address: string): Promise<number> {
  const { width, height } = await measurePicture(address);
  if (!(width > 0 && height > 0)) throw new Error('The picture has no size');
  return width / height;
}

/** A picture's width by its height, once it is known. Without an address the status stays "idle". */
export function usePictureAspect(address = '') {
  const { status, value } = useLatestLoad(address, () => measureAspect(address), { paused: !address });
  return { status, aspect: value };
}
