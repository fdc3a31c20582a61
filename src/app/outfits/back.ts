import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

/** Also on the tall canvas: a phone's back gesture starts at the edges along which garments are dragged. */
export const requestCanvasExit = ({ cells }: App): BackTarget => {
  cells.set({ exitConfirmVisible: true });
  return 'stay';
};
