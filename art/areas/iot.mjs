// Cards and occasions of the wardrobe screens.
import { cutout, disc, line, look, panel, png, same, shape, spare, washed } from '../pictures.mjs';

/** The small mark of an occasion, in the colour of its label. */
const occasion = (icon, color) => washed(icon, { size: 32, color, width: 2, wash: 0.2 });
/**
 * One object stands under both `calendarDivider` and `recommendDivider`, so a change here alters
 * both. The line runs at y 1 with a width of 2 and so covers y 0 to 2, the full height of the box;
 * at y 0 half of it would be cut off.
 */
const rule = spare(shape('<path d="M0 1H686" stroke="#ece7f7" stroke-width="2"/>', { size: [686, 2] }));

/**
 * The two exports have the same names in each area module, and only their values differ. Nothing
 * in this module reads the string.
 */
export const table = 'iotAssets';
/**
 * `same` takes the key of another entry as plain text: `recommendHeroMonth` points to `weekDay1`
 * and `recommendHeroWeek` to `weekDay2`, both further down. Renaming one of those keys means
 * changing the text here too, as no variable ties them together. The seven `weekDay` entries each
 * have an outfit and a tone of their own. Keys ending in Month and Week are pairs for the two
 * views, with their own sizes: the calendar panel is 720 high for the month and 220 for the week.
 */
export const pictures = {
  calendarPanelMonth: spare(panel({ size: [686, 720], fill: '#faf8ff' })),
  calendarPanelWeek: spare(panel({ size: [686, 220], fill: '#faf8ff' })),
  recordCardBackground: spare(panel({ size: [686, 300], fill: '#f1ecff' })),
  recommendCardBackgroundMonth: spare(panel({ size: [686, 420], fill: '#f1ecff', to: '#ffffff' })),
  recommendCardBackgroundWeek: spare(panel({ size: [686, 360], fill: '#fff1e0', to: '#ffffff' })),
  calendarDivider: rule,
  recommendDivider: rule,
  arrowLeft: spare(line('arrow-left')),
  arrowRight: spare(line('arrow-right')),
  iconSearch: line('search', { width: 1.7 }),
  iconFilter: line('list-filter', { width: 1.7 }),
  iconCalendarSwitch: spare(line('calendar-sync')),
  iconShare: spare(line('share')),
  iconDelete: line('trash-2', { size: 32, color: '#8d8a92' }),
  iconFeather: spare(line('feather', { color: '#6d4bf9' })),
  iconAdd: spare(line('circle-plus')),
  // Indoors, and the button that brings clothes home.
  iconUpload: occasion('house-plus', '#d8a14f'),
  iconManual: occasion('shopping-bag', '#bb30a8'),
  iconImport: occasion('briefcase-business', '#2f7392'),
  iconSceneArrow: spare(line('chevron-down')),
  iconUploadCard: spare(line('image-up')),
  emojiCasual: occasion('party-popper', '#5147d9'),
  emojiCommute: occasion('coffee', '#0f63a8'),
  emojiCommuteAlt: occasion('building-2', '#3095e2'),
  emojiDate: occasion('heart', '#b0123f'),
  emojiSport: occasion('trees', '#0a9d60'),
  calendarIllustration: spare(png(disc('calendar-heart', { size: 200, ground: '#a58bf7', radius: 12 }))),
  recommendHeroMonth: same('weekDay1'),
  recommendItemTopMonth: spare(cutout('blazer', { color: '#8b6f5c' })),
  recommendItemBottomMonth: spare(cutout('wide', { color: '#e7dac6' })),
  recommendHeroWeek: same('weekDay2'),
  recommendItemTopWeek: spare(cutout('tee', { color: '#f3ece1' })),
  recommendItemBottomWeek: spare(cutout('shorts', { color: '#b99f7a' })),
  recordPhoto: look('pleats', { size: [594, 726], tone: 'violet', zoom: 1 }),
  weekDay1: spare(look('office', { tone: 'sand' })),
  weekDay2: spare(look('winter', { tone: 'sky' })),
  weekDay3: spare(look('longCoat', { tone: 'amber' })),
  weekDay4: spare(look('shirt', { tone: 'mint' })),
  weekDay5: spare(look('blazer', { tone: 'sage' })),
  weekDay6: spare(look('weekend', { tone: 'rose' })),
  weekDay7: spare(look('autumn', { tone: 'violet' })),
};
