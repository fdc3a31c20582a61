const { join } = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const root = __dirname.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  resolver: {
    blockList: [
      new RegExp(`^${root}/(\\.cache|\\.data|android|dist)(/|$)`),
      // The browser's halves of the platform pairs.
      new RegExp(`^${root}/.*(?<!/node_modules/.*)\\.web\\.tsx?$`),
    ],
    // Its own crawler passes by the folders above; Watchman and `find` would read them.
    useWatchman: false,
  },
  cacheStores: ({ FileStore }) => [new FileStore({ root: join(__dirname, '.cache/metro') })],
});
