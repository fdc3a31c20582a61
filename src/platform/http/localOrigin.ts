/** The emulator's name for the computer it runs on. A released app needs its service named in the settings. */
export const localOrigin: string = __DEV__ ? 'http://10.0.2.2:8787' : '';
