import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { withoutNulls } from '@storefront/shell/api/withoutNulls';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { Logger } from '@storefront/shell/Logger';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { screen } from '@testing-library/react-native';
import { BaseWidget } from './BaseWidget';

jest.mock('@react-navigation/native');

const record = jest.spyOn(Logger, 'recordError');

/** The values that the server sends as null, which the app's client removes. */
const EMPTY = Object.fromEntries(
  [
    ...['title', 'subtitle', 'label', 'theme', 'cta', 'image', 'images', 'backgroundImage', 'brandImage'],
    ...['categories', 'badges', 'coupon', 'bio', 'address', 'followerCount', 'isStoreFollowed', 'enabled'],
    ...['storeFollowed', 'overlayColor', 'showLogo', 'layout', 'metadata', 'context', 'ctas'],
    ...['slug', 'storeId', 'storeName', 'storeLogo', 'storeBadges', 'storeFollowersCount', 'description'],
    ...['price', 'discountedPrice', 'discountPercent', 'mediaIds', 'imageIds', 'variantOptionDetails'],
    ...['analytics', 'logo', 'footerText', 'aspectRatio', 'keywordIcon'],
  ].map(field => [field, null]),
);
const card = { ...EMPTY, id: '7', slug: 'lamps', name: 'Lamp House', storeId: '7', badges: [null] };
const product = { ...EMPTY, id: '8', name: 'Lamp' };
const cards = { ...EMPTY, cards: [null, card] };
const collection = { ...EMPTY, collection: { type: null, data: [null, card] } };

it.each([
  { type: 'STORE_WIDGET', data: card, shows: 'Lamp House' },
  { type: 'LARGE_STORE_WIDGET', data: card, shows: 'Lamp House' },
  { type: 'HEADER_WIDGET', data: null },
  { type: 'SPOTLIGHT_WIDGET', data: cards, shows: 'Lamp House' },
  { type: 'FOLLOW_WIDGET', data: cards, shows: 'Lamp House' },
  { type: 'GRID_WIDGET', data: cards },
  { type: 'EXPLORE_WIDGET', data: cards },
  {
    type: 'CAROUSEL_WIDGET_V2',
    data: { cards: [null, { ...card, creatives: [null] }] },
    shows: 'Lamp House',
  },
  { type: 'MEDIA_COLLECTION_WIDGET', data: collection },
  { type: 'COLLECTION_WIDGET', data: collection },
  { type: 'PRODUCT_WIDGET', data: product, shows: 'Lamp' },
  { type: 'PRODUCT_WIDGET', size: 'LARGE', data: product, shows: 'Lamp' },
  {
    type: 'PRODUCT_WIDGET',
    data: { ...product, variantOptionDetails: { options: [{ displayName: 'Size', values: null }] } },
    shows: 'Lamp',
  },
  {
    type: 'CAROUSEL_WIDGET',
    data: { ...EMPTY, widgets: [null, { id: null, data: { link: 'a', cta: null } }] },
  },
  { type: 'HORIZONTAL_IMAGE_STRIP_WIDGET', data: { ...EMPTY, images: [null, 'a'] } },
  { type: 'KEYWORDS_WIDGET', data: { ...EMPTY, keywords: [null, 'Lamps'] }, shows: 'Lamps' },
  { type: 'REFERRAL_WIDGET', data: null, shows: '& take your business online' },
])('$type copes with what it isn’t told', async ({ type, size = '', data, shows }) => {
  await renderWithTheme(
    <AppStateContainer>
      <ToastProvider>
        <BaseWidget
          widgetType={type}
          widgetData={withoutNulls(structuredClone({ ...EMPTY, id: 'w', type, size, data }))}
        />
      </ToastProvider>
    </AppStateContainer>,
  );
  expect(record).not.toHaveBeenCalled();
  if (shows) expect(screen.getByText(shows)).toBeOnTheScreen();
});
