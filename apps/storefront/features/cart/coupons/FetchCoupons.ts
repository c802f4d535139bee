import { dataOf } from '@storefront/shell/api/dataOf';
import { CouponEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import type { CartCoupon } from '../data/CartView';

/** Groups of coupons, in the order in which they are shown. */
export type CouponGroups = Record<string, { coupon?: CartCoupon }[] | undefined>;

type Params = { storeId: string; addressId?: string };

export async function fetchCoupons({ storeId, addressId = '' }: Params) {
  const response = await getApiClient().get<CouponGroups>({
    endpoint: fillEndpoint(CouponEndpoint, { storeId }),
    queryParams: { userAddressId: addressId },
  });
  return dataOf(response, 'Could not fetch the coupons');
}

/** The coupons of a store for the shopper's cart. */
export const FetchCoupons = defineEndpoint({
  name: 'FetchCoupons',
  key: ({ storeId }: Params) => `coupons/${storeId}`,
  fetch: fetchCoupons,
});
