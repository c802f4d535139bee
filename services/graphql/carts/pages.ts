import { randomUUID } from 'node:crypto';
import { type Booking, newOrderId } from '../bookings/Booking.ts';
import { bookedRestaurant, bookingCard, detailLink, remindersOf, statusStyle } from '../bookings/cards.ts';
import { dayAfter } from '../days.ts';
import { type DealCategory, eventOf, tableDealsOf, vouchersOf } from '../deals/catalogue.ts';
import { boughtVoucher, knownRestaurant, seatsLeft } from '../deals/pages.ts';
import { type Asker, type Diner, failure, requireLogin } from '../diners.ts';
import { banner, icon, YELVO_LOGO, YELVO_WHITE } from '../media.ts';
import { type Coupon, couponOf, MEMBERS_EXTRA, membersOffer, restaurantOffer } from '../offers.ts';
import { type Restaurant, restaurantOf } from '../restaurants.ts';
import { link, rupees, widget } from '../widgets.ts';
import type { Cart, Purchase } from './Cart.ts';
import { billEntries, couponApplied, discountsOf, PLANS, priceOf, pricingInfo } from './price.ts';

const SUCCESS = 0;
const INVALID_COUPON = 120;
const SOLD_OUT = 301;

const answer = (statusCode: number, statusMessage = 'OK') => ({
  statusCode,
  statusMessage,
  timeStamp: new Date().toISOString(),
});

function open(diner: Diner, cart: Omit<Cart, 'cartId'>) {
  const opened: Cart = { cartId: randomUUID(), ...cart };
  diner.carts.set(opened.cartId, opened);
  return opened;
}

/** The coupon if it applies to the amount, otherwise the reason why not. */
function judged(code: string | null | undefined, amount: number): { coupon?: Coupon; refusal?: string } {
  if (!code) return {};
  const coupon = couponOf(code);
  if (!coupon) return { refusal: 'This coupon doesn’t exist' };
  if (amount < coupon.above) return { refusal: `${coupon.code} needs a bill above ${rupees(coupon.above)}` };
  return { coupon };
}

type BillArguments = {
  restaurantId?: string;
  billedAmount?: number;
  restaurantTip?: number;
  subscriptionPlanId?: string | null;
  couponCode?: string | null;
  dealCategory?: string | null;
};

/** What earlier bills have left of the cover charges that the diner paid with bookings at the restaurant. */
const coverOf = ({ bookings }: Diner, { id }: Restaurant) =>
  Math.max(
    0,
    bookings
      .filter(({ restaurantId }) => restaurantId === id)
      .reduce((left, { status, purchase, price }) => {
        const isCover = status === 'Confirmed' && purchase?.category === 'Pre-Book';
        return left + (isCover ? price.amount : -price.covered);
      }, 0),
  );

/** Replaces the payment for a bill that the cover charge has paid. */
const settlement = ({ id }: Restaurant, left: number) => ({
  coverChargesExhausted: !left,
  coverChargeRemainingText: left
    ? `${rupees(left)} of your cover charge is left`
    : 'Your cover charge is used up',
  coverChargeRemainingTextColor: 'text_Highest_Emphasis',
  coverChargeRemainingSubtext: 'What is left can’t be used another day',
  ctaList: [
    { ...link(`gallery/${id}/true`, 'View menu'), type: 'secondary' },
    { ...link('settleMyBill', 'Settle my bill'), type: 'primary' },
  ],
});

