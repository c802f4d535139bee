import '@fervola/testing/host';

import { englishTexts } from '@fervola/graphql/englishTexts';
import { CartPaymentLinkDocument } from '@fervola/graphql/generated/cartPaymentLink';
import { CartRestaurantDocument } from '@fervola/graphql/generated/cartRestaurant';
import { CartScreenDocument } from '@fervola/graphql/generated/cartScreen';
import { CreateOrderDocument } from '@fervola/graphql/generated/createOrder';
import {
  getCurrentRouteName,
  goBack,
  navigateToScreen,
  pushToScreen,
  resetNavigationToHome,
} from '@fervola/shell/navigation';
import { navigationRef } from '@fervola/shell/navigationRef';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent, host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

type Asked = { couponCode?: string | null; restaurantTip?: number };

let bill = 500;
let isDown = false;
/** A bill from which any coupon but "BAD" takes ₹100 in a line of its own above the tip. */
function cart({ couponCode: asked, restaurantTip = 0 }: Asked) {
  const isRefused = asked === 'BAD';
  const couponCode = isRefused ? null : asked;
  const price = bill - (couponCode ? 100 : 0) + restaurantTip;
  const coupon = { id: 'coupon', leftElement: { text: 'Coupon' }, rightElement: { text: '- ₹100' } };
  return wholeAnswer(CartScreenDocument, {
    cartScreen: {
      ...(isRefused && { statusCode: 120, statusMessage: 'No such coupon' }),
      cartWidget: ['BillDetailWidget'],
      couponCodeRegex: '[^A-Za-z0-9]',
      data: {
        cartId: 'C1',
        coupon: couponCode ? { coupon: couponCode, amount: '100' } : null,
        bill: {
          fervolaPricingInfo: { billToPay: String(price), billToPayRaw: price },
          billEntries: [...(couponCode ? [coupon] : []), { id: 'addTip' }],
        },
      },
    },
  });
}

const link = () => wholeAnswer(CartPaymentLinkDocument, { cartPaymentLink: { data: 'KEY', statusCode: 0 } });

async function openCart(answerLink: () => unknown = link) {
  const requests = serveGraphQL({
    cartScreen: ({ variables }) => (isDown ? { status: 500 } : cart(variables)),
    cartRestaurant: () => wholeAnswer(CartRestaurantDocument, { cartRestaurant: { data: {} } }),
    cartPaymentLink: async () => (await answerLink()) as ReturnType<typeof link>,
  });
  await renderScreen('dovezuzavozo://pay/1/500');
  await screen.findByText('Proceed to pay ₹500');
  return requests;
}

const pay = async (price: number) => fireEvent.press(await screen.findByText(`Proceed to pay ₹${price}`));
const routeNames = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const chooseCoupon = (code = 'SAVE100') => act(async () => emitHostEvent('APPLY_COUPON_SUCCESSFUL', code));

beforeEach(() => {
  bill = 500;
  host.openPaymentWebView.mockClear();
});

it('opens no payment for a price that a coupon has changed meanwhile', async () => {
  const late: (() => void)[] = [];
  const requests = await openCart(async () => {
    if (!late.length) await new Promise<void>(resolve => late.push(resolve));
    return link();
  });
  await pay(500);
  await waitFor(() => expect(late).toHaveLength(1));
  await chooseCoupon();
  await screen.findByText('Proceed to pay ₹400');
  await act(async () => late[0]?.());
  expect(host.openPaymentWebView).not.toHaveBeenCalled();

  await pay(400);
  await waitFor(() => expect(host.openPaymentWebView).toHaveBeenCalledTimes(1));
  expect(requests.at(-1)?.variables).toMatchObject({ cartAmount: 400, couponCode: 'SAVE100' });
});

it('leads on from a paid cart of which the server said little, and that something failed', async () => {
  const requests = await openCart(() => ({ ...link(), errors: [{ message: 'No loyalty points today' }] }));
  await pay(500);
  await waitFor(() => expect(host.openPaymentWebView).toHaveBeenCalled());
  await act(async () => emitHostEvent('PAYMENT_SUCCESSFUL', JSON.stringify({ orderId: 'F7' })));
  const success = { operationName: 'paymentSuccess', variables: { orderId: 'F7' } };
  await waitFor(() => expect(requests.at(-1)).toMatchObject(success));
});

it('is priced anew when the server no longer knows it, so that the next press pays', async () => {
  const answers = [{ data: null, statusCode: 1, statusMessage: 'This cart has expired' }, { data: 'KEY' }];
  await openCart(() => wholeAnswer(CartPaymentLinkDocument, { cartPaymentLink: answers.shift() }));
  await pay(500);
  await waitFor(() => expect(answers).toHaveLength(1));
  await waitFor(async () => {
    await pay(500);
    expect(host.openPaymentWebView).toHaveBeenCalledTimes(1);
  });
});

