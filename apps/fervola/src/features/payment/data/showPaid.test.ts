import { AppGlobals } from '@fervola/shell/AppGlobals';
import { navigateToScreen, resetNavigation, resetNavigationToHome } from '@fervola/shell/navigation';
import { showPaid } from './usePaymentResultEvents';

jest.mock('@fervola/shell/navigation');

const PAID = { orderId: 'F7', restaurantId: '410021', subpage: 'x' };
const PURCHASE = 'DEAL_TICKET_PURCHASE';
const PREPAID = 'Prebook-Prepaid';

/** Records which screen the diner ends on, and whether there is a way back. */
function place() {
  const [reset] = jest.mocked(resetNavigation).mock.calls;
  if (reset) return [(reset[0] as { routes: { name: string }[] }).routes[0]?.name, 'alone'];
  const [opened] = jest.mocked(navigateToScreen).mock.calls;
  if (opened) return [opened[0], 'on top'];
  return jest.mocked(resetNavigationToHome).mock.calls.length ? ['home', 'alone'] : undefined;
}

beforeEach(() => {
  jest.clearAllMocks();
  AppGlobals.isFervolaLiteMode = false;
});

it.each([
  [{ cartType: 'FERVOLA' }, ['PaymentSuccessAnimation', 'on top']],
  [{}, ['PaymentSuccessAnimation', 'on top']],
  [{ cartType: PURCHASE, dealCategory: 'EVENTS' }, ['BookedDealDetail', 'alone']],
  [{ cartType: PURCHASE, dealCategory: 'Pre-Book' }, ['DealSuccessAnimation', 'on top']],
  [{ cartType: 'DEAL_TICKET_PAYMENT', dealCategory: PREPAID }, ['DealSuccessAnimation', 'alone']],
  [{ cartType: PURCHASE, allowWebviewPaymentScreen: true }, ['home', 'alone']],
])('leads from the paid cart %j to %j', (cart, expected) => {
  showPaid(PAID, cart);
  expect(place()).toEqual(expected);
});

it('skips the animation on a slow phone', () => {
  AppGlobals.isFervolaLiteMode = true;
  showPaid(PAID, { cartType: 'FERVOLA' });
  expect(place()).toEqual(['PaymentSuccess', 'alone']);
});
