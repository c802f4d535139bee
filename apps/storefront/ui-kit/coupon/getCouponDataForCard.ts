import { type Coupon, CouponDeliveryType, truncateString } from '../chat-cards/couponTexts';

type Request = {
  coupon: Coupon;
  addCodePrefix?: boolean;
  /** The band over a store's picture has room for the shortest terms only. */
  isStoreWidget?: boolean;
  /** Of the store. */
  city?: string;
};

const LONGEST_CITY = 12;

/** What a card says of a coupon. */
export function getCouponDataForCard({ coupon, addCodePrefix, isStoreWidget, city }: Request) {
  const isFreeDelivery = coupon.type === 'DISCOUNT_TYPE_FREE_DELIVERY';
  const describe = isStoreWidget ? shortTerms : isFreeDelivery ? deliveryTerms : discountTerms;
  return {
    title: isFreeDelivery ? 'FREE DELIVERY' : discountTitle(coupon),
    description: describe(coupon, city),
    codePrefix: addCodePrefix ? 'Use code: ' : '',
    code: coupon.code ?? '',
  };
}

function discountTitle({ discountPercent, maxDiscountAmount }: Coupon) {
  if (discountPercent) return `${discountPercent}% OFF`;
  return maxDiscountAmount ? `₹${maxDiscountAmount} OFF` : '';
}

function shortTerms({ discountPercent, maxDiscountAmount, minOrderValue }: Coupon) {
  if (discountPercent && maxDiscountAmount) return `Up to ₹${maxDiscountAmount}`;
  return minOrderValue ? `Above ₹${minOrderValue}` : 'On all orders';
}

function deliveryTerms({ deliveryType, minOrderValue }: Coupon, city?: string) {
  const isLocal = deliveryType === CouponDeliveryType.INTRA;
  const place = isLocal ? `within ${truncateString(city || 'city', LONGEST_CITY)}` : 'across India';
  return `Free delivery ${place} ${minOrderValue ? `on orders above ₹${minOrderValue}` : 'on all orders'}`;
}

function discountTerms({ discountPercent, maxDiscountAmount, minOrderValue }: Coupon) {
  const least = minOrderValue ? `On orders above ₹${minOrderValue}` : 'On all orders';
  return discountPercent && maxDiscountAmount ? `${least} | Up to ₹${maxDiscountAmount}` : least;
}