it('is paid also when a link has led on meanwhile, and gives its place to the order on the way back', async () => {
  await openCart();
  await pay(500);
  await waitFor(() => expect(host.openPaymentWebView).toHaveBeenCalledTimes(1));
  await act(async () => navigateToScreen('BookingsListDetail'));
  await act(async () => emitHostEvent('PAYMENT_SUCCESSFUL', JSON.stringify({ orderId: 'F7' })));
  expect(getCurrentRouteName()).toBe('BookingsListDetail');
  await act(async () => goBack());
  await waitFor(() => expect(getCurrentRouteName()).toBe('PaymentSuccessAnimation'));
  expect(routeNames()).not.toContain('PaymentCart');
});

it('leads to the order also when a link has closed the cart beneath the payment', async () => {
  await openCart();
  await pay(500);
  await waitFor(() => expect(host.openPaymentWebView).toHaveBeenCalledTimes(1));
  await act(async () => resetNavigationToHome());
  await act(async () => emitHostEvent('PAYMENT_SUCCESSFUL', JSON.stringify({ orderId: 'F7' })));
  await waitFor(() => expect(getCurrentRouteName()).toBe('PaymentSuccessAnimation'));
});

it.each(['BAD', 'SAVE-9'])('keeps its coupon when "%s" is refused', async code => {
  const requests = await openCart();
  await chooseCoupon(' SAVE100 ');
  await screen.findByText('Proceed to pay ₹400');
  await fireEvent.press(screen.getByTestId('closeModal'));
  await chooseCoupon(code);
  expect(await screen.findByText(`${code} failed`)).toBeTruthy();
  await fireEvent.press(screen.getByTestId('closeModal'));
  await fireEvent.press(screen.getByTestId('addTipPress'));
  await fireEvent.press(screen.getByText('₹50'));
  await screen.findByText('Proceed to pay ₹450');
  expect(requests.at(-1)?.variables).toMatchObject({ couponCode: 'SAVE100' });
});

it('names the screen before it from the first price on', async () => {
  const requests = await openCart();
  await chooseCoupon();
  await screen.findByText('Proceed to pay ₹400');
  const sources = requests.flatMap(({ operationName, variables }) =>
    operationName === 'cartScreen' ? variables.source : [],
  );
  expect(sources).toEqual(['InitApp-payment-cart', 'InitApp-payment-cart']);
});

it('says why there is no cart, and asks for it again', async () => {
  const answers = [{ statusCode: 1, statusMessage: 'No payments here today' }];
  serveGraphQL({
    cartScreen: ({ variables }) => {
      const refusal = answers.shift();
      return refusal ? wholeAnswer(CartScreenDocument, { cartScreen: refusal }) : cart(variables);
    },
    cartRestaurant: () => wholeAnswer(CartRestaurantDocument, { cartRestaurant: { data: {} } }),
  });
  await renderScreen('dovezuzavozo://pay/1/500');
  expect(await screen.findByText('No payments here today')).toBeTruthy();
  expect(screen.queryByText(/Proceed to pay/)).toBeNull();
  await fireEvent.press(screen.getByText('Refresh'));
  expect(await screen.findByText('Proceed to pay ₹500')).toBeTruthy();
});

it('keeps the chosen tip in sight when a discount moves its line', async () => {
  await openCart();
  await fireEvent.press(screen.getByTestId('addTipPress'));
  await fireEvent.press(screen.getByText('₹50'));
  await screen.findByText('Proceed to pay ₹550');
  await chooseCoupon();
  await screen.findByText('Proceed to pay ₹450');
  expect(screen.getByText('- ₹100')).toBeTruthy();
  expect(screen.getByTestId('TIPPING_AMOUNT')).toHaveTextContent('₹50');
  expect(screen.getByTestId('clearTipClick')).toBeTruthy();
});

