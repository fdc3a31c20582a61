// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import productEarbudsFile from './product-earbuds.png';
import productCableFile from './product-cable.png';
import productChargerFile from './product-charger.png';
import productLaptopFile from './product-laptop.png';
import productRobotFile from './product-robot.png';
import productProjectorFile from './product-projector.png';

export const productEarbuds = /* @__PURE__ */ bitmap(productEarbudsFile, 450, 450);
export const productCable = /* @__PURE__ */ bitmap(productCableFile, 450, 450);
export const productCharger = /* @__PURE__ */ bitmap(productChargerFile, 450, 450);
export const productLaptop = /* @__PURE__ */ bitmap(productLaptopFile, 450, 450);
export const productRobot = /* @__PURE__ */ bitmap(productRobotFile, 450, 450);
export const productProjector = /* @__PURE__ */ bitmap(productProjectorFile, 450, 450);
