import { Platform } from 'react-native';

/** For `useNativeDriver`: the phone fades and moves without its script thread, a browser has only the one. */
export const nativeDriver = Platform.OS !== 'web';
