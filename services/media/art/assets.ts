import { WORDMARK } from '../../../apps/storefront/features/home/components/masthead/wordmark.ts';
import {
  box,
  type Chance,
  chanceFor,
  darker,
  leaf,
  lighter,
  line,
  oval,
  Painter,
  path,
  place,
} from './paint.ts';
import { PALETTES } from './palettes.ts';
import { type Size, scene, svg, THINGS } from './scene.ts';

const ORANGE = '#f15700';
const INK = '#4a3f45';

const WORD = 'font-family="\'Trebuchet MS\',Verdana,\'DejaVu Sans\',sans-serif" font-weight="700"';
const word = (text: string, size: number, fill: string, y = size * 0.34, x = 0) =>
  `<text x="${x}" y="${y}" text-anchor="middle" ${WORD} font-size="${size}" fill="${fill}">${text}</text>`;

type Draw = (paint: Painter, size: Size) => string;

const SPARK = 'M0 -13L3.4 -3.4L13 0L3.4 3.4L0 13L-3.4 3.4L-13 0L-3.4 -3.4Z';

/** A picture for an empty or failed state: one object on a soft cloud, without a background. */
const vignette =
  (thing: string, mood: 'calm' | 'sad' | 'happy' = 'calm'): Draw =>
  paint => {
    const { accent, main } = paint.palette;
    const tint = mood === 'sad' ? '#e9dde0' : lighter(accent, 0.72);
    return (
      path(
        'M-176 20C-190 -70 -120 -96 -84 -104C-50 -166 40 -170 78 -118C146 -120 186 -58 166 10C160 70 100 96 0 94C-96 96 -168 84 -176 20Z',
        paint.linear([
          [0, tint],
          [1, lighter(tint, 0.5)],
        ]),
      ) +
      place(THINGS[thing]?.(paint) ?? '', 0, 92, 0.92) +
      [
        [-138, -104, 0.9],
        [132, -128, 1.2],
        [152, -34, 0.7],
      ]
        .map(([x = 0, y = 0, scale]) =>
          place(path(SPARK, mood === 'sad' ? '#cdbfc5' : lighter(main, 0.3)), x, y, scale),
        )
        .join('')
    );
  };

/** A plain tile that replaces a missing picture. */
const tile =
  (glyph: string): Draw =>
  paint =>
    `<rect x="-1000" y="-1000" width="2000" height="2000" fill="${paint.linear(
      [
        [0, '#f7f2ec'],
        [1, '#e9e1d8'],
      ],
      [0, 0],
      [1, 1],
    )}"/>` +
    oval(0, 4, 104, 104, '#ffffff', 'opacity=".55"') +
    `<g fill="none" stroke="#b9aca0" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">${glyph}</g>`;

const GLYPHS = {
  bag: '<path d="M-46 -26H46L54 60H-54ZM-24 -26C-24 -70 24 -70 24 -26"/>',
  shop: '<path d="M-52 -10V56H52V-10M-60 -50H60L68 -12Q51 10 34 -10Q17 10 0 -10Q-17 10 -34 -10Q-51 10 -68 -12ZM-16 56V20H16V56"/>',
  calendar: '<path d="M-54 -40H54V56H-54ZM-54 -12H54M-28 -58V-30M28 -58V-30M-18 22L-4 36L22 8"/>',
  file: '<path d="M-40 -58H16L42 -32V58H-40ZM14 -58V-30H42M-20 0H22M-20 24H22"/>',
  heart: '<path d="M0 50C-78 4 -62 -52 -28 -52Q-8 -52 0 -30Q8 -52 28 -52C62 -52 78 4 0 50Z"/>',
  grid: '<path d="M-52 -52H-8V-8H-52ZM8 -52H52V-8H8ZM-52 8H-8V52H-52ZM8 8H52V52H8Z"/>',
} as const;

type Mood = 'angry' | 'sad' | 'flat' | 'glad' | 'joyful';
const MOUTHS: Record<Mood, string> = {
  angry: 'M-44 62Q0 20 44 62',
  sad: 'M-40 54Q0 30 40 54',
  flat: 'M-38 44H38',
  glad: 'M-44 32Q0 72 44 32',
  joyful: 'M-54 22Q0 104 54 22Z',
};

