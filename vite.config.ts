import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  // Relative addresses, so that the same page works from a web host and from a phone's file system.
  base: './',
  envPrefix: ['VITE_', 'DEVICE_PLATFORM'],
  plugins: [react()],
  resolve: { alias: { '@': folder('src'), '@cloud': folder('cloud'), '@testing': folder('testing') } },
  build: { assetsDir: 'static', chunkSizeWarningLimit: 1250 },
});
