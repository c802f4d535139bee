import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { heldOrder, moveOrder } from './consumer/orders.ts';
import { findTransaction, pendingRequests, settle, type Transaction } from './transactions.ts';
import { type ServiceContext, type Services, worldNamed } from './worlds.ts';

type Asked = {
  order_token?: string;
  payment_method?: {
    upi?: { channel: 'link' | 'collect'; upi_id?: string; upi_expiry_minutes?: number };
    card?: { card_number?: string; card_alias?: string; card_cvv?: string };
    netbanking?: { netbanking_bank_code?: number };
  };
};

const MINUTE = 60_000;
/** How long a bank's page is valid. */
const PAGE_MINUTES = 15;

let lastPayment = 880_000_000;

const refuse = (c: ServiceContext, code: string, message: string) =>
  c.json({ code, message, type: 'invalid_request_error' });

/**
 * Checks the number's last digit: with every other digit from the right doubled, the digits must add up to a
 * multiple of ten.
 */
const isCardNumber = (number: string) =>
  /^\d{13,19}$/.test(number) &&
  [...number].reverse().reduce((sum, digit, at) => {
    const value = Number(digit) * (at % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
    0;

const linksTo = ({ paymentId, payee, amount }: Transaction) => {
  const query = new URLSearchParams({
    pa: 'shop@gateway',
    pn: payee,
    tr: String(paymentId),
    am: amount.toFixed(2),
    cu: 'INR',
  });
  return {
    default: `upi://pay?${query}`,
    bhim: `upi://pay?${query}`,
    gpay: `tez://upi/pay?${query}`,
    phonepe: `phonepe://pay?${query}`,
    paytm: `paytm://upi/pay?${query}`,
  };
};

/** The payment gateway: its API, its bank page, and the answers of the preview's UPI apps. */
export const gateway = new Hono<Services>();

gateway.post('/pg/orders/pay', async c => {
  const world = c.get('world');
  const { order_token, payment_method = {} } = await c.req.json<Asked>();
  const transaction = findTransaction(world, { orderToken: order_token });
  if (transaction?.status !== 'PENDING') return refuse(c, 'order_token_invalid', 'This payment has expired');

  const { upi, card, netbanking } = payment_method;
  if (card && !card.card_alias && !isCardNumber(card.card_number ?? '')) {
    return refuse(c, 'card_number_invalid', 'This card number is not valid');
  }
  if (!upi && !card && !netbanking) return refuse(c, 'payment_method_missing', 'Choose a payment method');

  lastPayment += 1;
  const minutes = upi?.upi_expiry_minutes ?? PAGE_MINUTES;
  Object.assign(transaction, { paymentId: lastPayment, expiresAt: Date.now() + minutes * MINUTE });
  const order = heldOrder(world, transaction.orderId)?.order;
  if (order) moveOrder(order, 'TRANSACTION_IN_PROGRESS');

  const page = new URL(`/gateway/page/${encodeURIComponent(world.name)}/${lastPayment}`, c.req.url);
  const data = upi ? { payload: upi.channel === 'link' ? linksTo(transaction) : {} } : { url: String(page) };
  return c.json({ cf_payment_id: lastPayment, action: upi ? 'custom' : 'link', data });
});

/** Payments that wait for approval in the app of the typed UPI id. */
gateway.get('/requests', c =>
  c.json(
    pendingRequests(c.get('world')).map(({ paymentId, payee, amount, details }) => ({
      paymentId,
      payee,
      amount,
      upiId: details.upiVpa,
    })),
  ),
);

const OUTCOMES = { paid: 'SUCCESS', refused: 'FAILED', pending: 'PENDING' } as const;
type Outcome = keyof typeof OUTCOMES;

gateway.post('/payments/:paymentId/:outcome', c => {
  const transaction = findTransaction(c.get('world'), { paymentId: Number(c.req.param('paymentId')) });
  const outcome = OUTCOMES[c.req.param('outcome') as Outcome];
  if (!transaction || !outcome) return c.json({ status: 'UNKNOWN' }, 404);
  if (outcome !== 'PENDING') settle(c.get('world'), transaction, outcome);
  return c.json({ status: transaction.status });
});

// The world is part of the address, as a page is opened without headers.
gateway.get('/page/:world/:paymentId', c => {
  const { world, paymentId } = c.req.param();
  const transaction = findTransaction(worldNamed(world), { paymentId: Number(paymentId) });
  if (!transaction) return c.notFound();
  const { amount, payee, details, redirectUrl, id, orderToken } = transaction;
  const back = redirectUrl.replace('{order_id}', id).replace('{order_token}', orderToken);
  return c.html(html`<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width">
  <title>Bank</title>
  <style>
    body { max-width: 320px; margin: 48px auto; padding: 0 16px; font: 16px/1.5 system-ui, sans-serif; color: #1d2433 }
    button { display: block; width: 100%; margin-top: 12px; padding: 12px; font: inherit; cursor: pointer;
      border: 1px solid #1d4ed8; border-radius: 8px; background: #fff; color: #1d4ed8 }
    button:first-of-type { background: #1d4ed8; color: #fff }
  </style>
  <small>${details.bankName ?? 'Your card’s bank'}</small>
  <h1>₹${amount}</h1>
  <p>To ${payee}</p>
  <button value="paid">Pay</button>
  <button value="refused">Refuse</button>
  <button value="pending">Leave it pending</button>
  <script type="module">
    const back = ${raw(JSON.stringify(back))};
    for (const button of document.querySelectorAll('button')) button.onclick = async () => {
      await fetch('/gateway/payments/${paymentId}/' + button.value, {
        method: 'POST',
        headers: { 'x-preview-world': ${raw(JSON.stringify(world))} },
      });
      // A frame's owner can't see where the page goes, as a phone's web view does.
      if (parent === window) location.assign(back);
      else parent.postMessage({ address: back }, '*');
    };
  </script>
</html>`);
});
