import NativeNabroscaPhotoLibrary from '../native/NativeNabroscaPhotoLibrary';
import type { PhotoAlbum } from './types';

/** One of the two calls is enough. */
interface PhotoLibraryBridge {
  saveImageFromUrl?(url: string, album: string, filename: string): Promise<void>;
  saveImageToPhotoLibrary?(picture: { url: string; filename: string }): Promise<void>;
}

/** A shell around the app may bring its own album in place of the app's module. */
declare global {
  var NabroscaMedia: PhotoLibraryBridge | undefined;
  var NABROSCA_MEDIA_BRIDGE: PhotoLibraryBridge | undefined;
}

const resolvePhotoLibraryBridge = (): PhotoLibraryBridge | undefined =>
  NativeNabroscaPhotoLibrary ?? globalThis.NabroscaMedia ?? globalThis.NABROSCA_MEDIA_BRIDGE;

export const photoAlbum: PhotoAlbum = {
  async save({ url, album, filename }) {
    const bridge = resolvePhotoLibraryBridge();
    if (bridge?.saveImageFromUrl) await bridge.saveImageFromUrl(url, album, filename);
    else if (bridge?.saveImageToPhotoLibrary) await bridge.saveImageToPhotoLibrary({ url, filename });
    else throw new Error('未检测到系统相册保存能力，请确认 NativeModules.NabroscaPhotoLibrary 已正确注入');
    return 'native-bridge';
  },
};