export function cartScreen(args: BillArguments, { diner }: Asker) {
  const restaurant = knownRestaurant(args.restaurantId);
  const amount = Math.max(0, args.billedAmount ?? 0);
  const { coupon, refusal } = judged(args.couponCode, amount);
  const cover = args.dealCategory === 'Pre-Book' ? coverOf(diner, restaurant) : 0;
  // Guests may have chosen one before they logged in as members.
  const plan = diner.isMember ? undefined : PLANS.find(({ planId }) => planId === args.subscriptionPlanId);
  // A booked table deal increases the restaurant's discount.
  const discount = restaurant.discount + (args.dealCategory === 'Pre-Book' ? 10 : 0);
  const price = priceOf({
    amount,
    discount,
    isMember: diner.isMember,
    coupon,
    tip: Math.max(0, args.restaurantTip ?? 0),
    plan,
    cover,
  });
  const { cartId } = open(diner, { restaurantId: restaurant.id, price });
  const suggested = plan ?? PLANS[0];

  return {
    ...answer(refusal ? INVALID_COUPON : SUCCESS, refusal),
    isApplyCouponAnimated: !coupon,
    allowWebviewPaymentScreen: false,
    amountInputData: { minValue: 50, maxValue: 300_000 },
    couponCodeRegex: '[^A-Za-z0-9]',
    cartWidget: [
      'MastHeadWidget',
      'CartCalloutWidget',
      'YelvoBenefitWidget',
      'DiscountWidget',
      'BillDetailWidget',
    ],
    data: {
      cartId,
      isDealOrder: false,
      dealProperties: null,
      yelvoBenefitConditions: { showPlanCard: !diner.isMember },
      footer: cover && !price.toPay ? settlement(restaurant, cover - price.covered) : null,
      headerWidget: {
        widgetType: 'MastHeadWidget',
        fervolaMastHeadTextWidget: null,
        title: 'You pay',
        mastheadBackgroundImage: banner('cart-masthead'),
        popupSavingsBackgroundImage: banner('savings'),
        savingsImage: icon('savings'),
        savingsText: price.savings ? `You save <em>${rupees(price.savings)}</em> on this bill` : '',
        brenzoYelvoPlanText: plan ? `Membership: ${rupees(plan.finalPrice)}` : '',
        helpIconImage: icon('help'),
        savingsBenefitsImage: icon('savings'),
        lines: [],
        isTOLQOrder: false,
        savingsTextEMColor: '#1BA672',
      },
      payBillWidgets: {
        vendorOffer: restaurantOffer({ ...restaurant, discount }),
        extraBenefit: restaurant.isMembersOnly || diner.isMember ? membersOffer() : null,
      },
      bill: {
        discounts: discountsOf(price),
        fervolaPricingInfo: pricingInfo(price),
        redeemCharges: null,
        billEntries: billEntries(price, { amount: 'Total restaurant bill', total: 'To Pay', canTip: true }),
      },
      showYelvoLogo: true,
      userStatus: diner.isMember ? 'ULMAR' : 'NON_ULMAR',
      savingsText: {
        title: `Save ${MEMBERS_EXTRA}% more`,
        subtitle: price.members
          ? `${rupees(price.members)} saved on this bill`
          : 'on this bill with the membership',
        offerAvailText: 'Up to ₹500 on every bill',
      },
      planAdded: Boolean(plan),
      coupon: couponApplied(price),
      removePlanComm: {
        title: 'Are you sure?',
        titleEmojiUnicode: '1F632',
        content: { title: 'You would lose', subTitle: `${rupees(price.members)} on this bill alone` },
      },
      subscription: suggested && {
        name: `Membership for ${suggested.name}`,
        planId: suggested.planId,
        cta: { text: 'See benefits', link: 'brenzo://yelvo' },
        basePrice: String(suggested.basePrice),
        finalPrice: String(suggested.finalPrice),
        savingBenefitsImage: YELVO_LOGO,
        imageStyle: { width: 58, height: 18 },
        savingBenefitsTitle: 'Benefits',
        isTOLQOrder: false,
        headerTitle: diner.isMember ? 'Your membership' : 'Become a member',
        displayCta: true,
        applicablePlans: PLANS.map(({ planId, name, basePrice, finalPrice, months }) => ({
          planId,
          name,
          basePrice: String(basePrice),
          finalPrice: String(finalPrice),
          pricePerMonth: String(Math.round(finalPrice / months)),
        })),
      },
      callouts: [
        {
          text: 'Check the amount with the restaurant before you pay',
          icon: icon('tick'),
          textVariant: 'body_B3_Reg',
          textColor: 'text_Med_Emphasis',
        },
      ],
    },
  };
}

type Slot = {
  reservationTime?: string;
  name?: string;
  itemId?: string;
  variantId?: string;
  count?: number | string;
};
type DealArguments = {
  restaurantId?: string;
  couponCode?: string | null;
  tolqSlot?: Slot | null;
  dealCategory?: string | null;
  selectedItems?: { itemId?: string; quantity?: number | string }[] | null;
};

