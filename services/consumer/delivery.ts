import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { ShopSeed } from '../seeds/shopSeed.ts';
import type { Services } from '../worlds.ts';
import { shopWithId } from './catalogue.ts';
import { shopperOf, signedInOnly } from './shoppers.ts';

/** Pincodes of one city share their first three digits. */
function deliveryTo({ postalCode, cityOnly }: ShopSeed, pincode: string) {
  if (pincode.slice(0, 3) === postalCode.slice(0, 3)) {
    return { serviceabilityType: 'INTRA_CITY_SERVICEABLE', deliveryEta: { min: 1, max: 2, unit: 'days' } };
  }
  if (cityOnly || !/^[1-8]\d{5}$/.test(pincode)) return { serviceabilityType: 'UNSERVICEABLE' };
  return { serviceabilityType: 'INTER_CITY_SERVICEABLE', deliveryEta: { min: 3, max: 6, unit: 'days' } };
}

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
      serviceabilityType: deliveryTo(shop, address.postalCode).serviceabilityType,
    })),
  );
});
