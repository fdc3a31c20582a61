export const chatPalette = {
  /** The page, from top to bottom. */
  pageTop: '#E9E2FF',
  pageMiddle: '#F5F2FF',
  pageBottom: '#FAF9FE',
  lightViolet: '#8F69FF',
  deepViolet: '#5D3AEC',
  /** Headings and bold words. */
  indigo: '#20125C',
  /** Hints and captions: still 4.5 : 1 on the page's top. */
  quiet: '#67617F',
  /** Frames and quiet buttons. */
  lilac: '#F3EFFF',
  shadow: 'rgba(93, 58, 236, 0.1)',
} as const;
