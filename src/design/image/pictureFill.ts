/**
 * Lets a picture fill its parent, behind what follows it. `StyleSheet.absoluteFill` won't do: Android draws a
 * built-in bitmap at its own size unless it is given one.
 */
export const pictureFill = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' } as const;
