import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { productEnquiryDialog } from '@storefront/features/chat/data/productEnquiryDialog';
import { useShare } from '@storefront/features/store/useShare';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { receiveAnswers, serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { fireEvent, screen } from '@testing-library/react-native';
import { useCtaHandler } from '../useCtaHandler';
import { ProductWidget } from './ProductWidget';
import type { ProductCardData } from './productCardData';

jest.mock('../useCtaHandler');
jest.mock('@storefront/features/store/useShare');

const openCta = jest.fn();
jest.mocked(useCtaHandler).mockReturnValue(openCta);
const share = jest.fn();
jest.mocked(useShare).mockReturnValue(share);
const enquire = jest.spyOn(productEnquiryDialog, 'open');
const events = recordEvents();
const clicks = () => events().filter(({ action }) => action === 'click');

let service: ReturnType<typeof serveConsumer>;
beforeEach(() => {
  jest.clearAllMocks();
  service = serveConsumer({});
});

const LAMP = {
  id: 'p1',
  name: 'Lamp',
  image: 'IMAGE/lamp',
  price: 500,
  storeId: '42',
  slug: 'lune',
  storeName: 'Lune',
  storeFollowersCount: 1500,
};
const cta = { type: 'PRODUCT_PAGE', link: 'p1' };
const toStore = { type: 'STORE_HOME', link: 'lune' };

const draw = (data: ProductCardData, size = 'LARGE', user: { id: string } | null = null) =>
  renderWithTheme(
    <AppStateContext value={{ user }}>
      <ToastContext value={[jest.fn(), jest.fn()]}>
        <ProductWidget
          widgetDetails={{ id: 'w1', type: 'PRODUCT_WIDGET', size, cta, data }}
          layoutWidth={300}
          widgetIndex={3}
        />
      </ToastContext>
    </AppStateContext>,
  );

it.each([
  { press: 'product-image', size: 'SMALL', event: 'image', opens: [{ ...cta, storeId: '42' }, 'lune'] },
  { press: 'product-details', size: 'LARGE', event: 'info', opens: [{ ...cta, storeId: '42' }, 'lune'] },
  { press: 'store-name', size: 'SMALL', event: 'store', opens: [toStore] },
  { press: 'details-container', size: 'LARGE', event: 'store', opens: [toStore] },
])('$press of a $size card', async ({ press, size, event, opens }) => {
  await draw(LAMP, size);
  await fireEvent.press(screen.getByTestId(press));
  expect(clicks()).toMatchObject([
    {
      category: `product-collection-widget-${event}`,
      label: 'p1',
      context: `{"cardType":"${size}","widgetId":"w1","hpos":2,"vpos":1,"storeId":"42"}`,
    },
  ]);
  expect(openCta.mock.calls).toEqual([opens]);
});

it('asks the seller about the product, and shares it', async () => {
  await draw(LAMP);
  await fireEvent.press(screen.getByTestId('chat-cta'));
  expect(enquire.mock.calls[0]?.[0]).toMatchObject({
    productId: 'p1',
    storeId: '42',
    productDetails: { name: 'Lamp', images: ['IMAGE/lamp'], mediaIds: ['IMAGE/lamp'] },
  });
  await fireEvent.press(screen.getByTestId('share-cta'));
  expect(share).toHaveBeenCalledWith({ product: { id: 'p1' } });
});

it('stays whole without a store and a name, and leads nowhere', async () => {
  await draw({ id: 'p1' }, 'LARGE', { id: '7' });
  await fireEvent.press(screen.getByTestId('details-container'));
  expect(clicks()).toEqual([]);
  await fireEvent.press(screen.getByTestId('share-cta'));
  expect(openCta).not.toHaveBeenCalled();
  expect(share).not.toHaveBeenCalled();
});

it('counts the shopper among those who love the store as soon as they do', async () => {
  service.answers['POST /stores/42/follow'] = { storeFollowersCount: 1501 };
  await draw(LAMP, 'LARGE', { id: '7' });
  expect(screen.getByText('1.5K Love this')).toBeTruthy();
  await fireEvent.press(screen.getByText('Love this'));
  await receiveAnswers();
  expect(screen.getByText('You and 1.5K others love this')).toBeTruthy();
  expect(clicks()).toMatchObject([{ category: 'product-collection-widget-follow', label: 'p1' }]);
});
