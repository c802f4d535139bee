import { waitingMessages } from '@storefront/features/chat/data/waitingMessages';
import { rootContainer } from '@storefront/navigation/rootContainer';
import { renderScreen } from '@storefront/testing/renderScreen';
import { receiveAnswers, refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';

function MockPicker({ onUpload }: { onUpload: (uploaded: object[]) => void }) {
  const pick = useEffectEvent(() => onUpload([{ type: 'image', mediaId: 'photo' }]));
  useEffect(() => pick(), []);
  return null;
}
jest.mock('@storefront/ui-kit/media-upload/MediaUploadModal', () => ({
  get MediaUploadModal() {
    return MockPicker;
  },
}));

const RATING = { orderId: '7', storeId: '42', defaultRating: 4 };

it('keeps a review that the server refuses, and says why', async () => {
  const rate = jest.fn(() => refusal(31, 'This order was rated already'));
  serveConsumer({ 'PATCH /orders/7/rating': rate });
  await renderScreen('RatingAndReview', RATING);
  expect(await screen.findByText('Great! Tell us what impressed you!')).toBeTruthy();

  await fireEvent.changeText(screen.getByTestId('review-form'), ' Lovely mug ');
  await fireEvent.press(screen.getByTestId('submit-btn'));
  expect(await screen.findByText('This order was rated already')).toBeTruthy();
  expect(rate).toHaveBeenCalledWith({ value: 4, description: ' Lovely mug ', imageIds: [] });
  expect(screen.getByTestId('review-form').props.value).toBe(' Lovely mug ');
});

it('closes a rated order’s form beneath what a link opens before the answer comes, and says so', async () => {
  const rate = () => {
    rootContainer.navigate('ChatConversation', { storeId: '43' });
    return {};
  };
  serveConsumer({ 'PATCH /orders/7/rating': rate });
  await renderScreen('RatingAndReview', RATING);
  await fireEvent.press(await screen.findByTestId('submit-btn'));
  await receiveAnswers();
  expect(rootContainer.getRootState()?.routes.map(({ params }) => params)).toEqual([{ storeId: '43' }]);
  expect(screen.getByText('Your review has been sent')).toBeTruthy();
});

const line = (id: string, variantId?: string) => ({
  quantity: 1,
  item: { id, name: `Mug ${id}`, variantId },
});
const ORDER = {
  id: '7',
  status: 'DELIVERED',
  items: [line('a', 'v1'), line('b', 'v1')],
  storeDetails: { id: '42', settings: {} },
};

it('gives back the ticked items only, also where two products share a variant’s id', async () => {
  serveConsumer({});
  await renderScreen('SelectReturnItems', { order: ORDER });
  const boxes = await screen.findAllByRole('checkbox');
  await fireEvent.press(boxes[1] as never);
  expect(boxes.map(box => box.props['aria-checked'] ?? box.props.accessibilityState?.checked)).toEqual([
    false,
    true,
  ]);
  await fireEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText('Mug b')).toBeTruthy();
  expect(screen.queryByText(/and 1 more/)).toBeNull();
  expect(waitingMessages).toHaveLength(0);
});

it('tells the seller of a return of which only the answer was lost', async () => {
  const withReturnOf = (items: object[]) => ({
    ...ORDER,
    returnDetails: { order: { createdAt: 1, items } },
  });
  const { answers } = serveConsumer({
    'POST /orders/7/return': new Error('lost'),
    'GET /orders/7/details': withReturnOf(ORDER.items.slice(1)),
  });
  await renderScreen('SelectReturnReason', { order: ORDER });
  const send = async () => {
    await fireEvent.press(screen.getByText('Send message'));
    await waitFor(() => expect(screen.queryByText('Send message')).toBeTruthy());
  };
  await fireEvent.changeText(await screen.findByPlaceholderText('Comments'), 'Cracked');
  await fireEvent.changeText(screen.getByPlaceholderText('Enter UPI linked phone number'), '9876543210');
  await fireEvent.press(screen.getByText(/^Add a photo/));
  await send();
  expect(screen.getByText(/^Something's not right/)).toBeTruthy();
  expect(waitingMessages).toHaveLength(0);

  answers['GET /orders/7/details'] = withReturnOf(ORDER.items);
  await fireEvent.press(screen.getByText('Send message'));
  await waitFor(() => expect(waitingMessages).toHaveLength(1));
});

it.each([
  ['leads from a return to the chat about it', () => {}, ['ChatConversation']],
  [
    'closes the steps of a return beneath what a link opens before the answer comes',
    () => rootContainer.navigate('Search', { q: 'lamp' }),
    ['Search'],
  ],
])('%s', async (_, meanwhile, left) => {
  const giveBack = () => {
    meanwhile();
    return {};
  };
  serveConsumer({ 'POST /orders/7/return': giveBack, 'GET /orders/7/details': ORDER });
  await renderScreen('SelectReturnItems', { order: ORDER });
  await fireEvent.press((await screen.findAllByRole('checkbox'))[0] as never);
  await fireEvent.press(screen.getByText('Continue'));
  await fireEvent.changeText(await screen.findByPlaceholderText('Comments'), 'Cracked');
  await fireEvent.changeText(screen.getByPlaceholderText('Enter UPI linked phone number'), '9876543210');
  await fireEvent.press(screen.getByText(/^Add a photo/));
  await fireEvent.press(screen.getByText('Send message'));
  await waitFor(() => expect(rootContainer.getRootState()?.routes.map(({ name }) => name)).toEqual(left));
});
