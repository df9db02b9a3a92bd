import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { localBackend } from './backend/vitePlugin.ts';
import packageJson from './package.json' with { type: 'json' };

const port = Number(process.env.PORT ?? 4173);
/** Whoever takes a port of their own gets folders of their own: several can serve and test side by side. */
const cacheDir = `node_modules/.vite/${port}`;

/** SQLite looks for its program under this very name. */
const assetFileNames = ({ names }: { names: string[] }) =>
  names.includes('sqlite3.wasm') ? 'assets/sqlite3.wasm' : 'assets/[name]-[hash][extname]';

/** What a build may take in, whatever the `.env` files hold. */
const ownSettings: Plugin = {
  name: 'own-settings',
  config: (_, { command }) => ({
    define: {
      // On while the app is developed or tested, and in what `npm start` serves; off in every release.
      __DEVELOPER_PAGES__: command === 'serve' || process.env.DEVELOPER_PAGES === 'on',
      // index.html starts the second flavour.
      ...(command === 'build' && { 'import.meta.env.VITE_API_SECURITY_KEY_1': '""' }),
    },
  }),
};

/** The app's own address. Whether `'self'` covers an iPhone's is up to its browser. */
const SELF = "'self' capacitor://localhost";

/** What the built page may run and load. */
const POLICY = [
  "default-src 'none'",
  `script-src ${SELF} https://appleid.cdn-apple.com 'wasm-unsafe-eval'`,
  `style-src ${SELF} 'unsafe-inline'`,
  `img-src ${SELF} https: http: data: blob:`,
  `font-src ${SELF} data:`,
  `connect-src ${SELF} https: data: blob:`,
  `media-src ${SELF} https: blob:`,
  `frame-src ${SELF} https:`,
  `worker-src ${SELF} blob:`,
  `manifest-src ${SELF}`,
  `base-uri ${SELF}`,
  "form-action 'none'",
  "object-src 'none'",
].join('; ');

/**
 * Writes the policy into the page itself, since phones have no server that could send it. A script sets it, as the
 * last one that stands in the page: browsers that find a ready tag fetch nothing ahead, and the first paint comes later.
 */
const contentPolicy: Plugin = {
  name: 'content-policy',
  apply: 'build',
  transformIndexHtml(page) {
    const tag = `{ httpEquiv: 'Content-Security-Policy', content: "${POLICY}" }`;
    const script = `<script>document.head.append(Object.assign(document.createElement('meta'), ${tag}));</script>`;
    return page.replace('</script>', `$&\n    ${script}`);
  },
};

/** The list of licences knows scripts only. What is taken in beside them brings its own. */
const moreLicenses: Plugin = {
  name: 'more-licenses',
  apply: 'build',
  generateBundle() {
    for (const path of [
      '@fontsource-variable/noto-sans-devanagari/LICENSE',
      '@fontsource-variable/noto-sans-gujarati/LICENSE',
      'pdfjs-dist/standard_fonts/LICENSE_FOXIT',
      'pdfjs-dist/wasm/LICENSE_JBIG2',
      'pdfjs-dist/wasm/LICENSE_OPENJPEG',
    ]) {
      const source = readFileSync(new URL(`node_modules/${path}`, import.meta.url));
      this.emitFile({ type: 'asset', fileName: `licenses/${path.replaceAll('/', '-')}.txt`, source });
    }
  },
};

export default defineConfig({
  plugins: [react(), localBackend(), ownSettings, contentPolicy, moreLicenses],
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
      output: {
        // A phone's browser fetches few files faster than many, but a first visit waits for each byte of the first one.
        codeSplitting: {
          groups: [
            // Browsers compile it beside the app's own file.
            { name: 'react', test: /node_modules.(react|react-dom|scheduler)\b/, tags: ['$initial'] },
            // The first screens, each with all that it uses beside those before it.
            { name: 'start', tags: ['$initial'] },
            { name: 'language', test: /authentication.language\b/ },
            { name: 'sign-in', test: /authentication.login\b/ },
            { name: 'home', test: /\b(DashboardScreen|PostsPage)\b/ },
            // What the other screens share.
            { name: 'parts', test: /src|lucide/, minShareCount: 3, maxModuleSize: 12_000 },
          ],
        },
      },
    },
  },
  worker: { format: 'es', rolldownOptions: { output: { assetFileNames } } },
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  server: { port, strictPort: true },
  preview: { port, strictPort: true },
});
