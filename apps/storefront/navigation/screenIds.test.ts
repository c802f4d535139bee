import { CommonActions, type StackNavigationState, StackRouter } from '@react-navigation/native';
import type { StoreRoutes } from './routes';
import { withScreenIds } from './screenIds';

type Params = object | undefined;

/** A stack that links can reach. `shown` holds the params of its screens, from the bottom up. */
function openStack(name: string) {
  const options = { routeNames: ['Home', name], routeParamList: {}, routeGetIdList: {} };
  const router = withScreenIds(StackRouter({}));
  let state = router.getInitialState(options) as StackNavigationState<Record<string, Params>>;
  const dispatch = (action: Parameters<typeof router.getStateForAction>[1]) => {
    const next = router.getStateForAction(state as never, action, options);
    state = router.getRehydratedState(next as never, options) as typeof state;
  };
  return {
    follow: (params: Params) => dispatch(CommonActions.navigate(name, params) as never),
    back: () => dispatch(CommonActions.goBack() as never),
    shown: () => state.routes.slice(1).map(({ params }) => params),
    keys: () => state.routes.slice(1).map(({ key }) => key),
  };
}

const payment = (params: object) => ({ screen: 'PaymentHome', params });
const slot = { id: '9', slug: 'om' };

it.each<[name: keyof StoreRoutes | 'Search' | 'Collection', Params, Params]>([
  ['Order', { id: '1' }, { id: '2' }],
  ['Tracking', { id: '1' }, { id: '2' }],
  ['RatingAndReview', { orderId: '1', storeId: '42' }, { orderId: '2', storeId: '42' }],
  ['SelectReturnReason', { order: { id: '1' } }, { order: { id: '2' } }],
  ['ChatConversation', { storeId: '42' }, { storeId: '43' }],
  ['Product', { id: '1', slug: 'om' }, { id: '2', slug: 'om' }],
  ['ProductForms', { ...slot, storeId: '42' }, { ...slot, storeId: '42', isEnquireMode: true }],
  ['SlotSelection', { ...slot, isEditMode: true }, slot],
  ['Payment', payment({ cartId: '1' }), payment({ orderId: '2' })],
  ['Search', undefined, { q: 'lamp' }],
  ['Collection', { id: '1', type: 'STORE' }, { id: '2', type: 'STORE' }],
])('opens another %s on top, and leads back to the first as it was', (name, one, other) => {
  const stack = openStack(name);
  stack.follow(one);
  const [first] = stack.keys();
  stack.follow(other);
  stack.follow(one);
  stack.follow(one);
  expect(stack.shown()).toEqual([one, other, one]);
  stack.back();
  stack.back();
  expect(stack.keys()).toEqual([first]);
});

it.each<[name: keyof StoreRoutes, Params, Params]>([
  ['Order', { id: '1' }, { id: '1', paymentFailed: true }],
  ['ChatConversation', { conversationId: 'c', storeId: '42' }, { storeId: '42' }],
  ['Account', { screen: 'FAQ' }, { screen: 'Help' }],
])('gives the %s in front what a second link to it says', (name, one, again) => {
  const stack = openStack(name);
  stack.follow(one);
  const keys = stack.keys();
  stack.follow(again);
  expect(stack.shown()).toEqual([again]);
  expect(stack.keys()).toEqual(keys);
});
