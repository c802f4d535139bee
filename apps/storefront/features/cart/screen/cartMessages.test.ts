import { alertFor } from './alertFor';
import { getMessageDataToDisplay } from './getMessageDataToDisplay';

describe('alertFor', () => {
  const cases = [
    { cartStatus: 'STORE_BLOCKED', hasOldItems: true, text: /temporarily blocked/, ctaText: undefined },
    {
      cartStatus: 'SELLER_PAYMENT_NOT_CONFIGURED',
      text: /^Please ask seller to/,
      ctaText: 'Chat to confirm',
    },
    {
      cartStatus: 'ITEM_SLOT_UNAVAILABLE',
      hasOldItems: true,
      text: /availability of custom products/,
      ctaText: 'Chat to confirm',
    },
    { cartStatus: 'ITEM_SLOT_UNAVAILABLE', text: null },
    { cartStatus: 'ITEM_FORM_BLANK', hasOldItems: true, text: null },
  ];

  it.each(cases)(
    '$cartStatus, old items: $hasOldItems',
    ({ cartStatus, hasOldItems = false, text, ctaText }) => {
      const alert = alertFor({ cartStatus, hasOldItems });
      if (text === null) return expect(alert).toBeNull();
      expect(alert).toMatchObject({ text: expect.stringMatching(text) });
      expect(alert?.ctaText).toBe(ctaText);
    },
  );
});

describe('getMessageDataToDisplay', () => {
  const cases = [
    { cartStatus: 'VALID_CART', cartType: 'APPOINTMENT', message: '* Slots will be confirmed after payment' },
    {
      cartStatus: 'VALID_CART',
      cartType: 'DIGITAL',
      billTotal: 20,
      message: '* Your file(s) will be available for download after payment',
    },
    { cartStatus: 'VALID_CART', cartType: 'DIGITAL', message: undefined },
    { cartStatus: 'VALID_CART', cartType: 'PLAN', billTotal: 20, message: undefined },
    {
      cartStatus: 'ITEM_FORM_INCOMPLETE',
      message: '* Please fill the form uploaded by the seller to proceed',
    },
    { cartStatus: 'SELLER_PAYMENT_NOT_CONFIGURED', message: undefined },
    { cartStatus: 'GUEST_CART', cartType: 'APPOINTMENT', message: undefined },
  ] as const;

  it.each(cases)('$cartStatus $cartType', ({ message, ...cart }) => {
    expect(getMessageDataToDisplay(cart)?.message).toBe(message);
  });
});
