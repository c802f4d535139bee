import { type Coupon, MEMBERS_EXTRA } from '../offers.ts';
import { grouped, rupees } from '../widgets.ts';

/** The app's fee for each order. */
const FEE = 9;
const GST = 0.05;

export type Plan = { planId: string; name: string; basePrice: number; finalPrice: number; months: number };

export const PLANS: Plan[] = [
  { planId: 'yelvo-3', name: '3 months', basePrice: 299, finalPrice: 149, months: 3 },
  { planId: 'yelvo-6', name: '6 months', basePrice: 499, finalPrice: 249, months: 6 },
  { planId: 'yelvo-12', name: '12 months', basePrice: 899, finalPrice: 399, months: 12 },
];

type Wanted = {
  amount: number;
  discount?: number;
  isMember?: boolean;
  coupon?: Coupon;
  tip?: number;
  plan?: Plan;
  /** The cover charge that was paid with the booking. */
  cover?: number;
  hasTax?: boolean;
};

export type Price = ReturnType<typeof priceOf>;

const share = (amount: number, percent: number) => Math.round(amount * percent) / 100;

/** The calculation that the cart, the payment and the receipt share. */
export function priceOf({
  amount,
  discount = 0,
  isMember = false,
  coupon,
  tip = 0,
  plan,
  cover = 0,
  hasTax = false,
}: Wanted) {
  const restaurant = share(amount, discount);
  const members = isMember || plan ? Math.min(500, share(amount, MEMBERS_EXTRA)) : 0;
  const worth = coupon?.kind === 'FLAT' ? coupon.value : share(amount, coupon?.value ?? 0);
  const off = coupon ? Math.min(coupon.cap, worth) : 0;
  const isCashback = coupon?.kind === 'CASHBACK';
  const couponOff = isCashback ? 0 : off;
  const tax = hasTax ? share(amount, GST * 100) : 0;
  const savings = restaurant + members + couponOff;
  const covered = Math.min(cover, amount - savings);
  const fee = amount > savings + covered && !hasTax ? FEE : 0;
  const toPay = Math.max(
    0,
    Math.round(amount - savings - covered + tax + fee + tip + (plan?.finalPrice ?? 0)),
  );
  return {
    amount,
    percent: discount,
    restaurant,
    members,
    coupon,
    couponOff,
    cashback: isCashback ? off : 0,
    tax,
    fee,
    tip,
    plan,
    covered,
    savings,
    toPay,
  };
}

const side = (text: string, variant: string, color: string, more: object = {}) => ({
  text,
  variant,
  color,
  isPositive: color === 'positive',
  isUnderlined: false,
  isClickable: false,
  toolTipText: null,
  toolTipTitle: null,
  ...more,
});

const row = (id: string, label: string, value: string, look: 'plain' | 'saving' | 'total' = 'plain') => ({
  id,
  leftElement: side(
    label,
    look === 'total' ? 'body_B1_Bold' : 'body_B2_Reg',
    look === 'saving' ? 'positive' : 'text_High_Emphasis',
  ),
  rightElement: side(
    value,
    look === 'total' ? 'body_B1_Bold' : 'body_B2_Med',
    look === 'saving' ? 'positive' : 'text_High_Emphasis',
  ),
  isBillDivider: false,
  offerLogo: null,
  offerLogoStyle: null,
  offerName: null,
  ulmarOffer: false,
});

type Words = { amount: string; total: string; canTip?: boolean };

export function billEntries(price: Price, words: Words) {
  const { amount, percent, restaurant, members, coupon, couponOff, tax, fee, tip, plan, covered, toPay } =
    price;
  const less = (value: number) => `- ${rupees(value)}`;
  const rows = [
    row('billAmount', words.amount, rupees(amount)),
    restaurant && row('storeDiscount', `Restaurant discount (${percent}%)`, less(restaurant), 'saving'),
    members && {
      ...row('members', `Members’ extra (${MEMBERS_EXTRA}%)`, less(members), 'saving'),
      ulmarOffer: true,
    },
    couponOff && row('coupon', `Coupon ${coupon?.code}`, less(couponOff), 'saving'),
    covered && row('cover', 'Cover charge', less(covered), 'saving'),
    tax && row('gst', 'GST', rupees(tax)),
    fee && row('fee', 'Convenience fee', rupees(fee)),
    plan && row('plan', `Membership, ${plan.name}`, rupees(plan.finalPrice)),
    words.canTip ? row('addTip', 'Add tip', rupees(tip)) : tip && row('tip', 'Tip', rupees(tip)),
  ].filter(entry => typeof entry === 'object');
  const last = rows.at(-1);
  if (last) last.isBillDivider = true;
  return [...rows, row('billToPay', words.total, rupees(toPay), 'total')];
}

export function discountsOf({ percent, restaurant, members, coupon, couponOff }: Price) {
  const discount = (type: string, value: number, more: object) => ({
    type,
    value: grouped(value),
    valueRaw: value,
    description: null,
    ulmarOffer: false,
    allianceIdentifier: null,
    ...more,
  });
  const offer = (offerName: string, percentage: number) => ({
    percentage,
    isAggregatedDiscount: false,
    offerName,
    offerTitle: offerName,
  });
  return [
    restaurant && discount('StoreDiscount', restaurant, { couponType: null, ctx: offer('Regular', percent) }),
    members && discount('StoreDiscount', members, { ulmarOffer: true, ctx: offer('Regular', MEMBERS_EXTRA) }),
    coupon &&
      couponOff &&
      discount('Coupon', couponOff, {
        // The app takes every other type for cashback.
        couponType: 'PERCENT',
        description: `${coupon.code} applied`,
        allianceIdentifier: coupon.bank ?? null,
        ctx: { ...offer('Regular', coupon.kind === 'PERCENT' ? coupon.value : 0), couponCode: coupon.code },
      }),
  ].filter(entry => typeof entry === 'object');
}

export function pricingInfo({ amount, savings, toPay, fee, plan, tip }: Price) {
  const percentage = amount ? Math.round((savings / amount) * 100) : 0;
  return {
    billToPay: grouped(toPay),
    billToPayRaw: toPay,
    totalDiscount: grouped(savings),
    totalDiscountRaw: savings,
    totalDiscountPercentage: `${percentage}%`,
    totalDiscountPercentageRaw: percentage,
    totalMiscCharge: grouped(fee),
    totalMiscChargeRaw: fee,
    billAmountToApplyCoupon: grouped(amount),
    billAmountToApplyCouponRaw: amount,
    totalBillExcludingExtras: grouped(toPay - (plan?.finalPrice ?? 0) - tip),
  };
}

export const couponApplied = ({ coupon, couponOff, cashback }: Price) =>
  coupon
    ? {
        coupon: coupon.code,
        message: cashback ? `${rupees(cashback)} cashback after the payment` : `${rupees(couponOff)} saved`,
        amount: grouped(couponOff || cashback),
        title: `'${coupon.code}' applied`,
        subtitle: cashback ? `${rupees(cashback)} cashback in 7 days` : `You save ${rupees(couponOff)}`,
        subtitleLogo: null,
        subtitleColour: 'positive',
      }
    : null;
