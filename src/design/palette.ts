/** The colours that recur. Those that lie close together differ on purpose; a one-off stays where it is used. */
export const appPalette = {
  white: '#FFFFFF',

  // Pages, fills and lines
  baseWarm: '#FFF6EC',
  baseLight: '#FFF9F4',
  surface: '#FFF6EC',
  /** Behind white cards. */
  pageGrey: '#F6F6F6',
  /** Quiet buttons and pills. */
  fill: '#F0F0F0',
  hairline: '#E8E8E8',

  // Dark texts
  /** Most titles and labels. */
  ink: '#0F0E11',
  /** On the warm pages, such as sign-in. */
  inkWarm: '#3B3632',
  /** In onboarding. */
  inkPlum: '#2A2431',
  /** In closet management. */
  inkNavy: '#1F2232',
  /** Also dark buttons. */
  charcoal: '#333333',
  textPrimary: '#3D3127',

  // Quiet texts: these two reach a contrast of 4.5 : 1 on every light ground.
  mutedWarm: '#6C6763',
  /** Tabs and choices that aren't chosen. */
  mutedCool: '#6B6871',

  // The brand's pale greys, too faint for any new text
  textSecondary: '#8D7E74',
  hint: '#999999',
  hintLight: '#9A9A9A',
  hintWarm: '#9A9591',

  // Accents
  accent: '#B87222',
  accentSoft: '#E28E2F',
  /** With `amberLight`, the gradient of the warm buttons. */
  amber: '#EAA04D',
  amberLight: '#F4BD7E',
  violet: '#6D4BF9',
  /** What deletes, or can't be undone. */
  danger: '#CE2C31',
} as const;
