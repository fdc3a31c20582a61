import type { WardrobeTag } from '../../services/api/wardrobeTags';

/** Offered until the service's own words have arrived, and when it has none. */
const DEFAULT_STYLE_OPTIONS = [
  '极简',
  '经典',
  '运动休闲',
  '街头',
  '复古',
  '学院',
  '波西米亚',
  '运动',
  '商务',
  '精致休闲',
  '哥特',
  'Y2K',
];

export function resolveStylesOptions(styleTags: readonly WardrobeTag[]): string[] {
  return styleTags.length > 0 ? styleTags.map(({ name }) => name) : DEFAULT_STYLE_OPTIONS;
}

/** The service stores styles by id; words that it doesn't know have none. */
export const resolveStyleTagIds = (styleTags: readonly WardrobeTag[], styles: readonly string[]): number[] =>
  styles.flatMap((style) => styleTags.find(({ name, code }) => name === style || code === style)?.id ?? []);
