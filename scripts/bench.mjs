import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromiumPath } from './chromium.mjs';
import { installChromium, installPackages } from './install.mjs';

// How fast the production build opens, beside a blank page of a well-known component library measured in
// the same run, and what opening pages costs in memory.
installPackages();
installChromium();
const { chromium } = await import('playwright-core');
const { build, preview } = await import('vite');
const react = (await import('@vitejs/plugin-react')).default;

const RUNS = 7;
const PAGES = 100;
const LONG_LIST = 2000;
/** A frame that misses one refresh of a 60 Hz screen takes 33.3 ms. */
const SMOOTH = [32, 34];

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const row = (name, value) => process.stdout.write(`${name.padEnd(58)} ${value}\n`);
const kilobytes = (bytes) => `${(bytes / 1000).toFixed(0)} kB`;

async function serveBlankPage() {
  const outDir = join(tmpdir(), 'members-app-blank');
  await build({
    configFile: false,
    root: 'scripts/bench',
    base: './',
    logLevel: 'error',
    plugins: [react()],
    build: {
      outDir,
      emptyOutDir: true,
      rolldownOptions: {
        input: 'scripts/bench/blank.html',
        // Told that importing it does nothing, the library leaves its unused components out.
        treeshake: { moduleSideEffects: (id) => !/@ionic\/(core|react)/.test(id) || id.endsWith('.css') },
      },
    },
  });
  const types = { '.html': 'text/html', '.js': 'text/javascript', '.css': 'text/css' };
  const server = createServer(async ({ url }, reply) => {
    const body = await readFile(join(outDir, url)).catch(() => null);
    reply.writeHead(body ? 200 : 404, { 'content-type': types[extname(url)] ?? 'application/octet-stream' });
    reply.end(body);
  });
  await new Promise((resolve) => server.listen(0, resolve));
  return { address: `http://localhost:${server.address().port}/blank.html`, stop: () => server.close() };
}

/** Milliseconds from opening the address until the text is painted, and the JavaScript fetched by then. */
async function open(context, address, text) {
  const page = await context.newPage();
  const scripts = [];
  page.on('response', (response) => {
    if (/javascript/.test(response.headers()['content-type'] ?? '')) scripts.push(response);
  });
  await page.addInitScript((wanted) => {
    const look = () => {
      const seen = document.body?.textContent.toLowerCase().includes(wanted.toLowerCase());
      if (seen) window.paintedAt = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, text);
  await page.goto(address);
  await page.waitForFunction(() => window.paintedAt);
  const time = await page.evaluate(() => window.paintedAt);
  const fetched = [...scripts];
  const bodies = await Promise.all(fetched.map((response) => response.body().catch(() => Buffer.alloc(0))));
  await page.close();
  return { time, bytes: bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) };
}

async function measure(context, address, text) {
  const runs = [];
  for (let run = 0; run < RUNS; run += 1) runs.push(await open(context, address, text));
  return { time: median(runs.map(({ time }) => time)), bytes: runs[0].bytes };
}

/** What is still held after a collection: heap and document nodes. */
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
  return { before, after };
}

/**
 * Has a category's list answered with the long one that the local back end keeps for measuring. Its logos become
 * bitmaps, as members upload them: the back end's own are SVG, each of which is a document to the browser.
 */
async function openLongList(page) {
  const logo = await page.screenshot({ clip: { x: 0, y: 0, width: 200, height: 200 } });
  await page.route('**/files/shop/**', (route) => route.fulfill({ contentType: 'image/png', body: logo }));
  await page.route('**/getBusinessListing', (route) =>
    route.continue({ postData: JSON.stringify({ ...route.request().postDataJSON(), category_id: 'bench' }) }),
  );
  await page.getByRole('button', { name: 'More from the club' }).click();
  await page.getByRole('button', { name: 'Food and groceries' }).click();
  await page.getByRole('button', { name: 'Bakeries' }).click();
  const rows = page.locator('main:not([inert] *) li');
  await rows.first().waitFor();
  await page.evaluate(async (wanted) => {
    const held = () => document.querySelectorAll('main:not([inert] *) li');
    while (held().length < wanted) {
      [...held()].at(-1).scrollIntoView();
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  }, LONG_LIST);
}

/** Times of the frames while a finger flings the list, on a processor four times slower. */
async function scroll(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.evaluate(() => {
    window.frameTimes = [];
    let last = performance.now();
    const note = (now) => {
      window.frameTimes.push(now - last);
      last = now;
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });
  for (const yDistance of [6000, -6000, 6000, -6000]) {
    await session.send('Input.synthesizeScrollGesture', { x: 195, y: 420, yDistance, speed: 3000 });
  }
  const frames = await page.evaluate(() => window.frameTimes);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return frames;
}

await build({ logLevel: 'error' });
const server = await preview({ logLevel: 'error', preview: { port: 0, strictPort: false } });
const address = server.resolvedUrls.local[0];
const blank = await serveBlankPage();
const browser = await chromium.launch({ executablePath: chromiumPath() });
const context = await browser.newContext({ viewport: { width: 390, height: 844 } });

const page = await context.newPage();
await page.goto(address);
await page.getByRole('button', { name: 'English' }).click();
await page.getByRole('button', { name: 'Sign in with mobile' }).waitFor();

const nothing = await measure(context, blank.address, 'Ready');
const login = await measure(context, address, 'Sign in with mobile');

await page.getByRole('button', { name: 'Sign in with mobile' }).click();
await page.getByPlaceholder('Mobile number').fill('9876543210');
await page.getByPlaceholder('Password').fill('member123');
await page.getByRole('button', { name: 'Login', exact: true }).click();
await page.getByRole('navigation').waitFor();
const dashboard = await measure(context, address, 'Market place');
const memory = await openAndClosePages(page);
await page.getByRole('button', { name: 'Home' }).click();
await openLongList(page);
const frames = await scroll(page);
const within = (limit) =>
  `${((100 * frames.filter((time) => time <= limit).length) / frames.length).toFixed(0)} of 100 within ${limit} ms`;

row('Blank page of the component library', `${nothing.time.toFixed(0)} ms, ${kilobytes(nothing.bytes)} of JavaScript`);
row(
  'Login screen (aim: 1.5 times the blank page, +150 kB)',
  `${login.time.toFixed(0)} ms (${(login.time / nothing.time).toFixed(2)} times), ${kilobytes(login.bytes)}`,
);
row('Dashboard, signed in', `${dashboard.time.toFixed(0)} ms, ${kilobytes(dashboard.bytes)}`);
row(
  `Held after opening and closing a page ${PAGES} times`,
  `${kilobytes(memory.after.heap - memory.before.heap)} and ${memory.after.nodes - memory.before.nodes} nodes more`,
);
row(`Scrolling ${LONG_LIST} businesses, four times slower (aim: 95)`, SMOOTH.map(within).join(', '));

await browser.close();
blank.stop();
await server.close();
process.exit(0);
