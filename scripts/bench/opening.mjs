import { gzipSync } from 'node:zlib';

const PAIRS = 15;

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/**
 * Returns the milliseconds from opening the address until the button is painted, and the sizes of all scripts loaded by
 * then.
 */
async function open(context, { address, button }) {
  const page = await context.newPage();
  const replies = [];
  page.on('response', (reply) => {
    if (/javascript/.test(reply.headers()['content-type'] ?? '')) replies.push(reply);
  });
  await page.addInitScript((wanted) => {
    const isSeen = (element) =>
      element.textContent.toLowerCase().includes(wanted.toLowerCase()) &&
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    const look = () => {
      // The timer runs after the current frame is painted.
      if ([...document.querySelectorAll('button, ion-button')].some(isSeen)) {
        setTimeout(() => Object.assign(window, { paintedAt: performance.now() }));
      } else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, button);
  await page.goto(address);
  await page.waitForFunction(() => window.paintedAt);
  const time = await page.evaluate(() => window.paintedAt);
  const bodies = await Promise.all([...replies].map((reply) => reply.body().catch(() => Buffer.alloc(0))));
  await page.close();
  return { time, files: bodies.map((body) => gzipSync(body).length) };
}

/**
 * Opens both pages in turns, and compares each pair: whatever else the machine is doing slows both. The first pair only
 * warms up.
 */
export async function compare(context, blank, app) {
  const pairs = [];
  for (let run = 0; run <= PAIRS; run += 1) {
    const order = run % 2 === 0 ? [blank, app] : [app, blank];
    const results = [await open(context, order[0]), await open(context, order[1])];
    pairs.push(run % 2 === 0 ? results : results.reverse());
  }
  const measured = pairs.slice(1);
  const [before, after] = [0, 1].map((side) => ({
    time: median(measured.map((pair) => pair[side].time)),
    files: measured[0][side].files,
  }));
  return { blank: before, app: after, ratio: median(measured.map(([one, other]) => other.time / one.time)) };
}
