import { smartHomeAssets } from '../../../assets/figma/smart-home/smartHomeAssets';
import type { ImageSource } from '../../../assets/imageSource';

export interface SmartHomeProduct {
  key: string;
  title: string;
  price: string;
  image: ImageSource;
  imageResizeMode: 'contain' | 'cover';
  /** In design units, around the picture. */
  imagePadding: number;
}

export const products: SmartHomeProduct[] = [
  {
    key: 'earbuds',
    title: '精选好音质耳机入耳式',
    price: '￥369',
    image: smartHomeAssets.productEarbuds,
    imageResizeMode: 'contain',
    imagePadding: 12,
  },
  {
    key: 'cable',
    title: '超快充电线',
    price: '￥165',
    image: smartHomeAssets.productCable,
    imageResizeMode: 'contain',
    imagePadding: 8,
  },
  {
    key: 'charger',
    title: '精选充电器',
    price: '￥295',
    image: smartHomeAssets.productCharger,
    imageResizeMode: 'cover',
    imagePadding: 0,
  },
  {
    key: 'laptop',
    title: '精选好音质耳机入耳式',
    price: '￥2648',
    image: smartHomeAssets.productLaptop,
    imageResizeMode: 'contain',
    imagePadding: 8,
  },
  {
    key: 'robot',
    title: '扫地机器人',
    price: '￥1562',
    image: smartHomeAssets.productRobot,
    imageResizeMode: 'contain',
    imagePadding: 0,
  },
  {
    key: 'projector',
    title: '高品质投影仪4K画质',
    price: '￥369',
    image: smartHomeAssets.productProjector,
    imageResizeMode: 'cover',
    imagePadding: 0,
  },
];
