import { billEntries, discountsOf, type Price } from '../carts/price.ts';
import { boughtVoucher, menuImages } from '../deals/pages.ts';
import { type Asker, failure } from '../diners.ts';
import { addressOf, banner, icon, YELVO_LOGO } from '../media.ts';
import { type Restaurant, restaurantOf } from '../restaurants.ts';
import { grouped, heading, link, rupees, widget } from '../widgets.ts';
import type { Booking } from './Booking.ts';
import { actionsOn, bookedRestaurant, bookingCard, detailLink, remindersOf, statusStyle } from './cards.ts';

function orderOf({ diner }: Asker, orderId: unknown): [Booking, Restaurant] {
  const booking = diner.bookings.find(one => one.orderId === orderId);
  const restaurant = restaurantOf(booking?.restaurantId);
  if (!booking || !restaurant) throw failure('ORDER_NOT_FOUND', 'We could not find this booking');
  return [booking, restaurant];
}

export function bookingsListDetail(args: { dealCategory?: string; restaurantId?: string }, { diner }: Asker) {
  const cards = diner.bookings
    .filter(({ purchase }) => !args.dealCategory || purchase?.category === args.dealCategory)
    .filter(({ restaurantId }) => !args.restaurantId || restaurantId === args.restaurantId)
    .map(bookingCard)
    .filter(card => card !== null);
  return {
    data: [
      widget('DealsInfo', {
        header: heading('Your bookings', { subtitle: cards.length ? '' : 'Nothing booked yet' }),
        bookedDealList: cards,
      }),
    ],
  };
}

function billOf({ price, purchase }: Booking) {
  return widget('DealBillDetails', {
    guestCount: purchase?.guests,
    amount: grouped(price.amount),
    couponCode: price.couponOff ? price.coupon?.code : null,
    couponDiscount: price.couponOff ? grouped(price.couponOff) : null,
    gst: price.tax ? grouped(price.tax) : null,
    payableAmount: grouped(price.toPay),
    calloutText: null,
    yelvoSubscriptionData: null,
  });
}

const HOW_TO_REDEEM = banner('how-to-redeem-340x200');

const cancelEntry = widget('DealsTextBanner', {
  type: 'CANCEL',
  textData: { title: 'Change of plans?', titleColor: '#02060C' },
  action: { text: 'Cancel booking', metaInfo: { ctaTextColor: '#FF5200' } },
  popUp: {
    header: { title: 'Cancel this booking?', subtitle: 'A booking fee is returned within 7 working days.' },
    cta: [{ text: 'Yes, cancel' }, { text: 'Keep it' }],
  },
});

const payReminder = widget('TextBannerV2', {
  text: 'Pay your bill in the app to get the <em>discount</em>',
  icon: `w_20/${icon('pay-bill')}`,
  iconPosition: 'POSITION_TOP_LEFT',
  parentStyle: { style: {}, angle: 90, gradientType: 'horizontal', gradientColor: ['#E8F6F1', '#FFFFFF'] },
  textStyle: {
    shouldAllowParser: true,
    htmlDictionary: {},
    variant: 'body_B2_Med',
    color: 'text_High_Emphasis',
    style: {},
  },
  containerStyle: {},
});

function vouchersCard(booking: Booking, restaurant: Restaurant) {
  const isOpen = booking.status === 'Confirmed';
  return widget('FervolaRestaurantDeal', {
    howToRedeemImageId: isOpen ? HOW_TO_REDEEM : null,
    expiryIcon: icon('clock'),
    expiryText: 'Valid for 30 days',
    dealRedeemText: 'Redeem at the restaurant',
    details: {
      bookingStatus: booking.status,
      bookingStatusStyle: statusStyle(booking.status),
      dealCategory: booking.purchase?.category,
      validity: 'Any day, within 30 days',
      cta: isOpen
        ? [
            { ...link(`details/${restaurant.id}`, 'See restaurant'), subtext: 'secondary' },
            { ...link('redeem?canAvail=true', 'Redeem'), subtext: 'primary' },
          ]
        : [],
      itemDeals: booking.purchase?.vouchers?.map(boughtVoucher),
      restaurantInfo: bookedRestaurant(restaurant),
    },
  });
}

