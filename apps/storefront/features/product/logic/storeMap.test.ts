import { getStoreMapImageUrl, getStoreMapUrl } from './storeMap';

const store = { name: '🌶️ Chilli & Co', address: { lat: 26.9, lng: 75.8 } };

it.each([
  { os: 'android', url: 'geo:0,0?q=26.9,75.8(%F0%9F%8C%B6)' },
  { os: 'ios', url: 'maps:0,0?q=%F0%9F%8C%B6@26.9,75.8' },
  { os: 'web', url: expect.stringMatching(/\?api=1&query=26\.9%2C75\.8$/) },
])('finds a store whose name begins with a picture: $os', ({ os, url }) => {
  expect(getStoreMapUrl(store, os)).toEqual(url);
});

it('draws no map of a store that nobody can place', () => {
  const unplaced = { name: 'Lune', address: { lat: 26.9, lng: ' ' as never } };
  expect(getStoreMapUrl(unplaced)).toBeNull();
  expect(getStoreMapImageUrl(unplaced, '#112233')).toBeNull();
  const markers = new URL(getStoreMapImageUrl(store, '#112233') ?? '').searchParams.get('markers');
  expect(markers).toBe('size:mid|color:0x112233|label:🌶|26.9,75.8');
});
