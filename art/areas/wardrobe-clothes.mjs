// Wardrobe, garment camera and upload, garment detail.
import { inset, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { categoryIcon, strokes } from '../kit/icons.mjs';
import { stripes } from '../kit/textures.mjs';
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
  person,
  png,
  same,
  shape,
  spare,
  spark,
} from '../pictures.mjs';
import * as cards from '../wardrobe/cards.mjs';
import * as grounds from '../wardrobe/grounds.mjs';
import * as objects from '../wardrobe/objects.mjs';
import * as success from '../wardrobe/success.mjs';

/**
 * Used for quiet icons: the scroll grip, the cover placeholder and the upload chevron. It also
 * reaches `wardrobeCollectIntoAll`, though less directly: that shape strokes with `currentColor`
 * and gets this value through its `color` option, so a fixed colour written into its path would
 * cut that link.
 */
const grey = '#8d8a92';
/**
 * The location, similar and outline star icons of the garment detail receive this same object. The
 * filled star is a shape of its own and states its size of 32 separately. As filled and outline
 * star are two states of one mark, a new size here must be copied there, or the star would jump
 * when it changes.
 */
const small = { size: 32 };
/**
 * Holds the seven filter icons with a suffix together, and `channelTitleIcon` borrows it too, so a
 * change for the filters also shows at the purchase channel. The plain `filterIcon` does not use
 * it and has its own size of 28. The icons receive one and the same object; to change a single
 * one, give it separate options instead of writing to this one.
 */
const filter = { size: 36, width: 1.7 };
/**
 * Kept without a wrapper because two entries wrap it differently: `homeDivider` uses it as a
 * shape, while `cameraDivider` sends it through `png` first. Colour and length are thus common to
 * both. The stroke runs at y 1 with a width of 2, which fills the height of 2 exactly; a thicker
 * line needs a taller box and a new y as well.
 */
const rule = shape('<path d="M0 1H686" stroke="#eee6de" stroke-width="2"/>', { size: [686, 2] });

/** A garment without margins, for boxes of many proportions. */
const bare = (kind, options, size) => png(() => garment(kind, options), { size });
/** The tile of a garment category. */
const categoryTile = (name) =>
  png(
    () =>
      svg(
        [0, 0, 88, 88],
        `<defs><linearGradient id="tile" x2=".5" y2="1"><stop stop-color="#fffaf4"/><stop offset="1" stop-color="#fdeeda"/></linearGradient></defs><rect width="88" height="88" fill="url(#tile)"/>${inset(categoryIcon(name), 4, 4, 80, 80)}`,
      ),
    { size: 88, opaque: true },
  );
