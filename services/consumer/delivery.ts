import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import type { Services } from '../worlds.ts';
import { shopWithId } from './catalogue.ts';
import { shopperOf, signedInOnly } from './shoppers.ts';

const answerOf = (type: 'INTRA' | 'INTER', min: number, max: number) => ({
  serviceabilityType: `${type}_CITY_SERVICEABLE`,
  deliveryEta: { min, max, unit: 'days' },
});

/**
 * Pincodes of one city share their first three digits. Islands and high valleys take longer; army posts,
 * which begin with a 9, can't be reached.
 */
function estimate({ postalCode, cityOnly }: ShopSeed, pincode: string) {
  if (pincode.slice(0, 3) === postalCode.slice(0, 3)) return answerOf('INTRA', 1, 2);
  if (cityOnly || !/^[1-8]\d{5}$/.test(pincode)) return { serviceabilityType: 'UNSERVICEABLE' };
  return /^(194|682|744)/.test(pincode) ? answerOf('INTER', 8, 14) : answerOf('INTER', 3, 6);
}

function deliveryTo(shop: ShopSeed, pincode: string) {
  const { serviceabilityType, ...time } = estimate(shop, pincode);
  return { serviceabilityType, ...(!shop.delivery?.hasNoEstimate && time) };
}

/** For an address without a pincode, the point on the map counts. */
export const reachOf = (shop: ShopSeed, { postalCode }: { postalCode: string }) =>
  deliveryTo(shop, postalCode || (shop.cityOnly ? '' : '110001')).serviceabilityType;

export const delivery = new Hono<Services>();

delivery.get('/:storeId/serviceability', c => {
  const shop = shopWithId(c.req.param('storeId'));
  return shop
    ? answer(c, deliveryTo(shop, c.req.query('dropPincode') ?? ''))
    : refuse(c, 404, 'There is no such store');
});

delivery.get('/:storeId/user-addresses', signedInOnly, c => {
  const shop = shopWithId(c.req.param('storeId'));
  if (!shop) return refuse(c, 404, 'There is no such store');
  const { addresses } = shopperOf(c);
  return answer(
    c,
    addresses.map(address => ({
      ...address,
      serviceabilityType: reachOf(shop, address),
    })),
  );
});
