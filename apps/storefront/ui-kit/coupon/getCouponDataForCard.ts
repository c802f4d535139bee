import {
  type Coupon,
  CouponDeliveryType,
  couponTitle,
  freeDeliveryTerms,
  isFreeDelivery,
  shortCity,
} from './couponTexts';

type Request = {
  coupon: Coupon;
  addCodePrefix?: boolean;
  /** Uses the shortest terms, which fit the band over a store's picture. */
  isStoreWidget?: boolean;
  /** The store's city. */
  city?: string;
};

/** The texts of a coupon's card in the storefront. */
export function getCouponDataForCard({ coupon, addCodePrefix, isStoreWidget, city }: Request) {
  const describe = isStoreWidget ? shortTerms : isFreeDelivery(coupon) ? deliveryTerms : discountTerms;
  return {
    title: couponTitle(coupon),
    description: describe(coupon, city),
    codePrefix: addCodePrefix ? 'Use code: ' : '',
    code: coupon.code ?? '',
  };
}

function shortTerms({ discountPercent, maxDiscountAmount, minOrderValue }: Coupon) {
  if (discountPercent && maxDiscountAmount) return `Up to ₹${maxDiscountAmount}`;
  return minOrderValue ? `Above ₹${minOrderValue}` : 'On all orders';
}

const deliveryTerms = (coupon: Coupon, city?: string) =>
  freeDeliveryTerms(
    coupon.deliveryType === CouponDeliveryType.INTRA ? `within ${shortCity(city)}` : 'across India',
    coupon,
  );

function discountTerms({ discountPercent, maxDiscountAmount, minOrderValue }: Coupon) {
  const least = minOrderValue ? `On orders above ₹${minOrderValue}` : 'On all orders';
  return discountPercent && maxDiscountAmount ? `${least} | Up to ₹${maxDiscountAmount}` : least;
}
