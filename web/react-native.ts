// What `react-native` means in the browser.
// biome-ignore lint/performance/noBarrelFile: it stands in for a whole package
export * from 'react-native-web';

/** Libraries look up their native half even in code that the browser never reaches. */
export const TurboModuleRegistry = { get: () => null, getEnforcing: () => null };
