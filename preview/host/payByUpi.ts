import { SERVICES_ORIGIN } from '../services';
import { ask } from './ask';

const CHOICES = { Pay: 'paid', Refuse: 'refused' };
const WITH_MISSING_APP = { ...CHOICES, 'This app isn’t installed': 'missing' };

const tellGateway = (paymentId: string, outcome: string) =>
  fetch(`${SERVICES_ORIGIN}/gateway/payments/${paymentId}/${outcome}`, { method: 'POST' });

export const isUpiLink = (url: string) => /^(upi|tez|phonepe|paytm|paytmmp|bhim):/.test(url);

/** Opens a UPI app with a payment. If it is closed, the payment is neither made nor refused. */
export async function payByUpi(app: string, link: string) {
  const payment = new URLSearchParams(link.split('?')[1]);
  const text = `₹${payment.get('am')} to ${payment.get('pn')}`;
  const outcome = await ask(app, text, WITH_MISSING_APP, 'Leave without an answer');
  if (outcome === 'missing') throw new Error(`${app} isn’t installed`);
  if (outcome) await tellGateway(payment.get('tr') ?? '', outcome);
}

type Request = { paymentId: number; payee: string; amount: number; upiId: string };

/** Asks the owner of a typed UPI id in their own app, as soon as the gateway has the request. */
export function answerUpiRequests() {
  const seen = new Set<number>();
  const look = async () => {
    const requests: Request[] = await (await fetch(`${SERVICES_ORIGIN}/gateway/requests`)).json();
    for (const { paymentId, payee, amount, upiId } of requests) {
      if (seen.has(paymentId)) continue;
      seen.add(paymentId);
      const outcome = await ask(
        `UPI app of ${upiId}`,
        `₹${amount} to ${payee}`,
        CHOICES,
        'Leave without an answer',
      );
      if (outcome) await tellGateway(String(paymentId), outcome);
    }
  };
  new PerformanceObserver(list => {
    if (list.getEntries().some(({ name }) => name.endsWith('/orders/pay'))) look();
  }).observe({ type: 'resource' });
}
