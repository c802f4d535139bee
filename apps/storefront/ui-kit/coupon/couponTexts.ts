import { cutText } from '../format/cutText';

export const CouponDeliveryType = { INTRA: 'INTRA', INTER: 'INTER' } as const;

/** A coupon as the store's side tells of it. */
export type Coupon = {
  type?: string;
  discountPercent?: number;
  /** The amount off, or the most that a percentage takes off. */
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

/** What the coupon takes off; empty when it names no discount. */
export function couponTitle(coupon: Coupon) {
  if (isFreeDelivery(coupon)) return 'FREE DELIVERY';
  if (coupon.discountPercent) return `${coupon.discountPercent}% OFF`;
  return coupon.maxDiscountAmount ? `₹${coupon.maxDiscountAmount} OFF` : '';
}

/** Where an order goes, and from which value on, for nothing. */
export const freeDeliveryTerms = (place: string, { minOrderValue }: Coupon) =>
  `Free delivery ${place} ${minOrderValue ? `on orders above ₹${minOrderValue}` : 'on all orders'}`;

export const shortCity = (city?: string) => truncateString(city ?? 'city', CITY_NAME_CHARACTER_LIMIT);

/** What a chat's card says of a coupon. */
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
