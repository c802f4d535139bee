import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { screen } from '@testing-library/react-native';
import { ShopHeader } from './ShopHeader';

jest.mock('./ShopActions', () => ({ ShopActions: () => null }));

// On a phone, a text or number outside of a `Text` crashes the screen.
it('stands without a word from the seller', async () => {
  const store = { name: 'Lune', slug: 'lune', settings: { storeBio: '' }, socialMetrics: [] };
  await renderWithTheme(
    <StoreContext value={{ store: store as unknown as StoreRecord }}>
      <ShopHeader setDeliveryInfoOffset={() => {}} />
    </StoreContext>,
  );
  expect(screen.getByText('Lune')).toBeTruthy();
});
