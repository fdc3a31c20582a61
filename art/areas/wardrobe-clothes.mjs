// Wardrobe, garment camera and upload, garment detail.
import { inset, svg } from '../kit/core.mjs';
import { celebration } from '../kit/scenes.mjs';
import {
  avatar,
  backdrop,
  category,
  chevron,
  cutout,
  disc,
  flatSky,
  glow,
  line,
  look,
  panel,
  png,
  same,
  shape,
  spare,
  spark,
} from '../pictures.mjs';

const grey = '#8d8a92';
const small = { size: 32 };
const filter = { size: 36, width: 1.7 };
const rule = shape('<path d="M0 1H686" stroke="#eee6de" stroke-width="2"/>', { size: [686, 2] });

/** A whole import choice: the sheet shows nothing else, so its word is part of the picture. */
const importCard = (icon, word, [from, to]) =>
  png(
    () =>
      svg(
        [0, 0, 308, 230],
        `<defs><linearGradient id="card" x2=".4" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="308" height="230" rx="28" fill="url(#card)"/>${inset(disc(icon, { ground: '#ffffff', color: to }).draw(), 104, 38, 100, 100)}<text x="154" y="188" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="30" font-weight="700" fill="#ffffff">${word}</text>`,
      ),
    { size: [308, 230] },
  );
const confetti = (options) => png(() => celebration({ size: [820, 612], ...options }), { size: [820, 612] });

