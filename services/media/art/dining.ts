import { lettering } from '../../../apps/fervola/src/design/icons/lettering.ts';
import { markOf, menuPage } from './diningMarks.ts';
import { chanceFor, darker, lighter, line, oval, Painter, path, pick, place } from './paint.ts';
import { PALETTES } from './palettes.ts';
import { frameOf, type Size, scene, svg } from './scene.ts';

const EMBER = '#d1431f';

/** Banners with a heading, and what they show. */
const BANNERS: Record<string, [heading: string, ...things: string[]]> = {
  'quarter-off': ['Flat 25% off tonight', 'drinks', 'pizza'],
  'tasting-week': ['Tasting week', 'sushi', 'thali', 'dessert'],
  'live-music': ['Dinner with live music', 'drinks', 'table'],
  'brunch-club': ['The Sunday brunch club', 'burger', 'cup'],
  'city-guide': ['Where the city eats', 'dosa', 'table'],
  'all-tables': ['Every table in town', 'table', 'table'],
  'how-to-redeem': ['Show, scan, save', 'menu', 'drinks'],
  vouchers: ['Vouchers for later', 'cards', 'dessert'],
  'pay-bill': ['Pay here, pay less', 'menu', 'thali'],
  'see-all': ['See all', 'table'],
};

const PLAIN: Record<string, string[]> = {
  'booking-card': ['table'],
};

/** Backgrounds for texts: their colours from top to bottom. */
const GROUNDS: Record<string, [upper: string, ...lower: string[]]> = {
  'masthead-13x11': ['#3d1c26', '#7d3a32', '#e9a37c', '#ffffff'],
  'cart-masthead': ['#210f0f', '#5c2118'],
  savings: ['#fff8ea', '#ffe7c7'],
  'payment-success': ['#d3f1e3', '#f1f1f6'],
  'booking-success': ['#f1f1f6', '#c4eedb', '#f1f1f6'],
};

function ground(paint: Painter, colours: [string, ...string[]]) {
  const [upper] = colours;
  const fall = paint.linear(
    colours.map((colour, at) => [at / (colours.length - 1), colour]),
    [0, 0.44],
    [0, 0.56],
  );
  const base = `<rect x="-1600" y="-1600" width="3200" height="3200" fill="${fall}"/>`;
  // A background that fades into the page gets no shapes, as its edge would cut them.
  if (colours.length > 2) return base;
  return (
    base +
    place(oval(0, 0, 330, 150, lighter(upper, 0.08)), 190, -190) +
    place(oval(0, 0, 230, 110, lighter(upper, 0.05)), -260, 120)
  );
}

const GLYPHS: Record<string, string> = {
  calendar: 'M-110 -84H110V120H-110ZM-110 -26H110M-56 -126V-60M56 -126V-60M-40 44L-8 76L48 16',
  clock: 'M0 -124A124 124 0 1 0 1 -124ZM0 -66V6L50 40',
  guests:
    'M-44 -20A48 48 0 1 0 -45 -20ZM-130 118C-130 10 40 10 40 118M64 -24A40 40 0 1 0 50 -100M78 22C122 30 138 70 138 118',
  account: 'M0 -8A62 62 0 1 0 -1 -8ZM-116 126C-116 10 116 10 116 126',
  help: 'M0 -128A128 128 0 1 0 1 -128ZM-40 -34C-40 -92 46 -84 40 -26C36 6 0 6 0 36M0 76V78',
  members: 'M-130 70L-116 -76L-52 0L0 -106L52 0L116 -76L130 70ZM-124 112H124',
  music: 'M-60 92V-90L100 -120V62M-60 92A38 30 0 1 1 -61 70M100 62A38 30 0 1 1 99 40',
  offer: 'M-96 96L96 -96M-62 -62A30 30 0 1 0 -61 -62ZM92 92A30 30 0 1 0 93 92Z',
  paid: 'M0 -128A128 128 0 1 0 1 -128ZM-56 4L-14 46L62 -44',
  tick: 'M-110 6L-34 84L116 -76',
  'pay-bill': 'M-90 -126H90V130L45 96L0 130L-45 96L-90 130ZM-44 -60H44M-44 -8H44',
  savings: 'M-60 -100H64M-60 -48H64M-60 -100C66 -100 66 6 -60 6L54 122',
  sparkle: 'M0 -130L30 -30L130 0L30 30L0 130L-30 30L-130 0L-30 -30Z',
  stroke: 'M-190 0H190',
  table: 'M-130 -56H130M0 -56V110M-56 110H56M-118 -10V110M118 -10V110',
  ticket: 'M-134 -74H134V-28A30 30 0 0 0 134 30V76H-134V30A30 30 0 0 0 -134 -28ZM36 -74V76',
  tour: 'M-120 -70H60V70H-120ZM60 -18L128 -62V62L60 18Z',
  More: 'M-110 0H-108M0 0H2M110 0H112',
  'recent-search': 'M-110 -70V-18H-58M-104 -22A112 112 0 1 1 -104 44M6 -46V10L46 38',
  lunch:
    'M0 -54A54 54 0 1 0 1 -54ZM0 -128V-96M0 96V128M-128 0H-96M96 0H128M-90 -90L-68 -68M68 68L90 90M-90 90L-68 68M68 -68L90 -90',
  dinner: 'M40 -116A120 120 0 1 0 116 52A98 98 0 0 1 40 -116Z',
  breakfast: 'M-120 60H120M-70 60A70 70 0 0 1 70 60M0 -96V-52M-96 -42L-70 -18M96 -42L70 -18M-80 104H80',
  add_tip: 'M0 116C-180 8 -142 -112 -64 -112Q-18 -112 0 -62Q18 -112 64 -112C142 -112 180 8 0 116Z',
};

