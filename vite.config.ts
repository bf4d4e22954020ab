import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { DEMO_PROJECT } from './src/core/demoProject.ts';
import { parseFirebaseConfig } from './src/core/firebaseConfig.ts';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The code that every screen needs, in files of like size: parsed side by side, and the libraries cached across releases. */
const FIRST_FILES = Object.entries({
  react: /node_modules.(react|react-dom|react-router|scheduler)[\\/]/,
  patterns: /node_modules.re2js/,
  firebase: /node_modules.(@firebase.(?!firestore)|idb)/,
  firestore: /node_modules.@firebase/,
  controls: /node_modules.(@mui|@emotion)/,
  // Without this the rest would fall into dozens of tiny files.
  app: /./,
}).map(([name, test]) => ({ name, test, tags: ['$initial' as const] }));

/** Tells the page where its logo may stand in for the app: not on the hosts of brands. */
function ownHosts(): Plugin {
  let hosts = '';
  return {
    name: 'own-hosts',
    configResolved({ mode, env }) {
      const { projectId } = parseFirebaseConfig(env.VITE_FIREBASE_CONFIG);
      const { mainHosts, coachHosts } = DEMO_PROJECT;
      const deployed = [
        env.VITE_MAIN_HOSTS,
        env.VITE_COACH_HOSTS,
        `${projectId}.web.app`,
        `${projectId}.firebaseapp.com`,
      ];
      // A phone's own host is "localhost" too.
      hosts = String(mode === 'demo' ? [...mainHosts, ...coachHosts] : ['localhost', ...deployed]);
    },
    transformIndexHtml: (page) => page.replace('data-own-hosts=""', `data-own-hosts="${hosts}"`),
  };
}

export default defineConfig({
  // A web host shows the page at any address, however deep. A phone opens it from a folder.
  base: process.env.DEVICE_PLATFORM === 'BROWSER' ? '/' : './',
  envPrefix: ['VITE_', 'DEVICE_PLATFORM'],
  plugins: [react(), ownHosts()],
  resolve: { alias: { '@': folder('src'), '@cloud': folder('cloud'), '@testing': folder('testing') } },
  build: {
    // The page's first script tells older browsers that they are too old, and the README names these.
    target: ['chrome111', 'edge111', 'firefox115', 'safari16.4', 'ios16.4'],
    assetsDir: 'static',
    // The packages in the bundle ask that their notices go along.
    license: { fileName: 'licenses.txt' },
    chunkSizeWarningLimit: 700,
    rolldownOptions: { output: { codeSplitting: { groups: FIRST_FILES } } },
  },
});
