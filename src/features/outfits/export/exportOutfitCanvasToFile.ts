import { Image } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { parseHexColor } from '../../../design/color/parseHexColor';
import { containFrame, type Frame } from '../../../design/geometry/containFrame';
import { saveJpegUpload } from '../../../services/device/jpegUpload';
import {
  createImage,
  decodeImage,
  fetchSourceImage,
  type LoadedImage,
} from '../../../services/device/sourceImage';
import type { UploadFile } from '../../../services/device/uploadFile';
import { inTurns } from '../../../services/lists/inTurns';

/** Its frame is in pixels of the picture, before it is turned. */
export interface OutfitCanvasExportItem extends Frame {
  image: ImageSource;
  /** Clockwise, in degrees. */
  rotation: number;
}

export interface OutfitCanvasExportRequest {
  /** In pixels. */
  width: number;
  height: number;
  backgroundColor: string;
  /** The lowest first. */
  items: readonly OutfitCanvasExportItem[];
  fallbackName: string;
}

const JPEG_QUALITY = 92;
/** Each picture has its own time limit, which on a slow line all of them at once would exceed. */
const DOWNLOADS_AT_A_TIME = 2;

const wholePixels = (length: number) => Math.max(1, Math.round(length));

/** One JPEG file of garments on a plain ground. */
export async function exportOutfitCanvasToFile({
  width,
  height,
  backgroundColor,
  items,
  fallbackName,
}: OutfitCanvasExportRequest): Promise<UploadFile> {
  const fetched = await inTurns(items, DOWNLOADS_AT_A_TIME, async (item) => ({
    item,
    source: await fetchPicture(item.image).catch(failAsUnreadable),
  }));
  const size = { width: wholePixels(width), height: wholePixels(height) };
  const canvas = await createImage(size, parseHexColor(backgroundColor));
  try {
    // One at a time: a decoded photo may take 50 MB.
    for (const { item, source } of fetched) {
      const picture = await decodeImage(source).catch(failAsUnreadable);
      await drawInFrame(canvas, picture, item).finally(() => picture.dispose());
    }
    return await saveJpegUpload(canvas, {
      quality: JPEG_QUALITY,
      name: fallbackName,
      prefix: 'outfit-canvas',
    });
  } finally {
    canvas.dispose();
  }
}

async function fetchPicture(image: ImageSource) {
  const uri = resolveLoadableUri(image);
  if (!uri) throw new Error('The picture has no address');
  return fetchSourceImage(uri);
}

/** The address that a bitmap can be loaded from. A drawing has none. */
function resolveLoadableUri(image: ImageSource): string | undefined {
  if (typeof image === 'number') return Image.resolveAssetSource(image)?.uri;
  if (Array.isArray(image)) return image[0]?.uri;
  return 'uri' in image ? image.uri : undefined;
}

function failAsUnreadable(cause: unknown): never {
  throw new Error('穿搭图生成失败：存在无法读取的单品图片', { cause });
}

/** As the card shows it: fitted whole into its frame, then turned about the frame's centre. */
async function drawInFrame(canvas: LoadedImage, picture: LoadedImage, item: OutfitCanvasExportItem) {
  const width = wholePixels(item.width);
  const height = wholePixels(item.height);
  const fitted = containFrame({ width, height }, picture.width / picture.height);
  await picture.resize(wholePixels(fitted.width), wholePixels(fitted.height));
  if (item.rotation) await picture.rotate(item.rotation);
  const left = item.left + (width - picture.width) / 2;
  const top = item.top + (height - picture.height) / 2;
  await canvas.draw([{ image: picture, left, top }]);
}
