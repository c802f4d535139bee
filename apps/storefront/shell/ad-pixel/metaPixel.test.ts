import { HttpClient } from '@platform/HttpClient';
import { fireMetaPixelEvents, initMetaPixel } from './metaPixel';

const post = jest.spyOn(HttpClient.prototype, 'post').mockResolvedValue({});
const settings = { metaPixelId: '77', accessToken: 'pixel-secret', enableEventCapture: true };
const open = (facebookAdsUserDetails: object | null) =>
  initMetaPixel({
    storeInfo: { storeId: '1001', facebookAdsUserDetails },
    platform: 'android',
    userInfo: { id: '42', email: ' Meera@Example.com ', mobile: '+91 98765' },
  });

beforeEach(() => post.mockClear());

it('names the shopper by hashes alone and keeps the token out of the address', () => {
  open(settings);
  fireMetaPixelEvents('Purchase', { value: 240 });

  const { endpoint, body } = post.mock.calls[0]?.[0] ?? { endpoint: '' };
  expect(endpoint).toMatch(/\/77\/events$/);
  expect(body).toMatchObject({
    access_token: 'pixel-secret',
    data: [
      {
        event_name: 'Purchase',
        custom_data: { value: 240 },
        // The hash of "meera@example.com".
        user_data: { em: ['ecbef5f029111ec6965f708d22b8d52e1455ff9902c694e0d381c1d9af915a5c'] },
      },
    ],
  });
  expect(JSON.stringify(body)).not.toMatch(/meera|98765/i);
});

it.each([
  ['has no pixel', null],
  ['switched it off', { ...settings, enableEventCapture: false }],
  ['gave no access', { ...settings, accessToken: undefined }],
])('sends nothing for a store that %s, also after one that has a pixel', (_, details) => {
  open(settings);
  open(details);
  fireMetaPixelEvents('Purchase');
  expect(post).not.toHaveBeenCalled();
});
