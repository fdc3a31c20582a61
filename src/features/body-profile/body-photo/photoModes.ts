export type AvatarTab = 'preset' | 'my-photo';
/** "empty" invites to add a photo, "guide" tells how to take one. */
export type PhotoMode = 'preset' | 'empty' | 'guide' | 'photo';

export interface SheetPlace {
  tab: AvatarTab;
  mode: PhotoMode;
}

/** What the sheet shows: the preset model only on its own tab, and no invitation once there is a photo. */
export function deriveModeFromProps({ tab, mode }: SheetPlace, hasPhoto: boolean): SheetPlace {
  if (mode === 'preset') return { tab: 'preset', mode };
  return { tab, mode: hasPhoto && tab === 'my-photo' && mode === 'empty' ? 'photo' : mode };
}
