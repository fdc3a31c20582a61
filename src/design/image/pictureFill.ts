import { Platform } from 'react-native';

const corner = { position: 'absolute', top: 0, left: 0 } as const;

/**
 * Lets a picture fill its parent, behind what follows it. On a phone it holds by its four sides, as a percentage would
 * leave out the parent's padding. `StyleSheet.absoluteFill` won't do: without an explicit `undefined` a built-in bitmap
 * takes its own size. A browser draws a picture without a size at its own, so there it takes percentages.
 */
export const pictureFill =
  Platform.OS === 'web'
    ? ({ ...corner, width: '100%', height: '100%' } as const)
    : ({ ...corner, right: 0, bottom: 0, width: undefined, height: undefined } as const);
