import { pickDocument } from '@platform/documentPicker';
import { putFile } from '@platform/putFile';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { waitingMessages } from '@storefront/features/chat/data/waitingMessages';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

jest.mock('@platform/documentPicker', () => ({
  ...jest.requireActual('@platform/documentPicker'),
  pickDocument: jest.fn(),
}));
jest.mock('@platform/putFile');
jest.mock('@platform/localFile', () => ({
  openLocalFile: async (uri: string, size: number) => ({ uri, size, toBody: () => ({}), release: () => {} }),
}));
jest.mock('@storefront/ui-kit/media-upload/signedUrls', () => ({
  generateMediaUploadUrlApi: async () => ({ url: '', headers: {}, mediaId: 'FILE/plan' }),
}));

const plate = {
  id: '1',
  storeId: '42',
  name: 'Door plate',
  price: 640,
  inStock: true,
  form: [
    { id: 'text', question: 'What shall it say?', answerType: 'TEXT', required: true },
    { id: 'number', question: 'House number', answerType: 'NUMBER' },
  ],
};
const lune = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };
const { dispatch, cartOf } = LocalCartManager.getInstance();
const lines = () => cartOf('42').items;

function open(product: object, params: object = {}) {
  serveConsumer({
    'GET /stores/lune': lune,
    'GET /stores/lune/catalog': { products: [product] },
    'GET /stores/42/cart': new Error('Offline'),
  });
  return renderScreen('ProductForms', { id: '1', slug: 'lune', storeId: '42', ...params });
}
const hold = (item: object) =>
  dispatch({
    type: 'UPDATE_CART_ITEM_ACTION',
    payload: { storeId: '42', item: { itemId: '1', increment: true, ...item } },
  });

beforeEach(() => dispatch({ type: 'BULK_CLEAR_CART_ACTION' }));

it('puts the answers into the cart with the product, and not before all are given', async () => {
  await open(plate);
  const submit = await screen.findByRole('button', { name: 'Proceed to Cart' });
  expect(submit).toBeDisabled();
  expect(screen.getByText('House number  (Optional)')).toBeTruthy();

  await fireEvent.changeText(screen.getByLabelText('What shall it say?'), 'Neem House');
  await fireEvent.press(submit);
  expect(lines()).toMatchObject([
    {
      id: '1',
      quantity: 1,
      itemForm: [
        { id: 'text', answer: 'Neem House', answerType: 'TEXT' },
        { id: 'number', answerType: 'NUMBER' },
      ],
    },
  ]);
});

it('changes what a line was answered with, and nothing else of it', async () => {
  const itemForm = [{ id: 'text', answer: 'Neem House', answerType: 'TEXT' }];
  hold({ itemForm, quantity: 3, slot: { start: 7 } });
  await open(plate, { isEditMode: true });
  const field = await screen.findByDisplayValue('Neem House');
  await fireEvent.changeText(field, 'Banyan House');
  await fireEvent.press(screen.getByText('Proceed to Cart'));
  expect(lines()).toMatchObject([
    { quantity: 3, slot: { start: 7 }, itemForm: [{ answer: 'Banyan House' }, { id: 'number' }] },
  ]);
});

it('waits for a file that is on its way, even if none is required', async () => {
  let arrive = () => {};
  jest.mocked(pickDocument).mockResolvedValue({ uri: 'file:///plan.pdf', type: 'application/pdf', size: 9 });
  jest.mocked(putFile).mockReturnValue(new Promise(resolve => (arrive = resolve)));
  await open({ ...plate, form: [{ id: 'plan', question: 'A plan', answerType: 'FILE' }] });
  await fireEvent.press(await screen.findByRole('button', { name: 'Upload File' }));
  await fireEvent.press(screen.getByRole('button', { name: 'File' }));
  const submit = screen.getByRole('button', { name: 'Proceed to Cart' });
  await waitFor(() => expect(putFile).toHaveBeenCalled());
  expect(submit).toBeDisabled();

  await act(async () => arrive());
  await fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(screen.queryByRole('button', { name: 'File' })).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Upload File' }));
  await fireEvent.press(screen.getByRole('button', { name: 'File' }));
  await act(async () => arrive());
  await fireEvent.press(submit);
  expect(lines()).toMatchObject([{ itemForm: [{ id: 'plan', answer: 'FILE/plan' }] }]);
});

it('asks before it takes the place of what the cart holds, and keeps the answers', async () => {
  hold({ itemId: '9', productType: 'PLAN' });
  await open(plate);
  await fireEvent.changeText(await screen.findByLabelText('What shall it say?'), 'Neem House');
  await fireEvent.press(screen.getByText('Proceed to Cart'));
  expect(screen.getByText('Clear cart to add this item?')).toBeTruthy();
  expect(lines()).toMatchObject([{ id: '9' }]);
  await fireEvent.press(screen.getByText('Cancel'));
  expect(screen.getByDisplayValue('Neem House')).toBeTruthy();
});

it('keeps an enquiry for the chat, with two questions where the seller has none', async () => {
  await open({ ...plate, form: [] }, { isEnquireMode: true });
  await fireEvent.changeText(await screen.findByLabelText('What is your enquiry?'), 'Is it rosewood?');
  await fireEvent.press(screen.getByText('Submit query'));
  await waitFor(() => expect(waitingMessages).toHaveLength(1));
  expect(waitingMessages[0]).toMatchObject({
    storeId: '42',
    message: {
      type: 'productEnquire',
      payload: { text: 'Is it rosewood?', productId: '1', productPrice: 640, productSlot: '' },
    },
  });
  expect(lines()).toEqual([]);
});

it('shows what was answered long ago, takes nothing new, and tells it to nobody', async () => {
  const events = recordEvents();
  const answered = [{ ...plate.form[0], answer: 'Neem House' }, plate.form[1]];
  await open(plate, { isEditMode: false, formData: JSON.stringify([answered]) });
  expect(await screen.findByDisplayValue('Neem House')).toBeTruthy();
  expect(screen.queryByText(/House number/)).toBeNull();
  expect(screen.queryByText('Proceed to Cart')).toBeNull();
  await waitFor(() =>
    expect(events().map(({ action }) => action)).toEqual(
      expect.arrayContaining(['screen-view', 'impression']),
    ),
  );
  expect(JSON.stringify(events())).not.toContain('Neem House');
});
