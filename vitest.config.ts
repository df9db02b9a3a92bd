import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import packageJson from './package.json' with { type: 'json' };
import { chromiumPath } from './scripts/chromium.mjs';
import viteConfig from './vite.config.ts';

/** All that the app imports from packages, but for what only styles import, and what loads its own program. */
const packages = [
  ...Object.keys(packageJson.dependencies).filter(
    (name) => !/^@fontsource|^@sqlite|^barcode-detector$|^pdfjs-dist$/.test(name),
  ),
  'axe-core',
  'barcode-detector/ponyfill',
  'pdfjs-dist/legacy/build/pdf.mjs',
  'react-dom/client',
  'react/jsx-dev-runtime',
  'suneditor/interfaces',
  'suneditor/langs/en',
  'suneditor/plugins',
  'swiper/react',
  'yet-another-react-lightbox/plugins/inline',
  'yet-another-react-lightbox/plugins/zoom',
];

/** `*.test.ts` runs in Node, `*.browser.test.tsx` in Chromium, and `e2e/` drives the built app. */
export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      projects: [
        {
          extends: true,
          test: {
            name: 'node',
            include: ['src/**/*.test.ts', 'backend/**/*.test.ts'],
            exclude: ['**/*.browser.test.*'],
          },
        },
        {
          extends: true,
          // Fetched while the tests run, these would reload the page under them.
          optimizeDeps: {
            include: packages,
          },
          test: {
            name: 'browser',
            include: ['src/**/*.browser.test.{ts,tsx}'],
            setupFiles: ['src/testing/browserSetup.ts'],
            // What is awaited on a busy machine may come late.
            expect: { poll: { timeout: 20_000 } },
            testTimeout: 60_000,
            browser: {
              enabled: true,
              headless: true,
              api: { strictPort: false },
              screenshotFailures: false,
              viewport: { width: 390, height: 844 },
              provider: playwright({
                // Less than the time of a test, so that a click on what never comes is named.
                actionTimeout: 30_000,
                // A page that still slides in would let clicks miss.
                contextOptions: { reducedMotion: 'reduce' },
                launchOptions: { executablePath: chromiumPath() },
              }),
              instances: [{ browser: 'chromium' }],
            },
          },
        },
        {
          extends: true,
          test: { name: 'e2e', include: ['e2e/**/*.test.ts'], testTimeout: 240_000, hookTimeout: 240_000 },
        },
      ],
    },
  }),
);
