// The smart-home page.
import { chevron, disc, line, panel, png } from '../pictures.mjs';

const product = (name, ground) => png(disc(name, { size: 300, ground, radius: 4, width: 1.2 }));

export const table = 'smartHomeAssets';
export const pictures = {
  titleCaret: chevron('down', { size: [16, 10], width: 2 }),
  refreshIcon: line('refresh-cw', { size: 28, color: '#8d8a92' }),
  productEarbuds: product('headphones', '#a58bf7'),
  productCable: product('cable', '#f4a94e'),
  productCharger: product('plug', '#58b58c'),
  productLaptop: product('laptop', '#52a9d8'),
  productRobot: product('disc-3', '#f2807a'),
  productProjector: product('projector', '#8b7a6b'),
  manageSheetBackground: panel({ size: [750, 900], radius: 40, fill: '#fff1e0', to: '#ffffff' }),
  manageEditIcon: line('pencil-line', { size: 40 }),
  manageAddIcon: line('plus', { size: 40 }),
};
