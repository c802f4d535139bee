import { Session } from './Session';

const mockPage = {
  address: 'https://lamps.example/about',
  load: jest.fn(),
  onStoredElsewhere: (_key: string, listener: (stored: string | null) => void) => {
    tellStored = listener;
  },
};
let tellStored = (_stored: string | null) => {};
jest.mock('@platform/webPage', () => ({
  get webPage() {
    return mockPage;
  },
}));

it('loads the page for another shopper, who stays, but not for a renewed token', async () => {
  const session = await new Session().load();
  tellStored('{"userId":"7","token":"a","tid":"t"}');
  expect(mockPage.load).toHaveBeenCalledWith(mockPage.address);
  expect([session.userId, session.token]).toEqual(['7', 'a']);

  tellStored('{"userId":"7","token":"b","tid":"t"}');
  expect(mockPage.load).toHaveBeenCalledTimes(1);
  tellStored(null);
  expect(mockPage.load).toHaveBeenCalledTimes(2);
  expect([session.userId, session.token]).toEqual(['0', null]);
});