const face =
  (mood: Mood): Draw =>
  paint => {
    const skin = { angry: '#f08a5d', sad: '#f4b35c', flat: '#f7c64f', glad: '#fbd04c', joyful: '#ffd84d' }[
      mood
    ];
    const eyes = [-1, 1]
      .map(side =>
        mood === 'joyful'
          ? line(`M${side * 46 - 22} -26Q${side * 46} -52 ${side * 46 + 22} -26`, INK, 11)
          : oval(side * 46, -28, 13, 16, INK) + oval(side * 46 - 4, -34, 4, 5, '#ffffff'),
      )
      .join('');
    const brows = mood === 'angry' ? line('M-70 -66L-26 -50M70 -66L26 -50', INK, 10) : '';
    return (
      oval(0, 0, 160, 160, paint.ball(skin)) +
      [-1, 1].map(side => oval(side * 88, 22, 24, 15, '#ef7b5a', 'opacity=".4"')).join('') +
      eyes +
      brows +
      (mood === 'joyful'
        ? path(MOUTHS.joyful, '#7a2f3a') + path('M-30 66Q0 44 30 66Q0 84 -30 66Z', '#f0838a')
        : line(MOUTHS[mood], INK, 12))
    );
  };

const pin =
  (color: string, inner: string): Draw =>
  paint =>
    paint.shadow(0, 176, 66, 15) +
    path('M0 176C-34 96 -116 48 -116 -44A116 116 0 0 1 116 -44C116 48 34 96 0 176Z', paint.ball(color)) +
    oval(0, -44, 70, 70, '#ffffff') +
    `<g transform="translate(0 -44) scale(.62)" fill="none" stroke="${color}" stroke-width="15" stroke-linecap="round" stroke-linejoin="round">${inner}</g>`;

/** A speech bubble above the picture's centre, which points there. */
const callout =
  (text: string, color: string): Draw =>
  paint =>
    box(-620, -190, 1240, 150, color, 60) +
    path('M-44 -42H44L0 0Z', color) +
    word(text, 84, '#ffffff', -86) +
    paint.shadow(0, 4, 30, 8);

/** The product's name, as large as the picture allows. */
const wordmark =
  (color: string): Draw =>
  (_, { width, height }) => {
    const unit = 400 / Math.min(width, height);
    const scale = Math.min((0.86 * width * unit) / 2048, (0.9 * height * unit) / 672);
    return `<path d="${WORDMARK}" fill="${color}" transform="scale(${scale}) translate(-1024 -336)"/>`;
  };

const label =
  (text: string, ground: string, ink = '#ffffff'): Draw =>
  paint =>
    box(-190, -120, 380, 240, paint.face(ground), 34) + word(text, Math.min(110, 470 / text.length), ink);

const percent: Draw = paint =>
  path(
    `M${Array.from({ length: 24 }, (_, at) => {
      const turn = (at / 24) * Math.PI * 2;
      const reach = at % 2 ? 168 : 190;
      return `${Math.round(Math.cos(turn) * reach)} ${Math.round(Math.sin(turn) * reach)}`;
    }).join('L')}Z`,
    paint.ball(ORANGE),
  ) + word('%', 190, '#fff6e6');

const ticket =
  (text: string): Draw =>
  (paint, { width, height }) => {
    const half = (200 * width) / Math.min(width, height);
    return (
      path(
        `M${-half} -200H${half - 90}L${half} 0L${half - 90} 200H${-half}Z`,
        paint.linear(
          [
            [0, '#8a3ffc'],
            [1, '#d6439a'],
          ],
          [0, 0],
          [1, 0],
        ),
      ) + word(text, 210, '#ffffff', 74, -36)
    );
  };

const confetti = (paint: Painter, chance: Chance, count: number) =>
  Array.from({ length: count }, (_, at) => {
    const { main, accent, leaf: green } = paint.palette;
    const color = [main, accent, green, '#ffd35c'][at % 4] as string;
    return place(
      at % 3 ? box(-7, -4, 14, 8, color, 2) : oval(0, 0, 6, 6, color),
      (chance() - 0.5) * 380,
      (chance() - 0.6) * 360,
      1,
      chance() * 180,
    );
  }).join('');

const gift: Draw = paint => {
  const { main, accent } = paint.palette;
  return (
    confetti(paint, paint.chance, 46) +
    paint.shadow(0, 132, 130) +
    box(-92, 0, 184, 130, paint.face(main), 8) +
    box(-108, -36, 216, 44, paint.face(lighter(main, 0.16)), 8) +
    box(-17, -36, 34, 166, accent) +
    path(
      'M0 -38C-30 -104 -96 -96 -78 -58Q-64 -34 0 -38ZM0 -38C30 -104 96 -96 78 -58Q64 -34 0 -38Z',
      paint.ball(accent),
    )
  );
};

