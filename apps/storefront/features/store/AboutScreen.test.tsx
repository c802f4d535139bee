import { waitingMessages } from '@storefront/features/chat/data/waitingMessages';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

jest.mock('@storefront/features/chat/data/useCreateChatConversation', () => ({
  useCreateChatConversation: jest.fn(() => ({})),
}));
// Opens the About tab in the same way as the pictures on the store's front.
jest.mock('./ShopScreen', () => ({
  ShopScreen: function ShopScreen() {
    const { Text } = jest.requireActual('react-native');
    const { navigate } = jest.requireActual('@react-navigation/native').useNavigation();
    const open = () => navigate('Home', { screen: 'About', params: { defaultTab: 'photos' } });
    return <Text onPress={open}>More photos</Text>;
  },
}));

const lune = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };
const photos = {
  user: { userName: 'lune', followersCount: 1 },
  media: { data: [{ id: 'a', media_type: 'IMAGE', thumbnail_url: 'https://pictures.example/a.jpg' }] },
};

async function open(answers: Record<string, unknown>, initialPath = 'about') {
  const service = serveConsumer({
    'GET /stores/lune': lune,
    'GET /stores/lune/catalog': {},
    'GET /stores/42/follow-status': false,
    'GET /stores/42/social/instagram': photos,
    ...answers,
  });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath });
  return service;
}

async function writeAboutPhoto() {
  await fireEvent.press(await screen.findByText('Photos (1)'));
  expect(screen.getByText('@lune Instagram photos (1 follower)')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Photo 1'));
  await fireEvent.press(screen.getByText('Make an enquiry'));
  await fireEvent.changeText(screen.getByLabelText('Please write your enquiry here'), ' Still there? ');
  await fireEvent.press(screen.getByText('Send enquiry'));
}

beforeEach(() => {
  waitingMessages.splice(0);
});

it('hands a question about a photo to the chat, and opens it', async () => {
  await open({});
  await writeAboutPhoto();
  await waitFor(() => expect(screen.queryByText('Send enquiry')).toBeNull());
  expect(waitingMessages).toMatchObject([
    {
      storeId: '42',
      message: {
        type: 'imageEnquire',
        payload: { text: 'Still there?', imageUrl: 'https://pictures.example/a.jpg', storeId: '42' },
      },
    },
  ]);
});

it('tells of the store when Instagram fails, and asks for the photos again', async () => {
  const { answers } = await open({ 'GET /stores/42/social/instagram': refusal(500) });
  await fireEvent.press(await screen.findByText('Photos (0)'));
  expect(screen.getByText('Cancellation policy', { includeHiddenElements: true })).toBeTruthy();

  answers['GET /stores/42/social/instagram'] = photos;
  await fireEvent.press(screen.getByText('Retry'));
  expect(await screen.findByLabelText('Photo 1')).toBeTruthy();
});

it('tells of a closed store without asking Instagram', async () => {
  await open({
    'GET /stores/lune': { ...lune, enabled: false },
    'GET /stores/42/social/instagram': new Error(),
  });
  expect(await screen.findByText(/permanently closed by the seller/)).toBeTruthy();
  expect(screen.queryByText(/^Photos/)).toBeNull();
});

it('shows the photos each time that a link asks for them', async () => {
  await open({}, '');
  for (const _ of ['first', 'again']) {
    await fireEvent.press(await screen.findByText('More photos'));
    expect(await screen.findByLabelText('Photo 1')).toBeTruthy();
    await fireEvent.press(screen.getByText('Overview'));
    expect(screen.queryByLabelText('Photo 1')).toBeNull();
    await fireEvent.press(screen.getByText('Shop'));
  }
});
