import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { localBackend } from './backend/vitePlugin.ts';
import packageJson from './package.json' with { type: 'json' };

const port = Number(process.env.PORT ?? 4173);
/** Whoever takes a port of their own gets folders of their own: several can serve and test side by side. */
const cacheDir = `node_modules/.vite/${port}`;

/** SQLite looks for its program under this very name. */
const assetFileNames = ({ names }: { names: string[] }) =>
  names.includes('sqlite3.wasm') ? 'assets/sqlite3.wasm' : 'assets/[name]-[hash][extname]';

export default defineConfig({
  plugins: [react(), localBackend()],
  define: {
    __APP_VERSION__: JSON.stringify(packageJson.version),
    __APP_BUILD__: JSON.stringify(process.env.BUILD_NUMBER ?? '1'),
  },
  // Phones get the files without a server behind them, so addresses are relative to the page.
  base: './',
  cacheDir,
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  build: {
    outDir: process.env.PORT ? `${cacheDir}/dist` : 'dist',
    target: 'es2022',
    chunkSizeWarningLimit: 900,
    // What the app is built from asks for its licences to travel with it.
    license: { fileName: 'licenses.md' },
    rolldownOptions: {
      // What most screens share comes in one file: a phone's browser fetches few files faster than many.
      output: {
        codeSplitting: { groups: [{ name: 'parts', test: /src|lucide/, minShareCount: 4, maxModuleSize: 12_000 }] },
      },
    },
  },
  worker: { format: 'es', rolldownOptions: { output: { assetFileNames } } },
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
});
