import type { ProductSeed, ShopSeed } from '../seeds/shopSeed.ts';
import { SHOPS } from '../seeds/shops.ts';

/** Option values that are quantities: each costs more than the last. */
const AMOUNT =
  /\d\s?(g|kg|ml|ft|pieces)$|^(Small|Medium|Large|One bar|Three bars|A[234]|Kind|Generous|Ridiculous)$/;

export const productId = (shop: ShopSeed, position: number) =>
  `${shop.id}${String(position + 1).padStart(2, '0')}`;

const reduced = (price: number, off = 0) => Math.round(price * (1 - off / 100));

const priced = (price: number | undefined, off: number | undefined) =>
  price === undefined
    ? {}
    : { price, ...(off && { discountedPrice: reduced(price, off), discountPercent: off }) };

function variantDetails(id: string, { options, notMade, price, off, soldOut }: ProductSeed) {
  const names = Object.keys(options ?? {});
  if (!options || names.length === 0) return undefined;

  const combinations = names
    .reduce<Record<string, string>[]>(
      (sofar, name) =>
        sofar.flatMap(chosen => (options[name] ?? []).map(value => ({ ...chosen, [name]: value }))),
      [{}],
    )
    .filter(chosen => Object.values(chosen).join(' ') !== notMade);
  return {
    options: names.map(name => ({ name: name.toLowerCase(), displayName: name, values: options[name] })),
    variants: combinations.map((chosen, at) => {
      const steps = names.reduce((sum, name) => {
        const value = chosen[name] ?? '';
        return sum + (AMOUNT.test(value) ? (options[name] ?? []).indexOf(value) : 0);
      }, 0);
      return {
        id: `${id}-${at + 1}`,
        optionValueMap: Object.fromEntries(names.map(name => [name.toLowerCase(), chosen[name]])),
        defaultVariant: at === 0,
        // If there are many variants, the last one is sold out.
        available: !soldOut && !(combinations.length > 3 && at === combinations.length - 1),
        ...priced(price && Math.round((price * (1 + steps * 0.6)) / 10) * 10, off),
      };
    }),
  };
}

const paragraphs = (shop: ShopSeed, { about, kind }: ProductSeed) =>
  `<p>${about}</p><p>${kind && kind !== 'PHYSICAL' ? 'Offered' : 'Made'} by <b>${shop.name}</b> in ${shop.city}.</p>`;

export const questionsOf = (id: string, questions: ProductSeed['questions'] = []) =>
  questions.map((one, at) => ({ id: `${id}-q${at + 1}`, ansPlaceHolder: '', required: false, ...one }));

export function productRecord(shop: ShopSeed, position: number) {
  const seed = shop.products[position] as ProductSeed;
  const id = productId(shop, position);
  const shots = Array.from({ length: shop.hasNoPictures ? 0 : (seed.pictures ?? 3) }, (_, at) => at + 1);
  const pictures = shots.map(shot => `IMAGE/${shop.slug}/${seed.shows}-${id.slice(-2)}${shot}`);
  const productType = seed.kind ?? 'PHYSICAL';
  const form = questionsOf(id, seed.questions);
  const enquiryForm = seed.enquiry && questionsOf(`${id}-e`, seed.enquiry);
  return {
    id,
    storeId: shop.id,
    name: seed.name,
    storeName: shop.name,
    storeVerified: true,
    productType,
    badges: [...(seed.recommended ? ['Recommended'] : []), ...(seed.badges ?? [])],
    categories: [seed.section],
    inStock: !seed.soldOut,
    active: true,
    images: pictures,
    mediaIds: seed.clip ? [pictures[0], `VIDEO/${shop.slug}/${seed.clip}`, ...pictures.slice(1)] : pictures,
    description: seed.html ?? paragraphs(shop, seed),
    ...priced(seed.price, seed.off),
    variantDetails: variantDetails(id, seed),
    ...(seed.price === undefined ? { enquiryForm: form } : { form, enquiryForm }),
    ...(seed.lasts && { productDuration: seed.lasts }),
    ...(seed.over && { serviceDeliveryChannels: seed.over }),
    ...(seed.breakdown && {
      serviceDeliveryInfo: `<ol>${seed.breakdown.map(step => `<li>${step}</li>`).join('')}</ol>`,
    }),
    ...(productType === 'DIGITAL' && { digitalAssetInfo: { type: 'ASSET', extension: 'pdf' } }),
    ...(productType === 'PHYSICAL' && {
      keyDetails: [
        { key: 'Made in', value: `${shop.city}, ${shop.state}` },
        { key: 'Ready to send', value: 'In 2 to 3 days' },
      ],
    }),
  };
}

export type ProductRecord = ReturnType<typeof productRecord>;

export function catalogueOf(shop: ShopSeed) {
  const products = shop.products.map((_, at) => productRecord(shop, at));
  const sections = [...new Set(shop.products.map(({ section }) => section))];
  const recommended = products.filter(({ badges }) => badges.includes('Recommended'));
  return {
    products,
    categories: sections.map((name, at) => ({
      id: `${shop.id}-c${at + 1}`,
      storeId: shop.id,
      name,
      displayOrder: at + 1,
      products: products.filter(({ categories }) => categories.includes(name)).map(({ id }) => id),
    })),
    badges: recommended.length
      ? [
          {
            id: `${shop.id}-b1`,
            name: 'Recommended',
            active: true,
            products: recommended.map(({ id }) => id),
          },
        ]
      : [],
  };
}

export const shopWithSlug = (slug: string) => SHOPS.find(shop => shop.slug === slug);
export const shopWithId = (id: string) => SHOPS.find(shop => shop.id === id);
export const openShops = SHOPS.filter(({ standing = 'OPEN' }) => standing === 'OPEN');
