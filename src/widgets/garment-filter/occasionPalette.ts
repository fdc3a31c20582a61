import { iotAssets } from '../../assets/figma/iot/iotAssets';
import type { ImageSource } from '../../assets/imageSource';

interface OccasionPalette {
  keyword: string;
  background: string;
  /** Of the text, and of the border once chosen. */
  color: string;
  icon: ImageSource;
}

const palettes: [OccasionPalette, ...OccasionPalette[]] = [
  { keyword: '聚会', background: 'rgba(81,71,217,0.1)', color: '#5147D9', icon: iotAssets.emojiCasual },
  { keyword: '日常', background: 'rgba(53,151,231,0.1)', color: '#0F63A8', icon: iotAssets.emojiCommute },
  { keyword: '约会', background: 'rgba(176,18,63,0.1)', color: '#B0123F', icon: iotAssets.emojiDate },
  { keyword: '逛街', background: 'rgba(187,48,168,0.1)', color: '#BB30A8', icon: iotAssets.iconManual },
  { keyword: '户外', background: 'rgba(0,212,124,0.1)', color: '#0A9D60', icon: iotAssets.emojiSport },
  { keyword: '室内', background: 'rgba(216,161,79,0.1)', color: '#D8A14F', icon: iotAssets.iconUpload },
  { keyword: '商务', background: 'rgba(47,115,146,0.1)', color: '#2F7392', icon: iotAssets.iconImport },
  { keyword: '上班', background: 'rgba(48,149,226,0.1)', color: '#3095E2', icon: iotAssets.emojiCommuteAlt },
];

/** The look of an occasion, by the first keyword in its label, else by its place in the list. */
export const resolveOccasionPalette = (label: string, index: number): OccasionPalette =>
  palettes.find(({ keyword }) => label.includes(keyword)) ?? palettes[index % palettes.length] ?? palettes[0];
