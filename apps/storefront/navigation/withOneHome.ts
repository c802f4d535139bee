import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * For a stack's router: navigating to the stack's home goes back to it. By default the stack would open a
 * second home on top, and keep everything between.
 */
export const withOneHome =
  <State extends NavigationState>(home: State['routeNames'][number]) =>
  <Action extends NavigationAction>(router: Router<State, Action>): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const { type, payload }: NavigationAction = action;
      const goesHome = type === 'NAVIGATE' && payload && 'name' in payload && payload.name === home;
      return router.getStateForAction(
        state,
        goesHome ? { ...action, payload: { ...payload, pop: true } } : action,
        options,
      );
    },
  });
