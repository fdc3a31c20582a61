export const SHEET_BACKDROP = 'rgba(15,14,17,0.45)';
