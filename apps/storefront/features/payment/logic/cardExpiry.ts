/** What the field shows after a change: digits fall into "MM/YY" as they are typed; deleting moves nothing. */
export function formatExpiry(typed: string, shown: string): string {
  if (typed.length < shown.length) return typed;
  const digits = typed.replace(/\D/g, '');
  return digits.length < 2 ? digits : `${digits.slice(0, 2)}/${digits.slice(2, 4)}`;
}

export function readExpiry(text: string) {
  const [cardExpiryMM = '', cardExpiryYY = ''] = text.split('/');
  return { cardExpiryMM, cardExpiryYY };
}
