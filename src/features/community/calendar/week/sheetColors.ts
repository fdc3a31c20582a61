export const SHEET_BACKDROP = 'rgba(15,14,17,0.45)';

/** Under white cards. */
export const SHEET_GROUND = '#F6F6F6';
