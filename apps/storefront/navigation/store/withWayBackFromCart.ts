import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { withOneHome } from '../withOneHome';

type Routes = NavigationState['routes'];
type Home = Routes[number] & {
  /** The screens that were open before the cart. */
  left?: Routes;
};

/** Screens that are finished once they have led to the cart. */
const STEPS = ['SlotSelection', 'ProductForms', 'GuestCheckout', 'Payment'];

/** Whether the cart is in front, and was opened from another screen of the store. */
export function isCartOpenedOnScreen(state: NavigationState): boolean {
  const { left, state: tabs } = state.routes[state.index] as Home;
  return !!left?.length && tabs?.routes[tabs.index ?? 0]?.name === 'Cart';
}

/**
 * Counts the screens that the cart has replaced, too: a browser keeps a history entry for each counted step,
 * and would otherwise leave the shop on "back".
 */
function withHistory<State extends NavigationState>(state: State): State {
  const left = state.routes.flatMap(route => {
    const screens = (route as Home).left ?? [];
    return screens.length ? [...screens, route] : [];
  });
  if (!left.length && !state.history) return state;
  return { ...state, history: left.length ? [...state.routes, ...left] : undefined };
}

/** The store's front, with the screens above it from which the cart was opened. */
function leaveCart(state: NavigationState): NavigationState {
  const { left = [], params: _, ...home } = state.routes[state.index] as Home;
  const tabs = home.state as NavigationState;
  const front = { ...tabs, index: 0, history: [{ type: 'route', key: tabs.routes[0]?.key }] };
  return { ...state, index: left.length, routes: [{ ...home, state: front }, ...left] };
}

/**
 * For the router of a store's stack. The cart is a tab of the store's one home, so opening it removes the
 * screens above that home, such as a product. "Back" from the cart restores them.
 */
export const withWayBackFromCart =
  <State extends NavigationState>() =>
  <Action extends NavigationAction>(router: Router<State, Action>): Partial<Router<State, Action>> => {
    const oneHome = { ...router, ...withOneHome<State>('Home')(router) };
    const getStateForAction: typeof router.getStateForAction = (state, action, options) => {
      const { type, payload }: NavigationAction = action;
      if (type === 'GO_BACK' && isCartOpenedOnScreen(state)) return leaveCart(state) as State;

      const next = oneHome.getStateForAction(state, action, options);
      if (type !== 'NAVIGATE' || !next?.routes || next.routes.length >= state.routes.length) return next;
      const { params } = payload as { params?: { screen?: string } };
      const left =
        params?.screen === 'Cart'
          ? state.routes.slice(next.routes.length).filter(({ name }) => !STEPS.includes(name))
          : [];
      const routes = next.routes.map((route, at) =>
        at === next.routes.length - 1 ? { ...route, left } : route,
      );
      return { ...next, routes } as typeof next;
    };
    return {
      getStateForAction(state, action, options) {
        const next = getStateForAction(state, action, options);
        return next && next !== state && 'key' in next ? withHistory(next as State) : next;
      },
    };
  };
