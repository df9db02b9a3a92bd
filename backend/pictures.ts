import { allPlaces } from './areas/places';

/**
 * Sample pictures, drawn from the words in their address: `/files/person/Asha Patel.svg` is a portrait
 * with initials, `/files/view/Lake 3.svg` a landscape, `/files/shop/Sharma Sweets.svg` a shop front.
 * `/files/tile/10/718/444` is a piece of a plain map.
 */

function hash(source: string): number {
  let value = 2166136261;
  for (const character of source) value = Math.imul(value ^ character.codePointAt(0)!, 16777619) >>> 0;
  return value;
}

const PALETTES = [
  ['#f6d9a8', '#d98e4a', '#7a4a21'],
  ['#cfe3e0', '#6fa39b', '#2c544f'],
  ['#e9d5e3', '#a8718f', '#5a2f48'],
  ['#dbe2f1', '#7f93c4', '#33436e'],
  ['#e4ecd0', '#93a961', '#47571f'],
  ['#f7ddd0', '#d77f5f', '#7c3220'],
] as const;

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const escaped = (source: string) => source.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

function person(name: string): string {
  const [light, middle, dark] = PALETTES[hash(name) % PALETTES.length]!;
  const initials = name
    .split(/\s+/)
    .map((word) => [...word][0] ?? '')
    .slice(0, 2)
    .join('');
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="${light}"/><circle cx="100" cy="208" r="86" fill="${middle}"/>
    <circle cx="100" cy="84" r="46" fill="${middle}"/><text x="100" y="99" fill="${dark}" font-family="sans-serif"
    font-size="42" font-weight="700" text-anchor="middle">${escaped(initials)}</text>`,
  );
}

function view(name: string): string {
  const seed = hash(name);
  const [light, middle, dark] = PALETTES[seed % PALETTES.length]!;
  const hill = (base: number, rise: number, shift: number) =>
    `M0 ${base} Q ${160 + shift} ${base - rise} ${320 + shift} ${base} T 800 ${base - rise / 3} V500 H0 Z`;
  return svg(
    800,
    500,
    `<rect width="800" height="500" fill="${light}"/>
    <circle cx="${180 + (seed % 440)}" cy="${110 + (seed % 70)}" r="52" fill="#fff" opacity=".85"/>
    <path d="${hill(300, 150, seed % 120)}" fill="${middle}" opacity=".55"/>
    <path d="${hill(370, 120, seed % 200)}" fill="${middle}"/><path d="${hill(440, 70, seed % 60)}" fill="${dark}"/>`,
  );
}

function shop(name: string): string {
  const [light, middle, dark] = PALETTES[hash(name) % PALETTES.length]!;
  const stripes = Array.from(
    { length: 8 },
    (_, index) => `<path d="M${120 + index * 70} 150h70v60a35 35 0 0 1-70 0z" fill="${index % 2 ? '#fff' : middle}"/>`,
  ).join('');
  return svg(
    800,
    500,
    `<rect width="800" height="500" fill="${light}"/><rect x="140" y="180" width="520" height="260" fill="#fff"/>
    <rect x="180" y="260" width="240" height="130" rx="6" fill="${light}"/>
    <rect x="470" y="260" width="130" height="180" rx="6" fill="${dark}"/>${stripes}
    <rect y="440" width="800" height="60" fill="${dark}" opacity=".35"/>
    <text x="400" y="115" fill="${dark}" font-family="sans-serif" font-size="46" font-weight="700"
    text-anchor="middle">${escaped(name.slice(0, 26))}</text>`,
  );
}

function flag(code: string): string {
  const bands =
    code === 'IN' ? ['#ff9933', '#ffffff', '#138808'] : [...PALETTES[hash(code) % PALETTES.length]!].reverse();
  return svg(
    60,
    42,
    bands.map((colour, index) => `<rect y="${index * 14}" width="60" height="14" fill="${colour}"/>`).join(''),
  );
}

const TILE = 256;

/** A map tile, told by its zoom, column and row: the sample places where they really lie, and roads between them. */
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
  // Names that reach over from the next tile are drawn on both; of names that lie close together only the first.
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

const DRAWN: Record<string, (name: string) => string> = { person, view, shop, flag, tile };

export function picture(pathname: string): Response {
  const [, , kind = '', ...rest] = pathname.split('/');
  const draw = Object.hasOwn(DRAWN, kind) ? DRAWN[kind] : undefined;
  if (!draw) return new Response(null, { status: 404 });
  return new Response(draw(rest.join('/').replace(/\.svg$/, '')), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400', 'access-control-allow-origin': '*' },
  });
}

export const pictureUrl = (origin: string, kind: 'person' | 'view' | 'shop' | 'flag', name: string): string =>
  `${origin}/files/${kind}/${encodeURIComponent(name)}.svg`;