const HEART = 'M0 150C-236 10 -186 -156 -84 -156Q-24 -156 0 -90Q24 -156 84 -156C186 -156 236 10 0 150Z';

/** The still picture of the video about following a store. */
const lesson: Draw = paint =>
  place(THINGS.teapot?.(paint) ?? '', 0, 190, 1.05) +
  place(path(HEART, paint.ball('#e5425a')), 96, -150, 0.36, 10) +
  oval(0, -10, 62, 62, '#ffffff', 'opacity=".94"') +
  path('M-18 -40L34 -10L-18 20Z', INK);

const star: Draw = paint =>
  path(
    'M0 -168L47 -60L164 -48L76 30L102 146L0 86L-102 146L-76 30L-164 -48L-47 -60Z',
    paint.ball('#f7b733'),
    `stroke="#f7b733" stroke-width="24" stroke-linejoin="round"`,
  );

const shield =
  (inner: string): Draw =>
  paint =>
    path('M0 -170L138 -118V-6C138 84 76 142 0 174C-76 142 -138 84 -138 -6V-118Z', paint.ball('#2f9e6b')) +
    `<g fill="none" stroke="#ffffff" stroke-width="17" stroke-linecap="round" stroke-linejoin="round">${inner}</g>`;

const parcel: Draw = paint =>
  paint.shadow(0, 164, 90) +
  path(
    'M-150 -50C-150 -210 150 -210 150 -50Q112 -82 76 -50Q38 -82 0 -50Q-38 -82 -76 -50Q-112 -82 -150 -50Z',
    paint.round(ORANGE),
  ) +
  line('M-148 -50L-44 66M-76 -50L-30 66M76 -50L30 66M148 -50L44 66', '#8d7b70', 4) +
  box(-62, 62, 124, 96, paint.face('#d9a566'), 6) +
  box(-12, 62, 24, 96, '#f1d3a0');

const person: Draw = paint =>
  oval(0, 0, 190, 190, paint.ball('#ffd9bf')) +
  `<g clip-path="${paint.clip('<circle r="190"/>')}">` +
  path('M-130 210C-130 92 130 92 130 210Z', paint.face(ORANGE)) +
  oval(0, -22, 66, 74, paint.ball('#c98a62')) +
  path('M-74 -22C-92 -120 92 -120 74 -22Q52 -66 8 -66Q-52 -64 -74 -22Z', '#3a2620') +
  '</g>';

const dots: Draw = () =>
  Array.from({ length: 11 }, (_, ring) =>
    Array.from({ length: 10 + ring * 6 }, (_, at) => {
      const turn = (at / (10 + ring * 6)) * Math.PI * 2;
      return oval(
        Math.cos(turn) * (24 + ring * 26),
        Math.sin(turn) * (24 + ring * 26),
        3,
        3,
        '#4aa66a',
        'opacity=".4"',
      );
    }).join(''),
  ).join('');

const chat: Draw = paint =>
  path(
    'M-176 -128Q-176 -156 -148 -156H56Q84 -156 84 -128V-14Q84 14 56 14H-92L-140 58V14Q-176 10 -176 -14Z',
    paint.face(ORANGE),
  ) +
  line('M-128 -98H34M-128 -52H-12', '#fff1e2', 15) +
  path(
    'M176 -30Q176 -58 148 -58H112V-8Q112 42 62 42H-40V70Q-40 98 -12 98H108L146 134V98Q176 94 176 70Z',
    paint.face('#2f6f73'),
  );

const soft =
  (ground: string, inner: Draw): Draw =>
  (paint, size) =>
    `<rect x="-1200" y="-1200" width="2400" height="2400" fill="${paint.linear(
      [
        [0, ground],
        [1, lighter(ground, 0.6)],
      ],
      [0, 0],
      [1, 1],
    )}"/>${inner(paint, size)}`;

/** A seller's own site on a phone, surrounded by products. */
const ownSite: Draw = paint => {
  const thing = (name: string, x: number, y: number, scale: number) =>
    place(THINGS[name]?.(paint) ?? '', x, y, scale);
  const tile = (x: number, y: number, color: string, name: string) =>
    box(x, y, 62, 62, color, 10) + thing(name, x + 31, y + 54, 0.26);
  return (
    oval(0, 10, 176, 176, '#fde6d6') +
    thing('monstera', -134, 150, 0.42) +
    thing('cake', 134, 152, 0.38) +
    box(-84, -176, 168, 340, '#3a2a33', 26) +
    box(-77, -169, 154, 326, '#ffffff', 20) +
    box(-77, -169, 154, 104, paint.face('#e7a58c'), 20) +
    thing('teapot', 0, -78, 0.5) +
    box(-64, -54, 84, 10, INK, 5) +
    box(-64, -36, 56, 7, '#cdbfc5', 3) +
    box(30, -54, 34, 22, ORANGE, 11) +
    tile(-65, -16, '#f6ead9', 'mug') +
    tile(3, -16, '#e3eeec', 'candle') +
    tile(-65, 54, '#efe4ef', 'succulent') +
    tile(3, 54, '#fbe0dc', 'bouquet') +
    box(-26, 140, 52, 5, '#d9d0d4', 3)
  );
};

