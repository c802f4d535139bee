import '@fervola/testing/host';

import { CartRestaurantDocument } from '@fervola/graphql/generated/cartRestaurant';
import { CreateOrderDocument } from '@fervola/graphql/generated/createOrder';
import { DealCartScreenDocument } from '@fervola/graphql/generated/dealCartScreen';
import { goBack, pushToScreen } from '@fervola/shell/navigation';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent, host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

it('says that a deal was sold out while a coupon was being chosen', async () => {
  const soldOut = { statusCode: 7, errorCodes: [7], statusMessage: 'Somebody was faster' };
  const cartWidget = [{ __typename: 'BillDetailWidget', data: {} }];
  const open = { statusCode: 0, errorCodes: [7], proceedBtnText: 'Pay now', cartWidget };
  serveGraphQL({
    cartRestaurant: () => wholeAnswer(CartRestaurantDocument, { cartRestaurant: { data: {} } }),
    dealCartScreen: ({ variables }) =>
      wholeAnswer(DealCartScreenDocument, { dealCartScreen: variables.couponCode ? soldOut : open }),
  });
  await renderScreen('dovezuzavozo://buydealreview/?restaurantId=1&dealCategory=Pre-Book&dealPrice=49');
  expect(await screen.findByText('Pay now')).toBeTruthy();
  await act(async () => emitHostEvent('APPLY_COUPON_SUCCESSFUL', 'SAVE10'));
  expect(await screen.findByText('Somebody was faster')).toBeTruthy();
  expect(screen.getByText('Edit booking details')).toBeTruthy();
});

describe('a free table', () => {
  const link = 'dovezuzavozo://buydealreview/?restaurantId=1&dealCategory=RESERVATION';

  async function openTable() {
    const answers = { isTaken: false };
    const requests = serveGraphQL({
      cartRestaurant: () => wholeAnswer(CartRestaurantDocument, { cartRestaurant: { data: {} } }),
      dealCartScreen: () =>
        wholeAnswer(DealCartScreenDocument, {
          dealCartScreen: {
            ...(answers.isTaken
              ? { statusCode: 7, statusMessage: 'Somebody was faster' }
              : { statusCode: 0 }),
            errorCodes: [7],
            proceedBtnText: 'Confirm booking',
            skipPayment: true,
            cartWidget: [{ __typename: 'BillDetailWidget', data: {} }],
          },
        }),
      createOrder: () =>
        wholeAnswer(CreateOrderDocument, {
          createOrder: { statusCode: 0, data: { navigationUrl: 'dovezuzavozo://deal-detail/7' } },
        }),
    });
    await renderScreen(link);
    const confirm = async () => fireEvent.press(await screen.findByText('Confirm booking'));
    const orders = () => requests.filter(({ operationName }) => operationName === 'createOrder').length;
    return { answers, confirm, orders };
  }

  it('is told to analytics as confirmed, though its page has gone by then', async () => {
    const { confirm, orders } = await openTable();
    await screen.findByText('Confirm booking');
    host.logImpression.mockClear();
    await confirm();
    await waitFor(() => expect(orders()).toBe(1));
    await waitFor(() => expect(host.logImpression.mock.calls.flat()).toContain('deal-confirmed-view'));
  });

  it('is not ordered when it was taken while the diner looked at another cart', async () => {
    const { answers, confirm, orders } = await openTable();
    await screen.findByText('Confirm booking');
    await act(async () => pushToScreen('DealCart', { restaurantId: '2', dealCategory: 'RESERVATION' }));
    await act(async () => goBack());
    answers.isTaken = true;
    host.logImpression.mockClear();
    await confirm();
    expect(await screen.findByText('Somebody was faster')).toBeTruthy();
    expect(orders()).toBe(0);
    const told = host.logImpression.mock.calls.flat().filter(value => value === 'deal-sold-edit-view');
    expect(told).toHaveLength(1);
  });
});