/** The purchase with its price from the catalogue, as the app sends only ids and quantities. */
function chosen(restaurant: Restaurant, args: DealArguments): { purchase: Purchase; amount: number } {
  const slot = args.tolqSlot ?? {};
  const guests = Math.max(1, Math.floor(Number(slot.count)) || 1);

  if (args.dealCategory === 'Prebook-Prepaid') {
    const vouchers = (args.selectedItems ?? []).flatMap(({ itemId, quantity }) => {
      const voucher = vouchersOf(restaurant).find(({ offerId }) => itemId === `${restaurant.id}-${offerId}`);
      return voucher ? [{ voucher, count: Math.max(1, Math.floor(Number(quantity)) || 1) }] : [];
    });
    return {
      amount: vouchers.reduce((sum, { voucher, count }) => sum + voucher.price * count, 0),
      purchase: {
        category: 'Prebook-Prepaid',
        title: vouchers.map(({ voucher }) => voucher.title).join(', '),
        date: dayAfter(0),
        clock: '19:00',
        guests: vouchers.reduce((sum, { count }) => sum + count, 0),
        vouchers,
      },
    };
  }

  const event = eventOf(restaurant);
  if (args.dealCategory === 'EVENTS' && event) {
    const ticket = event.tickets.find(({ offerId }) => offerId === slot.variantId) ?? event.tickets[1];
    return {
      amount: (ticket?.price ?? 0) * guests,
      purchase: {
        category: 'EVENTS',
        title: event.title,
        date: dayAfter(event.date),
        clock: event.clock,
        guests,
      },
    };
  }

  const deals = tableDealsOf(restaurant);
  const deal = deals.find(({ ticketId }) => ticketId === slot.itemId) ?? deals[0];
  const [date = dayAfter(1), clock = '20:00'] = slot.reservationTime?.split('T') ?? [];
  const category: DealCategory = deal?.category ?? 'RESERVATION';
  return {
    amount: (deal?.price ?? 0) * guests,
    purchase: { category, title: deal?.title ?? slot.name ?? '', date, clock, guests },
  };
}

const asBooking = ({ restaurantId, price, purchase }: Cart): Booking => ({
  orderId: '',
  restaurantId,
  price,
  purchase,
  status: 'Confirmed',
});

const isTable = ({ category }: Purchase) => category === 'RESERVATION' || category === 'Pre-Book';

/** Whether the table no longer has enough seats; vouchers and tickets never sell out here. */
const isTaken = (restaurant: Restaurant, purchase: Purchase) =>
  isTable(purchase) && seatsLeft(restaurant, purchase.date, purchase.clock) < purchase.guests;

export function dealCartScreen(args: DealArguments, { diner }: Asker) {
  const restaurant = knownRestaurant(args.restaurantId);
  const { purchase, amount } = chosen(restaurant, args);
  const isGone = isTaken(restaurant, purchase);
  const { coupon, refusal } = judged(args.couponCode, amount);
  const price = priceOf({ amount, coupon, hasTax: true });
  const cart = open(diner, { restaurantId: restaurant.id, price, purchase });
  const card = bookingCard(asBooking(cart));

  return {
    ...(isGone
      ? answer(SOLD_OUT, 'Pick another time, or come with fewer guests.')
      : answer(refusal ? INVALID_COUPON : SUCCESS, refusal)),
    statusHeading: isGone ? 'This table has just been taken' : null,
    errorCodes: [SOLD_OUT],
    paymentData: {
      coupon: couponApplied(price),
      payableAmount: price.toPay,
      paybleAmountTitle: 'To Pay',
      cartId: cart.cartId,
    },
    cartWidget: [
      purchase.vouchers
        ? widget('FervolaRestaurantDeal', {
            howToRedeemImageId: null,
            expiryIcon: icon('clock'),
            expiryText: 'Valid for 30 days',
            dealRedeemText: 'Redeem at the restaurant',
            details: {
              bookingStatus: 'Your vouchers',
              bookingStatusStyle: statusStyle('Confirmed'),
              dealCategory: purchase.category,
              validity: null,
              cta: [],
              itemDeals: purchase.vouchers.map(boughtVoucher),
              restaurantInfo: bookedRestaurant(restaurant),
            },
          })
        : widget('DealsInfo', {
            bookedDealList: [{ ...card, bookingStatus: null, actionCta: [], ctaLink: null }],
          }),
      ...(amount
        ? [
            widget('DiscountWidget', {
              fervolaPricingInfo: { ...pricingInfo(price), totalGST: price.tax },
              coupon: couponApplied(price),
              discounts: discountsOf(price),
            }),
            widget('BillDetailWidget', {
              ticketType: purchase.category,
              guestCount: purchase.guests,
              billEntries: billEntries(price, {
                amount: purchase.vouchers
                  ? purchase.vouchers.map(({ voucher, count }) => `${voucher.title} × ${count}`).join(', ')
                  : `${purchase.title} × ${purchase.guests}`,
                total: 'To Pay',
              }),
              discounts: discountsOf(price),
              fervolaPricingInfo: { ...pricingInfo(price), totalGSTInt: Math.round(price.tax) },
            }),
          ]
        : []),
      ...(diner.isMember && isTable(purchase)
        ? [
            widget('YelvoPlanAddedWidget', {
              title: {
                text: 'Your membership counts here',
                variant: 'body_B1_Bold',
                color: 'text_Button_Primary',
              },
              subtitle: {
                text: `${MEMBERS_EXTRA}% more off the bill`,
                variant: 'body_B3_Reg',
                color: 'text_Button_Primary',
              },
              tag: null,
              cta: { text: 'See benefits', link: 'brenzo://yelvo' },
              basePrice: null,
              finalPrice: null,
              showStrikeThroughPrice: false,
              backgroundImage: 'v1668402354/fervola/yelvo_black.png',
              yelvoArrowImage: 'v1673351248/fervola/Logo.png',
              savingBenefitsImage: { src: YELVO_WHITE, imageStyle: { height: 18 } },
            }),
          ]
        : []),
      widget('DealNote', {
        thingsToRemember: {
          title: 'Things to remember',
          texts: remindersOf(purchase),
        },
        tnc: { title: 'Terms & conditions', subtitle: 'Free to cancel up to two hours before.' },
      }),
    ],
    isDealCartReviewHeader: true,
    proceedNoteText: !amount
      ? 'Nothing to pay now'
      : purchase.category === 'Pre-Book'
        ? 'The booking fee comes off your bill'
        : null,
    proceedBtnText: amount ? 'Proceed to pay' : 'Confirm booking',
    isApplyCouponAnimated: false,
    skipPayment: price.toPay === 0,
    couponCodeRegex: '[^A-Za-z0-9]',
    showEntryConfetti: false,
    allowWebviewPaymentScreen: false,
  };
}

