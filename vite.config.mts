import {fileURLToPath} from 'node:url';
import {defineConfig} from 'vite';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.json'];

/** The browser preview: `npm start` serves it, `npx vite build` writes it to build/preview. */
export default defineConfig(({command}) => ({
  root: here('host/preview'),
  base: './',
  publicDir: 'public',
  cacheDir: here('node_modules/.vite'),
  resolve: {
    extensions,
    alias: [{find: /^react-native$/, replacement: 'react-native-web'}],
  },
  define: {
    __DEV__: JSON.stringify(command === 'serve'),
    global: 'globalThis',
  },
  optimizeDeps: {
    rolldownOptions: {
      resolve: {extensions},
      moduleTypes: {'.js': 'jsx'},
    },
  },
  // So the app is ready about a second sooner after the first start.
  server: {warmup: {clientFiles: ['openPhone.ts']}},
  build: {
    outDir: here('build/preview'),
    emptyOutDir: true,
    chunkSizeWarningLimit: 8000,
    rolldownOptions: {checks: {moduleLevelDirective: false}},
  },
}));