function code(seed: string) {
  const chance = chanceFor(seed);
  const eye = (x: number, y: number) =>
    `M${x} ${y}h98v98h-98zM${x + 14} ${y + 14}v70h70v-70zM${x + 28} ${y + 28}h42v42h-42z`;
  const cells = Array.from({ length: 25 * 25 }, (_, at) => [at % 25, Math.floor(at / 25)] as const)
    .filter(([x, y]) => !((x < 8 && (y < 8 || y > 16)) || (x > 16 && y < 8)) && chance() > 0.52)
    .map(([x, y]) => `M${-175 + x * 14} ${-175 + y * 14}h14v14h-14z`);
  return `<rect x="-200" y="-200" width="400" height="400" fill="#ffffff"/>${path(eye(-175, -175) + eye(77, -175) + eye(-175, 77) + cells.join(''), '#241c20', 'fill-rule="evenodd"')}`;
}

/** The app's own lettering: the membership's logo, or the festival's. */
function wordmark(key: string, ink: string, { width, height }: Size) {
  const [word, across, down] = /tolq/i.test(key) ? ['TOLQ', 20.5, 6.4] : ['yelvo', 23.8, 7.9];
  const shorter = Math.min(width, height);
  const scale = 320 * Math.min(width / shorter / across, height / shorter / down);
  return `<path d="${lettering(word)}" transform="scale(${scale}) translate(${-across / 2} ${-down / 2})" fill="none" stroke="${ink}" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>`;
}

const CORNER = 36;

/** Adds the round corners of a card, and stretches the picture to its box. */
function rounded(drawn: string, size: Size) {
  const { across, down } = frameOf(size);
  return drawn.replace(
    /<svg([^>]*>)([\s\S]*)<\/svg>$/,
    `<svg preserveAspectRatio="none"$1<clipPath id="card"><rect x="${-across}" y="${-down}" width="${across * 2}" height="${down * 2}" rx="${CORNER}"/></clipPath><g clip-path="url(#card)">$2</g></svg>`,
  );
}

/**
 * The dining-out app's pictures: dishes, rooms, menus, banners, icons, ticket codes and the app's own logos.
 */
export function diningPicture(parts: readonly string[], size: Size) {
  const drawn = draw(
    parts.filter(part => part !== 'cards'),
    size,
  );
  return drawn && parts.includes('cards') ? rounded(drawn, size) : drawn;
}

function draw(parts: readonly string[], size: Size) {
  const [folder = '', name = ''] = parts.slice(-2);
  const key = name.replace(/\.\w+$/, '');
  const dish = parts.includes('dishes') ? (parts[parts.indexOf('dishes') + 1] ?? '') : '';
  const paint = new Painter(pick(PALETTES, chanceFor(key)), chanceFor(key));
  const own = markOf(key)?.(paint, size);
  if (own) return svg(size, own, paint.defs);

  if (dish) {
    const rise = folder === 'posters' ? 110 : 0;
    return scene({ things: [dish === 'coffee' ? 'cup' : dish], shop: key, shot: dish, size, rise });
  }
  if (folder === 'rooms') return scene({ things: ['table'], shop: key, shot: 'room', size });
  if (folder === 'menus') return svg(size, menuPage(paint, key), paint.defs);
  if (folder === 'codes') return svg(size, code(key));
  const colours = folder === 'banners' && GROUNDS[key];
  if (colours) return svg(size, ground(paint, colours), paint.defs);
  if (folder === 'banners') {
    const [heading, ...things] = BANNERS[key.replace(/-\d+x\d+$/, '')] ?? [
      '',
      ...(PLAIN[key] ?? ['table', 'drinks']),
    ];
    return scene({ things, shop: key, shot: 'banner', size, heading });
  }

  const glyph = GLYPHS[key.replace(/-light$/, '')];
  if (glyph) {
    const ink = key.endsWith('-light') ? '#ffffff' : EMBER;
    return svg(size, line(glyph, ink, key === 'stroke' ? 6 : 20));
  }
  if (/yelvo|tolq|^Logo$/i.test(key)) {
    const ink = paint.linear(
      [
        [0, '#F15B6A'],
        [1, '#F89A4B'],
      ],
      [0, 0],
      [1, 0],
    );
    const plain = /white/.test(key) ? '#ffffff' : /black|grey/.test(key) && '#3b3438';
    return svg(size, wordmark(key, plain || ink, size), paint.defs);
  }
  if (/background|header|shadow/.test(key)) {
    const ground = `<rect x="-1600" y="-1600" width="3200" height="3200" fill="${paint.linear([
      [0, lighter(EMBER, 0.84)],
      [1, lighter(EMBER, 0.95)],
    ])}"/>`;
    return svg(
      size,
      ground +
        place(oval(0, 0, 300, 130, lighter(EMBER, 0.76)), 120, -170) +
        place(oval(0, 0, 200, 90, lighter(darker(EMBER, 0.1), 0.8)), -220, 150),
      paint.defs,
    );
  }
}
