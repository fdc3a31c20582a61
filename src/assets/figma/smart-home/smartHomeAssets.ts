// Drawn by `npm run art`: change art/areas instead.
import * as bitmaps from './bitmaps';
import * as drawings from './drawings';

export const smartHomeAssets = {
  titleCaret: drawings.titleCaret,
  refreshIcon: drawings.refreshIcon,
  productEarbuds: bitmaps.productEarbuds,
  productCable: bitmaps.productCable,
  productCharger: bitmaps.productCharger,
  productLaptop: bitmaps.productLaptop,
  productRobot: bitmaps.productRobot,
  productProjector: bitmaps.productProjector,
  manageSheetBackground: drawings.manageSheetBackground,
  manageEditIcon: drawings.manageEditIcon,
  manageAddIcon: drawings.manageAddIcon,
} as const;
