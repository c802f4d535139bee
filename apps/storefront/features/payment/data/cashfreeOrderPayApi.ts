import { HttpClient } from '@platform/HttpClient';
import { AppConfig } from '@storefront/shell/AppConfig';
import type { getCashfreeOrderPayBody } from '../logic/getCashfreeOrderPayBody';

/** Links that open a UPI app with the payment in it. */
export type UpiLinks = Partial<Record<'bhim' | 'gpay' | 'paytm' | 'phonepe' | 'default', string>>;

type Answer = {
  /** Only set when the gateway refuses. */
  code?: string;
  message?: string;
  cf_payment_id?: string | number;
  data?: {
    /** A page of the bank or of the card's network. */
    url?: string;
    payload?: UpiLinks;
  };
};

/** The gateway has refused this payment. */
export class GatewayRefusal extends Error {
  override readonly name = 'GatewayRefusal';
}

const http = new HttpClient();

/** Starts a payment at the gateway. The body is sent nowhere else. */
export async function cashfreeOrderPayApi(body: ReturnType<typeof getCashfreeOrderPayBody>) {
  const answer = await http.post<Answer>({
    endpoint: `${AppConfig.CASHFREE_ENDPOINT}/orders/pay`,
    headers: { 'x-api-version': '2021-05-21' },
    body,
  });
  if (answer.code) throw new GatewayRefusal(answer.message);
  // An unreadable answer doesn't tell whether the payment has started.
  if (typeof answer !== 'object') throw new Error('The gateway gave no readable answer');
  return answer;
}
