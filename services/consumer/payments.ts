import { Hono } from 'hono';
import { brandOf } from '../cards.ts';
import { answer, refuse } from '../envelope.ts';
import { BANKS, SAVED_METHODS, type SavedMethodSeed } from '../seeds/paymentMethods.ts';
import { findTransaction, openTransaction, type PaymentDetails } from '../transactions.ts';
import { perWorld, type ServiceContext, type Services } from '../worlds.ts';
import { cartOf } from './carts.ts';
import { heldOrder } from './orders.ts';
import { isGuest, ownerOf, shopperOf } from './shoppers.ts';

/** Saved payment methods by shopper. */
const savedMethodsOf = perWorld(() => new Map<string, SavedMethodSeed[]>());

function savedMethods(c: ServiceContext): SavedMethodSeed[] {
  const held = savedMethodsOf(c.get('world'));
  const methods = held.get(ownerOf(c)) ?? [...(SAVED_METHODS[shopperOf(c).id] ?? [])];
  held.set(ownerOf(c), methods);
  return methods;
}

/** The order, if it is the shopper's, or the guest's own. */
function orderOf(c: ServiceContext, id: string) {
  const held = heldOrder(c.get('world'), id);
  return held?.owner === ownerOf(c) ? held : undefined;
}

export const payments = new Hono<Services>();

payments.get('/get-methods', c => {
  const { storeId = '', orderId, addressId, getSavedCards } = c.req.query();
  const cart = cartOf(c, storeId, addressId);
  const bill = orderId ? orderOf(c, orderId)?.order.bill : cart.cartViewData?.bill;
  if (!bill) return refuse(c, 404, 'There is nothing to pay');
  const saved = getSavedCards === '1' && !isGuest(shopperOf(c)) ? savedMethods(c) : [];
  return answer(c, {
    paymentAmount: bill.billTotal,
    payments: orderId ? { active: true } : cart.payments,
    paymentMethods: {
      paymentGroup: [
        { groupName: 'SAVED_OPTIONS', disabled: saved.length === 0, paymentMethods: saved },
        { groupName: 'UPI', disabled: false, paymentMethods: [] },
        { groupName: 'CARD', disabled: false, paymentMethods: [] },
        { groupName: 'NETBANKING', disabled: false, paymentMethods: BANKS },
      ],
    },
  });
});

/** Every UPI id exists, except "nobody" at any bank. */
payments.get('/validate/upi', c => answer(c, !/^nobody@/.test(c.req.query('vpa') ?? '')));

payments.post('/confirm-transaction', c => {
  const transaction = findTransaction(c.get('world'), { id: c.req.query('transactionId') });
  return transaction
    ? answer(c, { transactionStatus: transaction.status, referenceId: transaction.orderId })
    : refuse(c, 404, 'There is no such payment');
});

export const orderPayments = new Hono<Services>();

orderPayments.post('/:orderId/payment', async c => {
  const held = orderOf(c, c.req.param('orderId'));
  if (!held) return refuse(c, 404, 'We could not find this order');
  if (held.isPaid) return refuse(c, 409, 'This order has been paid already');
  const { savePaymentDetails, redirectUrl, paymentDetails } = await c.req.json<{
    savePaymentDetails: boolean;
    redirectUrl: string;
    paymentDetails: PaymentDetails;
  }>();
  const { id, orderToken } = openTransaction(c.get('world'), {
    orderId: held.order.id,
    amount: held.order.bill.billTotal,
    payee: held.order.storeDetails.name,
    details: paymentDetails,
    redirectUrl,
    keep: savePaymentDetails ? () => keepMethod(savedMethods(c), paymentDetails) : undefined,
  });
  return answer(c, {
    paymentMethod: paymentDetails.paymentMethod,
    transactionId: id,
    thirdPartyPaymentInfo: { orderToken },
  });
});

function keepMethod(methods: SavedMethodSeed[], { upiVpa, cardId, cardBin }: PaymentDetails) {
  if (upiVpa && !methods.some(method => 'vpa' in method && method.vpa === upiVpa)) {
    methods.push({ paymentMethodType: 'UPI', vpa: upiVpa });
  }
  if (cardBin && !cardId) {
    methods.push({
      paymentMethodType: 'CARD',
      cardId: `card-${cardBin}-${methods.length}`,
      cardScheme: brandOf(cardBin)?.toLowerCase() ?? '',
      name: `${cardBin}XXXXXX${String(1000 + methods.length)}`,
    });
  }
}
