import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { median } from './opening.mjs';

/** The most milliseconds for a frame. One that misses a refresh of a 60 Hz screen takes 33.3. */
const IN_TIME = 32;
const ROUNDS = 5;

/** Returns a photo like those that members upload, drawn by the browser. */
async function drawPhoto(page, width, height) {
  const data = await page.evaluate(
    ([width, height]) => {
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const pen = canvas.getContext('2d');
      for (let spot = 0; spot < 400; spot += 1) {
        pen.fillStyle = `hsl(${(spot * 47) % 360} 50% ${30 + (spot % 50)}%)`;
        pen.fillRect((spot * 97) % width, (spot * 61) % height, width / 5, height / 5);
      }
      return canvas.toDataURL('image/jpeg', 0.8).split(',')[1];
    },
    [width, height],
  );
  return Buffer.from(data, 'base64');
}

/**
 * Changes the local back end's replies to a path, by `change`, which returns the rows of a reply. Photos from the
 * folder that `photos` serves replace the sample drawings, which are slower: to the browser, each is a document.
 * Returns a function that counts the rows so far.
 */
async function answer(page, path, photos, change) {
  await writeFile(join(photos.folder, 'logo.jpg'), await drawPhoto(page, 200, 200));
  await writeFile(join(photos.folder, 'view.jpg'), await drawPhoto(page, 1080, 810));
  let rows = 0;
  let pictures = 0;
  await page.route(`**/${path}`, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    rows += change(reply).length;
    const body = JSON.stringify(reply).replace(/"[^"]*\/files\/(\w+)\/[^"]*"/g, (_, kind) => {
      pictures += 1;
      return `"${photos.address}${kind === 'view' ? 'view' : 'logo'}.jpg?${pictures}"`;
    });
    await route.fulfill({ response, body });
  });
  return () => rows;
}

/** Scrolls down the list until all of its rows and their pictures are there, and back to the start. */
async function fill(page, countRows, wanted) {
  const rows = page.locator('main:not([inert] *) li');
  await rows.first().waitFor();
  const list = await rows.first().evaluateHandle((row) => row.closest('main'));
  const goOn = () =>
    list.evaluate((list) => {
      list.scrollBy(0, list.clientHeight);
      return list.scrollTop + list.clientHeight < list.scrollHeight - 1;
    });
  const end = Date.now() + 180_000;
  while ((await goOn()) || countRows() < wanted) {
    if (Date.now() > end) throw new Error(`The list stays at ${countRows()} rows`);
    await page.waitForTimeout(30);
  }
  await list.evaluate((list) => list.scrollTo(0, 0));
  await page.waitForLoadState('networkidle');
}

/** Opens a category's list with `count` businesses. The local back end has a long one for measuring, called "bench". */
export async function openBusinesses(page, photos, count) {
  const countRows = await answer(page, 'getBusinessListing', photos, ({ data }) => data.businesses);
  await page.route('**/getBusinessListing', (route) =>
    route.fallback({ postData: JSON.stringify({ ...route.request().postDataJSON(), category_id: 'bench' }) }),
  );
  await page.getByRole('button', { name: 'More from the club' }).click();
  // A panel moves before the categories can be tapped.
  await page.waitForTimeout(500);
  await page.getByRole('button', { name: 'Food and groceries' }).click();
  await page.getByRole('button', { name: 'Bakeries' }).click();
  await fill(page, countRows, count);
}

/** Opens the feed with `count` posts that have pictures, by repeating those of the local back end. */
export async function openFeed(page, photos, count) {
  const posts = [];
  let id = 0;
  const countRows = await answer(page, 'getAllPosts', photos, (reply) => {
    if (posts.length === 0) posts.push(...reply.data.filter(({ images }) => images.length > 0));
    reply.data = Array.from({ length: 10 }, () => ({ ...posts[id % posts.length], id: ++id }));
    reply.loadMore = id < count ? 1 : 0;
    return reply.data;
  });
  await page.reload();
  await fill(page, countRows, count);
}

/** Opens a page with two thousand lines of text, to compare others with. */
async function openPlainList(context) {
  const page = await context.newPage();
  const lines = Array.from({ length: 2000 }, (_, index) => `<p>Line ${index}</p>`).join('');
  await page.setContent(`<main style="position: fixed; inset: 0; overflow: auto; background: #fff">${lines}</main>`);
  return page;
}

/**
 * Returns how many of 100 frames come in time while a finger flings the list, on a processor made four times slower.
 */
async function fling(page) {
  await page.bringToFront();
  // Moves the mouse away from the rows. They would light up below it, which a finger doesn't cause.
  await page.mouse.move(0, 0);
  // A page that was hidden is painted anew first, which isn't scrolling.
  await page.waitForTimeout(1000);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.evaluate(() => {
    const frames = [];
    let last;
    const note = (now) => {
      if (last) frames.push(now - last);
      last = now;
      if (window.frameTimes === frames) requestAnimationFrame(note);
    };
    window.frameTimes = frames;
    requestAnimationFrame(note);
  });
  await session.send('Input.synthesizeScrollGesture', { x: 195, y: 420, yDistance: -9000, speed: 3000 });
  const frames = await page.evaluate(() => window.frameTimes);
  await session.detach();
  return (100 * frames.filter((time) => time <= IN_TIME).length) / frames.length;
}

/** Flings the list and a plain one in turns. If the plain one stutters too, the machine is busy with something else. */
export async function scroll(page) {
  const plainPage = await openPlainList(page.context());
  const shares = { plain: [], list: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    shares.plain.push(await fling(plainPage));
    shares.list.push(await fling(page));
  }
  await plainPage.close();
  return { plain: median(shares.plain), list: median(shares.list) };
}
