import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { proceedSteps } from './proceedSteps';

const HOME = { id: 501, city: 'Bengaluru', state: 'Karnataka', postalCode: '560038' };

type Step = Exclude<keyof ReturnType<typeof proceedSteps>, 'onDialogContinue'>;
type Checkout = Parameters<typeof proceedSteps>[0];
type Case = {
  name: string;
  step: Step;
  type?: CartViewData['cartType'];
  total?: number;
  checkout?: Partial<Checkout>;
  does: string;
};

function take(step: keyof ReturnType<typeof proceedSteps>, { type, total = 400, checkout }: Partial<Case>) {
  const done: string[] = [];
  const note = (what: string) => (detail?: unknown) =>
    void done.push(detail === undefined ? what : `${what} ${detail}`);
  const steps = proceedSteps(
    {
      cart: { id: 'c', cartType: type, cartItems: [], addresses: [], bill: { finalBillTotal: total } },
      isDetailsComplete: true,
      address: HOME,
      isValidAddress: true,
      addressListLength: 1,
      isEmailToBeAdded: false,
      canShowPreCheckoutDialog: true,
      ...checkout,
    },
    {
      openLoginFlow: note('login'),
      openAddressList: note('addresses'),
      openEmailDialog: note('e-mail'),
      setConsentDialogOpen: note('consent'),
      removeChangedItems: note('remove changed'),
      createFreeOrder: note('free order'),
      openPayment: note('payment'),
    },
  );
  steps[step]();
  return done.join(', ');
}

describe('proceedSteps', () => {
  const webLink = { canShowPreCheckoutDialog: false };
  const cases: Case[] = [
    {
      name: 'asks who it is for before anything else',
      step: 'onAddressSheetCta',
      checkout: { isDetailsComplete: false, address: null },
      does: 'login UserDetails',
    },
    {
      name: 'asks a guest for a number',
      step: 'proceedToPayment',
      checkout: { isDetailsComplete: false },
      does: 'login',
    },
    { name: 'asks where it goes', step: 'onAddressSheetCta', checkout: { address: null }, does: 'addresses' },
    {
      name: 'asks for another address out of reach',
      step: 'onAddressSheetCta',
      checkout: { address: { ...HOME, serviceabilityType: 'UNSERVICEABLE' } },
      does: 'addresses',
    },
    {
      name: 'asks to complete an address',
      step: 'onAddressSheetCta',
      checkout: { isValidAddress: false },
      does: 'addresses',
    },
    {
      name: 'asks for an e-mail instead of consent',
      step: 'onAddressSheetCta',
      checkout: { isEmailToBeAdded: true },
      does: 'e-mail',
    },
    { name: 'asks for consent', step: 'onAddressSheetCta', does: 'consent true' },
    {
      name: 'asks for consent to a free order, too',
      step: 'onAddressSheetCta',
      total: 0,
      does: 'consent true',
    },
    { name: 'pays a shared cart at once', step: 'onAddressSheetCta', checkout: webLink, does: 'payment' },
    {
      name: 'places a shared free cart at once',
      step: 'onAddressSheetCta',
      total: 0,
      checkout: webLink,
      does: 'free order',
    },
    { name: "asks a guest's consent", step: 'proceedToPayment', does: 'consent true' },
    { name: "places a guest's free order", step: 'proceedToPayment', total: 0, does: 'free order' },
    { name: 'pays what nobody delivers', step: 'onProceedSheetCta', type: 'DIGITAL', does: 'payment' },
    {
      name: 'gives away what nobody delivers',
      step: 'onProceedSheetCta',
      type: 'DIGITAL',
      total: 0,
      does: 'free order',
    },
  ];
  it.each(cases)('$name', ({ step, does, ...rest }) => {
    expect(take(step, rest)).toBe(does);
  });

  it.each([
    { total: 400, does: 'payment' },
    { total: 0, does: 'free order' },
  ])('orders $total rupees without what has changed once a dialog says so', ({ total, does }) => {
    expect(take('onDialogContinue', { total })).toBe(`remove changed, consent false, ${does}`);
  });
});
