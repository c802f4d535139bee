import { bannerPicture, iconPicture } from './samples';

const CART_ID = '6f1c2d0e-7c4b-4a53-9b1d-2f6f0a9d4c11';

const discount = (value: number, type: string | null, percentage: number, offerName: string) => ({
  value: String(value),
  valueRaw: value,
  type,
  ctx: { percentage, isAggregatedDiscount: false, offerName, offerId: offerName },
});

const plan = (months: number, basePrice: number, finalPrice: number) => ({
  planId: `plan-${months}`,
  name: `${months} months`,
  basePrice: String(basePrice),
  finalPrice: String(finalPrice),
  pricePerMonth: String(Math.round(finalPrice / months)),
});

export const cartScreenMock = {
  cartScreen: () => ({
    statusCode: 0,
    amountInputData: { minValue: 1, maxValue: 100000 },
    data: {
      cartId: CART_ID,
      isDealOrder: false,
      headerWidget: {
        widgetType: 'MASTHEAD',
        title: 'You pay',
        mastheadBackgroundImage: bannerPicture('payment-success'),
        savingsImage: iconPicture('offer'),
        savingsText: 'You save <em>₹300</em> on this bill',
        brenzoYelvoPlanText: 'Membership',
        helpIconImage: iconPicture('help'),
      },
      bill: {
        discounts: [
          discount(180, 'Restaurant offer', 15, 'Flat 15% off'),
          discount(120, 'Restaurant offer', 10, 'Table offer'),
          discount(0, null, 5, 'Member offer'),
          discount(0, null, 0, 'Bank offer'),
          discount(0, null, 0, 'Coupon'),
        ],
        fervolaPricingInfo: {
          billToPay: '909',
          billToPayRaw: 909,
          totalDiscount: '300',
          totalDiscountRaw: 300,
          totalMiscCharge: '9',
          totalMiscChargeRaw: 9,
          totalDiscountPercentage: '25',
          totalDiscountPercentageRaw: 25,
          billAmountToApplyCoupon: '1200',
          billAmountToApplyCouponRaw: 1200,
        },
      },
      userStatus: 'NON_MEMBER',
      showYelvoLogo: false,
      planAdded: false,
      savingsText: { title: 'You save ₹300', subtitle: 'on this bill' },
      subscription: {
        name: 'Membership for 3 months',
        planId: 'plan-3',
        cta: { text: 'See benefits', link: 'brenzo://membership' },
        basePrice: '299',
        finalPrice: '149',
        applicablePlans: [plan(3, 299, 149), plan(6, 599, 279), plan(12, 1199, 499)],
      },
      removePlanComm: {
        title: 'Leave the membership out?',
        titleEmojiUnicode: '1F614',
        content: { title: 'You would lose', subTitle: '10% on every bill' },
      },
    },
  }),
};

export const cartRestaurantMock = {
  cartRestaurant: () => ({
    status: 200,
    code: 200,
    message: 'success',
    data: {
      restaurant_id: '410021',
      restaurant_name: 'Harbour Lamp',
      restaurant_address: '12, Indiranagar',
      restaurant_locality: 'Indiranagar',
      restaurant_city: 'Bengaluru',
    },
  }),
};

export const createPaymentLinkMock = {
  cartPaymentLink: () => ({ statusCode: 0, statusMessage: 'Executed Successfully', data: CART_ID }),
};
