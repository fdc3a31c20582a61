import type { App } from '../coordinator/app';

/** For the garment whose detail is open. Saving and leaving both return there. */
export const openPictureEditor = ({ navigate }: App) => navigate('clothesImageEditor');
