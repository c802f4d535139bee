import {
  CommonActions,
  type NavigationAction,
  type Router,
  StackActions,
  type StackNavigationState,
  StackRouter,
} from '@react-navigation/native';
import { keepsLowerScreens } from './keepsLowerScreens';

type State = StackNavigationState<Record<string, { id: number } | undefined>>;

const original = StackRouter({}) as Router<State, NavigationAction>;
const router = { ...original, ...keepsLowerScreens<State>()(original) };
const options = {
  routeNames: ['Home', 'Shop', 'Bill'],
  routeParamList: {},
  routeGetIdList: { Shop: ({ params }: { params?: { id?: number } }) => String(params?.id), Bill: undefined },
} as unknown as Parameters<typeof router.getStateForAction>[2];

const { push, pop } = StackActions;
const shop = (id: number) => push('Shop', { id });
const visit = (id: number) => CommonActions.navigate('Shop', { id });
const backTo = (id: number) => CommonActions.navigate('Shop', { id }, { pop: true });
const bill = (id: number) => push('Bill', { id });

it.each([
  { name: 'opens the one below again on top', actions: [shop(1), shop(2), shop(1)], stack: 'Home 1 2 1' },
  { name: 'the same for a visit', actions: [visit(1), visit(2), visit(1)], stack: 'Home 1 2 1' },
  { name: 'finds both on the way back', actions: [shop(1), shop(2), shop(1), pop()], stack: 'Home 1 2' },
  { name: 'opens nothing twice in a row', actions: [shop(1), shop(1), visit(1)], stack: 'Home 1' },
  {
    name: 'goes back to a screen that is asked for',
    actions: [shop(1), shop(2), backTo(1)],
    stack: 'Home 1',
  },
  { name: 'opens another one that is asked for', actions: [shop(1), backTo(2)], stack: 'Home 1 2' },
  { name: 'leaves a route without an id alone', actions: [bill(1), bill(1)], stack: 'Home 1 1' },
])('$name', ({ actions, stack }) => {
  let state = router.getInitialState(options);
  for (const action of actions) {
    const next = router.getStateForAction(state, action, options);
    state = router.getRehydratedState(next ?? state, options);
  }
  expect(state.routes.map(({ name, params }) => params?.id ?? name).join(' ')).toBe(stack);
  expect(new Set(state.routes.map(({ key }) => key)).size).toBe(state.routes.length);
});
