import { renderSVG } from 'uqr';
import { allPlaces } from './data/places';
import { ANYWHERE, DRAWINGS } from './drawings';
import { escaped } from './markup';

/**
 * Sample pictures, drawn from the words in their address under `/files/`:
 *
 * - `person/Asha Patel.svg`: a portrait with initials
 * - `view/Lake 3.svg`: a lake
 * - `cover/Yearbook, Lake.svg`: a magazine about a lake
 * - `shop/Sharma Sweets.svg`: a shop with sweets in its window
 * - `logo/Patel Handlooms.svg`: a round sign with a loom
 * - `category/Coffee shops.svg`: an icon for a category
 * - `badge/Premium.svg`: a crown
 * - `template/Diwali.svg`: the background of a banner
 * - `card/Walkers.svg`: the background of a group's card
 * - `tile/10/718/444`: a tile of a plain map
 * - `code/https%3A….svg`: a code that cameras read
 */

function hash(source: string): number {
  let value = 2166136261;
  for (const character of source) value = Math.imul(value ^ character.codePointAt(0)!, 16777619) >>> 0;
  return value;
}

/** Colours of pictures: light, middle, dark, and one between the first two. */
const PALETTES = [
  ['#f6d9a8', '#d98e4a', '#7a4a21', '#e8b479'],
  ['#cfe3e0', '#6fa39b', '#2c544f', '#9fc3be'],
  ['#e9d5e3', '#a8718f', '#5a2f48', '#c9a3b9'],
  ['#dbe2f1', '#7f93c4', '#33436e', '#adbbdb'],
  ['#e4ecd0', '#93a961', '#47571f', '#bccb99'],
  ['#f7ddd0', '#d77f5f', '#7c3220', '#e7ae98'],
] as const;
type Palette = (typeof PALETTES)[number];

/** Which palettes suit things with a colour of their own: nobody buys blue mangoes. */
const TONES = { warm: [0, 5], green: [4, 1], water: [1, 3], any: [0, 1, 2, 3, 4, 5] };

/** Returns an SVG that fills any box: stretched, or cropped as a photo is. */
const svg = (width: number, height: number, content: string, fill: 'none' | 'xMidYMid slice' = 'none') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"
  preserveAspectRatio="${fill}">${content}</svg>`;

const photo = (content: string) => svg(800, 500, content, 'xMidYMid slice');

const initials = (name: string) =>
  name
    .split(/\s+/)
    .map((word) => word.match(/[\p{L}\d]/u)?.[0] ?? '')
    .join('')
    .slice(0, 2);

function person(name: string): string {
  const [light, middle, dark] = PALETTES[hash(name) % PALETTES.length]!;
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${light}"/><circle cx="100" cy="208" r="86" fill="${middle}"/>
    <circle cx="100" cy="84" r="46" fill="${middle}"/><text x="100" y="99" fill="${dark}" font-family="sans-serif"
    font-size="42" font-weight="700" text-anchor="middle">${escaped(initials(name))}</text>`,
  );
}

/** Returns the SVG shapes for the lines of a drawing in `drawings.ts`. */
function shapesOf(drawing: string, [light, middle, dark, soft]: Palette): string {
  const colours: Record<string, string> = { white: '#fff', light, soft, middle, dark };
  return drawing
    .split('\n')
    .map((line) => {
      const [, colour = '', width, path] = /^ *([a-z]+)([\d.]*) (.+)$/.exec(line)!;
      return width
        ? `<path d="${path}" fill="none" stroke="${colours[colour]}" stroke-width="${width}"/>`
        : `<path d="${path}" fill="${colours[colour]}"/>`;
    })
    .join('');
}

function topicOf(name: string) {
  const [, drawing = ANYWHERE, tones = 'any'] = DRAWINGS.find(([words]) => words.test(name)) ?? [];
  return { drawing, palettes: TONES[tones].map((index) => PALETTES[index]!) };
}

/**
 * Draws a photo of something. Others of the same thing differ in their colours, the side from which it is seen, and the
 * distance.
 */
