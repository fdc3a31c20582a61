// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import productEarbudsFile from './product-earbuds.png';
import productCableFile from './product-cable.png';
import productChargerFile from './product-charger.jpg';
import productLaptopFile from './product-laptop.png';
import productRobotFile from './product-robot.png';
import productProjectorFile from './product-projector.jpg';

export const productEarbuds = /* @__PURE__ */ bitmap(productEarbudsFile, 279, 255);
export const productCable = /* @__PURE__ */ bitmap(productCableFile, 279, 255);
export const productCharger = /* @__PURE__ */ bitmap(productChargerFile, 282, 300);
export const productLaptop = /* @__PURE__ */ bitmap(productLaptopFile, 279, 255);
export const productRobot = /* @__PURE__ */ bitmap(productRobotFile, 279, 255);
export const productProjector = /* @__PURE__ */ bitmap(productProjectorFile, 282, 300);
