import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The code that every screen needs, in a few files: read side by side, and the libraries cached across releases. */
const FIRST_FILES = Object.entries({
  react: /node_modules.(react|react-dom|react-router|scheduler)[\\/]/,
  patterns: /node_modules.re2js/,
  firebase: /node_modules.(@firebase|idb)/,
  // Without this the rest would fall into dozens of tiny files.
  app: /./,
}).map(([name, test]) => ({ name, test, tags: ['$initial' as const] }));

/**
 * Most of React and of our first file runs at every start. Told so, Chromium compiles them on another thread while
 * they load, not function by function in the middle of the first drawing. For the database client it gains nothing.
 */
const compileAhead: Plugin = {
  name: 'compile-ahead',
  generateBundle: {
    // The hint counts only as a file's first line, and Vite puts a line of its own there.
    order: 'post',
    handler(_, files) {
      for (const file of Object.values(files)) {
        if (file.type !== 'chunk' || !(file.isEntry || ['react', 'app'].includes(file.name))) continue;
        file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
      }
    },
  },
};

export default defineConfig({
  // Relative addresses, so that the same page works from a web host and from a phone's file system.
  base: './',
  envPrefix: ['VITE_', 'DEVICE_PLATFORM'],
  plugins: [react(), compileAhead],
  resolve: { alias: { '@': folder('src'), '@cloud': folder('cloud'), '@testing': folder('testing') } },
  build: {
    assetsDir: 'static',
    chunkSizeWarningLimit: 700,
    rolldownOptions: { output: { codeSplitting: { groups: FIRST_FILES } } },
  },
});
