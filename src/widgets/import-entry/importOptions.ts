import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';

/** One way to add a garment. */
export interface ClothesImportOption {
  key: string;
  label: string;
  icon: ImageSource;
  activeIcon?: ImageSource;
  inactiveIcon?: ImageSource;
  /** The whole card as one picture. */
  sheetCardImage?: ImageSource;
}

export const DEFAULT_IMPORT_OPTIONS: ClothesImportOption[] = [
  {
    key: 'album',
    label: '相册导入',
    icon: pictures.importAlbumInactive,
    inactiveIcon: pictures.importAlbumInactive,
    activeIcon: pictures.importAlbumActive,
    sheetCardImage: pictures.importAlbumActiveCard,
  },
  {
    key: 'camera',
    label: '拍照导入',
    icon: pictures.importCameraInactive,
    inactiveIcon: pictures.importCameraInactive,
    activeIcon: pictures.importCameraActive,
    sheetCardImage: pictures.importCameraActiveCard,
  },
];

/** The options behind the two pictures: by their keys, else by their places. */
export function findImportEntries(options: ClothesImportOption[]) {
  const [first, second] = options;
  return {
    album: options.find(({ key }) => key === 'album') ?? first,
    camera: options.find(({ key }) => key === 'camera') ?? second,
  };
}