export function bookedDealDetail({ orderId }: { orderId?: string }, asker: Asker) {
  const [booking, restaurant] = orderOf(asker, orderId);
  const { purchase, status, price } = booking;
  const isEvent = purchase?.category === 'EVENTS';
  const isOpen = status === 'Confirmed';
  const card = bookingCard(booking);

  return {
    header: {
      shareData: {
        isEnabled: isOpen,
        shareText: card?.shareText,
        shareClvtData: {
          booking_id: booking.orderId,
          restaurant_id: restaurant.id,
          guest_count: purchase?.guests ?? 0,
        },
      },
    },
    data: [
      widget('DealBookedSuccessBanner', {
        backgroundUrl: banner('booking-success'),
        logoUrl: '',
        dealPurchaseStatus: status === 'Confirmed' ? 'Booking confirmed' : `Booking ${status.toLowerCase()}`,
        amountPaid: price.toPay ? rupees(price.toPay) : '',
        amountPaidSuccessfully: price.toPay ? `${rupees(price.toPay)} paid` : '',
        titleText: restaurant.name,
        showBenefitBanner: false,
        benefitBannerStyle: {},
        subtext: null,
        cta: null,
      }),
      ...(isEvent && isOpen
        ? [
            widget('TicketHeaderInfo', {
              header: null,
              imageId: addressOf(`v1712000000/fervola/codes/${booking.orderId}.png`),
              headerText: { title: purchase.title, subtitle: 'Show this code at the entrance' },
            }),
          ]
        : []),
      purchase?.vouchers
        ? vouchersCard(booking, restaurant)
        : widget('DealsInfo', {
            header: heading('Your booking'),
            bookedDealList: [
              { ...card, userName: 'You', menuImages: menuImages(restaurant), actionCta: actionsOn(booking) },
            ],
            howToRedemImageId: isOpen ? HOW_TO_REDEEM : null,
          }),
      ...(isOpen && !isEvent && !purchase?.vouchers ? [payReminder] : []),
      ...(price.amount ? [billOf(booking)] : []),
      widget('ActionItem', { text: 'See the restaurant', cta: link(`details/${restaurant.id}`) }),
      ...(isOpen ? [cancelEntry] : []),
      widget('DealNote', {
        title: 'Good to know',
        text: null,
        thingsToRemember: {
          title: 'Things to remember',
          texts: purchase ? remindersOf(purchase) : [],
        },
        tnc: {
          title: 'Terms & conditions',
          subtitle: 'Offers can’t be combined with the restaurant’s own coupons.',
        },
      }),
    ],
  };
}

export function cancelBooking({ orderId }: { orderId?: string }, asker: Asker) {
  const [booking] = orderOf(asker, orderId);
  if (booking.status !== 'Confirmed') {
    return { statusCode: 1, statusMessage: 'This booking can’t be cancelled any more', data: null };
  }
  booking.status = 'Cancelled';
  return {
    statusCode: 0,
    statusMessage: 'Booking cancelled',
    data: { navigationUrl: link(detailLink(booking)).link },
  };
}

export function redeemDeal({ orderId }: { orderId?: string }, asker: Asker) {
  const [booking] = orderOf(asker, orderId);
  const isRedeemed = booking.status === 'Confirmed';
  if (isRedeemed) booking.status = 'Redeemed';
  return {
    // This operation alone answers 1 for success.
    statusCode: isRedeemed ? 1 : 0,
    statusMessage: isRedeemed ? 'Redeemed. Enjoy your meal!' : 'This voucher was already used',
    statusHeading: null,
    errorCodes: [],
    data: isRedeemed ? { deeplink: link(`${detailLink(booking)}&source=redeem`).link } : null,
  };
}

