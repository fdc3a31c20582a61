import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];
const inWeb = (file: string) => fileURLToPath(new URL(`web/${file}`, import.meta.url));

export default defineConfig(({ mode }) => ({
  plugins: [react()],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: inWeb('react-native.ts') },
      { find: /^.*\/NativeSvgSoundModule$/, replacement: inWeb('svgSound.ts') },
    ],
    extensions,
  },
  // The dev server reads its own list of extensions; without it, it parses the phone's files and stops.
  optimizeDeps: { rolldownOptions: { resolve: { extensions } } },
  define: { __DEV__: JSON.stringify(mode !== 'production'), global: 'globalThis' },
  build: { assetsInlineLimit: 0, chunkSizeWarningLimit: 1000 },
  // In development the local service answers what isn't the app's own.
  server: {
    proxy: Object.fromEntries(
      ['/api', '/files', '/media', '/legal', '/control', '/page.css', '/aboutus.html'].map((path) => [
        path,
        `http://localhost:${process.env.PORT ?? 8787}`,
      ]),
    ),
  },
  // Tests that import drawings need react-native-svg's browser half, which Node alone would not pick.
  ssr: { resolve: { mainFields: ['module', 'main'] } },
  test: {
    include: ['src/**/*.test.ts', 'local-service/**/*.test.ts', 'art/**/*.test.ts'],
    // These limits only end a test that hangs: a busy machine must not reach them.
    testTimeout: 90_000,
    hookTimeout: 90_000,
    expect: { poll: { timeout: 30_000, interval: 10 } },
    silent: 'passed-only',
    server: { deps: { inline: [/react-native-svg/] } },
  },
}));
