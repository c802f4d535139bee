import { useNavigation } from '@react-navigation/native';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { renderHook } from '@testing-library/react-native';
import { useCtaHandler } from './useCtaHandler';

jest.mock('@react-navigation/native');
const navigate = jest.fn();
jest.mocked(useNavigation).mockReturnValue({ navigate });
const storeView = jest.spyOn(Analytics, 'preNavigateToStore');

beforeEach(() => jest.clearAllMocks());

it.each([
  { cta: { type: 'STORE_HOME', link: 'lamp-house' }, opens: ['RaviRurev', { slug: 'lamp-house' }] },
  { cta: { type: 'COLLECTION', link: '7' }, opens: ['Collection', { id: '7', type: 'STORE' }] },
  {
    cta: { type: 'PRODUCT_PAGE', link: 'p1' },
    slug: 'lamps',
    opens: ['Product', { slug: 'lamps', id: 'p1' }],
  },
  { cta: { type: 'PRODUCT_PAGE', link: 'p1' } },
  { cta: { type: 'PRODUCT_PAGE' }, slug: 'lamps' },
  { cta: { type: 'ORDER_DETAILS', link: 'o1' }, opens: ['Order', { id: 'o1' }] },
  { cta: { type: 'SOMETHING_NEW', link: 'x' } },
])('$cta with the slug $slug opens $opens', async ({ cta, slug, opens }) => {
  const { result } = await renderHook(useCtaHandler);
  const onCtaClick = jest.fn();
  result.current({ ...cta, onCtaClick }, slug);
  expect(onCtaClick).toHaveBeenCalledTimes(1);
  expect(navigate.mock.calls).toEqual(opens ? [opens] : []);
  expect(storeView).toHaveBeenCalledTimes(cta.type === 'STORE_HOME' ? 1 : 0);
});