const faded: Draw = paint =>
  `<g opacity=".5">${Array.from({ length: 26 }, () => place(leaf(90, 24, lighter(ORANGE, 0.6), false), (paint.chance() - 0.5) * 900, (paint.chance() - 0.5) * 420, 1, paint.chance() * 360)).join('')}</g>`;

const MARK = {
  check: '<path d="M-56 2L-14 46L62 -44"/>',
  card: '<path d="M-70 -46H70V46H-70ZM-70 -16H70"/>',
  bank: '<path d="M-70 -26L0 -72L70 -26ZM-44 -16V42M0 -16V42M44 -16V42M-70 58H70"/>',
};

/** The app's own pictures, by the last part of their id. */
const ASSETS: Record<string, Draw> = {
  product_img_fallback: tile(GLYPHS.bag),
  'physical-fallback': tile(GLYPHS.bag),
  catalog_item_placeholder: tile(GLYPHS.bag),
  'plan-fallback': tile(GLYPHS.calendar),
  'appointment-fallback': tile(GLYPHS.calendar),
  'digital-fallback': tile(GLYPHS.file),
  category_big_fallback: tile(GLYPHS.grid),
  favourite_fallback: tile(GLYPHS.heart),
  store_following_placeholder: tile(GLYPHS.heart),
  spotlight_fallback: tile(GLYPHS.shop),
  brand_image_fallback: tile(GLYPHS.shop),
  shop_logo_fallback: tile(GLYPHS.shop),
  no_brand_background_fallback: tile(GLYPHS.shop),

  followed_stores_empty_state: vignette('bouquet', 'happy'),
  saved_addresses_empty_state: vignette('lamp'),
  empty_chat: vignette('cards'),
  consumer_chat_empty: vignette('cards'),
  empty_chat_participant_deleted: vignette('cards', 'sad'),
  empty_consumer_orders: vignette('ring', 'happy'),
  consumer_empty_cart: vignette('basket'),
  store_search_empty: vignette('camera'),
  coupon_empty_state: vignette('notebook'),
  instagram_empty: vignette('camera'),
  storefront_store_deleted: vignette('planter', 'sad'),
  pdp_store_deleted: vignette('vase', 'sad'),
  cart_store_deleted: vignette('basket', 'sad'),
  generic_error: vignette('teapot', 'sad'),
  consumer_checkout_dialog: vignette('handbag', 'happy'),
  shopping_bag_and_letter: vignette('tote', 'happy'),
  return_chat: soft('#ffe3cd', vignette('handbag')),
  cart_generic_error_background: soft('#fbe9dc', faded),
  consumer_signup: soft('#ffd9bf', faded),
  background: faded,

  celebration_modal: gift,
  unlock: gift,
  'unlock-kivos': gift,
  sticker: star,
  thumbnail: soft('#ffe3cd', lesson),
  Referral: ownSite,
  underline: (_paint, { width = 400, height = 400 }) => {
    const half = 200 * Math.max(1, width / height) - 60;
    return line(`M${-half} 0H${half}`, ORANGE, 120);
  },
  arrow: () => line('M-130 0H120M40 -84L126 0L40 84', INK, 26),

  '0-star-rating': face('flat'),
  '1-star-rating': face('angry'),
  '2-star-rating': face('sad'),
  '3-star-rating': face('flat'),
  '4-star-rating': face('glad'),
  '5-star-rating': face('joyful'),
  sad_emoji: face('sad'),
  'profile-smile': face('glad'),
  chat_emoji: chat,
  consumer_onboarding_chat: chat,
  here_emoji: paint =>
    path('M-170 -40H20Q20 -96 56 -110L176 8L56 118Q20 104 20 52H-170Z', paint.ball('#fbc34a')),
  consumer_onboarding_star: star,
  star_seller: star,
  consumer_onboarding_heart: paint => path(HEART, paint.ball('#e5425a')),
  avatar: person,
  parachute_delivery: parcel,

  for_you_offer: percent,
  storefront_offer_logo: percent,
  segmented_offer: ticket('For you'),
  map_marker: pin(ORANGE, GLYPHS.shop),
  map_pickup_marker: callout('Your order starts here', '#2f6f73'),
  map_delivery_marker: callout('Your order comes here', INK),
  current_location_indicator: paint =>
    oval(0, 0, 170, 170, '#3f7fe0', 'opacity=".2"') +
    oval(0, 0, 86, 86, '#ffffff') +
    oval(0, 0, 66, 66, paint.ball('#3f7fe0')),
  current_location_getter: () =>
    line('M0 -170V-112M0 112V170M-170 0H-112M112 0H170', ORANGE, 22) +
    `<circle r="106" fill="none" stroke="${ORANGE}" stroke-width="22"/>` +
    oval(0, 0, 46, 46, ORANGE),
  dotted_radial_pattern: dots,

  brenzo_doriv_orange: wordmark(ORANGE),
  brenzo_doriv_logo_new: wordmark(ORANGE),
  doriv_on_brenzo: wordmark(ORANGE),
  doriv_logo_translucent: (paint, size) => `<g opacity=".12">${wordmark('#ffffff')(paint, size)}</g>`,
  logo: wordmark(ORANGE),
  brenzo_logo: () => word('brenzo', 330, ORANGE),
  'brenzo-icon': paint => box(-180, -180, 360, 360, paint.face(ORANGE), 90) + word('b', 300, '#ffffff', 104),

  credit_cards: paint =>
    place(box(-150, -96, 300, 192, paint.face('#3f6fae'), 20), 22, -30, 0.9, 9) +
    place(
      box(-150, -96, 300, 192, paint.face(ORANGE), 20) +
        box(-150, -52, 300, 34, darker(ORANGE, 0.5)) +
        box(-118, 30, 120, 18, '#ffffff', 6),
      -12,
      24,
      0.9,
      -5,
    ),
  card_protected: shield(MARK.card),
  shield_upi_green: shield(MARK.check),
  npci_green_logo: shield(MARK.check),
  card_green_logo: shield(MARK.card),
  bank_green_logo: shield(MARK.bank),
  'gmeet-icon': paint =>
    box(-160, -96, 220, 192, paint.face('#2f9e6b'), 34) + path('M78 -30L164 -92V92L78 30Z', '#2f6f73'),
  axis: label('AX', '#9b2a54'),
  sbi: label('SB', '#2f62ae'),
  hdfc: label('HD', '#1f3f7a'),
  icici: label('IC', '#d0672a'),
  kotak: label('KO', '#c8323a'),
  visa: label('VISA', '#27408b'),
  mastercard: label('MC', '#c2512d'),
  rupay: label('RuPay', '#2f6f73'),
  amex: label('AMEX', '#3a7dc0'),
  diners: label('DC', '#3b4c78'),
};