function view(name: string): string {
  const seed = hash(name);
  const { drawing, palettes } = topicOf(name);
  const palette = palettes[seed % palettes.length]!;
  const side = seed & 64 ? 1 : -1;
  const size = 9 + ((seed >>> 8) % 4) * 0.4;
  return photo(
    `<rect width="800" height="500" fill="${palette[0]}"/>
    <circle cx="${400 + side * (40 + (seed % 90))}" cy="220" r="190" fill="#fff" opacity=".45"/>
    <path d="M0 415q400-40 800 0v85H0z" fill="${palette[1]}" opacity=".45"/>
    <g transform="translate(400 250) scale(${side * size} ${size}) translate(-40 -25)" stroke-linecap="round"
    stroke-linejoin="round">${shapesOf(drawing, palette)}</g>`,
  );
}

/** Draws the front page of a magazine. `name` has the magazine's name before the comma, and its subject after that. */
function cover(name: string): string {
  const { drawing, palettes } = topicOf(name);
  const palette = palettes[hash(name) % palettes.length]!;
  const [light, , dark, soft] = palette;
  return svg(
    420,
    600,
    `<rect width="420" height="600" fill="${light}"/>
    <circle cx="210" cy="330" r="170" fill="#fff" opacity=".45"/><path d="M0 455q210-30 420 0v145H0z" fill="${soft}"/>
    <svg y="108" width="420" height="492" viewBox="10 -9 60 69" preserveAspectRatio="xMidYMid slice"
    stroke-linecap="round" stroke-linejoin="round">${shapesOf(drawing, palette)}</svg>
    <path d="M0 0h420v110H0z" fill="${dark}"/><text x="210" y="69" fill="#fff" font-family="sans-serif"
    font-size="36" font-weight="700" text-anchor="middle">${escaped(name.split(',')[0]!)}</text>`,
    'xMidYMid slice',
  );
}

/** Draws a shop with its goods in the window, in the middle. */
function shop(name: string): string {
  const { drawing, palettes } = topicOf(name);
  const palette = palettes[hash(name) % palettes.length]!;
  const [light, middle, dark] = palette;
  const stripes = Array.from(
    { length: 9 },
    (_, index) => `<path d="M${130 + index * 60} 80h60v60a30 30 0 0 1-60 0z" fill="${index % 2 ? '#fff' : middle}"/>`,
  ).join('');
  return photo(
    `<rect width="800" height="500" fill="${light}"/><path d="M150 172h500v238H150z" fill="#fff"/>
    <path d="M240 190h320v190H240z" fill="${light}"/>
    <svg x="240" y="190" width="320" height="190" viewBox="6 5 68 38" preserveAspectRatio="xMidYMid slice"
    stroke-linecap="round" stroke-linejoin="round">${shapesOf(drawing, palette)}</svg>
    <path d="M575 200h60v210h-60zM165 200h60v180h-60z" fill="${dark}"/>
    <path d="M585 212h40v90h-40zM175 212h40v156h-40z" fill="${middle}"/>${stripes}
    <path d="M0 410h800v90H0z" fill="${dark}" opacity=".35"/>
    <circle cx="400" cy="96" r="58" fill="#fff" stroke="${dark}" stroke-width="7"/><text x="400" y="115" fill="${dark}" font-family="sans-serif"
    font-size="54" font-weight="700" text-anchor="middle">${escaped(initials(name))}</text>`,
  );
}

/** Draws a round logo with what the business sells, in the colours of its shop. */
function logo(name: string): string {
  const { drawing, palettes } = topicOf(name);
  const palette = palettes[hash(name) % palettes.length]!;
  return svg(
    200,
    200,
    `<circle cx="100" cy="100" r="94" fill="${palette[0]}" stroke="${palette[2]}" stroke-width="10"/>
    <g transform="translate(100 100) scale(2.9) translate(-40 -25)" stroke-linecap="round"
    stroke-linejoin="round">${shapesOf(drawing, palette)}</g>`,
  );
}

/**
 * Draws the background of a banner. It is dark, since members write on it in white, and gets stretched to the banner's
 * shape.
 */
function template(name: string): string {
  const { drawing, palettes } = topicOf(name);
  const palette = palettes[hash(name) % palettes.length]!;
  return svg(
    800,
    800,
    `<rect width="800" height="800" fill="${palette[2]}"/>
    <circle cx="400" cy="400" r="330" fill="${palette[1]}" opacity=".25"/>
    <g opacity=".28" transform="translate(400 400) scale(12) translate(-40 -25)" stroke-linecap="round"
    stroke-linejoin="round">${shapesOf(drawing, palette)}</g>`,
  );
}

