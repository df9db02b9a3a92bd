import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import packageJson from './package.json' with { type: 'json' };
import { chromiumPath } from './scripts/chromium.mjs';
import viteConfig from './vite.config.ts';

/** All packages that the app imports, except typefaces and those that load a program of their own. */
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
          // If these were only found while the tests run, the page would reload under them.
          optimizeDeps: {
            include: packages,
          },
          test: {
            name: 'browser',
            include: ['src/**/*.browser.test.{ts,tsx}'],
            setupFiles: ['src/testing/browserSetup.ts'],
            // On a busy machine, what a test waits for may come late.
            expect: { poll: { timeout: 20_000 } },
            testTimeout: 60_000,
            browser: {
              enabled: true,
              headless: true,
              api: { strictPort: false },
              screenshotFailures: false,
              viewport: { width: 390, height: 844 },
              provider: playwright({
                // Less than the time of a test, so that the failure names what couldn't be clicked.
                actionTimeout: 30_000,
                // Clicks would miss a page that is still sliding in.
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
