import { renderWithTheme } from '@storefront/design/testing/renderWithTheme';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { ToastProvider } from '@storefront/shell/feedback/ToastProvider';
import { Logger } from '@storefront/shell/Logger';
import { screen } from '@testing-library/react-native';
import { BaseWidget } from './BaseWidget';

jest.mock('@react-navigation/native');

const record = jest.spyOn(Logger, 'recordError');

/** Servers send null for what they don't know. */
const EMPTY = Object.fromEntries(
  [
    ...['title', 'subtitle', 'label', 'theme', 'cta', 'image', 'images', 'backgroundImage', 'brandImage'],
    ...['categories', 'badges', 'coupon', 'bio', 'address', 'followerCount', 'isStoreFollowed', 'enabled'],
    ...['storeFollowed', 'overlayColor', 'showLogo', 'layout', 'metadata', 'context', 'ctas'],
  ].map(field => [field, null]),
);
const card = { ...EMPTY, id: '7', slug: 'lamps', name: 'Lamp House', storeId: '7' };
const cards = { ...EMPTY, cards: [null, card] };
const collection = { ...EMPTY, collection: { type: null, data: [null, card] } };

it.each([
  { type: 'LARGE_STORE_WIDGET', data: card, shows: 'Lamp House' },
  { type: 'SPOTLIGHT_WIDGET', data: cards, shows: 'Lamp House' },
  { type: 'FOLLOW_WIDGET', data: cards, shows: 'Lamp House' },
  { type: 'GRID_WIDGET', data: cards },
  { type: 'EXPLORE_WIDGET', data: cards },
  { type: 'MEDIA_COLLECTION_WIDGET', data: collection },
  { type: 'COLLECTION_WIDGET', data: collection },
  { type: 'REFERRAL_WIDGET', data: null, shows: '& take your business online' },
])('$type copes with what it isn’t told', async ({ type, data, shows }) => {
  await renderWithTheme(
    <AppStateContainer>
      <ToastProvider>
        <BaseWidget widgetType={type} widgetData={{ ...EMPTY, id: 'w', type, data }} />
      </ToastProvider>
    </AppStateContainer>,
  );
  expect(record).not.toHaveBeenCalled();
  if (shows) expect(screen.getByText(shows)).toBeOnTheScreen();
});
