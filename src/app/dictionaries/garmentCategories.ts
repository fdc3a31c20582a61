/** The level-1 categories by the service's names, with their pictures' keys. */
export const GARMENT_CATEGORY_PRESETS = [
  { label: '上装', key: 'category-top' },
  { label: '下装', key: 'category-bottom' },
  { label: '连体/全身', key: 'category-Jumpsuit' },
  { label: '外套', key: 'category-Outerwear' },
  { label: '鞋', key: 'category-shoes' },
  { label: '帽子', key: 'category-Hats' },
  { label: '包', key: 'category-Bag' },
  { label: '首饰', key: 'category-Jewelry' },
  { label: '墨镜', key: 'category-Sunglasses' },
  { label: '围巾', key: 'category-Scarves' },
] as const;

/** Stand in as long as the service's categories haven't come. */
export const GARMENT_CATEGORY_FALLBACK_ITEMS = GARMENT_CATEGORY_PRESETS.map(({ label }, index) => ({
  key: String(index + 1),
  label,
}));