/** The texts after a paid bill; those after a deal are in `thanksForDeal`. */
const thanks = (price: Price) => ({
  totalAmount: grouped(price.amount),
  amountPaidSuccessfully: `${rupees(price.toPay)} paid`,
  title: 'Bill cleared',
  bottomText1: price.members ? 'saved on this bill,' : 'saved on this bill',
  bottomText2: price.members ? `${rupees(price.members)} with your` : '',
  bottomText3: price.members ? 'membership' : '',
  showCongratsConfetti: price.savings > 0,
  logoStyle: { width: 58, height: 18 },
});

const thanksForDeal = (price: Price, isMember: boolean) => ({
  totalAmount: grouped(price.amount),
  amountPaidSuccessfully: `${rupees(price.toPay)} paid`,
  ...(isMember && {
    title: 'See you there!',
    bottomText2: 'Your',
    bottomText3: 'benefits wait for you',
    showCongratsConfetti: true,
    logoStyle: { width: 58, height: 18 },
  }),
});

export function paymentSuccess({ orderId }: { orderId?: string }, asker: Asker) {
  const [{ price, purchase, ...booking }, restaurant] = orderOf(asker, orderId);
  return {
    successWidget: ['SuccessHeaderWidget', 'SuccessCenterAreaWidget', 'YelvoBenefitBillDetailWidget'],
    data: {
      orderId: booking.orderId,
      orderType: purchase ? 'DEAL_TICKET_PURCHASE' : 'FERVOLA',
      paymentDetails: { paymentMethodDisplayName: 'UPI', payment_status: 'SUCCESSFUL' },
      cartInfo: {
        isDealOrder: false,
        successHeader: null,
        showGradientBenefitCard: false,
        paidAmount: grouped(price.toPay),
        totalBill: grouped(price.amount),
        tip: price.tip ? grouped(price.tip) : '',
        totalSavings: grouped(price.savings),
        totalSavingsRaw: price.savings,
        totalSavingsAnim: '0'.repeat(grouped(price.savings).length),
        // The paid amount includes a membership already; the app would add it.
        subscription: null,
        discounts: discountsOf(price),
        billEntries: billEntries(price, { amount: 'Total restaurant bill', total: 'Amount paid' }),
        cashback: price.cashback
          ? {
              couponCode: price.coupon?.code,
              value: grouped(price.cashback),
              description: 'Reaches you in 7 days',
            }
          : null,
        savingsText: {
          title: `You saved ${rupees(price.savings)}`,
          subtitle: 'on the bill',
          animationScreenTitle: 'saved on this bill',
          afterLogoText1: 'benefit',
        },
        images: {
          paid_image: icon('paid'),
          tick_image: icon('tick-light'),
          background_image: banner('payment-success'),
          TOLQ_image: 'v1677827156/fervola/tolq_shadow.png',
          TOLQ_black_image: 'v1674776590/fervola/tolq_logo_grey.png',
          TOLQ_gradient: 'v1674550886/fervola/payment_success_header_background.png',
          deal_image: icon('offer'),
          deal_black_image: icon('offer'),
          deal_gradient: banner('booking-success'),
          yelvo_logo: YELVO_LOGO,
        },
        userStatus: asker.diner.isMember,
        yelvoLogoStyle: {
          pamentScreenYelvoStyle: { width: 58, height: 18 },
          successAnimationYelvoStyle: { width: 87, height: 27 },
        },
        userFirstOrder: asker.diner.bookings.length === 1,
        successAnimationData: purchase ? thanksForDeal(price, asker.diner.isMember) : thanks(price),
      },
      restaurantInfo: {
        restaurant_id: Number(restaurant.id),
        restaurant_name: restaurant.name,
        restaurant_address: restaurant.locality,
        restaurant_city: restaurant.city,
      },
    },
  };
}