it('marks the tip that it charges, also while another sum is asked for', async () => {
  await openCart();
  await fireEvent.press(screen.getByTestId('addTipPress'));
  await fireEvent.press(screen.getByText('₹50'));
  await screen.findByText('Proceed to pay ₹550');
  await fireEvent.press(screen.getByText('Other'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('₹50');
});

it('shows the tip and the coupon that it charges after a change has failed, without news of them', async () => {
  await openCart();
  await chooseCoupon();
  await screen.findByText('Proceed to pay ₹400');
  await fireEvent.press(screen.getByTestId('closeModal'));
  await fireEvent.press(screen.getByTestId('addTipPress'));
  await fireEvent.press(screen.getByText('₹50'));
  await screen.findByText('Proceed to pay ₹450');
  isDown = true;
  await fireEvent.press(screen.getByTestId('clearTipClick'));
  const retry = await screen.findByText('Refresh');
  isDown = false;
  await fireEvent.press(retry);
  await screen.findByText('Proceed to pay ₹450');
  expect(screen.getByTestId('TIPPING_AMOUNT')).toHaveTextContent('₹50');
  expect(screen.queryByTestId('closeModal')).toBeNull();
});

describe('a bill that nothing is left to pay of', () => {
  const settle = { text: 'Settle', link: 'dovezuzavozo://settleMyBill', type: 'primary' };
  const order = (orderId: string) =>
    wholeAnswer(CreateOrderDocument, {
      createOrder: { statusCode: 0, data: { navigationUrl: `dovezuzavozo://payment/${orderId}` } },
    });

  async function openSettled(answerOrder: () => unknown) {
    const requests = serveGraphQL({
      cartScreen: ({ variables }) => {
        const answer = cart(variables);
        const { cartScreen } = answer.data as { cartScreen: { data: object } };
        return {
          data: {
            cartScreen: { ...cartScreen, data: { ...cartScreen.data, footer: { ctaList: [settle] } } },
          },
        };
      },
      cartRestaurant: () => wholeAnswer(CartRestaurantDocument, { cartRestaurant: { data: {} } }),
      createOrder: async () => (await answerOrder()) as ReturnType<typeof order>,
    });
    await renderScreen('dovezuzavozo://pay/1/500');
    const asked = (name: string) => requests.filter(({ operationName }) => operationName === name);
    return { asked };
  }

  async function settleBill() {
    // The button drops a press that soon follows another, so the press is repeated.
    await waitFor(async () => {
      await fireEvent.press(screen.getByText('Settle'));
      expect(screen.getByText('Yes, go ahead')).toBeTruthy();
    });
    await fireEvent.press(screen.getByText('Yes, go ahead'));
  }

  /** Each order waits for its function in `late`. */
  async function settleSlowly() {
    const late: (() => void)[] = [];
    const { asked } = await openSettled(async () => {
      await new Promise<void>(resolve => late.push(resolve));
      return order('F7');
    });
    await settleBill();
    await waitFor(() => expect(late).toHaveLength(1));
    return { asked, late };
  }

  it('gives its place to the order, so that nothing of it can be changed or settled again', async () => {
    const { asked } = await openSettled(() => order('F7'));
    await settleBill();
    await waitFor(() => expect(asked('paymentSuccess')).toHaveLength(1));
    expect(routeNames()).toEqual(['InitApp', 'PaymentSuccess']);
  });

  it('is settled as the page shows it, though the server has priced another bill since', async () => {
    const { asked } = await openSettled(() => order('F7'));
    const settled = () => asked('createOrder').length;
    // The diner's other phone may have priced it.
    bill = 600;
    await settleBill();
    await screen.findByText(englishTexts.PAYMENT.CART.has_changed);
    expect(settled()).toBe(0);

    await act(async () => pushToScreen('PaymentCart', { restaurantID: '2', totalBillAmount: 900 }));
    await waitFor(() => expect(asked('cartScreen').at(-1)?.variables).toMatchObject({ restaurantId: '2' }));
    await act(async () => goBack());
    await settleBill();
    await waitFor(() => expect(settled()).toBe(1));
    expect(asked('cartScreen').at(-1)?.variables).toMatchObject({ restaurantId: '1' });
  });

  it('is settled once when the answer gets lost', async () => {
    let answer = null as ReturnType<typeof order> | null;
    const { asked } = await openSettled(async () => answer ?? { data: null });
    await settleBill();
    await waitFor(() => expect(asked('createOrder')).toHaveLength(1));
    const priced = asked('cartScreen').length;
    answer = order('F7');
    await settleBill();
    await waitFor(() => expect(getCurrentRouteName()).not.toBe('PaymentCart'));
    // A new cart would be paid for again.
    expect(asked('cartScreen')).toHaveLength(priced);
  });

  it('waits for its turn while another one is being settled', async () => {
    const { asked, late } = await settleSlowly();
    await act(async () => pushToScreen('PaymentCart', { restaurantID: '2', totalBillAmount: 900 }));
    await waitFor(() => expect(asked('cartScreen')).toHaveLength(3));
    await settleBill();
    expect(asked('cartScreen')).toHaveLength(3);
    await act(async () => late[0]?.());
    await waitFor(() => expect(late).toHaveLength(2));
    expect(asked('cartScreen').at(-1)?.variables).toMatchObject({ restaurantId: '2' });
    await act(async () => late[1]?.());
  });

  it('is asked for anew when another diner signs in, whom the former one’s order doesn’t concern', async () => {
    const { asked, late } = await settleSlowly();
    await act(async () =>
      emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanHeaders: { token: 'a', userId: '2' } }),
    );
    await waitFor(() => expect(asked('cartScreen')).toHaveLength(3));
    await act(async () => late[0]?.());
    expect(asked('cartScreen')[2]?.headers).toMatchObject({ token: 'a' });
    expect(getCurrentRouteName()).toBe('PaymentCart');
  });
});