export function cartRestaurant({ restaurantId }: { restaurantId: string }) {
  const { id, name, locality, city, latitude, longitude } = knownRestaurant(restaurantId);
  return {
    status: 200,
    code: 200,
    message: 'success',
    data: {
      restaurant_id: Number(id),
      restaurant_name: name,
      restaurant_address: `${locality}, ${city}`,
      restaurant_city: city,
      restaurant_locality: locality,
      restaurant_display_area_name: locality,
      restaurant_lat_long: `${latitude.toFixed(4)},${longitude.toFixed(4)}`,
    },
  };
}

const outcome = (
  statusCode: number,
  statusMessage: string,
  data: unknown,
  statusHeading: string | null = null,
) => ({
  statusCode,
  statusMessage,
  statusHeading,
  errorCodes: [SOLD_OUT],
  data,
});

/** The host's payment page opens the cart by its id. */
export function cartPaymentLink({ storeId }: { storeId: string }, asker: Asker) {
  requireLogin(asker);
  const cart = asker.diner.carts.get(storeId);
  if (!cart) return outcome(1, 'This cart has expired. Please start again.', null, 'Cart expired');
  return outcome(SUCCESS, 'OK', cart.cartId);
}

/**
 * Turns a cart into an order once it is paid, or confirmed if it costs nothing. Repeated requests return the
 * same order.
 */
function placeOrder(diner: Diner, cart: Cart): Booking {
  const placed = diner.bookings.find(({ orderId }) => orderId === cart.orderId);
  if (placed) return placed;
  const order: Booking = {
    ...asBooking(cart),
    orderId: newOrderId(),
    status: cart.purchase ? 'Confirmed' : 'Paid',
  };
  cart.orderId = order.orderId;
  diner.isMember ||= Boolean(cart.price.plan);
  diner.bookings.unshift(order);
  return order;
}

export function createOrder(_: object, asker: Asker) {
  requireLogin(asker);
  const cart = [...asker.diner.carts.values()].at(-1);
  if (!cart) return outcome(1, 'This cart has expired. Please start again.', null, 'Cart expired');
  if (cart.price.toPay > 0) return outcome(1, 'This booking has to be paid first.', null, 'Payment needed');
  const order = placeOrder(asker.diner, cart);
  return outcome(SUCCESS, order.purchase ? 'Booking confirmed' : 'Bill settled', {
    navigationUrl: link(order.purchase ? `${detailLink(order)}&source=DealCart` : `payment/${order.orderId}`)
      .link,
  });
}

/** Pays a cart, and returns what the host's payment page reports to the app. */
export function payCart(diner: Diner, cartId: string) {
  const cart = diner.carts.get(cartId);
  const restaurant = restaurantOf(cart?.restaurantId);
  if (!cart || !restaurant) throw failure('CART_NOT_FOUND', 'This cart has expired');
  const isPaid = !!cart.orderId;
  const { orderId } = placeOrder(diner, cart);
  if (!isPaid) diner.payments.push({ orderId, amount: cart.price.toPay, payee: restaurant.name });
  return {
    orderId,
    restaurantId: restaurant.id,
    restaurantName: restaurant.name,
    address: restaurant.locality,
    webViewUrl: '',
    subpage: cart.purchase?.category ?? '',
  };
}
