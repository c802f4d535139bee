import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { resetData, writeData } from '@storefront/shell/dataCache/dataCache';
import { fireEvent, screen } from '@testing-library/react-native';
import { type CartBill, type CartViewData, FetchCart } from '../data/CartView';
import { Bill } from './Bill';

const STORE = '42';

async function showBill(bill: CartBill, more: Partial<CartViewData> = {}, cartStatus = 'VALID_CART') {
  writeData(FetchCart({ storeId: STORE }), {
    storeId: STORE,
    cartStatus,
    payments: { active: true },
    cartViewData: { id: 'c1', cartType: 'PHYSICAL', cartItems: [], addresses: [], bill, ...more },
  });
  await renderWithTheme(<Bill storeId={STORE} />);
}

beforeEach(resetData);

it('adds up to the paisa', async () => {
  await showBill(
    {
      itemTotal: 1000.1,
      discountedItemTotal: 999.3,
      itemDiscount: 0.7,
      couponDiscount: 0.1,
      billTotal: 1039.3,
      deliveryFee: { type: 'FLAT_RATE_DELIVERY_TYPE', value: 40, finalValue: 40 },
    },
    { appliedCoupon: { code: 'MUGS', applied: true } },
  );
  for (const amount of ['₹1,000.10', '-₹0.80', '₹999.30', '₹40', '₹1,039.30'])
    expect(screen.getByText(amount)).toBeTruthy();

  await fireEvent.press(screen.getByRole('button', { name: 'More about Discount' }));
  for (const text of ['-₹0.70', '-₹0.10', 'MUGS']) expect(screen.getByText(text)).toBeTruthy();
});

describe('the delivery fee', () => {
  const cases = [
    { name: 'is free', fee: { value: 50, finalValue: 0 }, shows: ['₹50', 'FREE'] },
    {
      name: 'waits for an address',
      status: 'USER_ADDRESS_NOT_SELECTED',
      shows: ['--', 'Please select an address to see delivery fee'],
    },
    { name: 'is not known', shows: ['--'] },
    {
      name: 'goes by the distance',
      fee: { type: 'PER_KM_DELIVERY_TYPE', value: 96, finalValue: 96, distanceInKm: 12.5 } as const,
      shows: ['₹96', 'For 12.5 km(s) total distance'],
    },
  ];

  it.each(cases)('$name', async ({ fee, status, shows }) => {
    await showBill({ discountedItemTotal: 10, billTotal: 10, deliveryFee: fee }, {}, status);
    for (const text of shows) expect(screen.getByText(text)).toBeTruthy();
  });

  it('is none for what is not delivered', async () => {
    await showBill({ billTotal: 10 }, { cartType: 'DIGITAL' });
    expect(screen.queryByText('Delivery Fee')).toBeNull();
  });
});
