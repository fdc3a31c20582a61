// What an outfit is saved with when nothing better is known. Its place is then `DEFAULT_PLACE`.
export const DEFAULT_OUTFIT_MOOD_TAG_ID = 1002;
export const DEFAULT_DAY_WEATHER_TEXT = '多云';
export const DEFAULT_NIGHT_WEATHER_TEXT = '晴';
export const DEFAULT_TEMP_MAX = 26;
export const DEFAULT_TEMP_MIN = 18;
