import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

/** Lasts while the form from which an outfit is being saved is still shown. */
export const OUTFIT_FORM_RUN = 'outfit form';

/** Also on the tall canvas: a phone's back gesture starts at the edges along which garments are dragged. */
export const requestCanvasExit = ({ cells }: App): BackTarget => {
  cells.set({ exitConfirmVisible: true });
  return 'stay';
};

export const leaveOutfitEdit = ({ stop }: App): BackTarget => {
  stop(OUTFIT_FORM_RUN);
  return 'clothesOutfitCanvas';
};
