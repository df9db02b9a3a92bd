import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openBusinesses, openFeed, scroll } from './bench/lists.mjs';
import { compare } from './bench/opening.mjs';
import { chromiumPath } from './chromium.mjs';
import { installChromium, installPackages } from './install.mjs';

// Measures how fast the production build opens beside a blank page of a well-known component library, how much memory
// opened pages cost, and how smoothly long lists scroll.
installPackages();
installChromium();
const { chromium } = await import('playwright-core');
const { build, preview } = await import('vite');
const react = (await import('@vitejs/plugin-react')).default;

const PAGES = 100;
const BUSINESSES = 2000;
const POSTS = 500;

const row = (name, value) => process.stdout.write(`${name.padEnd(60)} ${value}\n`);
const milliseconds = (time) => `${time.toFixed(0)} ms`;
const kilobytes = (bytes) => `${(bytes / 1000).toFixed(0)} kB`;

async function buildBlankPage(outDir) {
  await build({
    configFile: false,
    root: 'scripts/bench',
    base: './',
    logLevel: 'error',
    plugins: [react()],
    build: {
      outDir,
      rolldownOptions: {
        input: 'scripts/bench/blank.html',
        // By this, the build leaves out the library's unused components: importing them counts as doing nothing.
        treeshake: { moduleSideEffects: (id) => !/@ionic\/(core|react)/.test(id) || id.endsWith('.css') },
      },
    },
  });
}

/** Serves a folder as the app itself is served, and returns its address. */
async function serve(outDir) {
  const server = await preview({ logLevel: 'error', build: { outDir }, preview: { port: 0, strictPort: false } });
  return server.resolvedUrls.local[0];
}

/** Returns the memory and the number of document nodes that are still in use after a garbage collection. */
async function held(session) {
  for (let round = 0; round < 3; round += 1) await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  const of = (name) => metrics.find((metric) => metric.name === name).value;
  return { heap: of('JSHeapUsedSize'), nodes: of('Nodes') };
}

async function openAndClosePages(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const bar = page.getByRole('navigation');
  const openAndClose = async () => {
    await bar.getByRole('button', { name: 'Banner' }).click();
    await page.getByRole('button', { name: 'Back' }).last().click();
    await page.waitForTimeout(260);
  };
  for (let warmUp = 0; warmUp < 10; warmUp += 1) await openAndClose();
  const before = await held(session);
  for (let round = 0; round < PAGES; round += 1) await openAndClose();
  const after = await held(session);
  return { heap: after.heap - before.heap, nodes: after.nodes - before.nodes };
}

/** The folder for the blank page, and for the photos in the lists. */
const folder = await mkdtemp(join(tmpdir(), 'members-app-'));
await buildBlankPage(folder);
await build({ logLevel: 'error' });
const others = await serve(folder);
const address = await serve();
const blank = { address: `${others}blank.html`, button: 'Ready' };

const browser = await chromium.launch({ executablePath: chromiumPath() });
const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
const page = await context.newPage();
await page.goto(address);
await page.getByRole('button', { name: 'English' }).click();
await page.getByRole('button', { name: 'Sign in with mobile' }).waitFor();

const size = ({ files }) => kilobytes(files.reduce((sum, file) => sum + file, 0));
const opened = ({ app, ratio }) => `${milliseconds(app.time)} (${ratio.toFixed(2)} times the blank page), ${size(app)}`;

const signIn = await compare(context, blank, { address, button: 'Sign in with mobile' });
row('Blank page of the component library', `${milliseconds(signIn.blank.time)}, ${size(signIn.blank)} of JavaScript`);
row('Sign-in page (aim: 1.5 times the blank page, +150 kB)', opened(signIn));
row('The largest file that it waits for', kilobytes(Math.max(...signIn.app.files)));

await page.getByRole('button', { name: 'Sign in with mobile' }).click();
await page.getByPlaceholder('Mobile number').fill('9876543210');
await page.getByPlaceholder('Password').fill('member123');
await page.getByRole('button', { name: 'Login', exact: true }).click();
await page.getByRole('navigation').waitFor();
row(
  'Dashboard, signed in (aim: 1.6 times the blank page)',
  opened(await compare(context, blank, { address, button: 'Market place' })),
);

// After a reload, the dialog that greets a member once a day is gone.
await page.reload();
const memory = await openAndClosePages(page);
row(`Held after opening and closing a page ${PAGES} times`, `${kilobytes(memory.heap)} and ${memory.nodes} nodes more`);

const photos = { folder, address: others };
const inTime = ({ plain, list }) => `${list.toFixed(0)} of 100 frames in time; a plain list ${plain.toFixed(0)}`;
await openFeed(page, photos, POSTS);
row(`Scrolling ${POSTS} posts, four times slower (aim: 95)`, inTime(await scroll(page)));
await openBusinesses(page, photos, BUSINESSES);
row(`Scrolling ${BUSINESSES} businesses, four times slower (aim: 95)`, inTime(await scroll(page)));

await browser.close();
await rm(folder, { recursive: true });
process.exit(0);
