// The smart-home page.
import { chevron, line, panel, png } from '../pictures.mjs';
import { products } from '../smart-home/products.mjs';

/**
 * The product is looked up when the module loads, so its key must exist in `products` by then.
 */
const standing = (name) => png(products[name], { size: [186, 170] });
/**
 * Differs from `standing` in more than its size: `opaque` requires a drawing that covers its whole
 * box.
 */
const filling = (name) => png(products[name], { size: [188, 200], opaque: true });

export const table = 'smartHomeAssets';
/**
 * The sheet is as wide as the page and keeps square corners.
 */
export const pictures = {
  titleCaret: chevron('down', { size: [16, 10], width: 2 }),
  refreshIcon: line('refresh-cw', { size: 28, color: '#8d8a92' }),
  productEarbuds: standing('earbuds'),
  productCable: standing('cable'),
  productCharger: filling('charger'),
  productLaptop: standing('laptop'),
  productRobot: standing('robot'),
  productProjector: filling('projector'),
  manageSheetBackground: panel({ size: [750, 596], radius: 0, fill: '#fff1e0', to: '#ffffff' }),
  manageEditIcon: line('pencil-line', { size: 42, color: '#eaa04d' }),
  manageAddIcon: line('circle-plus', { size: 52 }),
};
