import { type TurboModule, TurboModuleRegistry } from 'react-native';

export interface Spec extends TurboModule {
  /**
   * Resolves once the picture lies in the album. Rejects with a message for the user and one of the codes
   * `permission_denied`, `download_failed`, `not_a_picture` and `save_failed`.
   */
  saveImageFromUrl(url: string, album: string, filename: string): Promise<void>;
}

/** Null in a build without the module. */
export default TurboModuleRegistry.get<Spec>('NabroscaPhotoLibrary');