/** A round button, lit from above. */
const knob = (icon, [from, to]) =>
  shape(
    `<defs><linearGradient id="knob" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><circle cx="24" cy="24" r="24" fill="url(#knob)"/><path d="${strokes(icon)}" transform="translate(10.800 10.800) scale(1.100)" fill="none" stroke="#ffffff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
    { size: 85, grid: [48, 48] },
  );

/**
 * In the table below, entries made with `same` name another key as text, so renaming a key means
 * searching for that text as well. `aiOutfitLook2` stands behind both `homeAvatar1` and
 * `homeRecommend2`, and the garment detail borrows `aiOutfitHero`, `aiOutfitThumbnail` and
 * `aiOutfitLook4`. A new drawing for an AI outfit therefore changes the home page or the detail
 * too. To separate them, replace the `same` entry with a drawing of its own.
 */
export const table = 'wardrobeClothesAssets';
/**
 * Icons come on a grid of 24 and are centred by hand: `knob` scales by 1.1 to 26.4 and shifts by
 * 10.8, since 10.8 + 26.4 + 10.8 = 48, while `wardrobeCollectIntoAll` shifts by 5 in a grid of 34.
 * A new scale or grid needs a new shift. `categoryTile` sets its icon in at 4 + 80 + 4 = 88 and
 * paints the whole square, which `opaque` relies on. Garments from `bare` each bring their own
 * box, as a shoe is wide and trousers are tall. The radius of 1.5 for `tabUnderline` is half its
 * height, which rounds its ends.
 */
export const pictures = {
  wardrobeBg: png(grounds.home, { size: [752, 480], soft: true }),
  bannerArrow: spare(line('arrow-right')),
  bannerBackground: spare(panel({ size: [686, 200], fill: '#ffe3bf', to: '#fff7ec' })),
  bannerLeft: look('pleats', { size: [260, 260], tone: 'mint' }),
  bannerRight: look('marine', { size: [260, 260], tone: 'warm' }),
  clothesHomeAddNewImage: png(cards.newCloset, { size: 136 }),
  clothesHomeScrollIcon: png(line('grip-horizontal', { size: 36, color: grey })),

  // Garment categories
  categoryAccessories: spare(category('jewelry')),
  categoryBags: spare(category('bag')),
  categoryBag: categoryTile('bag'),
  categoryBottoms: spare(category('bottom')),
  categoryBottom: categoryTile('bottom'),
  categoryHats: categoryTile('hats'),
  categoryJewelry: categoryTile('jewelry'),
  categoryJumpsuits: categoryTile('jumpsuit'),
  categoryOuterwear: categoryTile('outerwear'),
  categoryPants: spare(cutout('trousers', { size: 88, color: '#3f4350' })),
  categoryRecycle: spare(png(line('recycle', { size: 88 }))),
  categoryScarves: categoryTile('scarf'),
  categoryShoes: categoryTile('shoes'),
  categoryShoes2: same('categoryShoes'),
  categoryShoulder: spare(cutout('tote', { size: 88, color: '#efe3cf' })),
  categorySunglasses: categoryTile('sunglasses'),
  categoryTop: categoryTile('top'),
  categoryTops: spare(cutout('shirt', { size: 88, color: '#c9d8ea' })),
  categoryUngrouped: spare(png(line('shapes', { size: 88 }))),

  // AI outfits
  aiOutfitHero: bare('sunglasses', { color: '#8a5a3c' }, [240, 126]),
  aiOutfitThumbnail: bare('wide', { color: '#e9dcc5' }, [240, 300]),
  aiOutfitLook1: bare('sneaker', { color: '#f3eee6' }, [240, 192]),
  aiOutfitLook2: person('garden', { size: [250, 545] }),
  aiOutfitLook3: bare(
    'longTee',
    { color: '#f7f3ec', pattern: stripes('#33405e', { gap: 18, width: 5 }) },
    [240, 246],
  ),
  aiOutfitLook4: bare('crossbody', { color: '#e8a27c' }, [200, 180]),
  aiOutfitBlouse: bare('cardigan', { color: '#e7b4b0' }, [240, 246]),
  aiOutfitHeels: bare('heel', { color: '#8c3b46' }, [200, 155]),
  aiOutfitNecklace: bare('necklace', { color: '#d2a85c' }, [160, 140]),
  aiOutfitShirt: bare('shirt', { color: '#c9d8ea' }, [240, 246]),
  aiOutfitTrousers: bare('trousers', { color: '#4b5163' }, [168, 300]),
  aiOutfitLoafers: bare('loafer', { color: '#7a4a30' }, [200, 125]),
  aiOutfitWatch: bare('watch', { color: '#8a5a3c' }, [112, 156]),

  // Garment detail and picture editor
  detailAi: same('aiOutfitHero'),
  detailEditIcon: spare(line('pencil')),
  detailEditMini: line('pencil-line', { size: 28 }),
  editorFooterClose: line('x', { size: 58 }),
  editorFooterConfirm: line('check', { size: 58 }),
  fabAlbum: knob('image', ['#f9c07a', '#ee9a45']),
  fabCamera: knob('camera', ['#a58bf7', '#6d4bf9']),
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
  emptyPromptIcon: png(objects.loneDress, { size: [40, 65] }),
  detailSuggestion: same('aiOutfitLook4'),
  emptyWardrobe: png(objects.emptyCloset, { size: [139, 202] }),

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
  homeRecentPhoto: look('weekend', { size: [560, 870], tone: 'sage', zoom: 0.9 }),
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
  wardrobeDetailHeroDecor: png(objects.rail, { size: [126, 104] }),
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
  topItem1: bare('jeans', {}, [168, 300]),
  topItem2: bare('runner', { color: '#dcd9da' }, [240, 192]),
  topItem3: bare('hat', { color: '#dcb98a' }, [240, 174]),
  topItem4: bare('sunglasses', { color: '#5a4650' }, [240, 126]),
  topItem5: bare('handbag', { color: '#c0673f' }, [240, 216]),

  // Dialogs and import
  modalDeleteBackground: png(grounds.warning, { size: [600, 420], opaque: true }),
  modalStorageBackground: png(grounds.sorting, { size: [600, 600], opaque: true }),
  importModalBackground: png(grounds.importing, { size: [750, 671], opaque: true }),
  importCameraActive: spare(png(disc('camera', { size: 96, ground: '#f4a94e' }))),
  importCameraActiveCard: png(cards.cameraCard, { size: [308, 230] }),
  importCameraInactive: spare(png(disc('camera', { size: 96, ground: '#d5cdc4' }))),
  importAlbumActive: spare(png(disc('image', { size: 96, ground: '#f4a94e' }))),
  importAlbumActiveCard: png(cards.albumCard, { size: [308, 230] }),
  importAlbumInactive: spare(png(disc('image', { size: 96, ground: '#d5cdc4' }))),
  physicalCameraEntry: png(objects.blueCamera, { size: 148 }),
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
  cameraAdjustLeft: line('arrow-left', { color: '#ffffff' }),
  cameraAdjustRight: line('rotate-cw', { color: '#ffffff' }),
  cameraTopBackground: png(grounds.darkStrip, { size: [750, 176], opaque: true }),
  cameraFrame: spare(png(line('scan', { size: 600, color: '#ffffff', width: 0.3 }))),
  cameraShutter: png(
    shape(
      '<circle cx="24" cy="24" r="22" fill="none" stroke="#ffffff" stroke-width="2.4"/><circle cx="24" cy="24" r="18" fill="#ffffff"/>',
      { size: 140, grid: [48, 48] },
    ),
  ),
  cameraBack: spare(png(line('chevron-left', { color: '#ffffff' }))),
  cameraDivider: spare(png(rule)),

  // Upload
  uploadTopBackground: png(grounds.strip, { size: [750, 176], opaque: true }),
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
  successConfettiLeft: spare(png(success.confetti, { size: [820, 612] })),
  successConfettiRight: spare(png(success.confetti, { size: [820, 612] })),
  successModalCard: png(success.card, { size: [870, 1010] }),
  successModalConfetti: png(success.confetti, { size: [820, 612] }),
  successModalGlow: png(success.halo, { size: [864, 1004], soft: true }),
  successRibbons: png(success.ribbons, { size: [820, 612] }),
  successBadgeCelebration: spare(png(disc('party-popper', { ground: '#f4a94e' }))),
  successTitleBadge: spare(flatSky('sunny')),

  clothesHomeTextBottomIcon: spare(chevron('down', { size: [24, 14] })),
  noSimilarClothes: line('hanger', { size: 60, color: '#c9c1b8' }),
  wardrobeCollectNameLogo: png(line('shirt', { size: 40, color: '#f4a94e', width: 1.8 })),
  wardrobeCollectIntoAll: shape(
    `<path d="${strokes('layout-grid')}" transform="translate(5 5)" fill="none" stroke="currentColor" stroke-width="1.8" stroke-linejoin="round"/>`,
    { size: 40, grid: [34, 34], color: grey },
  ),
};