/** Draws the background of a group's card. The group's name stands on it in white, and the member's below in black. */
function card(name: string): string {
  const [light, middle, dark] = PALETTES[hash(name) % PALETTES.length]!;
  return svg(
    390,
    565,
    `<rect width="390" height="565" fill="#fff"/><path d="M0 0h390v130q-195 50-390 0z" fill="${middle}"/>
    <path d="M0 0h390v118q-195 50-390 0z" fill="${dark}"/><path d="M0 490q195-50 390 0v75H0z" fill="${light}"/>`,
  );
}

/** Icons of categories, drawn on a field of 24 by 24. A category gets the first one whose words are in its name. */
const TOPICS: [words: RegExp, shape: string][] = [
  [/coffee/i, 'M4 9h12v6a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5zM16 10.5h1.5a2.5 2.5 0 0 1 0 5H16M7.5 3v3M12 3v3'],
  [/baker/i, 'M6 20v-8a4 4 0 0 1 0-8h12a4 4 0 0 1 0 8v8zM10 9v3M14 9v3'],
  [/dair/i, 'M8 3h8v3l2 4v9a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2v-9l2-4zM8 6h8M6 13q3-2 6 0t6 0'],
  [/food|restaurant|sweet|cater/i, 'M3 12h18a9 9 0 0 1-5 8H8a9 9 0 0 1-5-8zM8 8q-2-2 0-4M12 8q-2-2 0-4M16 8q-2-2 0-4'],
  [/produce|plant|seed|farming/i, 'M12 14q-8 0-8-8 8 0 8 8zM12 11q0-7 8-7 0 8-8 8M12 11v10M7 21h10'],
  [/cloth|textile|loom|tailor|saree/i, 'M8 3q4 4 8 0l6 4-3 5-2-1v10H7V11l-2 1-3-5z'],
  [/furniture/i, 'M6 15V6a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v9M3 11h3v4h12v-4h3v8H3zM5 19v2M19 19v2'],
  [/home/i, 'M3 12l9-8 9 8M19 10.5V20H5v-9.5M10 20v-6h4v6'],
  [/electrician/i, 'M13 2L5 14h6l-1 8 9-13h-6z'],
  [/hardware|tool/i, 'M4 4h11l4 4h-5v2H4zM8 10h4v11H8z'],
  [/health|clinic|pharmac/i, 'M9 3h6v6h6v6h-6v6H9v-6H3V9h6z'],
  [/yoga|fitness/i, 'M12 8.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5zM12 9v6M4 14l8-4 8 4M12 15l-8 3 3 2h10l3-2z'],
  [/education|class|book/i, 'M12 7q-4-3-9-2v14q5-1 9 2 4-3 9-2V5q-5-1-9 2zM12 7v14'],
  [/jewel/i, 'M7 4h10l5 6-10 11L2 10zM2 10h20M9 10l3 11 3-11-3-6z'],
  [/insurance/i, 'M12 3l8 3v6q0 6-8 9-8-3-8-9V6zM8.5 12l2.5 2.5 4.5-5'],
  [/money|law|account/i, 'M12 3v17M7 21h10M5 7h14M5 7l-3 7q3 3 6 0zM19 7l-3 7q3 3 6 0z'],
  [/photo/i, 'M3 8h4l2-3h6l2 3h4v12H3zM12 17a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7z'],
  [/wedding|event|decorator/i, 'M12 14a5 5 0 0 0 5-6 5 5 0 0 0-10 0 5 5 0 0 0 5 6zM12 14q-2 4 0 8'],
  [/hotel/i, 'M3 5v15M3 17h18M21 17v3M21 17v-4a3 3 0 0 0-3-3h-8v7M6.5 13.5a1.5 1.5 0 1 0 0-3 1.5 1.5 0 0 0 0 3z'],
  [/travel|tax|bus/i, 'M4 5h16v13H4zM4 12h16M7 18v3M17 18v3M7.5 15h1M15.5 15h1'],
  [/phone/i, 'M7 2h10v20H7zM11 18.5h2'],
  [/computer|electronic/i, 'M3 4h18v12H3zM12 16v4M8 20h8'],
];
const ANYTHING = 'M4 8h16l-1 13H5zM8 10V7a4 4 0 0 1 8 0v3';