const UPI_COLORS: Record<string, string> = {
  phonepe: '#5f3dab',
  gpay: '#3f7fe0',
  paytm: '#1f6fb8',
  bhim: '#e07a2a',
  amazonpay: '#38424d',
};

const MASTHEAD = ['cake', 'vase', 'monstera', 'books'];

/** A picture that invites newcomers to look around. */
const introduction = (size: Size) =>
  scene({
    things: ['vase', 'monstera', 'books'],
    shop: 'masthead',
    shot: '4',
    size,
    heading: 'What is doriv? See how it works',
    headingAt: [54, 176],
    headingSize: 72,
    aside: 290,
  });

/** A picture of the app itself; undefined for any other name. */
export function asset(name: string, size: Size) {
  const key =
    name
      .replace(/\.(png|jpe?g|webp|svg|gif)$/i, '')
      .split('/')
      .pop() ?? name;
  if (key === 'consumer_hp_masthead') return introduction(size);
  if (/masthead/.test(key)) return scene({ things: MASTHEAD, shop: 'masthead', shot: '4', size });

  const upi = key.match(/^upi[_-](?:intent|collect)[_-](\w+)$/)?.[1];
  const draw =
    ASSETS[key] ??
    (upi
      ? label(upi === 'custom' ? 'UPI' : upi.slice(0, 2).toUpperCase(), UPI_COLORS[upi] ?? INK)
      : undefined);
  if (!draw) return;
  const chance = chanceFor(key);
  const paint = new Painter(
    PALETTES[Math.floor(chance() * PALETTES.length)] ?? (PALETTES[0] as Painter['palette']),
    chance,
  );
  const shapes = draw(paint, size);
  return svg(size, shapes, paint.defs);
}