export const table = 'wardrobeClothesAssets';
export const pictures = {
  wardrobeBg: backdrop('warm', { size: [750, 480] }),
  bannerArrow: spare(line('arrow-right')),
  bannerBackground: spare(panel({ size: [686, 200], fill: '#ffe3bf', to: '#fff7ec' })),
  bannerLeft: look('pleats', { size: [260, 260], tone: 'mint' }),
  bannerRight: look('camelCoat', { size: [260, 260], tone: 'warm' }),
  clothesHomeAddNewImage: png(line('plus', { size: 56, color: grey })),
  clothesHomeScrollIcon: png(line('grip-horizontal', { size: 36, color: grey })),

  // Garment categories
  categoryAccessories: spare(category('jewelry')),
  categoryBags: spare(category('bag')),
  categoryBag: category('bag'),
  categoryBottoms: spare(category('bottom')),
  categoryBottom: category('bottom'),
  categoryHats: category('hats'),
  categoryJewelry: category('jewelry'),
  categoryJumpsuits: category('jumpsuit'),
  categoryOuterwear: category('outerwear'),
  categoryPants: spare(cutout('trousers', { size: 88, color: '#3f4350' })),
  categoryRecycle: spare(png(line('recycle', { size: 88 }))),
  categoryScarves: category('scarf'),
  categoryShoes: category('shoes'),
  categoryShoes2: same('categoryShoes'),
  categoryShoulder: spare(cutout('tote', { size: 88, color: '#efe3cf' })),
  categorySunglasses: category('sunglasses'),
  categoryTop: category('top'),
  categoryTops: spare(cutout('shirt', { size: 88, color: '#c9d8ea' })),
  categoryUngrouped: spare(png(line('shapes', { size: 88 }))),

  // AI outfits
  aiOutfitHero: look('blossom', { size: [686, 800], tone: 'violet', zoom: 1.05 }),
  aiOutfitThumbnail: cutout('sweater', { size: 400, color: '#d99a6c' }),
  aiOutfitLook1: look('autumn', { tone: 'amber' }),
  aiOutfitLook2: look('garden', { tone: 'rose' }),
  aiOutfitLook3: look('office', { tone: 'sky' }),
  aiOutfitLook4: look('breton', { tone: 'sand' }),

  // Garment detail and picture editor
  detailAi: same('aiOutfitHero'),
  detailEditIcon: spare(line('pencil')),
  detailEditMini: line('pencil-line', { size: 28 }),
  editorFooterClose: line('x', { size: 58 }),
  editorFooterConfirm: line('check', { size: 58 }),
  fabAlbum: disc('image', { size: 85, ground: '#f4a94e' }),
  fabCamera: disc('camera', { size: 85, ground: '#0f0e11' }),
  fabPhysical: spare(disc('wardrobe', { size: 85, ground: '#6d4bf9' })),
  detailLocationIcon: line('map-pin', small),
  detailMain: same('aiOutfitThumbnail'),
  detailMore: line('ellipsis-vertical'),
  detailSimilarIcon: line('copy', small),
  detailStarFilled: shape(
    '<path d="M12 2.8L14.8 8.6L21.2 9.5L16.6 14L17.7 20.3L12 17.3L6.3 20.3L7.4 14L2.8 9.5L9.2 8.6Z" fill="currentColor" stroke="currentColor" stroke-width="1.6" stroke-linejoin="round"/>',
    { size: 32, grid: [24, 24], color: '#f4a94e' },
  ),
  detailStarOutline: line('star', small),

  // Empty states
  emptyPromptIcon: png(line('hanger', { size: [40, 65], color: '#c9c1b8' })),
  detailSuggestion: same('aiOutfitLook4'),
  emptyWardrobe: png(line('wardrobe', { size: [139, 202], color: '#d9b48a', width: 1 })),

  // Filters
  filterIconCategory: line('shapes', filter),
  filterIconColor: line('palette', filter),
  filterIconOccasion: line('map-pinned', filter),
  filterIconSeason: line('sun', filter),
  filterIconSort: line('arrow-down-up', filter),
  filterIconStatus: line('circle-dot', filter),
  filterIcon: line('sliders-horizontal', { size: 28 }),
  filterIconCardCategory: line('shirt', filter),

  // Home
  homeAddIcon: line('pencil-line', { size: 36 }),
  homeAvatar1: same('aiOutfitLook2'),
  homeAvatar2: spare(avatar('pleats')),
  homeAvatar3: spare(avatar('shirt', { tone: 'sky' })),
  homeAvatar4: spare(avatar('office', { tone: 'mint' })),
  homeAvatarMore: spare(line('ellipsis')),
  homeCardArrow: line('chevron-right', { size: 40 }),
  homeCaret: chevron('down', { size: [20, 12], width: 2.6 }),
  homeDivider: spare(rule),
  homeRecentPhoto: look('weekend', { size: [352, 480], tone: 'sage' }),
  homeRecommend1: same('aiOutfitLook1'),
  homeRecommend2: same('aiOutfitLook2'),
  homeRecommend3: same('aiOutfitLook3'),
  homeRefreshIcon: spare(line('refresh-cw')),
  physicalPlaceholderBack: spare(line('arrow-left')),
  physicalPlaceholderCorn: spare(png(line('wardrobe', { size: 120 }))),
  physicalPlaceholderGlow: spare(glow()),
  homeSectionCardBackground: spare(panel({ size: [686, 420], fill: '#ffffff' })),
  homeSummaryBackground: spare(panel({ size: [686, 160], fill: '#fff1e0' })),

  // Closets
  wardrobeDetailHeroDecor: png(line('wardrobe', { size: [126, 104], color: '#a58bf7', width: 1.2 })),
  wardrobeDetailExpandIcon: line('chevron-down', { size: 30 }),
  wardrobeModifyIcon: line('pencil-line', { size: 40 }),
  wardrobeDeleteIcon: line('trash-2', { size: 40 }),
  wardrobeDropdownManageIcon: spare(line('settings-2')),
  wardrobeManageAddIcon: spare(line('plus')),
  wardrobeAddCoverIcon: line('image-plus', { size: 60, color: grey }),

  // Search and selection
  searchBackground: panel({ size: [606, 88], radius: 24, fill: '#f6f4f1' }),
  selectCheck: line('check', { size: 28, color: '#ffffff', width: 2.6 }),
  selectChecked: disc('check', { size: 36, ground: '#f4a94e', width: 2.6 }),
  selectEmpty: shape(
    '<circle cx="24" cy="24" r="21.5" fill="#ffffff" fill-opacity="0.7" stroke="#cbc5be" stroke-width="3"/>',
    {
      size: 36,
      grid: [48, 48],
    },
  ),
  tabUnderline: panel({ size: [228, 3], radius: 1.5, fill: '#f4a94e' }),

  // Sample garments
  topItem1: cutout('tee', { size: 300, color: '#f3ece1' }),
  topItem2: cutout('jeans', { size: 300 }),
  topItem3: cutout('blazer', { size: 300, color: '#8b6f5c' }),
  topItem4: cutout('sneaker', { size: 300, color: '#f0ebe4' }),
  topItem5: cutout('handbag', { size: 300, color: '#c0673f' }),

  // Dialogs and import
  modalDeleteBackground: backdrop('rose', { size: [590, 400] }),
  modalStorageBackground: backdrop('warm', { size: [750, 900] }),
  importModalBackground: backdrop('warm', { size: [750, 480] }),
  importCameraActive: png(disc('camera', { size: 96, ground: '#f4a94e' })),
  importCameraActiveCard: importCard('camera', '拍照导入', ['#a58bf7', '#6d4bf9']),
  importCameraInactive: png(disc('camera', { size: 96, ground: '#d5cdc4' })),
  importAlbumActive: png(disc('image', { size: 96, ground: '#f4a94e' })),
  importAlbumActiveCard: importCard('image', '相册导入', ['#f7c587', '#ea9a48']),
  importAlbumInactive: png(disc('image', { size: 96, ground: '#d5cdc4' })),
  physicalCameraEntry: png(disc('camera', { size: 148, ground: '#21a0ff' })),
  physicalCameraIcon: spare(png(disc('camera', { size: 64, ground: '#21a0ff' }))),

  // Tips for good garment photos
  uploadTipHanging: spare(cutout('shirt', { color: '#c9d8ea' })),
  uploadTipHangingCard: spare(backdrop('sky', { size: [300, 300] })),
  uploadTipFlat: spare(cutout('tee', { color: '#f6b877' })),
  uploadTipFlatCard: spare(backdrop('amber', { size: [300, 300] })),
  uploadTipContrast: spare(cutout('jeans')),
  uploadTipContrastCard: spare(backdrop('violet', { size: [300, 300] })),
  uploadTipClean: spare(cutout('dress', { color: '#f29a8c' })),
  uploadTipCleanCard: spare(backdrop('mint', { size: [300, 300] })),
  uploadTipCheck: spare(disc('check', { ground: '#63d788' })),

  // Purchase channel and batch bar
  channelReceiptIcon: png(disc('receipt-text', { size: 56, ground: '#f4a94e' })),
  channelTitleIcon: line('store', filter),
  batchDeleteIcon: line('trash-2', { size: 32, color: '#ffffff' }),
  batchMoveIcon: line('folder-input', { size: 32, color: '#ffffff' }),
  batchSelectIcon: disc('check', { size: 56, ground: '#f4a94e', width: 2.4 }),
  uploadTipTitleBadge: spare(line('lightbulb')),
  uploadTipToggle: spare(line('chevron-down')),

  // Garment camera
  cameraBackground: backdrop('night'),
  cameraAdjustConfirm: disc('check', { size: 88, ground: '#f4a94e', width: 2.2 }),
  cameraAdjustLeft: line('rotate-ccw', { color: '#ffffff' }),
  cameraAdjustRight: line('rotate-cw', { color: '#ffffff' }),
  cameraTopBackground: png(panel({ size: [750, 176], radius: 0, fill: '#1c1a20', to: '#0f0e11' }), {
    opaque: true,
  }),
  cameraFrame: png(line('scan', { size: 600, color: '#ffffff', width: 0.3 })),
  cameraShutter: png(
    shape(
      '<circle cx="24" cy="24" r="22" fill="none" stroke="#ffffff" stroke-width="2.4"/><circle cx="24" cy="24" r="18" fill="#ffffff"/>',
      { size: 140, grid: [48, 48] },
    ),
  ),
  cameraBack: spare(png(line('chevron-left', { color: '#ffffff' }))),
  cameraDivider: spare(png(rule)),

  // Upload
  uploadTopBackground: backdrop('warm', { size: [750, 480] }),
  uploadBack: same('physicalPlaceholderBack'),
  uploadPreviewOverlay: spare(png(panel({ size: [600, 600], fill: '#0f0e11' }))),
  uploadPreviewMain: cutout('tee', { size: 500, color: '#d8cdbd' }),
  uploadPreviewThumb: spare(cutout('tee', { color: '#d8cdbd' })),
  uploadToolCrop: spare(png(line('crop'))),
  uploadToolPreview: spare(png(line('eye'))),
  uploadToolRotate: spare(png(line('rotate-cw'))),
  uploadChevron: line('chevron-right', { size: 32, color: grey }),
  uploadCategoryTitleIcon: spare(line('shapes')),

  // Upload succeeded
  successCircleBg: spare(png(glow(), { soft: true })),
  successCelebrationTop: spare(line('party-popper')),
  successStar: spare(png(spark({ size: 60 }))),
  successStarDecor: spare(png(spark({ size: 60, color: '#a58bf7' }))),
  successConfettiLeft: spare(confetti({ glowing: false, seed: 3 })),
  successConfettiRight: spare(confetti({ glowing: false, seed: 4 })),
  successModalCard: png(panel({ size: [870, 1010], radius: 60, fill: '#fff1e0', to: '#ffffff' })),
  successModalConfetti: confetti({ glowing: false, seed: 11 }),
  successModalGlow: png(glow({ size: [864, 1004], strength: 0.7 }), { soft: true }),
  successRibbons: confetti({ glowing: false, seed: 21 }),
  successBadgeCelebration: spare(png(disc('party-popper', { ground: '#f4a94e' }))),
  successTitleBadge: spare(flatSky('sunny')),

  clothesHomeTextBottomIcon: spare(chevron('down', { size: [24, 14] })),
  noSimilarClothes: line('hanger', { size: 60, color: '#c9c1b8' }),
  wardrobeCollectNameLogo: png(line('shirt', { size: 40, color: '#f4a94e', width: 1.8 })),
  wardrobeCollectIntoAll: line('chevron-right', { size: 40, color: grey }),
};
