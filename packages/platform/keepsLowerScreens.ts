import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

let opened = 0;

/**
 * For the router of a stack whose routes have a `getId`: opening a screen on top leaves those below in place.
 * By default the stack moves the one with the same id to the top, so that "back" skips its old place.
 */
export const keepsLowerScreens =
  <State extends NavigationState>() =>
  <Action extends NavigationAction>(router: Router<State, Action>): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const { type, payload }: NavigationAction = action;
      const { name, params, pop } = (payload ?? {}) as { name?: string; params?: object; pop?: boolean };
      const getId = name === undefined ? undefined : options.routeGetIdList[name];
      const isOpening = type === 'PUSH' || (type === 'NAVIGATE' && !pop);
      if (!name || !getId || !isOpening) return router.getStateForAction(state, action, options);

      const front = state.routes[state.index];
      const id = getId({ params });
      const isInFront = front?.name === name && id === getId({ params: front.params });
      if (isInFront) return router.getStateForAction(state, action, options);

      // A unique id, so that no existing screen matches.
      const routeGetIdList = { ...options.routeGetIdList, [name]: () => `${name}-${++opened}` };
      return router.getStateForAction(state, action, { ...options, routeGetIdList });
    },
  });
