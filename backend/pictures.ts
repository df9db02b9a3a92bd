/**
 * Sample pictures, drawn from the words in their address: `/files/person/Asha Patel.svg` is a portrait
 * with initials, `/files/view/Lake 3.svg` a landscape, `/files/shop/Sharma Sweets.svg` a shop front.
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

const DRAWN: Record<string, (name: string) => string> = { person, view, shop, flag };

export function picture(pathname: string): Response {
  const [, , kind = '', file = ''] = pathname.split('/');
  const draw = Object.hasOwn(DRAWN, kind) ? DRAWN[kind] : undefined;
  if (!draw) return new Response(null, { status: 404 });
  return new Response(draw(file.replace(/\.svg$/, '')), {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400', 'access-control-allow-origin': '*' },
  });
}

export const pictureUrl = (origin: string, kind: 'person' | 'view' | 'shop' | 'flag', name: string): string =>
  `${origin}/files/${kind}/${encodeURIComponent(name)}.svg`;
