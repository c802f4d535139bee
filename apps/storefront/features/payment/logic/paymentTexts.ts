import { formatNumberWithIndianSystem, getNumber } from '@storefront/ui-kit/format/numbers';

/** Empty without an amount. */
export function getPaymentAmount(value: unknown): string {
  const amount = getNumber(value);
  return amount === false ? '' : formatNumberWithIndianSystem(amount, { showRupeeSymbol: true });
}

const PROCEED_TITLES = new Map([
  ['card', 'Pay with Credit/Debit card'],
  ['upi', 'Pay with UPI'],
]);

export const getPaymentProceedTitle = (method: string) => PROCEED_TITLES.get(method.toLowerCase()) ?? '';
