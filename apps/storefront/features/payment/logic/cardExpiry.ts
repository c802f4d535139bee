/**
 * The field's text after a change: digits are formatted as "MM/YY" while they are typed; a deletion keeps the
 * rest as it is.
 */
export function formatExpiry(typed: string, shown: string): string {
  if (typed.length < shown.length) return typed;
  const digits = typed.replace(/\D/g, '');
  return digits.length < 2 ? digits : `${digits.slice(0, 2)}/${digits.slice(2, 4)}`;
}

export function readExpiry(text: string) {
  const [cardExpiryMM = '', cardExpiryYY = ''] = text.split('/');
  return { cardExpiryMM, cardExpiryYY };
}
