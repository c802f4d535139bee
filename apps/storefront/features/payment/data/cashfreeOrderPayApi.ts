import { HttpClient } from '@platform/HttpClient';
import { AppConfig } from '@storefront/shell/AppConfig';
import type { getCashfreeOrderPayBody } from '../logic/getCashfreeOrderPayBody';

/** Links that open a UPI app with the payment in it. */
export type UpiLinks = Partial<Record<'bhim' | 'gpay' | 'paytm' | 'phonepe' | 'default', string>>;

type Answer = {
  /** Only of a refusal. */
  code?: string;
  message?: string;
  cf_payment_id?: string | number;
  data?: {
    /** A page of the bank's, or of the card's network. */
    url?: string;
    payload?: UpiLinks;
  };
};

/** The gateway has said no: it won't take this payment. */
export class GatewayRefusal extends Error {
  override readonly name = 'GatewayRefusal';
}

const http = new HttpClient();

/** Has the gateway start a payment. Nobody else ever gets what the body holds. */
export async function cashfreeOrderPayApi(body: ReturnType<typeof getCashfreeOrderPayBody>) {
  const answer = await http.post<Answer>({
    endpoint: `${AppConfig.CASHFREE_ENDPOINT}/orders/pay`,
    headers: { 'x-api-version': '2021-05-21' },
    body,
  });
  if (answer.code) throw new GatewayRefusal(answer.message);
  // Nobody knows then whether it has begun.
  if (typeof answer !== 'object') throw new Error('The gateway gave no readable answer');
  return answer;
}
