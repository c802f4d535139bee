import type { IconName } from '@storefront/design/icons/icons';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import type { AppliedCoupon, CartViewData } from '../data/CartView';

export type CouponCardActions = { onApply: () => void; onRemove: () => void; onViewAllCoupons: () => void };

type Cart = CouponCardActions & {
  appliedCoupon?: AppliedCoupon;
  bestCoupon?: CartViewData['bestCoupon'];
  isSignedIn: boolean;
};

export type CouponCardData = {
  headerIconColor: ThemeColor;
  headerTitle: string;
  headerTitleColor: ThemeColor;
  headerDescription: string;
  headerDescriptionBoldText?: string;
  headerDescriptionColor: ThemeColor;
  headerCtaText?: string;
  headerCtaIcon?: IconName;
  headerCtaColor: ThemeColor;
  onClickHeaderCta: () => void;
  footerText?: string;
  footerTextColor?: ThemeColor;
  footerCtaIcon?: IconName;
  footerCtaColor?: ThemeColor;
  onClickFooterCta?: () => void;
  segmentedOffer?: boolean;
};

const VIEW_ALL = 'View all coupons';

/**
 * The text of the cart's coupon box: about the coupon in force, otherwise the best one, otherwise that there
 * may be some.
 */
export function getCouponCardData({ appliedCoupon, bestCoupon, isSignedIn, ...on }: Cart): CouponCardData {
  const common = { headerIconColor: 'color-critical-400', headerDescriptionColor: 'color-basic-60' } as const;
  if (appliedCoupon?.applied)
    return {
      ...common,
      headerTitle: `${appliedCoupon.code} applied`,
      headerTitleColor: 'color-critical-400',
      headerDescription: `You've saved ₹${formatNumberWithIndianSystem(appliedCoupon.discountAmount)} on this order`,
      headerCtaText: 'Remove',
      headerCtaColor: 'color-critical-300',
      onClickHeaderCta: on.onRemove,
      segmentedOffer: appliedCoupon.segmentedOffer,
    };

  const { coupon, discountAmount = coupon?.maxDiscountAmount } = bestCoupon ?? {};
  if (!coupon)
    return {
      ...common,
      headerTitle: 'Coupons & discounts',
      headerTitleColor: 'color-basic-60',
      headerDescription: VIEW_ALL,
      headerCtaIcon: 'ChevronRight',
      headerCtaColor: 'color-basic-60',
      onClickHeaderCta: on.onViewAllCoupons,
    };

  return {
    ...common,
    headerTitle: `Save ₹${formatNumberWithIndianSystem(discountAmount)} off on this order`,
    headerTitleColor: 'color-critical-400',
    headerDescription: 'Use code: ',
    headerDescriptionBoldText: coupon.code,
    headerCtaText: 'Apply',
    headerCtaColor: 'color-primary',
    onClickHeaderCta: on.onApply,
    segmentedOffer: coupon.segmentedOffer,
    ...(isSignedIn && {
      footerText: VIEW_ALL,
      footerTextColor: 'color-basic-60',
      footerCtaIcon: 'ChevronRight',
      footerCtaColor: 'color-basic-60',
      onClickFooterCta: on.onViewAllCoupons,
    }),
  };
}
