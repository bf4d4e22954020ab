import { fileURLToPath } from 'node:url';
import { defineConfig, mergeConfig } from 'vitest/config';
import viteConfig from './vite.config.ts';

export default mergeConfig(
  viteConfig,
  defineConfig({
    resolve: {
      // The Node build of the database client speaks gRPC. Tests run the browser build, as people do.
      alias: {
        '@firebase/firestore/lite': fileURLToPath(
          new URL('node_modules/@firebase/firestore/dist/lite/index.browser.esm.js', import.meta.url),
        ),
        '@firebase/firestore': fileURLToPath(
          new URL('node_modules/@firebase/firestore/dist/index.esm.js', import.meta.url),
        ),
      },
    },
    test: {
      include: ['{src,cloud,scripts,phone}/**/*.test.{ts,tsx}'],
      setupFiles: ['testing/setup.ts'],
      server: { deps: { inline: [/node_modules\/@?firebase\//] } },
      env: { MODE: 'demo', DEVICE_PLATFORM: 'BROWSER' },
      unstubEnvs: true,
      // Many tests bring about failures that the app logs.
      silent: 'passed-only',
      // The limits are there to end a test that hangs. A busy machine is ten times slower, and must pass.
      testTimeout: 180_000,
      hookTimeout: 180_000,
      expect: { poll: { timeout: 30_000, interval: 20 } },
    },
  }),
);