function category(name: string): string {
  const [light, middle, dark] = PALETTES[hash(name) % PALETTES.length]!;
  const shape = TOPICS.find(([words]) => words.test(name))?.[1] ?? ANYTHING;
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${light}"/><circle cx="100" cy="100" r="84" fill="${middle}" opacity=".3"/>
    <path d="${shape}" transform="translate(36 36) scale(5.33)" fill="#fff" stroke="${dark}" stroke-width="1.6"
    stroke-linecap="round" stroke-linejoin="round"/>`,
  );
}

const badge = (): string =>
  svg(40, 30, '<path d="M4 6l9 7 7-11 7 11 9-7-4 20H8z" fill="#e0ac4f" stroke="#e0ac4f" stroke-linejoin="round"/>');

function flag(code: string): string {
  const bands = code === 'IN' ? ['#ff9933', '#ffffff', '#138808'] : PALETTES[hash(code) % PALETTES.length]!.slice(0, 3);
  return svg(
    60,
    42,
    bands.map((colour, index) => `<rect y="${index * 14}" width="60" height="14" fill="${colour}"/>`).join(''),
  );
}

const TILE = 256;

/**
 * Draws a map tile, from its zoom, column and row: the sample places where they really lie, with roads between them.
 */
function tile(name: string): string {
  const [zoom = 0, column = 0, row = 0] = name.split('/').map(Number);
  const size = TILE * 2 ** zoom;
  const points = allPlaces.map(({ city, latitude, longitude }) => ({
    city,
    x: ((Number(longitude) + 180) / 360) * size - column * TILE,
    y: (0.5 - Math.asinh(Math.tan((Number(latitude) * Math.PI) / 180)) / (2 * Math.PI)) * size - row * TILE,
  }));
  const line = points.map(({ x, y }) => `${x.toFixed(1)},${y.toFixed(1)}`).join(' ');
  const streets = zoom < 11 ? '' : '<path d="M0 40H256M0 150H256M70 0V256M190 0V256" stroke="#fff" stroke-width="5"/>';
  // A name that reaches into the next tile is drawn on both. Of names that lie close together, only the first is drawn.
  const names = points.filter(
    ({ x, y }, index) =>
      Math.abs(x - 128) < 200 &&
      Math.abs(y - 128) < 150 &&
      !points.slice(0, index).some((other) => Math.abs(other.x - x) < 70 && Math.abs(other.y - y) < 18),
  );
  return svg(
    TILE,
    TILE,
    `<rect width="256" height="256" fill="#f3efe4"/>${streets}
    <polyline points="${line}" fill="none" stroke="#e6d3a6" stroke-width="4" stroke-linejoin="round"/>
    <g fill="#6d675d" font-family="sans-serif" font-size="12" text-anchor="middle">${names
      .map(({ city, x, y }) => `<circle cx="${x}" cy="${y}" r="3"/><text x="${x}" y="${y - 8}">${city}</text>`)
      .join('')}</g>`,
  );
}

const DRAWN: Record<string, (name: string) => string> = {
  person,
  view,
  cover,
  shop,
  logo,
  category,
  template,
  card,
  badge,
  flag,
  tile,
  code: (text) => renderSVG(text, { border: 4 }),
};

export function picture(pathname: string): Response {
  const [, , kind = '', ...rest] = pathname.split('/');
  const draw = Object.hasOwn(DRAWN, kind) ? DRAWN[kind] : undefined;
  if (!draw) return new Response(null, { status: 404 });
  return new Response(draw(rest.join('/').replace(/\.svg$/, '')), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400', 'access-control-allow-origin': '*' },
  });
}

type PictureKind = 'person' | 'view' | 'cover' | 'shop' | 'logo' | 'category' | 'card' | 'badge' | 'flag' | 'code';

/** Returns the path of a drawn picture. The data has it in the same places as paths of uploaded files. */
export const drawn = (kind: PictureKind, name: string): string => `/files/${kind}/${encodeURIComponent(name)}.svg`;

export const pictureUrl = (origin: string, kind: PictureKind, name: string): string => origin + drawn(kind, name);

/** Returns the address at which the app finds a picture. Null if there is no path. */
export const fileUrl = (origin: string, path: string | null): string | null => path && origin + path;
