import { readdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { createElement, type ReactElement } from 'react';
import sharp from 'sharp';
import { describe, expect, it } from 'vitest';
import { aiAssets } from './figma/ai/aiAssets';
import { authAssets } from './figma/auth/authAssets';
import { startupPicture } from './figma/auth/startupPicture';
import { communityAssets } from './figma/community/communityAssets';
import { dnaProfileAssets } from './figma/dna-profile/dnaProfileAssets';
import { homeAssets } from './figma/home/homeAssets';
import { iotAssets } from './figma/iot/iotAssets';
import { onboardingAssets } from './figma/onboarding/onboardingAssets';
import { profileAssets } from './figma/profile/profileAssets';
import { profileExtraAssets } from './figma/profile-extra/profileExtraAssets';
import { sharedAssets } from './figma/shared/sharedAssets';
import { smartHomeAssets } from './figma/smart-home/smartHomeAssets';
import { tryonAssets } from './figma/tryon/tryonAssets';
import { wardrobeClothesAssets } from './figma/wardrobe-clothes/wardrobeClothesAssets';
import type { Drawing } from './imageSource';

// react-dom brings no types of its own.
const { renderToStaticMarkup }: { renderToStaticMarkup(element: ReactElement): string } = createRequire(
  import.meta.url,
)('react-dom/server');

type BitmapFile = { uri: string; width: number; height: number };
type Entry = Drawing | BitmapFile | { xml: string };

const isDrawing = (entry: unknown): entry is Drawing => typeof entry === 'function';
const isBitmap = (entry: unknown): entry is BitmapFile =>
  typeof entry === 'object' && entry !== null && 'uri' in entry;
const isInline = (entry: unknown): entry is { xml: string } =>
  typeof entry === 'object' && entry !== null && 'xml' in entry;
const isEntry = (value: unknown): value is Entry => isDrawing(value) || isBitmap(value) || isInline(value);

/** The entries of a table by key, or by "group.key". */
function entriesOf(table: object): [string, unknown][] {
  return Object.entries(table).flatMap(([key, value]): [string, unknown][] =>
    isEntry(value) ? [[key, value]] : Object.entries(value).map(([name, entry]) => [`${key}.${name}`, entry]),
  );
}

const tables = [
  { name: 'home', table: homeAssets, drawings: 5, bitmaps: 11 },
  { name: 'shared', table: sharedAssets, drawings: 5, bitmaps: 4 },
  { name: 'community', table: communityAssets, drawings: 75, bitmaps: 73 },
  { name: 'wardrobe-clothes', table: wardrobeClothesAssets, drawings: 61, bitmaps: 101 },
  { name: 'iot', table: iotAssets, drawings: 26, bitmaps: 15 },
  { name: 'ai', table: aiAssets, drawings: 67, bitmaps: 43 },
  { name: 'auth', table: authAssets, drawings: 32, bitmaps: 60 },
  { name: 'profile', table: profileAssets, drawings: 15, bitmaps: 42 },
  { name: 'profile-extra', table: profileExtraAssets, drawings: 81, bitmaps: 18 },
  { name: 'onboarding', table: onboardingAssets, drawings: 1, bitmaps: 27 },
  { name: 'dna-profile', table: dnaProfileAssets, drawings: 3, bitmaps: 17 },
  { name: 'tryon', table: tryonAssets, drawings: 0, bitmaps: 1, inline: 22 },
  { name: 'smart-home', table: smartHomeAssets, drawings: 5, bitmaps: 6 },
];
const fileOf = ({ uri }: BitmapFile) => `.${uri}`;

describe.each(tables)('$name', ({ table, drawings, bitmaps, inline = 0 }) => {
  const entries = entriesOf(table);

  it('holds every key in its kind', () => {
    const count = (isKind: (entry: unknown) => boolean) =>
      entries.filter(([, entry]) => isKind(entry)).length;
    expect([count(isDrawing), count(isBitmap), count(isInline)]).toEqual([drawings, bitmaps, inline]);
    expect(entries).toHaveLength(drawings + bitmaps + inline);
  });

  it('has drawings that draw', () => {
    for (const [key, entry] of entries) {
      if (!isDrawing(entry)) continue;
      const markup = renderToStaticMarkup(createElement(entry, { width: 24, height: 24, color: '#123456' }));
      expect(markup, key).toMatch(/^<svg.*<(path|rect|circle|ellipse).*<\/svg>$/);
      if (markup.includes('currentColor')) expect(markup, key).toContain('color="#123456"');
    }
  });

  it('has bitmaps of the stated size that are light enough', async () => {
    for (const [key, entry] of entries) {
      if (!isBitmap(entry)) continue;
      const { width, pageHeight, height, format } = await sharp(fileOf(entry)).metadata();
      expect([width, pageHeight ?? height], key).toEqual([entry.width, entry.height]);
      const kilobytes = statSync(fileOf(entry)).size / 1024;
      const icon = Math.max(entry.width, entry.height) <= 150 && format !== 'gif';
      expect(kilobytes, key).toBeLessThan(icon ? 12 : 140);
      if (entry.height > 2000) expect(kilobytes, key).toBeLessThan(120);
    }
  });
});

it('gives keys that share a picture the same one', () => {
  const { tabHome, tabNabro, tabCommunity, tabCommunityActive, tabBarBackground } = homeAssets;
  const wardrobe = wardrobeClothesAssets;
  const shared: unknown[][] = [
    [tabHome, communityAssets.tabHome, aiAssets.tabHome],
    [tabNabro, communityAssets.tabNabro, communityAssets.tabAi, communityAssets.tabAiActive],
    [tabCommunity, homeAssets.tabDiscover, communityAssets.tabDiscover, aiAssets.tabDiscover],
    [tabCommunityActive, homeAssets.tabDiscoverActive, communityAssets.tabCommunityActive],
    [tabBarBackground, aiAssets.tabBarBackground],
    [aiAssets.tabAi, aiAssets.tabAiActive],
    [sharedAssets.navBack, communityAssets.postDetailBackIcon],
    [sharedAssets.aiHistoryBack, aiAssets.historyDetailBackIcon],
    [sharedAssets.aiLookConfirmBackground, aiAssets.lookConfirmBackground],
    [aiAssets.historyDetailLookImage, aiAssets.chatMascotSmall],
    [communityAssets.emojiSmile, communityAssets.communityLogWeatherCloud],
    [communityAssets.recommendHeroMonth, communityAssets.communityHomePreview1],
    [communityAssets.recommendHeroWeek, communityAssets.communityHomePreview2],
    [iotAssets.recommendHeroMonth, iotAssets.weekDay1],
    [iotAssets.recommendHeroWeek, iotAssets.weekDay2],
    [wardrobe.categoryShoes, wardrobe.categoryShoes2],
    [wardrobe.aiOutfitHero, wardrobe.detailAi],
    [wardrobe.aiOutfitThumbnail, wardrobe.detailMain],
    [wardrobe.aiOutfitLook1, wardrobe.homeRecommend1],
    [wardrobe.aiOutfitLook2, wardrobe.homeAvatar1, wardrobe.homeRecommend2],
    [wardrobe.aiOutfitLook3, wardrobe.homeRecommend3],
    [wardrobe.aiOutfitLook4, wardrobe.detailSuggestion],
    [wardrobe.physicalPlaceholderBack, wardrobe.uploadBack],
  ];
  for (const [first, ...others] of shared) for (const other of others) expect(other).toBe(first);

  const eyes = [
    authAssets.form.eyeIcon,
    authAssets.login.eyeIcon,
    profileExtraAssets.accountFlow.eyeIcon,
    profileExtraAssets.wardrobeBind.eyeIcon,
  ];
  expect(new Set(eyes.map((eye) => renderToStaticMarkup(createElement(eye)))).size).toBe(4);
});

it('keeps the colours of the try-on drawings, whatever the tint', () => {
  for (const [key, entry] of entriesOf(tryonAssets)) {
    if (!isInline(entry)) continue;
    const [, width, height, view] =
      entry.xml.match(/^<svg [^>]*width="(\d+)" height="(\d+)" viewBox="([^"]+)">/) ?? [];
    expect(view, key).toBe(`0 0 ${width} ${height}`);
    expect(entry.xml, key).not.toMatch(/currentColor|var\(/);
  }
});

it('stays under 12 MB in all', () => {
  const folder = new URL('./figma', import.meta.url);
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const bytes = files.map((file) => statSync(new URL(`figma/${file}`, import.meta.url)).size);
  expect(bytes.reduce((sum, size) => sum + size, 0)).toBeLessThan(12 * 1024 * 1024);
  expect(startupPicture).toMatchObject({ width: 1125, height: 2436 });
});
