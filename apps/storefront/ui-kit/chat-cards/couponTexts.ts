import { cutText } from '../format/cutText';

export const CouponDeliveryType = { INTRA: 'INTRA', INTER: 'INTER' } as const;

/** A coupon as the store's side puts it into a message. */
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
const DELIVERY_TYPE_COPIES: Record<string, string> = { INTRA: 'Within', INTER: 'Pan India, Outside' };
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

/** What a card says of a coupon. */
export function getCouponData(coupon: Coupon, city?: string) {
  const isFreeDelivery = coupon.type === 'DISCOUNT_TYPE_FREE_DELIVERY';
  return {
    title: isFreeDelivery ? 'FREE DELIVERY' : discountTitle(coupon),
    description: isFreeDelivery ? deliveryTerms(coupon, city) : discountTerms(coupon),
    code: coupon.code,
    segmentInfo: getSegmentInfo(coupon),
  };
}

function discountTitle({ discountPercent, maxDiscountAmount }: Coupon) {
  if (discountPercent) return `${discountPercent}% OFF`;
  return maxDiscountAmount ? `₹${maxDiscountAmount} OFF` : '-';
}

function discountTerms({ discountPercent, maxDiscountAmount, minOrderValue }: Coupon) {
  const least = minOrderValue ? ` with a minimum order value of ₹${minOrderValue}` : '';
  const most = discountPercent && maxDiscountAmount ? ` | Upto ₹${maxDiscountAmount}` : '';
  return `On all orders${least}${most}`;
}

function deliveryTerms({ deliveryType, minOrderValue }: Coupon, city?: string) {
  const area = deliveryType === CouponDeliveryType.INTRA ? deliveryType : CouponDeliveryType.INTER;
  const where = `${DELIVERY_TYPE_COPIES[area]?.toLowerCase()} ${truncateString(city || 'city', CITY_NAME_CHARACTER_LIMIT)}`;
  return `Free delivery ${where} ${minOrderValue ? `on orders above ₹${minOrderValue}` : 'on all orders'}`;
}
