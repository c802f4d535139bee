import '@fervola/testing/host';

import { CartRestaurantDocument } from '@fervola/graphql/generated/cartRestaurant';
import { DealCartScreenDocument } from '@fervola/graphql/generated/dealCartScreen';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { act, screen } from '@testing-library/react-native';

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
