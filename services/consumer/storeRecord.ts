import type { CouponSeed, ShopSeed } from '../seeds/shopSeed.ts';
import type { World } from '../worlds.ts';
import { productRecord } from './catalogue.ts';
import { followersOf, type Shopper } from './shoppers.ts';

const HOUR = 3600_000;

export const logoOf = ({ slug }: ShopSeed) => `IMAGE/${slug}/logo`;
export const coverOf = ({ slug, cover }: ShopSeed, shot = 'cover') =>
  `IMAGE/${slug}/${cover.join('.')}-${shot}`;

export const badgesOf = ({ starSeller }: ShopSeed) => (starSeller ? [{ badgeType: 'STAR_SELLER' }] : []);

export const followersCount = (world: World, shop: ShopSeed) => shop.followers + followersOf(world, shop.id);

export const isEnabled = ({ standing }: ShopSeed) => standing !== 'DISABLED' && standing !== 'DELETED';

const couponRecord = ({ code, percent, upTo, above, freeDelivery, forYou }: CouponSeed) => ({
  code,
  type: freeDelivery ? 'DISCOUNT_TYPE_FREE_DELIVERY' : 'DISCOUNT_TYPE_PERCENT',
  discountPercent: percent ?? 0,
  maxDiscountAmount: upTo ?? 0,
  minOrderValue: above ?? 0,
  segmentedOffer: Boolean(forYou),
  ...(freeDelivery && { deliveryType: 'INTER' }),
});

export const couponsOf = (shop: ShopSeed) =>
  (shop.coupons ?? []).map(coupon => ({
    ...couponRecord(coupon),
    ...(coupon.freeDelivery && shop.cityOnly && { deliveryType: 'INTRA' }),
  }));

export const addressOf = ({ locality, city, state, postalCode, at: [lat, lng] }: ShopSeed) => ({
  address: `${locality}, ${city}, ${state} ${postalCode}`,
  locality,
  city,
  state,
  country: 'India',
  postalCode,
  lat,
  lng,
});

/** A shop's stories: one group about its newest products, one about how they are made. */
function highlightsOf(shop: ShopSeed) {
  if (shop.products.length < 2 || shop.hasNoPictures) return [];
  const story = (id: string, at: number) => ({
    id: `${shop.id}-s${id}${at + 1}`,
    createdAt: Date.now() - (at * 7 + 3) * HOUR,
    media: { type: 'IMAGE', mediaId: `IMAGE/${shop.slug}/${shop.products[at]?.shows}-story${id}-9x16` },
    products: [productRecord(shop, at).id],
  });
  return [
    {
      title: 'New in',
      shows: shop.products[0]?.shows,
      stories: shop.products.slice(0, 3).map((_, at) => story('n', at)),
    },
    { title: 'Behind the scenes', shows: shop.products[1]?.shows, stories: [story('b', 1), story('b', 0)] },
  ].map(({ title, shows, stories }, at) => ({
    id: `${shop.id}-h${at + 1}`,
    title,
    coverImage: `IMAGE/${shop.slug}/${shows}-highlight`,
    stories,
  }));
}

/** The shop's record for its own page. */
export function storeRecord(world: World, shop: ShopSeed) {
  const { withinCity, toOthers, tells = 'ANSWER' } = shop.delivery ?? {};
  return {
    storeId: shop.id,
    slug: shop.slug,
    name: shop.name,
    enabled: isEnabled(shop),
    verified: true,
    categories: shop.sells,
    badges: badgesOf(shop),
    followersCount: followersCount(world, shop),
    storeVersion: 'v1-store',
    storeBlockInfo: shop.standing === 'BLOCKED' ? { blocked: true, blockType: 'HARD' } : { blocked: false },
    address: addressOf(shop),
    ...(tells !== 'GENERAL' && { deliveryInfoViewEnabled: tells === 'ANSWER' }),
    interDeliveryConfig: {
      enabled: !shop.cityOnly,
      deliveryFeeType: toOthers ?? 'FREE_DELIVERY_ABOVE_BASE_AMOUNT',
      baseAmount: 999,
    },
    intraDeliveryConfig: { enabled: true, deliveryFeeType: withinCity ?? 'FREE_DELIVERY', baseAmount: 999 },
    layoutConfig: { listing: shop.layout ?? 'LIST' },
    userMetadata: { userExperiments: { isSfXpEnabled: false } },
    facebookAdsUserDetails: { metaPixelId: '', adsAccountId: '', enableEventCapture: false },
    coupons: couponsOf(shop),
    highlights: highlightsOf(shop),
    settings: {
      online: shop.standing !== 'ON_VACATION',
      brandColor: shop.color,
      ...(!shop.hasNoPictures && { brandImageId: logoOf(shop), backgroundImageId: coverOf(shop) }),
      storeBio: shop.bio,
      dispatchTime: { min: 1, max: 3 },
      returnPolicy:
        shop.returns ?? 'Write to us within three days if something arrived broken or is not as shown.',
      returnSettings: { enabled: !shop.cityOnly, duration: 7, unit: 'DAYS' },
      workingHours: 'Monday to Saturday, 10 am to 7 pm',
      email: `hello@${shop.slug}.example`,
      mobile: '9800000000',
      showBusinessNumber: shop.rating >= 4.7,
      showPerformanceMetrics: shop.orders > 0,
    },
    performanceMetrics: {
      rating: shop.rating,
      ratingsCount: Math.round(shop.orders * 0.3),
      orders: shop.orders,
      followers: followersCount(world, shop),
    },
    socialMetrics:
      shop.followers > 9000
        ? [
            {
              type: 'GOOGLE_REVIEW',
              header: shop.rating,
              subtext: 'Google rating',
              url: 'https://maps.example',
              priority: 1,
            },
            {
              type: 'CUSTOM',
              header: '100%',
              subtext: 'Handmade',
              url: `https://${shop.slug}.example`,
              priority: 2,
            },
          ]
        : [],
  };
}

/** The shop's record for cards and rows. */
export function storeSummary(world: World, shopper: Shopper, shop: ShopSeed) {
  const pictures = Array.from({ length: 4 }, (_, at) => {
    const { shows = 'tote' } = shop.products[at % Math.max(1, shop.products.length)] ?? {};
    return `IMAGE/${shop.slug}/${shows}-card${at + 1}`;
  });
  return {
    id: shop.id,
    slug: shop.slug,
    name: shop.name,
    enabled: isEnabled(shop),
    categories: shop.sells,
    badges: badgesOf(shop),
    bio: shop.bio,
    followerCount: followersCount(world, shop),
    brandImage: logoOf(shop),
    backgroundImage: coverOf(shop),
    images: pictures,
    address: addressOf(shop),
    interDeliveryConfigType: shop.cityOnly ? '' : 'FREE_DELIVERY_ABOVE_BASE_AMOUNT',
    coupon: couponsOf(shop)[0],
    isStoreFollowed: shopper.follows.includes(shop.id),
  };
}

/** A store's row in the home, a collection, the followed and the recent stores. */
export const storeRow = (world: World, shopper: Shopper, shop: ShopSeed, type = 'STORE_WIDGET') => ({
  id: shop.id,
  type,
  data: storeSummary(world, shopper, shop),
  cta: { type: 'STORE_HOME', link: shop.slug, text: 'Shop Now' },
});
