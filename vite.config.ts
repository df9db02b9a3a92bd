import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { localBackend } from './backend/vitePlugin.ts';
import packageJson from './package.json' with { type: 'json' };

const port = Number(process.env.PORT ?? 4173);
/** A server with a port of its own also has folders of its own, so that several can serve and test side by side. */
const cacheDir = `node_modules/.vite/${port}`;

/** SQLite looks for its program under exactly this name. */
const assetFileNames = ({ names }: { names: string[] }) =>
  names.includes('sqlite3.wasm') ? 'assets/sqlite3.wasm' : 'assets/[name]-[hash][extname]';

/** Settings of a build that the `.env` files can't change. */
const ownSettings: Plugin = {
  name: 'own-settings',
  config: (_, { command }) => ({
    define: {
      // On while the app is developed or tested, and under `npm start`; off in every release.
      __DEVELOPER_PAGES__: command === 'serve' || process.env.DEVELOPER_PAGES === 'on',
      // index.html starts the second flavour, so the key of the first stays out of the build.
      ...(command === 'build' && { 'import.meta.env.VITE_API_SECURITY_KEY_1': '""' }),
    },
  }),
};

/** The app's own addresses. Not every iPhone counts its own as `'self'`. */
const SELF = "'self' capacitor://localhost";

/** The content policy: what the built page may run and load. */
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
 * Writes the policy into the page itself, since phones have no server to send it. The last script of the page adds it:
 * if the tag stood in the page, browsers would load nothing ahead, and the first paint would come later.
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

/** Adds licences that `licenses.md` lacks, as it only lists scripts: those of typefaces and other files. */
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

/**
 * Has all files of a lazy screen fetched before the screen is imported. Older browsers never ask again for a script
 * whose import has failed: a break of the line would keep its screens shut until the app starts anew.
 */
const fetchedFirst: Plugin = {
  name: 'fetched-first',
  apply: 'build',
  transform: {
    filter: { id: /preload-helper/ },
    handler(code) {
      const link = 'const link = document.createElement("link");';
      if (!code.includes(link)) this.error('Vite’s code that fetches scripts has changed.');
      // On Android, the system would fetch a whole address for the page, and doesn't know the app's own.
      const fetchIt =
        'fetch(dep.pathname).then((reply) => (reply.status < 400 ? reply.blob() : Promise.reject(reply)))';
      // On a line that brings the app within a second, browsers load the first screens faster by themselves.
      return code.replace(link, `if (!isCss && performance.now() > 1000) return ${fetchIt}; $&`);
    },
  },
};

export default defineConfig({
  plugins: [react(), localBackend(), ownSettings, contentPolicy, moreLicenses, fetchedFirst],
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
    // The licences of the packages have to come with the app.
    license: { fileName: 'licenses.md' },
    rolldownOptions: {
      output: {
        // Phones' browsers load few files faster than many. But a first visit waits for each byte of the first file.
        codeSplitting: {
          groups: [
            // A file of its own, which browsers compile at the same time as the app's.
            { name: 'react', test: /node_modules.(react|react-dom|scheduler)\b/, tags: ['$initial'] },
            // The first screens, each with everything that it needs beyond those before it.
            { name: 'start', tags: ['$initial'] },
            { name: 'language', test: /authentication.language\b/ },
            { name: 'sign-in', test: /authentication.login\b/ },
            { name: 'home', test: /\b(DashboardScreen|PostsPage)\b/ },
            // Code that the other screens share.
            { name: 'parts', test: /src|lucide/, minShareCount: 3, maxModuleSize: 12_000 },
          ],
        },
      },
    },
  },
  worker: { format: 'es', rolldownOptions: { output: { assetFileNames } } },
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  server: { port, strictPort: true },
  // With `cors`, files come with `Vary: Origin`, and old browsers fetch a script again that `fetchedFirst` has fetched.
  preview: { port, strictPort: true, cors: false },
});
