import { cutText } from '../format/cutText';

export const CouponDeliveryType = { INTRA: 'INTRA', INTER: 'INTER' } as const;

/** A coupon in the store's data. */
export type Coupon = {
  type?: string;
  discountPercent?: number;
  /** The discount, or the maximum for a percentage. */
  maxDiscountAmount?: number;
  minOrderValue?: number;
  deliveryType?: string;
  segments?: string[];
  code?: string;
  active?: boolean;
};

const CITY_NAME_CHARACTER_LIMIT = 12;
const DELIVERY_TYPE_COPIES = { INTRA: 'Within', INTER: 'Pan India, Outside' };
const SEGMENT_COPIES = new Map([
  ['NEW_USER', 'Can be availed by new customers'],
  ['PURCHASED', 'Can be availed by repeat customers'],
  ['ABANDONED_CART', 'Can be availed by customers with abandoned cart'],
  ['FAVOURITED', 'Can be availed by customers who have followed your store'],
]);

export const truncateString = (text: string, limit: number) =>
  text.length > limit ? `${cutText(text, limit)}...` : text;

export const getSegmentInfo = ({ segments }: Coupon) =>
  segments?.[0] ? SEGMENT_COPIES.get(segments[0]) : 'Can be availed by all customers';

export const isFreeDelivery = ({ type }: Coupon) => type === 'DISCOUNT_TYPE_FREE_DELIVERY';

/** A coupon's discount as text; empty when it has none. */
export function couponTitle(coupon: Coupon) {
  if (isFreeDelivery(coupon)) return 'FREE DELIVERY';
  if (coupon.discountPercent) return `${coupon.discountPercent}% OFF`;
  return coupon.maxDiscountAmount ? `₹${coupon.maxDiscountAmount} OFF` : '';
}

/** The terms of a free delivery: the place, and the minimum value of the order. */
export const freeDeliveryTerms = (place: string, { minOrderValue }: Coupon) =>
  `Free delivery ${place} ${minOrderValue ? `on orders above ₹${minOrderValue}` : 'on all orders'}`;

export const shortCity = (city?: string) => truncateString(city ?? 'city', CITY_NAME_CHARACTER_LIMIT);

/** The texts of a coupon's card in the chat. */
export const getCouponData = (coupon: Coupon, city?: string) => ({
  title: couponTitle(coupon) || '-',
  description: isFreeDelivery(coupon) ? deliveryTerms(coupon, city) : discountTerms(coupon),
  code: coupon.code,
  segmentInfo: getSegmentInfo(coupon),
});

function discountTerms({ discountPercent, maxDiscountAmount, minOrderValue }: Coupon) {
  const least = minOrderValue ? ` with a minimum order value of ₹${minOrderValue}` : '';
  const most = discountPercent && maxDiscountAmount ? ` | Upto ₹${maxDiscountAmount}` : '';
  return `On all orders${least}${most}`;
}

function deliveryTerms(coupon: Coupon, city?: string) {
  const isLocal = coupon.deliveryType === CouponDeliveryType.INTRA;
  const area = DELIVERY_TYPE_COPIES[isLocal ? CouponDeliveryType.INTRA : CouponDeliveryType.INTER];
  return freeDeliveryTerms(`${area.toLowerCase()} ${shortCity(city)}`, coupon);
}
