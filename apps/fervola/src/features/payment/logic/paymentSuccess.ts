import type { PaymentSuccessQuery } from '@fervola/graphql/generated/paymentSuccess';
import { logAppsflyerEvent, logClevertapEvent } from '@fervola/shell/analytics/logging';
import {
  APPSFLYER_PAYMENT_EVENT_NAME,
  LOG_APPSFLYER_EVENT_NAME,
  LOG_EVENT_NAME,
} from '@fervola/shell/analytics/vocabulary';
import { COUPON_TYPE } from '@fervola/shell/constants';

export type PaidOrder = NonNullable<NonNullable<PaymentSuccessQuery['paymentSuccess']>['data']>;
type Discounts = NonNullable<PaidOrder['cartInfo']>['discounts'];

/** The discount by each giver; of several of a kind, the last one counts. */
function discountBreakdown(discounts?: Discounts) {
  const amounts: Record<
    'coupon_discount' | 'bank_offer' | 'restaurant_discount' | 'yelvo_discount',
    unknown
  > = {
    coupon_discount: 0,
    bank_offer: 0,
    restaurant_discount: 0,
    yelvo_discount: 0,
  };
  for (const discount of discounts ?? []) {
    if (!discount) continue;
    const { type, couponType, value, allianceIdentifier, ulmarOffer } = discount;
    if (couponType === COUPON_TYPE.PERCENT) {
      amounts[allianceIdentifier == null ? 'coupon_discount' : 'bank_offer'] = value;
    }
    if (type === COUPON_TYPE.STORE_DISCOUNT)
      amounts[ulmarOffer ? 'yelvo_discount' : 'restaurant_discount'] = value;
  }
  return amounts;
}

/** Reports the purchase to marketing and attribution. */
export function reportPurchase({ orderId, cartInfo, restaurantInfo, paymentDetails }: PaidOrder) {
  const method = paymentDetails?.paymentMethodDisplayName ?? '';
  const restaurant = restaurantInfo?.restaurant_id ?? '';
  logClevertapEvent(LOG_EVENT_NAME.MERVAN_PAYMENT_SUCCESS, {
    paymentType: method,
    discountType: cartInfo?.discounts?.map(discount => discount?.type ?? '').join('') ?? '',
    restaurant_name: restaurantInfo?.restaurant_name ?? '',
    r_id: restaurant,
    total_bill_amount: cartInfo?.totalBill,
    ...discountBreakdown(cartInfo?.discounts),
    sum_of_all_discount: cartInfo?.totalSavings,
  });

  const fixed = APPSFLYER_PAYMENT_EVENT_NAME;
  const payload = {
    af_currency: fixed.CURRENCY,
    af_order_id: orderId,
    af_content_type: fixed.TYPE_RESTAURANT,
    af_restaurant_id: restaurant,
    af_city: restaurantInfo?.restaurant_city ?? '',
    af_payment_type: method,
    af_revenue: cartInfo?.totalBill,
    af_customer_paid_amount: cartInfo?.paidAmount,
    af_yelvo_status: cartInfo?.userStatus ? fixed.USER_STATUS_YELVO : fixed.USER_STATUS_NON_YELVO,
    af_discount_type: cartInfo?.isDealOrder ? fixed.TOLQ_DISCOUNT : fixed.REGULAR_DISCOUNT,
  };
  logAppsflyerEvent(LOG_APPSFLYER_EVENT_NAME.MERVAN_PURCHASE, payload);
  if (cartInfo?.userFirstOrder) logAppsflyerEvent(LOG_APPSFLYER_EVENT_NAME.MERVAN_FIRST_PURCHASE, payload);
}
