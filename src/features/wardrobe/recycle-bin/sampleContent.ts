import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ClothesFilterDraft } from '../../../widgets/garment-filter/filterOption';

/** What the page shows as long as the service keeps no deleted garments. */
export const sampleTabs = [
  { key: 'all', label: '全部' },
  { key: 'inner', label: '内搭' },
  { key: 'tops', label: '上装' },
  { key: 'bottoms', label: '下装' },
];

export const sampleItems = [
  { key: 'item-1', label: '帽子', image: wardrobeClothesAssets.topItem3 },
  { key: 'item-2', label: '运动鞋', image: wardrobeClothesAssets.topItem2, selected: true },
  { key: 'item-3', label: '手提包', image: wardrobeClothesAssets.topItem5 },
  { key: 'item-4', label: '墨镜', image: wardrobeClothesAssets.topItem4 },
];

export const sampleFilter: ClothesFilterDraft = {
  sortOptions: [
    { key: 'upload', label: '上传时间' },
    { key: 'price', label: '价格', selected: true },
  ],
  seasonOptions: [
    { key: 'spring', label: '春季' },
    { key: 'summer', label: '夏季' },
    { key: 'fall', label: '秋季', selected: true },
    { key: 'winter', label: '冬季' },
  ],
  colorOptions: [
    { key: 'charcoal', label: '炭黑', color: '#282828' },
    { key: 'medium-gray', label: '中灰', color: '#B2B2B2' },
    { key: 'off-white', label: '米白', color: '#D5D5D5' },
    { key: 'orange', label: '橘橙', color: '#D9782D' },
    { key: 'khaki', label: '卡其', color: '#D4C4A9' },
    { key: 'smoke-pink', label: '烟粉', color: '#D8AFA7' },
    { key: 'coffee-brown', label: '咖棕', color: '#6F4E37' },
    { key: 'wine-red', label: '酒红', color: '#9B2D30' },
    { key: 'mist-blue', label: '雾蓝', color: '#4682B4' },
    { key: 'olive-green', label: '军绿', color: '#556B2F' },
    { key: 'ginger-yellow', label: '姜黄', color: '#E1AD01' },
    { key: 'gray-purple', label: '灰紫', color: '#B2A9BE' },
  ],
  categoryOptions: [
    { key: 'tops', label: '上衣' },
    { key: 'bottoms', label: '下衣' },
    { key: 'shorts', label: '短裤' },
    { key: 'tshirt', label: 'T恤' },
    { key: 'coat', label: '大衣' },
    { key: 'jacket', label: '外套' },
    { key: 'ankle', label: '短靴' },
    { key: 'hat', label: '帽子' },
    { key: 'boot', label: '长靴' },
    { key: 'slipper', label: '拖鞋' },
    { key: 'sweater', label: '毛衫' },
    { key: 'socks', label: '筒袜' },
  ],
  statusOptions: [
    { key: 'idle', label: '闲置' },
    { key: 'normal', label: '正常' },
    { key: 'wearing', label: '穿着中' },
  ],
  occasionOptions: [
    { key: 'party', label: '聚会' },
    { key: 'daily', label: '日常' },
    { key: 'date', label: '约会' },
    { key: 'shopping', label: '逛街' },
    { key: 'outdoor', label: '户外' },
    { key: 'indoor', label: '室内' },
    { key: 'business', label: '商务' },
    { key: 'work', label: '上班' },
  ],
};
